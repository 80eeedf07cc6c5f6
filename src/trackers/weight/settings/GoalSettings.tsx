import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import { getUnitsOfMeasurement } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { HABIT_WEIGHT_NAME } from '@/trackers/entry/vocabulary';
import { SettingValue } from '@/trackers/settings/SettingValue';
import {
  SettingName,
  SettingRow,
  SettingsGroup,
  ValueButton,
  ValueText,
} from '@/trackers/settings/settingsParts';
import {
  ADD_WEIGHT_GOAL,
  EDIT_WEIGHT_GOAL,
  ENABLE_DISABLE_WEIGHT_GOAL,
  GET_WEIGHT_GOAL,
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
import { weightObject } from '@/trackers/weight/weightObject';
import { Switch } from '@/ui/controls/Switch';
import { SavingIndicator } from '@/ui/loading/SavingIndicator';
import { testIDs } from '@/ui/testIDs/testIDs';
import { Text } from '@/ui/text/Text';
import { WeightModal } from './WeightModal';
import type { WeightSettingsParams } from './WeightSettingsParams';

type GoalSettingsProps = Pick<WeightSettingsParams, 'edit' | 'addGoalWithoutToggle'>;

/** Switches the goal weight on and off, and sets it. */
export function GoalSettings({ edit, addGoalWithoutToggle }: GoalSettingsProps) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { unit } = weightObject(useSelector(getUnitsOfMeasurement));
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

  /** The switch can't stay on without a goal, which may come late or fail to be saved. */
  const lacksGoal = isOn && canSetGoal && !hasGoal && !isGoalLoading && !isBusy;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the sheet may bring the goal, and `close` sees to the rest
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

  return (
    <SettingsGroup>
      <SettingRow>
        <Text>{t('trackers.weight.goalWeight')}</Text>
        <Switch
          value={isOn}
          disabled={isBusy || !canSetGoal}
          onValueChange={toggleWeightGoal}
          accessibilityLabel={t(
            `trackers.weight.settings.accessibility.${isOn ? 'disableGoal' : 'enableGoal'}`,
          )}
          testID="weight-goal-tracker-switch"
        />
      </SettingRow>
      {!canSetGoal && !isGoalLoading && (
        <SettingRow $isIndented>
          <SettingName>
            <Text weight="regular">{t('trackers.weight.settings.goalNotLoaded')}</Text>
          </SettingName>
          <ValueButton onPress={() => dispatch(GET_WEIGHT_GOAL.TRIGGER())}>
            <ValueText>{t('failure.tryAgain')}</ValueText>
          </ValueButton>
        </SettingRow>
      )}
      {isOn && (hasGoal || isBusy) && (
        <SettingRow $isIndented>
          <SettingName>
            <Text weight="regular">{t('trackers.weight.settings.currentGoal')}</Text>
          </SettingName>
          {isBusy && <SavingIndicator />}
          <SettingValue
            name={t('trackers.weight.settings.currentGoal')}
            value={`${goal || '--'} ${unit}`}
            disabled={isBusy}
            onPress={() => setIsSheetOpen(true)}
            testID={testIDs.weightGoal.enterGoalWeight}
          />
        </SettingRow>
      )}
      <WeightModal
        visible={isSheetOpen && canSetGoal && !isBusy}
        title={t('trackers.weight.goalWeight')}
        onSave={save}
        onClose={close}
        ids={testIDs.weightGoal.editWeightGoal}
      />
    </SettingsGroup>
  );
}
