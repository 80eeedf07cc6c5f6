import styled from 'styled-components/native';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { Text } from '@/ui/text/Text';
import { Spacing } from '@/ui/theme/spacing';

export const BUTTON_HEIGHT = 53;

/** The question that a step asks. */
export const MainText = styled(Text).attrs({ role: 'heading' })`
  margin-bottom: ${Spacing.Six}px;
`;

/** Ends a step. */
export const StepButton = styled(GenericButton).attrs({ height: BUTTON_HEIGHT })``;
