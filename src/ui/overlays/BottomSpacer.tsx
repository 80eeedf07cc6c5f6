/*
 * A coloured strip that keeps the theme's spacer height even when space is short.
 */
import styled from 'styled-components/native';
import { colors } from '@/ui/theme/colors';

export const BottomSpacer = styled.View`
  height: ${({ theme }) => theme.spacer}px;
  flex: none;
  background-color: ${colors.opal};
`;
