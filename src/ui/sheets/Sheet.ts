import styled from 'styled-components/native';

/** The wide, faint shadow sets the white sheet off from a white screen behind it. */
const shadow = { boxShadow: '4px 4px 4px #00000040, 0 0 20px #0000002e' };

export const Sheet = styled.View.attrs({ style: shadow })`
  border-top-left-radius: ${({ theme }) => theme.spacer * 1.5}px;
  border-top-right-radius: ${({ theme }) => theme.spacer * 1.5}px;
  background-color: ${({ theme }) => theme.colors.white};
`;
