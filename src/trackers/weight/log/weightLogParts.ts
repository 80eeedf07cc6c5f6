import styled from 'styled-components/native';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';

export const Page = styled.View`
  flex: 1;
  background-color: ${colors.white};
`;

export const WeightEntriesText = styled(TextH3).attrs({ color: 'black' })`
  margin: 24px 24px 0;
`;

export const EmptyListText = styled(Text).attrs({ weight: 'regular' })`
  margin: 16px 16px 0;
  text-align: center;
  color: ${colors.regentGray};
`;

export const LoadingIndicatorWrapper = styled.View`
  margin: 16px;
`;

/** At the foot of a list, to add to it. */
export const NewEntryButton = styled(Button.Primary).attrs({ fullWidth: true })`
  flex-grow: 0;
  margin: 16px 16px 48px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.blueDenim};
` as typeof Button.Primary;
