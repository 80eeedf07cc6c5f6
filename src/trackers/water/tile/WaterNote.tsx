import { useDispatch, useSelector } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import { tealium } from '@/core/telemetry/tealium';
import { EDIT_WATER_DAILY_NOTE } from '@/trackers/water/actions';
import { getToday } from '@/trackers/water/days';
import { getUnsavedWaterNote, getWaterTrackerDailyLogNotes } from '@/trackers/water/selectors';
import { DailyNotesBlock } from '@/ui/forms/DailyNotesBlock';

function report(action: 'add' | 'edit' | 'abandon') {
  tealium.trackEvent(
    'note_entry',
    withMembership({
      habit: 'hydration',
      screen_name: 'hydration_detail',
      action,
      entry_date: getToday(),
    }),
  );
}

/** Today's note, on the tracker's own screen. */
export function WaterNote() {
  const dispatch = useDispatch();
  const notes = useSelector(getWaterTrackerDailyLogNotes);
  const unsavedNote = useSelector(getUnsavedWaterNote);

  const save = (text: string) => {
    report(notes ? 'edit' : 'add');
    dispatch(EDIT_WATER_DAILY_NOTE.TRIGGER(text));
  };

  return (
    <DailyNotesBlock
      trackerType="water"
      notes={notes}
      draft={unsavedNote}
      onSaveNote={save}
      onClose={() => report('abandon')}
    />
  );
}
