import type { StyleProp, TextStyle } from 'react-native';
import styled from 'styled-components/native';
import { isIos } from '@/core/configuration/operatingSystem';
import { mediumFont, normalFont } from './Text';
import { PlainText } from './textVariants';

const wordmark = { strong: 'KELV', light: 'ORA' };

/** No font scaling: with a large system font, the sentence around it keeps its size, too. */
const Word = styled(PlainText).attrs({ ignoreDefault: true, allowFontScaling: false })``;

interface BrandWordmarkProps {
  style?: StyleProp<TextStyle>;
}

/** The product's name as it stands in a line of text. */
export function BrandWordmark({ style }: BrandWordmarkProps) {
  const lightFont: TextStyle = isIos()
    ? mediumFont
    : { fontFamily: 'sans-serif', fontWeight: '400' };
  return (
    <Word style={style} accessibilityLabel="Kelvora">
      <Word style={normalFont}>{wordmark.strong}</Word>
      <Word style={lightFont}>{wordmark.light}</Word>
    </Word>
  );
}
