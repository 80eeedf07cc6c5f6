import styled from 'styled-components/native';
import { withCursorColor } from '@/ui/forms/withCursorColor';
import { fontFace } from '@/ui/text/fontFace';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { fontSizes, lineHeights } from '@/ui/theme/typeScale';
import { Pressable } from '@/ui/touch/Pressable';

interface FrameState {
  $disabled?: boolean;
  $isError?: boolean;
}

/** A press anywhere in the frame focuses its input. Screen readers and the Tab key reach the input itself. */
const Frame = styled(Pressable).attrs({ accessible: false, tabIndex: -1 })<FrameState>`
  padding: 8px 10px;
  border: 2px solid
    ${({ $disabled, $isError }) => ($isError && !$disabled ? colors.geraldine : colors.transparent)};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${({ $disabled }) => ($disabled ? colors.transparent : colors.lightGray2)};
`;

/** Takes the width that the other fields leave in the form's row. */
export const TextFieldWrapper = styled(Frame)`
  flex: 1;
  margin: 0 4px;
`;

/** A field whose value is chosen in a dialog, which a press opens. */
export const PickerField = styled(TextFieldWrapper).attrs({
  accessible: true,
  tabIndex: 0,
  role: 'button',
})``;

export const PickedText = styled(Text).attrs({ weight: 'regular' })`
  margin-top: auto;
  padding-bottom: 4px;
  text-align: right;
`;

export const WeightContainer = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: flex-end;
  margin-top: 4px;
`;

/** Ignores the system's font size, like the texts around it: larger digits would be cut off. */
export const TextField = styled.TextInput.attrs({
  allowFontScaling: false,
  placeholderTextColor: colors.utilityGray,
})`
  ${() => fontFace('regular')}
  flex: 1;
  min-width: 0;
  height: ${lineHeights.xLarge}px;
  padding: 0;
  font-size: ${fontSizes.xLarge}px;
  text-align: right;
  color: ${colors.blackLogo};
  outline-style: solid;
  outline-width: 0;
`;

export const MeasureText = styled(Text).attrs({
  weight: 'regular',
  size: 'xLarge',
  lineHeight: 'xLarge',
})`
  margin-left: 4px;
`;

export const NoteFieldWrapper = styled(Frame)`
  height: 130px;
  margin: 8px 16px 0;
`;

export const NoteTextField = styled.TextInput.attrs({
  multiline: true,
  autoCorrect: false,
  ...withCursorColor(colors.black),
  placeholderTextColor: colors.utilityGray,
})`
  ${() => fontFace('regular')}
  flex: 1;
  padding: 0;
  font-size: ${fontSizes.regular}px;
  line-height: ${lineHeights.regular}px;
  text-align-vertical: top;
  color: ${colors.blackLogo};
  outline-style: solid;
  outline-width: 0;
`;

export const Characters = styled(SmallBodyText).attrs({ weight: 'regular', color: 'charcoal' })`
  margin: 8px 16px 0;
  text-align: right;
`;
