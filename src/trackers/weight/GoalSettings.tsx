/*
 * Renders the goal weight's switch, the current goal as a button, and the sheet that takes a new
 * value. Whether the goal is on, and the goal itself, come from the store; only the sheet's state
 * is local, and it remembers whether the switch opened the sheet. Switching on without a goal
 * opens the sheet. Saving then adds or edits the goal, while closing the sheet unsaved switches
 * the goal off again. Once loading is done, an effect also switches off a goal that is on but has
 * no value.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getAuralisStatus, isAuralisUser } from '@/app/member/profile/membershipStatus';
import { getAuralisDetails } from '@/app/member/profile/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { HABIT_WEIGHT_NAME } from '@/trackers/entry/vocabulary';
import { Switch } from '@/ui/controls/Switch';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { ADD_WEIGHT_GOAL, EDIT_WEIGHT_GOAL, ENABLE_DISABLE_WEIGHT_GOAL } from './actions';
import {
  setWeightGoalIsActiveToStorage,
  setWeightGoalMessageWasShowedToStorage,
} from './deviceFlags';
import { getWeightGraphEntriesLoading } from './graphSelectors';
import {
  getAddGoalWeightLoading,
  getDeleteGoalWeightLoading,
  getEditGoalWeightLoading,
  getWeightEntriesSortedData,
  getWeightGoal,
  getWeightGoalDetailsAchievedDate,
  getWeightGoalIsActive,
  getWeightGoalLoading,
} from './selectors';
import { WeightModal } from './WeightModal';
import type { WeightSettingsParams } from './WeightSettingsParams';
import {
  TextWrapper,
  UnitTextWrapper,
  UnitValueText,
  UnitWrapper,
  WeightSettingContainer,
} from './weightSettingsParts';

type GoalSettingsProps = Pick<WeightSettingsParams, 'edit' | 'addGoalWithoutToggle'> & {
  /** "lbs" or "kg" */
  weightUnit: string;
};

/** Switches the goal weight on and off, and sets it. */
export function GoalSettings({ edit, addGoalWithoutToggle, weightUnit }: GoalSettingsProps) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const summary = useSelector(getAuralisDetails);
  const entryCount = useSelector(getWeightEntriesSortedData).length;
  // Anything but true counts as off, so null, for no stored choice, does too.
  const isOn = useSelector(getWeightGoalIsActive) === true;
  const goal = useSelector(getWeightGoal);
  // The number 0 stands for "no goal". It says so reliably only when isGoalKnown is true.
  const hasGoal = goal !== 0;
  const isAchieved = Boolean(useSelector(getWeightGoalDetailsAchievedDate));

  const isAdding = useSelector(getAddGoalWeightLoading);
  const isEditing = useSelector(getEditGoalWeightLoading);
  const isDeleting = useSelector(getDeleteGoalWeightLoading);
  // While one of these requests runs, both the switch and the goal's button are disabled, so
  // neither can start a second change.
  const isBusy = isAdding || isEditing || isDeleting;
  const isGraphLoading = useSelector(getWeightGraphEntriesLoading);
  const isGoalLoading = useSelector(getWeightGoalLoading);
  // Before both loads end, a goal of 0 may just not have arrived yet, and checkGoal would switch
  // off a goal that exists.
  const isGoalKnown = !isGraphLoading && !isGoalLoading;

  /** Opened by the switch, closing the sheet without a goal turns the switch back. */
  const [sheet, setSheet] = useState<'closed' | 'open' | 'openedBySwitch'>(
    edit ? 'open' : 'closed',
  );

  // Writes the choice to the store and to the device together, so that the two agree.
  const switchGoal = (isGoalOn: boolean) => {
    dispatch(ENABLE_DISABLE_WEIGHT_GOAL(isGoalOn));
    setWeightGoalIsActiveToStorage(isGoalOn);
  };

  const toggleWeightGoal = () => {
    tealium.trackEvent('habit_goal_toggle', {
      enabled: !isOn,
      auralis_status: isAuralisUser(summary),
      entry_number: entryCount,
      goal_achieved: isOn ? isAchieved : null,
    });
    // isOn keeps this render's value after the dispatch, so the two checks below still see the
    // state before the toggle.
    switchGoal(!isOn);
    // With `edit` the sheet gets the plain 'open' state, so closing it doesn't turn the switch
    // back.
    if (!isOn && !hasGoal) setSheet(edit ? 'open' : 'openedBySwitch');
    // Reaching a goal that is switched off is nothing to congratulate on.
    if (isOn && hasGoal && !isAchieved) setWeightGoalMessageWasShowedToStorage(true);
  };

  // As an effect event it reads the latest isOn, hasGoal and sheet without making them triggers of
  // the effect. An open sheet is left alone, because the member may be about to enter the goal.
  const checkGoal = useEffectEvent(() => {
    if (isOn && !hasGoal && sheet === 'closed') toggleWeightGoal();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the goal may go while the screen is open
  useEffect(() => {
    // Runs when loading ends and again when the goal changes: if it goes from 150 to 0 with the
    // switch on and the sheet closed, the switch goes off.
    if (isGoalKnown) checkGoal();
  }, [isGoalKnown, goal]);

  // For a sheet opened by the switch, isOn is true by now, so toggling switches the goal off and
  // sends a second tracking event. `save` closes the sheet by itself instead of calling this, or
  // it would undo the switch.
  const close = () => {
    setSheet('closed');
    if (sheet === 'openedBySwitch') toggleWeightGoal();
  };

  const save = (value: number) => {
    tealium.trackEvent('habit_goal', {
      auralis_status: getAuralisStatus(summary),
      habit: HABIT_WEIGHT_NAME,
      original_value: String(goal),
      set_value: String(value),
      goal_achieved: isAchieved,
    });
    // An achieved goal stays as it is in the member's history.
    const isNew = !hasGoal || isAchieved;
    // With no goal, or with 150 already achieved, a new value is added; with 150 not yet achieved,
    // it replaces that goal.
    dispatch(isNew ? ADD_WEIGHT_GOAL.TRIGGER(value) : EDIT_WEIGHT_GOAL.TRIGGER(value));
    setSheet('closed');
    // Clears the mark that the message was shown, so that the goal just saved can be congratulated
    // on.
    setWeightGoalMessageWasShowedToStorage(false);
    // Here a goal can be saved while the switch is off, and saving turns it on. After opening by
    // the switch isOn is already true, so nothing is dispatched twice.
    if (addGoalWithoutToggle && !isOn) switchGoal(true);
  };

  return (
    <WeightSettingContainer>
      <UnitWrapper>
        <Text>{t('trackers.weight.goalWeight')}</Text>
        <Switch
          value={isOn}
          disabled={isBusy}
          onValueChange={toggleWeightGoal}
          accessibilityLabel={t(
            `trackers.weight.settings.accessibility.${isOn ? 'disableGoal' : 'enableGoal'}`,
          )}
          testID="weight-goal-tracker-switch"
        />
      </UnitWrapper>
      {isOn && hasGoal && (
        <UnitWrapper $isIndented>
          <TextWrapper>
            <Text weight="regular">{t('trackers.weight.settings.currentGoal')}</Text>
          </TextWrapper>
          <UnitTextWrapper
            disabled={isBusy}
            onPress={() => setSheet('open')}
            {...unspokenTestProps(testIDs.weightGoal.enterGoalWeight)}
          >
            <UnitValueText $isDimmed={isBusy}>{`${goal} ${weightUnit}`}</UnitValueText>
          </UnitTextWrapper>
        </UnitWrapper>
      )}
      <WeightModal
        visible={sheet !== 'closed'}
        title={t('trackers.weight.goalWeight')}
        weightUnit={weightUnit}
        onSave={save}
        onClose={close}
        ids={testIDs.weightGoal.editWeightGoal}
      />
    </WeightSettingContainer>
  );
}
