import styled from 'styled-components/native';
import { SmallBodyText } from '@/ui/text/textVariants';

export const UnderlinedText = styled(SmallBodyText).attrs({ color: 'blueDenim' })`
  text-decoration-line: underline;
`;

/** A link inside a sentence. */
export const TextLink = styled(UnderlinedText).attrs({ role: 'link' })``;

/** The words of a button that looks like a link. */
export const LinkText = styled(UnderlinedText)`
  text-align: center;
`;
