import styled from 'styled-components/native';
import { colors } from '@/ui/theme/colors';

/** Around the form of a new or edited entry. */
export const Wrapper = styled.View`
  background-color: ${colors.white};
`;
