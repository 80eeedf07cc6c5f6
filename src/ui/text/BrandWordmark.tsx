import type { StyleProp, TextStyle } from 'react-native';
import { isIos } from '@/core/configuration/operatingSystem';
import { mediumFont, normalFont } from './Text';
import { PlainText } from './textVariants';

const wordmark = { strong: 'KELV', light: 'ORA' };

interface BrandWordmarkProps {
  style?: StyleProp<TextStyle>;
}

/** The product's name as it stands in a line of text. */
export function BrandWordmark({ style }: BrandWordmarkProps) {
  const lightFont: TextStyle = isIos()
    ? mediumFont
    : { fontFamily: 'sans-serif', fontWeight: '400' };
  return (
    <PlainText ignoreDefault style={style} accessibilityLabel="Kelvora">
      <PlainText ignoreDefault style={normalFont}>
        {wordmark.strong}
      </PlainText>
      <PlainText ignoreDefault style={lightFont}>
        {wordmark.light}
      </PlainText>
    </PlainText>
  );
}
