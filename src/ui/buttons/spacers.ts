import styled from 'styled-components/native';

export const Spacer = styled.View`
  height: ${({ theme }) => theme.spacer}px;
`;

export const DoubleSpacer = styled.View`
  height: ${({ theme }) => theme.spacer * 2}px;
`;

export const SubmitButtonContainer = styled.View`
  width: 100%;
  height: 40px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
`;
