import { useDispatch, useSelector } from 'react-redux';
import { DailyNote } from '@/trackers/trackerScreen/DailyNote';
import { EDIT_WATER_DAILY_NOTE } from '@/trackers/water/actions';
import { getUnsavedWaterNote, getWaterTrackerDailyLogNotes } from '@/trackers/water/selectors';

export function WaterNote() {
  const dispatch = useDispatch();
  const notes = useSelector(getWaterTrackerDailyLogNotes);
  const unsavedNote = useSelector(getUnsavedWaterNote);
  return (
    <DailyNote
      trackerType="water"
      event={{ habit: 'hydration', screen_name: 'hydration_detail' }}
      notes={notes}
      draft={unsavedNote}
      onSave={(text) => dispatch(EDIT_WATER_DAILY_NOTE.TRIGGER(text))}
    />
  );
}
