import styled from 'styled-components/native';
import { colors } from '@/ui/theme/colors';

export const HistoryPage = styled.View`
  flex: 1;
  background-color: ${colors.white};
`;
