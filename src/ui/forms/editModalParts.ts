import styled from 'styled-components/native';
import { Sheet } from '@/ui/sheets/Sheet';
import { fontFace } from '@/ui/text/fontFace';
import { Text } from '@/ui/text/Text';
import { SmallBodyText, TileHeader } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { fontSizes } from '@/ui/theme/typeScale';

export const ModalView = styled(Sheet)`
  padding: ${({ theme }) => theme.spacer}px;
`;

export const Title = styled(TileHeader).attrs({
  size: 'regular',
  lineHeight: 'regular',
  color: 'blackLogo',
})`
  flex-shrink: 1;
  margin-left: 8px;
`;

export const ButtonText = styled(TileHeader).attrs(({ size }) => ({
  size: size ?? 'regular',
  lineHeight: 'regular',
  color: 'blueDenim',
}))<{ $disabled?: boolean }>`
  opacity: ${({ $disabled }) => ($disabled ? 0.3 : 1)};
`;

interface EntryLook {
  /** Ordinary text from the left, instead of one large number in the middle. */
  $goal?: boolean;
}

/** A press anywhere in it focuses its field. Screen readers and the Tab key skip it, and reach the field itself. */
export const InputView = styled.Pressable.attrs({ accessible: false, tabIndex: -1 })<
  EntryLook & { $error?: boolean }
>`
  flex-direction: row;
  align-items: center;
  justify-content: ${({ $goal }) => ($goal ? 'flex-start' : 'center')};
  column-gap: 6px;
  margin-top: 24px;
  padding: 16px 0 16px ${({ $goal }) => ($goal ? 16 : 0)}px;
  border: ${({ $error }) => ($error ? 2 : 0)}px solid ${colors.geraldine};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.lightGray2};
`;

/** Ignores the system's font size, like the texts around it: the frame would cut off larger digits. */
export const Input = styled.TextInput.attrs({ allowFontScaling: false })<EntryLook>`
  ${() => fontFace('regular')}
  font-size: ${({ $goal }) => ($goal ? fontSizes.regular : fontSizes.xLarge)}px;
  text-align: ${({ $goal }) => ($goal ? 'left' : 'center')};
  color: ${colors.blackLogo};
  outline-style: solid;
  outline-width: 0;
`;

/** The line height leaves room for the tail of the "g" in "kg". The negative margin keeps the row from growing. */
export const InputText = styled(Text).attrs({
  weight: 'regular',
  size: 'xLarge',
  lineHeight: 'xLarge',
})`
  margin: -4px 0;
  text-align: center;
`;

export const Characters = styled(SmallBodyText).attrs({ weight: 'regular', color: 'charcoal' })`
  margin-top: 8px;
  text-align: right;
`;
