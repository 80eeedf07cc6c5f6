import styled from 'styled-components/native';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { Spacing } from '@/ui/theme/spacing';

/** With room for a title of two lines, so that the step bar keeps its place from step to step. */
export const HeaderWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.Two}px;
  min-height: ${Spacing.Twelve}px;
  margin: ${Spacing.One}px 0 ${Spacing.Three}px;
`;

export const BlueText = styled(SmallBodyText).attrs({ color: 'blueDenim' })``;

export const STEP_BUTTON_HEIGHT = 53;

/** The main button at the end of a step. */
export const StepButton = styled(GenericButton).attrs({ height: STEP_BUTTON_HEIGHT })``;

export const automationId = (name: keyof typeof testIDs.initiateReturn) =>
  accessibilityProdOrQA({ testId: testIDs.initiateReturn[name] });
