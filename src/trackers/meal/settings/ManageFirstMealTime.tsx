/*
 * Shows the time of the first meal as a settings row and lets the member change it in a time
 * dialog. The row displays the stored time, while the dialog prefers the time chosen last. Saving
 * reports the change to analytics, remembers the choice, dispatches it to the saga and closes the
 * dialog without waiting for the response.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { formatFromAMPM } from '@/trackers/entry/clockTime';
import { TimeModal, type TimeSelection } from '@/trackers/entry/fields/TimeModal';
import { CHANGE_FIRST_MEAL_TIME } from '@/trackers/meal/actions';
import { getNewMealTrackerFirstMealTime } from '@/trackers/meal/selectors';
import { SettingNote } from '@/trackers/settings/settingsParts';
import { ValueRow } from '@/trackers/settings/ValueRow';
import { testIDs } from '@/ui/testIDs/testIDs';

interface ManageFirstMealTimeProps {
  /** Opens the time dialog on mount, without the stored time filled in. */
  open: boolean;
  /**
   * Only adds the explanatory note under the row; the time can be changed either way.
   */
  isNotificationsShown: boolean;
}

const ids = testIDs.mealTracker.mealSettings.firstMealTime;

export function ManageFirstMealTime({ open, isNotificationsShown }: ManageFirstMealTimeProps) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const mealTime = useSelector(getNewMealTrackerFirstMealTime);
  // `open` counts at mount only. A later change of the prop neither opens nor closes the dialog.
  const [isOpen, setIsOpen] = useState(open);
  /** The time chosen last. It is kept if the save fails, so that the member needn't turn the wheels again. */
  const [updatedTime, setUpdatedTime] = useState(open ? '' : undefined);

  const save = ({ title, value }: TimeSelection) => {
    tealium.trackEvent(
      'user_preference',
      withMembership({
        habit: 'meal',
        set_value: value,
        original_value: mealTime ? formatFromAMPM(mealTime) : null,
        preference_type: 'first_meal_time',
      }),
    );
    setUpdatedTime(title);
    // Sends `value`, not `title`: the saga places it between today's date and a "Z", so it must be
    // a 24-hour time. `title` only goes back to the dialog.
    dispatch(CHANGE_FIRST_MEAL_TIME.TRIGGER(value));
    setIsOpen(false);
  };

  // `??` passes over undefined only, so the initial value set for `open` keeps the stored time out
  // of the dialog until the member saves one.
  return (
    <>
      <ValueRow
        label={t('trackers.meal.firstMealTime')}
        labelId={ids.label}
        value={mealTime || t('trackers.meal.setTime')}
        onPress={() => setIsOpen(true)}
        testID={ids.button}
      />
      {isNotificationsShown && (
        <SettingNote>{t('trackers.meal.ifNotificationsAreEnabled')}</SettingNote>
      )}
      <TimeModal
        visible={isOpen}
        title={t('trackers.meal.setFirstMealTime')}
        minutesInterval={1}
        updatedTime={updatedTime ?? mealTime ?? ''}
        onSave={save}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
