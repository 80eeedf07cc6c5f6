import styled from 'styled-components/native';

export const BottomSpacer = styled.View`
  height: ${({ theme }) => theme.spacer}px;
  flex: none;
  background-color: ${({ theme }) => theme.colors.opal};
`;
