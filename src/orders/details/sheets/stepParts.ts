import styled, { css } from 'styled-components/native';
import { SheetStep } from '@/ui/sheets/SheetStep';
import { Text } from '@/ui/text/Text';
import { Spacing } from '@/ui/theme/spacing';

interface Alignment {
  $isCentered?: boolean;
}

const alignment = css<Alignment>`
  ${({ $isCentered }) => ($isCentered ? 'text-align: center;' : '')}
`;

/** Goes around all that a step shows. */
export const ScreenWrapper = styled(SheetStep)`
  padding: ${Spacing.Four}px;
`;

export const StepTitle = styled(Text.MainHeader).attrs({
  role: 'heading',
  weight: 'bold',
  color: 'darkGray',
})<Alignment>`
  margin-bottom: ${Spacing.Four}px;
  ${alignment}
`;

export const RegularText = styled(Text.H3).attrs({
  weight: 'regular',
  color: 'darkGray',
})<Alignment>`
  ${alignment}
`;

export const BoldText = styled(Text.H3).attrs({ weight: 'semiBold', color: 'darkGray' })<Alignment>`
  ${alignment}
`;

export const SmallText = styled(Text.SmallBody).attrs({
  weight: 'regular',
  color: 'darkGray',
})<Alignment>`
  ${alignment}
`;

export const BoldLinkText = styled(Text.H3).attrs({
  role: 'link',
  weight: 'semiBold',
  color: 'blueDenim',
})<Alignment>`
  text-decoration-line: underline;
  ${alignment}
`;

/** Fills the rest of a row, after its mark or button. */
export const RowTitle = styled(Text.H3)`
  flex: 1;
`;

/** Buttons one under the other, below a text. */
export const ButtonsBlock = styled.View`
  gap: ${Spacing.Two}px;
  margin-top: ${Spacing.Six}px;
`;
