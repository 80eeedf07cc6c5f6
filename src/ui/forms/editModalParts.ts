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
  /** The goal editor's field: ordinary text from the left, instead of one large number in the middle. */
  $goal?: boolean;
}

/** A touch anywhere in it goes to its field; a screen reader and the Tab key reach the field itself. */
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

/** Like the texts around it, it keeps its size under a large system font: its frame would cut the digits off. */
export const Input = styled.TextInput.attrs({ allowFontScaling: false })<EntryLook>`
  ${() => fontFace('regular')}
  font-size: ${({ $goal }) => ($goal ? fontSizes.regular : fontSizes.xLarge)}px;
  text-align: ${({ $goal }) => ($goal ? 'left' : 'center')};
  color: ${colors.blackLogo};
  outline-style: solid;
  outline-width: 0;
`;

/** Higher than its row, which would cut off the tail of the "g" in "kg". */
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
