/*
 * Renders the goal part of the weight settings: the switch, a row to retry a failed load, the
 * current goal, and the sheet in which a new one is typed. useGoalSetting holds the switch, the
 * sheet and the saving, and receives the opening parameters of the screen unchanged. What the
 * component adds is the choice of rows and when they are disabled, based on whether the store
 * allows a goal to be set yet.
 */
import { useDispatch, useSelector } from 'react-redux';
import { getUnitsOfMeasurement } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { SettingValue } from '@/trackers/settings/SettingValue';
import {
  SettingName,
  SettingRow,
  SettingsGroup,
  ValueButton,
  ValueText,
} from '@/trackers/settings/settingsParts';
import { GET_WEIGHT_GOAL } from '@/trackers/weight/actions';
import { getCanSetWeightGoal, getWeightGoalLoading } from '@/trackers/weight/selectors';
import { weightObject } from '@/trackers/weight/weightObject';
import { Switch } from '@/ui/controls/Switch';
import { SavingIndicator } from '@/ui/loading/SavingIndicator';
import { testIDs } from '@/ui/testIDs/testIDs';
import { Text } from '@/ui/text/Text';
import { type GoalOpening, useGoalSetting } from './useGoalSetting';
import { WeightModal } from './WeightModal';

/** Switches the goal weight on and off, and sets it. */
export function GoalSettings(opening: GoalOpening) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  // Only the label: the goal from the hook is printed beside it without conversion.
  const { unit } = weightObject(useSelector(getUnitsOfMeasurement));
  const canSetGoal = useSelector(getCanSetWeightGoal);
  // Tells the two reasons for a false canSetGoal apart. During a load the switch is just disabled;
  // after a failed one the retry row appears as well.
  const isGoalLoading = useSelector(getWeightGoalLoading);
  const { goal, isOn, isBusy, isSheetShown, openSheet, toggleWeightGoal, save, close } =
    useGoalSetting(opening);

  // The goal row needs the switch on and either a goal or a running change. With goal 0 and
  // nothing running it is hidden; with goal 0 while busy it shows "--" and the unit beside the
  // saving indicator.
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
      {isOn && (goal !== 0 || isBusy) && (
        <SettingRow $isIndented>
          <SettingName>
            <Text weight="regular">{t('trackers.weight.settings.currentGoal')}</Text>
          </SettingName>
          {isBusy && <SavingIndicator />}
          <SettingValue
            name={t('trackers.weight.settings.currentGoal')}
            value={`${goal || '--'} ${unit}`}
            disabled={isBusy}
            onPress={openSheet}
            testID={testIDs.weightGoal.enterGoalWeight}
          />
        </SettingRow>
      )}
      <WeightModal
        visible={isSheetShown}
        title={t('trackers.weight.goalWeight')}
        onSave={save}
        onClose={close}
        ids={testIDs.weightGoal.editWeightGoal}
      />
    </SettingsGroup>
  );
}
