import styled from 'styled-components/native';
import { IconButton } from '@/ui/buttons/IconButton';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

export const ScreenWrapper = styled.ScrollView`
  flex: 1;
  background-color: ${colors.white};
`;

/** A setting: its name at the left, its value at the right. */
export const UnitWrapper = styled.View<{ $isIndented?: boolean }>`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  min-height: 44px;
  margin: 0 16px;
  padding-left: ${({ $isIndented }) => ($isIndented ? 25 : 0)}px;
`;

export const TextWrapper = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
`;

export const UnitTextWrapper = styled.TouchableOpacity.attrs({ role: 'button' })`
  justify-content: center;
  height: 44px;
  margin-left: 8px;
`;

export const UnitValueText = styled(Text).attrs({ color: 'blueDenim' })<{ $isDimmed?: boolean }>`
  opacity: ${({ $isDimmed }) => ($isDimmed ? 0.32 : 1)};
`;

export const RadioButton = styled(IconButton).attrs({ role: 'radio', reach: 10 })`
  margin-right: 5px;
`;

/** Settings that belong together. */
export const WeightSettingContainer = styled.View`
  margin-top: 16px;
`;

export const LeaveFeedbackWrapper = styled.View`
  margin: 32px 16px;
`;
