/*
 * Asks for the sex, height and weight that the calculator needs, and reports the member's answers
 * to analytics. The values belong to the caller: a question shows what it is given and hands a new
 * answer to `onChange`. Height and weight share one hook, which holds whether the sheet is open
 * and turns each way of leaving it into one event.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getSexTealiumType, Sex } from '@/app/member/sexVocabulary';
import { useTrackerMeasurements } from '@/app/member/units/hooks';
import { getWeightUnit } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { DetailRow, GrayText } from '@/home/journeyProfile/healthDetails/DetailRow';
import { HeightRow } from '@/home/journeyProfile/healthDetails/HeightRow';
import { sexName } from '@/home/journeyProfile/healthDetails/sexName';
import { HeightModal } from '@/trackers/weight/height/HeightModal';
import { getHeightUnit } from '@/trackers/weight/height/height';
import { WeightModal } from '@/trackers/weight/settings/WeightModal';
import { testIDs } from '@/ui/testIDs/testIDs';
import { TextH3 } from '@/ui/text/textVariants';
import { OptionCard } from './teeParts';

const SEXES = [Sex.male, Sex.female] as const;

const SexOptionsContainer = styled.View`
  flex-direction: row;
  column-gap: ${({ theme }) => theme.spacer}px;
  margin: ${({ theme }) => theme.spacer / 2}px 0 ${({ theme }) => theme.spacer}px;
`;

const SexOption = styled(OptionCard)`
  flex: 1;
  justify-content: center;
`;

interface SexQuestionProps {
  /**
   * Undefined while the member has not chosen; then neither card is checked.
   */
  sex: (typeof SEXES)[number] | undefined;
  onChange: (sex: (typeof SEXES)[number]) => void;
}

export function SexQuestion({ sex, onChange }: SexQuestionProps) {
  const { t } = i18nService.useTranslation();
  const label = t('journey.healthDetails.sex');

  // Pressing the card that is already chosen also counts as an edit, with the same old and new
  // value.
  const choose = (chosen: (typeof SEXES)[number]) => {
    tealium.trackEvent('user_data', {
      screen_name: 'tee_calculator',
      data_type: 'sex',
      action: sex ? 'edit' : 'add',
      original_value: getSexTealiumType(sex) ?? 'null',
      set_value: getSexTealiumType(chosen),
    });
    onChange(chosen);
  };

  return (
    <>
      <GrayText>{label}</GrayText>
      <SexOptionsContainer role="radiogroup" aria-label={label}>
        {SEXES.map((option) => (
          <SexOption key={option} aria-checked={option === sex} onPress={() => choose(option)}>
            <TextH3 weight={option === sex ? 'medium' : 'regular'}>{sexName(option)}</TextH3>
          </SexOption>
        ))}
      </SexOptionsContainer>
    </>
  );
}

interface AmountProps {
  /** In the member's unit; 0 while there is none. */
  amount: number;
  onChange: (amount: number) => void;
}

/** Opens the sheet for an amount, and reports how the member left it. */
function useAmountSheet(
  dataType: 'height' | 'weight',
  unit: string,
  { amount, onChange }: AmountProps,
) {
  const [visible, setVisible] = useState(false);

  // All ways out of the sheet end here, so hiding it and reporting it stay together. An amount of
  // 0 means none and is reported as the text 'null'; 70 becomes '70'.
  const close = (action: 'add' | 'edit' | 'abandon' | 'dismiss', newValue: string | number) => {
    setVisible(false);
    tealium.trackEvent('user_data', {
      screen_name: 'tee_calculator',
      data_type: dataType,
      action,
      original_value: String(amount || null),
      set_value: newValue,
      unit,
    });
  };

  // `amount` is still the value from before the save, even after `onChange`, because this function
  // closed over it. A first weight of 70 is therefore an 'add' from 'null' to '70', and a later
  // one an 'edit'.
  const onSave = (newAmount: number) => {
    onChange(newAmount);
    // Analytics expects the height as a number and the weight as a string.
    close(amount ? 'edit' : 'add', dataType === 'height' ? newAmount : String(newAmount));
  };
  // Leaving without saving doesn't call `onChange`, so the earlier amount stays; the new value is
  // reported as the text 'null'.
  const onClose = (abandoned: boolean) => close(abandoned ? 'abandon' : 'dismiss', 'null');

  // `sheet` holds the props that both modals have in common and is spread into them, so its names
  // must match theirs.
  return { open: () => setVisible(true), sheet: { visible, onSave, onClose } };
}

export function HeightQuestion(props: AmountProps) {
  const { open, sheet } = useAmountSheet('height', useSelector(getHeightUnit), props);
  return (
    <>
      <HeightRow height={props.amount} onPress={open} />
      <HeightModal {...sheet} height={props.amount} />
    </>
  );
}

/**
 * Unlike the height's sheet, this one is not given the current amount. The row shows the unit from
 * the tracker measurements, while the events take theirs from the selector.
 */
export function WeightQuestion(props: AmountProps) {
  const { t } = i18nService.useTranslation();
  const { weightUnit } = useTrackerMeasurements();
  const { open, sheet } = useAmountSheet('weight', useSelector(getWeightUnit), props);
  return (
    <>
      <DetailRow
        label={t('trackers.weight.weight')}
        value={props.amount ? `${props.amount} ${weightUnit}` : null}
        onPress={open}
      />
      <WeightModal
        {...sheet}
        title={t('journey.tee.enterWeight')}
        ids={testIDs.weightGoal.editWeightGoal}
      />
    </>
  );
}
