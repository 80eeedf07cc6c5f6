import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { DISABLE_WEIGHT_GOAL_CTA } from '@/trackers/weight/actions';
import {
  getWeightGoalCTAIsDisabledFromStorage,
  setWeightGoalCTAIsDisabledToStorage,
} from '@/trackers/weight/deviceFlags';
import {
  getWeightGoal,
  getWeightGoalCTAIsDisabled,
  getWeightGoalDetailsAchievedDate,
  getWeightGoalIsActive,
} from '@/trackers/weight/selectors';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { reportSettingsLink } from './reportSettingsLink';

/** The invitation to set a goal weight. Once closed, it stays away from this phone. */
export function useGoalPrompt() {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const isGoalOn = useSelector(getWeightGoalIsActive) === true;
  const hasGoal = useSelector(getWeightGoal) !== 0;
  const isAchieved = Boolean(useSelector(getWeightGoalDetailsAchievedDate));
  const isDisabled = useSelector(getWeightGoalCTAIsDisabled) === true;
  const [wasJustClosed, setWasJustClosed] = useState(false);

  useFocusEffect(
    useCallback(() => {
      dispatch(DISABLE_WEIGHT_GOAL_CTA(getWeightGoalCTAIsDisabledFromStorage() === true));
    }, [dispatch]),
  );

  return {
    isShown: !isGoalOn && !isDisabled && (!hasGoal || isAchieved),
    wasJustClosed,
    accept: () => {
      reportSettingsLink('set_weight', 'click');
      navigate(screens.WeightLogSettings, { edit: false });
    },
    close: () => {
      reportSettingsLink('set_weight', 'dismiss');
      setWasJustClosed(true);
      dispatch(DISABLE_WEIGHT_GOAL_CTA(true));
      setWeightGoalCTAIsDisabledToStorage(true);
    },
  };
}
