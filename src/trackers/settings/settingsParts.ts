import styled from 'styled-components/native';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { FadingButton } from '@/ui/touch/FadingButton';

/** Its content is at least as high as the screen, so that the feedback card can stand at the foot. */
export const SettingsPage = styled.ScrollView.attrs({
  contentContainerStyle: { flexGrow: 1 },
  // Otherwise the first press on a sheet's Save would only close the keyboard.
  keyboardShouldPersistTaps: 'handled',
})`
  flex: 1;
  background-color: ${colors.white};
`;

/** Settings that belong together. */
export const SettingsGroup = styled.View`
  margin-top: 16px;
`;

/** A setting: its name at the left, its value at the right. */
export const SettingRow = styled.View<{ $isIndented?: boolean }>`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  min-height: 44px;
  margin: 0 16px;
  padding-left: ${({ $isIndented }) => ($isIndented ? 25 : 0)}px;
`;

/** Wraps before it would push the value off the screen. */
export const SettingLabel = styled(Text)`
  flex: 1;
  padding: 8px 0;
`;

/** A setting's name with something beside it, where a `SettingLabel` isn't enough. */
export const SettingName = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
`;

export const ValueButton = styled(FadingButton)`
  justify-content: center;
  height: 44px;
  margin-left: 8px;
`;

export const ValueText = styled(Text).attrs({ color: 'blueDenim' })<{ $isDimmed?: boolean }>`
  opacity: ${({ $isDimmed }) => ($isDimmed ? 0.32 : 1)};
`;

/** Explains the setting above it. */
export const SettingNote = styled(SmallBodyText).attrs({
  weight: 'regular',
  color: 'blackMineShaft',
})`
  margin: 0 16px;
`;
