import { memo, type ReactNode } from 'react';
import {
  Text as NativeText,
  type TextProps as NativeTextProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import { isIos } from '@/core/configuration/operatingSystem';
import { type ColorName, colors } from '@/ui/theme/colors';
import { fontSizes, lineHeights } from '@/ui/theme/typeScale';

/** Only "regular" is the Regular face; every other word is SemiBold. */
export type TextWeight = 'normal' | 'medium' | 'regular' | 'semiBold' | 'bold';

type FontFace = Required<Pick<TextStyle, 'fontFamily' | 'fontWeight'>>;

/** On iOS, the weight selects the face within one font family. On Android, each face has a family name of its own. */
export function getFamily(weight?: TextWeight): FontFace {
  const isRegular = weight === 'regular';
  return {
    fontFamily: isIos() ? 'Open Sans' : `OpenSans-${isRegular ? 'Regular' : 'SemiBold'}`,
    fontWeight: isRegular ? '400' : '600',
  };
}

export const mediumFont = getFamily('regular');
export const normalFont = getFamily('semiBold');

export interface TextProps extends NativeTextProps {
  weight?: TextWeight;
  color?: ColorName;
  size?: keyof typeof fontSizes;
  lineHeight?: keyof typeof lineHeights;
  letterSpacing?: number;
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
}

interface PlainTextProps extends TextProps {
  /** Leaves out size, line height and colour, so that the text inherits them from the text around it. */
  ignoreDefault?: boolean;
}

const styles = StyleSheet.create({
  base: { backgroundColor: 'transparent', textShadowColor: 'transparent' },
});

function BaseText({
  weight = 'normal',
  color = 'blackLogo',
  size = 'regular',
  lineHeight = 'regular',
  letterSpacing = 0,
  style,
  ...rest
}: TextProps) {
  const look = {
    color: colors[color],
    fontSize: fontSizes[size],
    lineHeight: lineHeights[lineHeight],
    letterSpacing,
    ...getFamily(weight),
  };
  return <NativeText {...rest} allowFontScaling={false} style={[styles.base, look, style]} />;
}

function PlainText({
  weight = 'normal',
  color = 'blackDark',
  size = 'regular',
  lineHeight = 'regular',
  letterSpacing = 0,
  ignoreDefault = false,
  style,
  ...rest
}: PlainTextProps) {
  const look = ignoreDefault
    ? undefined
    : {
        color: colors[color],
        fontSize: fontSizes[size],
        lineHeight: lineHeights[lineHeight],
      };
  return (
    <NativeText
      {...rest}
      style={[styles.base, { letterSpacing, ...getFamily(weight) }, look, style]}
    />
  );
}

function preset(name: string, look: TextProps) {
  // Calls `BaseText` as a function: a screen has dozens of texts, and each component costs render time.
  const variant = memo((props: TextProps) => BaseText({ ...look, ...props }));
  variant.displayName = `Text.${name}`;
  return variant;
}

/** Texts keep their size when the member enlarges the system's font; only `Plain` follows it. */
export const Text = Object.assign(memo(BaseText), {
  H1: preset('H1', { size: 'xLarge', lineHeight: 'xLarge' }),
  H2: preset('H2', { size: 'large', lineHeight: 'large', weight: 'medium', letterSpacing: 0.25 }),
  H3: preset('H3', { letterSpacing: 0.15 }),
  H4: preset('H4', { size: 'small', weight: 'medium', letterSpacing: 0.1 }),
  MainHeader: preset('MainHeader', { size: 'large' }),
  Body: preset('Body', { lineHeight: 'large', letterSpacing: 0.5 }),
  SmallBody: preset('SmallBody', { size: 'small', lineHeight: 'small', letterSpacing: 0.25 }),
  Button: preset('Button', {
    size: 'small',
    lineHeight: 'small',
    weight: 'medium',
    letterSpacing: 0.41,
  }),
  Caption: preset('Caption', { size: 'xSmall', lineHeight: 'xSmall', letterSpacing: 0.4 }),
  Plain: memo(PlainText),
  getFamily,
  mediumFont,
  normalFont,
});
