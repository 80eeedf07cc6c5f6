import styled from 'styled-components/native';
import { colors } from '@/ui/theme/colors';

export const HistoryPage = styled.View`
  flex: 1;
  background-color: ${colors.white};
`;

/** At the end of a list of which more is to come. */
export const NextPageFoot = styled.View`
  align-items: center;
  margin: ${({ theme }) => theme.spacer}px;
`;
