/*
 * Styles a row of answer buttons, which share its width equally through `flex: 1`.
 */
import styled from 'styled-components/native';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

export const AnswerRow = styled.View`
  flex-direction: row;
  gap: ${Spacing.Three}px;
`;

export const PrimaryAnswer = styled(GenericButton).attrs({
  height: 48,
  textStyle: { textAlign: 'center' },
})`
  flex: 1;
  padding: 0 ${Spacing.Two}px;
`;

/**
 * These attributes replace the whole `textStyle` of `PrimaryAnswer`, so the centring must be
 * repeated. The height is inherited.
 */
export const SecondaryAnswer = styled(PrimaryAnswer).attrs({
  textStyle: { textAlign: 'center', color: colors.blackLogo },
})`
  border: 1px solid ${colors.lightGray};
  background-color: ${colors.white};
`;
