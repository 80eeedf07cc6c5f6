/*
 * Vertical gaps of one or two of the theme's spacer units.
 */
import styled from 'styled-components/native';

export const Spacer = styled.View`
  height: ${({ theme }) => theme.spacer}px;
`;

export const DoubleSpacer = styled.View`
  height: ${({ theme }) => theme.spacer * 2}px;
`;
