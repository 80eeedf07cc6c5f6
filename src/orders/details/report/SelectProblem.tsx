/*
 * Asks what is wrong with the order and goes on to the step that belongs to the answer. The choice
 * is kept in local state only, and each option carries its own next route, so the continue button
 * needs no case distinction. A missing package leads to the address check, anything else to the
 * support text.
 */
import { useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { SelectableProblem } from '@/orders/details/sheets/SelectableProblem';
import { BlueButton } from '@/orders/details/sheets/stepButtons';
import { ScreenWrapper, StepTitle } from '@/orders/details/sheets/stepParts';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { usePressAfterRender } from '@/ui/touch/usePressAfterRender';

const steps = structuredScreens.main.reportProblem;
const ids = testIDs.reportProblem;

/**
 * The values are the last part of a translation key, space included:
 * `reportProblem.selectProblem.orderProblem.not received`. Changing one changes which text is
 * looked up.
 */
const OrderProblem = { notReceived: 'not received', other: 'other' } as const;

/**
 * Kept outside the component so that the objects stay the same between renders. `option ===
 * selected` compares references, and options rebuilt on each render would no longer match the one
 * in state.
 */
const options = [
  {
    problem: OrderProblem.notReceived,
    next: steps.missingPackage.checkAddress,
    testId: ids.notReceivedProblem,
  },
  { problem: OrderProblem.other, next: steps.other, testId: ids.otherProblem },
];

const ContinueButton = styled(BlueButton)`
  margin-top: 100px;
`;

export function SelectProblem() {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation(true);
  // Undefined until the first press, so nothing is preselected. Pressing a selected option again
  // keeps it selected.
  const [selected, setSelected] = useState<(typeof options)[number]>();
  const question = t('reportProblem.selectProblem.whatIsWrong');
  // The check narrows the type of `selected` and makes a press without a choice do nothing, in
  // addition to the button being disabled.
  const goOn = usePressAfterRender(() => selected && navigate(selected.next));

  return (
    <ScreenWrapper>
      <StepTitle {...accessibilityProdOrQA({ testId: ids.mainText })}>{question}</StepTitle>
      <View role="radiogroup" aria-label={question}>
        {options.map((option) => (
          <SelectableProblem
            key={option.problem}
            title={t(`reportProblem.selectProblem.orderProblem.${option.problem}`)}
            isSelected={option === selected}
            onPress={() => setSelected(option)}
            {...accessibilityProdOrQA({ testId: option.testId })}
          />
        ))}
      </View>
      <ContinueButton
        title={t('common.continue')}
        disabled={!selected}
        onPress={goOn}
        {...accessibilityProdOrQA({ testId: ids.selectProblemButton })}
      />
    </ScreenWrapper>
  );
}
