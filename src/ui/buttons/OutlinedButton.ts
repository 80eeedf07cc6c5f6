import styled from 'styled-components/native';
import { colors } from '@/ui/theme/colors';
import { Pressable } from '@/ui/touch/Pressable';

/** Leads from a card to what belongs to it. Its words and icons stand in one row. */
export const OutlinedButton = styled(Pressable).attrs({ role: 'button' })`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  padding: ${({ theme }) => theme.spacer / 2}px;
  border: 1px solid ${colors.lightGray};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
`;
