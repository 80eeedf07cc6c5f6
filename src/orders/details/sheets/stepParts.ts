/*
 * Supplies the styled parts that the steps of a sheet are built from: a padded wrapper, texts, a
 * row title and a block of buttons. Apart from `RowTitle`, the texts fix their weight and color
 * through `attrs`, and share one fragment that centers them on request.
 */
import styled, { css } from 'styled-components/native';
import { SheetStep } from '@/ui/sheets/SheetStep';
import { MainHeader, SmallBodyText, TextH3 } from '@/ui/text/textVariants';
import { Spacing } from '@/ui/theme/spacing';

interface Alignment {
  $isCentered?: boolean;
}

/**
 * Without `$isCentered` this adds an empty string, so the text keeps the alignment of the variant
 * it extends. The `$` makes styled-components keep the prop to itself instead of passing it on.
 */
const alignment = css<Alignment>`
  ${({ $isCentered }) => ($isCentered ? 'text-align: center;' : '')}
`;

/** Contains everything that a step shows. */
export const ScreenWrapper = styled(SheetStep)`
  padding: ${Spacing.Four}px;
`;

export const StepTitle = styled(MainHeader).attrs({
  role: 'heading',
  weight: 'bold',
  color: 'darkGray',
})<Alignment>`
  margin-bottom: ${Spacing.Four}px;
  ${alignment}
`;

export const RegularText = styled(TextH3).attrs({
  weight: 'regular',
  color: 'darkGray',
})<Alignment>`
  ${alignment}
`;

export const BoldText = styled(TextH3).attrs({ weight: 'semiBold', color: 'darkGray' })<Alignment>`
  ${alignment}
`;

export const SmallText = styled(SmallBodyText).attrs({
  weight: 'regular',
  color: 'darkGray',
})<Alignment>`
  ${alignment}
`;

export const BoldLinkText = styled(TextH3).attrs({
  role: 'link',
  weight: 'semiBold',
  color: 'blueDenim',
})<Alignment>`
  text-decoration-line: underline;
  ${alignment}
`;

/** Fills the rest of a row, after its mark or button. */
export const RowTitle = styled(TextH3)`
  flex: 1;
`;

/** Buttons one under the other, below a text. */
export const ButtonsBlock = styled.View`
  gap: ${Spacing.Two}px;
  margin-top: ${Spacing.Six}px;
`;
