/*
 * Wraps the SVG text element so that charts choose colours and weights by name.
 */
import { memo } from 'react';
import { Text, type TextProps } from 'react-native-svg';
import { getFamily, type TextWeight } from '@/ui/text/Text';
import { type ColorName, colors } from '@/ui/theme/colors';

interface ChartTextProps extends Omit<TextProps, 'fill' | 'fontWeight' | 'fontFamily'> {
  /** The baseline. */
  y?: number;
  color?: ColorName;
  weight?: TextWeight;
}

/** A text inside an `Svg`, in the app's typeface. */
export const ChartText = memo(function ChartText({
  color = 'charcoal',
  weight = 'regular',
  ...rest
}: ChartTextProps) {
  // `rest` comes last, so a caller's `fontSize` replaces the default of 10.
  return <Text fontSize={10} fill={colors[color]} {...getFamily(weight)} {...rest} />;
});
