import styled from 'styled-components/native';

/** Around the form of a new or edited entry. */
export const Wrapper = styled.View`
  background-color: ${({ theme }) => theme.colors.white};
`;
