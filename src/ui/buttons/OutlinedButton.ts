/*
 * A pressable row with a thin grey outline and centred content, announced as a button and padded
 * by half the theme's spacer.
 */
import styled from 'styled-components/native';
import { colors } from '@/ui/theme/colors';
import { Pressable } from '@/ui/touch/Pressable';

export const OutlinedButton = styled(Pressable).attrs({ role: 'button' })`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  padding: ${({ theme }) => theme.spacer / 2}px;
  border: 1px solid ${colors.lightGray};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
`;
