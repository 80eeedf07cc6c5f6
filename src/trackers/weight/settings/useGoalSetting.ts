import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import { tealium } from '@/core/telemetry/tealium';
import { HABIT_WEIGHT_NAME } from '@/trackers/entry/vocabulary';
import {
  ADD_WEIGHT_GOAL,
  EDIT_WEIGHT_GOAL,
  ENABLE_DISABLE_WEIGHT_GOAL,
} from '@/trackers/weight/actions';
import {
  setWeightGoalIsActiveToStorage,
  setWeightGoalMessageWasShowedToStorage,
} from '@/trackers/weight/deviceFlags';
import {
  getCanSetWeightGoal,
  getIsWeightGoalChanging,
  getWeightEntriesSortedData,
  getWeightGoal,
  getWeightGoalDetailsAchievedDate,
  getWeightGoalIsActive,
  getWeightGoalLoading,
} from '@/trackers/weight/selectors';
import type { WeightSettingsParams } from './WeightSettingsParams';

export type GoalOpening = Pick<WeightSettingsParams, 'edit' | 'addGoalWithoutToggle'>;

/** The goal weight, its switch, and the sheet that asks for a goal. */
export function useGoalSetting({ edit, addGoalWithoutToggle }: GoalOpening) {
  const dispatch = useDispatch();
  const entryCount = useSelector(getWeightEntriesSortedData).length;
  const isOn = useSelector(getWeightGoalIsActive) === true;
  const goal = useSelector(getWeightGoal);
  const hasGoal = goal !== 0;
  const canSetGoal = useSelector(getCanSetWeightGoal);
  const isGoalLoading = useSelector(getWeightGoalLoading);
  const isAchieved = Boolean(useSelector(getWeightGoalDetailsAchievedDate));
  const isBusy = useSelector(getIsWeightGoalChanging);

  const [isSheetOpen, setIsSheetOpen] = useState(edit);

  const switchGoal = (isGoalOn: boolean) => {
    dispatch(ENABLE_DISABLE_WEIGHT_GOAL(isGoalOn));
    setWeightGoalIsActiveToStorage(isGoalOn);
  };

  const toggleWeightGoal = () => {
    tealium.trackEvent(
      'habit_goal_toggle',
      withMembership(
        {
          enabled: !isOn,
          entry_number: entryCount,
          goal_achieved: isOn ? isAchieved : null,
        },
        { asBoolean: true },
      ),
    );
    switchGoal(!isOn);
    if (!isOn && !hasGoal) setIsSheetOpen(true);
    // Reaching a goal that is switched off is nothing to congratulate on.
    if (isOn && hasGoal && !isAchieved) setWeightGoalMessageWasShowedToStorage(true);
  };

  /**
   * True if the switch is on without a goal, for example because saving one has failed. The effect below then switches
   * it off, unless the sheet is open.
   */
  const lacksGoal = isOn && canSetGoal && !hasGoal && !isGoalLoading && !isBusy;
  // biome-ignore lint/correctness/useExhaustiveDependencies: `close` handles a sheet that is closed without a goal
  useEffect(() => {
    if (lacksGoal && !isSheetOpen) toggleWeightGoal();
  }, [lacksGoal]);

  const close = () => {
    setIsSheetOpen(false);
    if (lacksGoal && !edit) toggleWeightGoal();
  };

  const save = (value: number) => {
    tealium.trackEvent(
      'habit_goal',
      withMembership({
        habit: HABIT_WEIGHT_NAME,
        original_value: String(goal),
        set_value: String(value),
        goal_achieved: isAchieved,
      }),
    );
    // An achieved goal stays as it is in the member's history.
    const isNew = !hasGoal || isAchieved;
    dispatch(isNew ? ADD_WEIGHT_GOAL.TRIGGER(value) : EDIT_WEIGHT_GOAL.TRIGGER(value));
    setIsSheetOpen(false);
    setWeightGoalMessageWasShowedToStorage(false);
    if (addGoalWithoutToggle && !isOn) switchGoal(true);
  };

  return {
    goal,
    isOn,
    isBusy,
    isSheetShown: isSheetOpen && canSetGoal && !isBusy,
    openSheet: () => setIsSheetOpen(true),
    toggleWeightGoal,
    save,
    close,
  };
}
