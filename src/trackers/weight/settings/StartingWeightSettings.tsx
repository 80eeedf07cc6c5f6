/*
 * Offers two sources for the starting weight: the oldest entry of the log, or a weight that the
 * member sets. The choice between them comes from useStartingWeightChoice, while the weight is
 * part of the profile and is saved by SET_STARTING_WEIGHT. Because the two are separate, choosing
 * the first entry sends no request here to clear a stored weight. Turning the second choice on
 * opens the sheet by itself if no weight is stored yet.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getIsImperial, getUnitsOfMeasurement } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { SettingValue } from '@/trackers/settings/SettingValue';
import {
  SettingName,
  SettingRow,
  SettingsGroup,
  ValueText,
} from '@/trackers/settings/settingsParts';
import { SET_STARTING_WEIGHT } from '@/trackers/weight/actions';
import { useStartingWeightChoice } from '@/trackers/weight/progress/useStartingWeightChoice';
import {
  getIsStartingWeightSaving,
  getIsWeightProfileKnown,
  getStartingWeight,
  getWeightEntriesSortedData,
  getWeightProfileIsLoading,
} from '@/trackers/weight/selectors';
import { weightObject } from '@/trackers/weight/weightObject';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/icons/Icon';
import { SavingIndicator } from '@/ui/loading/SavingIndicator';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { WeightModal } from './WeightModal';

/**
 * The role, together with aria-checked below, lets screen readers announce a radio button with its
 * state.
 */
const RadioButton = styled(IconButton).attrs({ role: 'radio', hitSlopSize: 10 })`
  margin-right: 5px;
`;

interface ChoiceProps {
  title: string;
  isSelected: boolean;
  onSelect: () => void;
  testID: string;
}

/**
 * Only the button reacts to presses, not the title beside it. Choice keeps no state: the two are
 * exclusive because the parent derives both isSelected values from one boolean.
 */
function Choice({ title, isSelected, onSelect, testID }: ChoiceProps) {
  return (
    <SettingName>
      <RadioButton
        accessibilityLabel={title}
        aria-checked={isSelected}
        onPress={onSelect}
        {...unspokenTestProps(testID)}
      >
        <Icon
          name={isSelected ? 'Radio-Checked' : 'Radio-Unchecked'}
          color={isSelected ? colors.blueDenim : colors.lightGray}
        />
      </RadioButton>
      <Text weight="regular">{title}</Text>
    </SettingName>
  );
}

const ids = testIDs.weightTracker.startingWeight;

/** Lets the member choose the weight from which weight loss is counted. */
export function StartingWeightSettings() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const isImperial = useSelector(getIsImperial);
  const { unit, getValue } = weightObject(useSelector(getUnitsOfMeasurement));
  // The list is sorted newest first, so its last item is the oldest entry. For an empty log this
  // is undefined, and the value next to the first choice is left out.
  const firstWeight = getValue(useSelector(getWeightEntriesSortedData).at(-1)?.weight);
  const startingWeight = useSelector(getStartingWeight);
  const [startingWeightIsOn, setStartingWeightIsOn] = useStartingWeightChoice();
  const isKnown = useSelector(getIsWeightProfileKnown);
  // Saving a height also sets this flag. Testing isKnown with it keeps that save from blocking the
  // starting weight.
  const isLoading = useSelector(getWeightProfileIsLoading);
  // While the stored starting weight is loading, a new one could replace it before the member has seen it.
  const isBusy = useSelector(getIsStartingWeightSaving) || (isLoading && !isKnown);
  const [isModalShown, setIsModalShown] = useState(false);

  // From "first entry" with nothing stored, choose(true) switches and opens the sheet. With 80
  // stored it only switches, and pressing the choice that is already on opens nothing.
  const choose = (isOn: boolean) => {
    setStartingWeightIsOn(isOn);
    // startingWeightIsOn is still the value of this render, from before the call above, so it
    // tells whether the choice was off until now.
    if (isOn && !startingWeightIsOn && !startingWeight && !isBusy) setIsModalShown(true);
  };

  // The weight is in the member's unit, and is_imperial tells the back end which one that is. The
  // sheet closes without waiting for the answer; isBusy then shows the saving in the row.
  const save = (weight: number) => {
    dispatch(SET_STARTING_WEIGHT.TRIGGER({ is_imperial: isImperial, starting_weight: weight }));
    setIsModalShown(false);
  };

  // A weight of null or 0 shows as "--". The sheet gets undefined in that case, because
  // String(null) would fill its input with the word "null".
  return (
    <SettingsGroup>
      <SettingRow>
        <Text>Starting weight</Text>
      </SettingRow>
      <SettingRow $isIndented>
        <Choice
          title="Use first entry"
          isSelected={!startingWeightIsOn}
          onSelect={() => choose(false)}
          testID={ids.useFirstEntryButton}
        />
        {firstWeight !== undefined && (
          <ValueText $isDimmed={startingWeightIsOn}>{`${firstWeight} ${unit}`}</ValueText>
        )}
      </SettingRow>
      <SettingRow $isIndented>
        <Choice
          title="Set starting weight"
          isSelected={startingWeightIsOn}
          onSelect={() => choose(true)}
          testID={ids.useStartingWeightButton}
        />
        {isBusy && <SavingIndicator />}
        <SettingValue
          name={t('trackers.weight.startingWeight')}
          value={`${startingWeight || '--'} ${unit}`}
          disabled={!startingWeightIsOn || isBusy}
          onPress={() => setIsModalShown(true)}
          testID={ids.startingWeight}
        />
      </SettingRow>
      <WeightModal
        visible={isModalShown}
        title={t('trackers.weight.startingWeight')}
        value={startingWeight ? String(startingWeight) : undefined}
        onSave={save}
        onClose={() => setIsModalShown(false)}
        ids={testIDs.weightGoal.startingWeight}
      />
    </SettingsGroup>
  );
}
