import styled from 'styled-components/native';
import { Text } from '@/ui/text/Text';

export const LinkText = styled(Text.SmallBody).attrs({ color: 'blueDenim' })`
  text-align: center;
  text-decoration-line: underline;
`;
