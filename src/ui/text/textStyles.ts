/*
 * Provides ready styles for texts and inputs that don't go through the app's own `Text`. `look`
 * supplies size, line height and color, and `weight` adds the typeface. The faces are worked out
 * when `Text.tsx` is loaded, so the system must be known by then.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/ui/theme/colors';
import { fontSizes, lineHeights } from '@/ui/theme/typeScale';
import { mediumFont, normalFont } from './Text';

/** For React Native's own `Text` and `TextInput`. The app has no Bold face: SemiBold stands in. */
export const weight = StyleSheet.create({
  bold: { ...normalFont, fontWeight: '700' },
  semiBold: normalFont,
  regular: mediumFont,
});

/**
 * Takes two separate keys because the scales differ: `look('small', 'medium')` is size 14 on a
 * line of 21.
 */
function look(size: keyof typeof fontSizes, lineHeight: keyof typeof lineHeights) {
  return {
    fontSize: fontSizes[size],
    lineHeight: lineHeights[lineHeight],
    color: colors.blackLogo,
  };
}

const regular = look('regular', 'regular');
/** Here "medium" is a size. */
const medium = look('small', 'medium');

/**
 * Later spreads and keys win, so the `color` of the inputs must follow `look`, which sets
 * `blackLogo`. Style names aren't keys of the scale: `small` has font size 12 on a line of 18,
 * while `medium` has 14.
 */
export const textStyles = StyleSheet.create({
  regularBold: { ...regular, ...weight.bold },
  regularSemiBold: { ...regular, ...weight.semiBold },
  regular: { ...regular, ...weight.regular },
  mediumBold: { ...medium, ...weight.bold },
  mediumSemiBold: { ...medium, ...weight.semiBold },
  medium: { ...medium, ...weight.regular },
  small: { ...look('xSmall', 'xlSmall'), ...weight.regular },
  input: { ...look('large', 'regular'), color: colors.blackMineShaft, ...weight.regular },
  largeInput: { ...look('xLarge', 'large'), color: colors.blackMineShaft, ...weight.regular },
  button: { ...medium, ...weight.semiBold },
});
