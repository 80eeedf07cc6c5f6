/*
 * Centred, underlined text in the `blueDenim` colour, without a role of its own.
 */
import styled from 'styled-components/native';
import { SmallBodyText } from '@/ui/text/textVariants';

export const LinkText = styled(SmallBodyText).attrs({ color: 'blueDenim' })`
  text-align: center;
  text-decoration-line: underline;
`;
