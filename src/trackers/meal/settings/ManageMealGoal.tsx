/*
 * Shows the daily meal goal as a settings row and lets the member pick another on a wheel. The row
 * and the wheel use the chosen goal, which changes while the save is still running, whereas
 * analytics compares against the stored goal. Saving closes the sheet at once and leaves the
 * request to the saga, which reloads the dashboard whether or not it succeeds.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { CHANGE_MEALS_GOAL } from '@/trackers/meal/actions';
import {
  getMealGoalChoice,
  getNewMealTrackerGoal,
  getNewMealTrackerMealsLogged,
} from '@/trackers/meal/selectors';
import { ValueRow } from '@/trackers/settings/ValueRow';
import { WheelSheet } from '@/ui/pickers/WheelSheet';
import type { WheelItem } from '@/ui/pickers/wheelOptions';
import { testIDs } from '@/ui/testIDs/testIDs';

/**
 * The highest goal on the wheel. The lowest is 1, so a goal of zero can't be picked.
 */
const MOST_MEALS = 12;

const ids = testIDs.mealTracker.mealSettings;
const sheetIds = {
  title: ids.wheelPickerForm.title,
  closeButton: ids.wheelPickerForm.closeBtn,
  saveButton: ids.wheelPickerForm.saveBtn,
};

/**
 * Builds both the row's text and the wheel's entries, so the two read alike. Only 1 takes the
 * singular word.
 */
function goalItem(meals: number): WheelItem {
  const word = i18nService.t(meals === 1 ? 'trackers.meal.meal' : 'trackers.meal.mealsLow');
  return { title: `${meals} ${word}`, value: meals };
}

export function ManageMealGoal() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  // The stored goal, for analytics only. With 6 stored and 8 being saved, this is 6 and
  // `chosenGoal` is 8.
  const goal = useSelector(getNewMealTrackerGoal);
  const chosenGoal = useSelector(getMealGoalChoice);
  const mealsLogged = useSelector(getNewMealTrackerMealsLogged);
  const [isOpen, setIsOpen] = useState(false);
  // The index starts at 0, hence the + 1: the items run from 1 to 12.
  const pickerItems = Array.from({ length: MOST_MEALS }, (_, index) => goalItem(index + 1));

  const save = (meals: number) => {
    // `goal_achieved` is judged by the goal before this change: with 6 meals logged, going from 6
    // to 8 reports true.
    tealium.trackEvent(
      'habit_goal',
      withMembership({
        habit: 'meal',
        original_value: String(goal),
        set_value: String(meals),
        goal_achieved: mealsLogged >= goal,
      }),
    );
    setIsOpen(false);
    dispatch(CHANGE_MEALS_GOAL.TRIGGER(meals));
  };

  return (
    <>
      <ValueRow
        label={t('trackers.meal.dailyGoal')}
        labelId={ids.dailyGoalLbl}
        value={goalItem(chosenGoal).title}
        onPress={() => setIsOpen(true)}
        testID={ids.dailyGoalBtn}
      />
      <WheelSheet
        visible={isOpen}
        title={t('trackers.meal.perDay')}
        wheels={[{ name: 'meals', items: pickerItems, testID: ids.wheelPicker }]}
        values={{ meals: chosenGoal }}
        onSave={({ meals }) => save(meals)}
        onClose={() => setIsOpen(false)}
        ids={sheetIds}
      />
    </>
  );
}
