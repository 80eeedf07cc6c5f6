import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import { getIsImperial, getUnitsOfMeasurement, getVolumeUnit } from '@/app/member/units/selectors';
import { tealium } from '@/core/telemetry/tealium';
import {
  CREATE_WATER_LOG,
  DELETE_WATER_LOG,
  EDIT_WATER_LOG,
  type TotalChange,
} from '@/trackers/water/actions';
import { getWaterTotalToCountFrom, getWaterTrackerDailyLogId } from '@/trackers/water/selectors';
import { addDrink, waterObject } from '@/trackers/water/waterObject';

const GUARD_MS = 2500;
const ALERT_MS = 10_000;

/** Returns a flag that goes back to false by itself, and the function that sets it. */
function usePassingFlag(durationMs: number) {
  const [isRaised, setIsRaised] = useState(false);
  const raise = () => {
    setIsRaised(true);
    setTimeout(() => setIsRaised(false), durationMs);
  };
  return [isRaised, raise] as const;
}

/** The ways in which the tile changes today's total, in the member's unit. */
export function useDayTotal(onGoalReached: () => void) {
  const dispatch = useDispatch();
  const { getGoal, maximum } = waterObject()[useSelector(getUnitsOfMeasurement)];
  const isImperial = useSelector(getIsImperial);
  const unit = useSelector(getVolumeUnit);
  const goal = useSelector(getGoal);
  const total = useSelector(getWaterTotalToCountFrom);
  const hasLog = useSelector(getWaterTrackerDailyLogId) !== undefined;
  const [isOverMaximum, warnOfMaximum] = usePassingFlag(ALERT_MS);
  // For a moment after the press that creates or deletes today's log, a further drink counts as an accidental press.
  const [isCreating, guardCreation] = usePassingFlag(GUARD_MS);
  const [isDeleting, guardDeletion] = usePassingFlag(GUARD_MS);

  /** Called for each change, also for one that is then refused. */
  const report = (type: 'preset' | 'custom' | 'total', newTotal: number, difference: number) =>
    tealium.trackEvent(
      'habit_log',
      withMembership({
        habit: 'water',
        hydration_value: newTotal,
        hydration_type: type,
        hydration_goal: goal,
        habit_goal: goal,
        hydration_amt: difference,
        unit,
        screen_name: 'water_tracker',
      }),
    );

  const send = (change: Omit<TotalChange, 'isImperial'>) => {
    dispatch((hasLog ? EDIT_WATER_LOG : CREATE_WATER_LOG).TRIGGER({ ...change, isImperial }));
    if (total < goal && change.amount >= goal) onGoalReached();
  };

  const add = (added: number, type: 'preset' | 'custom') => {
    const amount = addDrink(total, added);
    report(type, amount, added);
    if (amount > maximum) return warnOfMaximum();
    if (amount === 0 || isDeleting || (!hasLog && isCreating)) return;
    if (!hasLog) guardCreation();
    send({ amount, added });
  };

  const replace = (amount: number) => {
    report('total', amount, amount - total);
    if (amount > 0) send({ amount });
    else if (total > 0) {
      guardDeletion();
      dispatch(DELETE_WATER_LOG.TRIGGER());
    }
  };

  return { add, replace, isDeleting, isOverMaximum };
}
