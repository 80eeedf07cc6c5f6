/*
 * Shows the time between meals as a settings row and lets the member set it with an hours wheel
 * and a minutes wheel. The store and the request hold one number of minutes, which is split for
 * the wheels and joined again on saving. The row changes only when the saved interval reaches the
 * store, not while the request runs.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { getMinutesWithInterval } from '@/trackers/entry/fields/timeWheels';
import { CHANGE_MEALS_INTERVAL } from '@/trackers/meal/actions';
import {
  convertTimeFromMinutes,
  convertTimeToMinutes,
  getMealIntervalTimeStringFromMinutes,
  mealIntervalHours,
} from '@/trackers/meal/mealInterval';
import { getNewMealTrackerMealInterval } from '@/trackers/meal/selectors';
import { ValueRow } from '@/trackers/settings/ValueRow';
import { WheelSheet } from '@/ui/pickers/WheelSheet';
import { testIDs } from '@/ui/testIDs/testIDs';

/**
 * Its keys must match the wheels' names, "hours" and "minutes", because the sheet takes and
 * returns its values under those names.
 */
type Duration = ReturnType<typeof convertTimeFromMinutes>;

/**
 * Step of the minutes wheel.
 */
const MINUTES_INTERVAL = 5;

const ids = testIDs.mealTracker.mealSettings.timeBetweenMeals;

export function ManageMealInterval() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const interval = useSelector(getNewMealTrackerMealInterval);
  const [isOpen, setIsOpen] = useState(false);
  // Undefined until a wheel is turned, so the sheet first follows the stored interval. After that
  // the turned position takes precedence, and neither saving nor closing resets it.
  const [turnedTo, setTurnedTo] = useState<Duration>();
  const minuteItems = getMinutesWithInterval(MINUTES_INTERVAL, ` ${t('trackers.meal.min')}`);

  const save = ({ hours, minutes }: Duration) => {
    const newInterval = convertTimeToMinutes(hours, minutes);
    tealium.trackEvent(
      'user_preference',
      withMembership({
        habit: 'meal',
        original_value: String(interval),
        set_value: String(newInterval),
        preference_type: 'meal_interval',
      }),
    );
    // Changes are handled in turn, so a second one waits for the first. If a save fails, the saga
    // reloads the dashboard, since the back end may have stored the interval anyway.
    dispatch(CHANGE_MEALS_INTERVAL.TRIGGER(newInterval));
    setIsOpen(false);
  };

  // Without a stored interval the row has no value, and the wheels start from 0 minutes.
  return (
    <>
      <ValueRow
        label={t('trackers.meal.timeBetween')}
        labelId={ids.label}
        value={interval ? getMealIntervalTimeStringFromMinutes(interval) : undefined}
        onPress={() => setIsOpen(true)}
        testID={ids.button}
      />
      <WheelSheet
        visible={isOpen}
        title={t('trackers.meal.timeBetween')}
        wheels={[
          { name: 'hours', items: mealIntervalHours(), testID: ids.hoursPicker },
          { name: 'minutes', items: minuteItems, testID: ids.minutesPicker },
        ]}
        values={turnedTo ?? convertTimeFromMinutes(interval ?? 0)}
        onTurn={setTurnedTo}
        onSave={save}
        onClose={() => setIsOpen(false)}
        ids={{ ...ids, title: ids.label }}
      />
    </>
  );
}
