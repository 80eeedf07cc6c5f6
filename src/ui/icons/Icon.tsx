import { memo } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { isIos } from '@/core/configuration/operatingSystem';
import { unmasked } from '@/core/telemetry/unmasked';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import codePoints from './codePoints.json';
import { materialGlyphs } from './materialGlyphs';

const glyphs: Readonly<Partial<Record<string, number>>> = codePoints;
const glyphsOfMaterialIcons: typeof glyphs = materialGlyphs;

export interface IconProps extends Omit<TextProps, 'children'> {
  name?: string;
  size?: number;
  color?: TextStyle['color'];
  useMaterialIcon?: boolean;
}

function glyphOf(name: string | undefined, useMaterialIcon: boolean): string {
  if (name === undefined) return '';
  const code = useMaterialIcon
    ? glyphsOfMaterialIcons[name]
    : glyphs[name === 'Share' && !isIos() ? 'Filled' : name];
  return code === undefined ? '' : String.fromCodePoint(code);
}

export const Icon = memo(function Icon({
  name,
  size = 24,
  color = colors.iconGray,
  useMaterialIcon = false,
  style,
  testID,
  ...rest
}: IconProps) {
  // Hide an icon without a label from screen readers, or its glyph would become part of its row's accessibility label.
  // An icon with a label needs the role "img": a browser doesn't speak the label of plain text.
  const hasName = Boolean(rest.accessibilityLabel ?? rest['aria-label']);
  const speech = hasName ? ({ role: 'img' } as const) : { 'aria-hidden': true };
  return (
    <Text
      {...unmasked}
      {...accessibilityProps(testID, { testID, ...speech })}
      {...rest}
      allowFontScaling={false}
      selectable={false}
      style={[
        styles.glyph,
        // A browser loads this font with the first icon that uses it. The minimum width prevents a layout shift.
        useMaterialIcon ? [styles.material, { minWidth: size }] : styles.own,
        { fontSize: size, lineHeight: size, color },
        style,
      ]}
    >
      {glyphOf(name, useMaterialIcon)}
    </Text>
  );
});

const styles = StyleSheet.create({
  glyph: { fontWeight: 'normal', fontStyle: 'normal', textShadowColor: 'transparent' },
  own: { fontFamily: 'icomoon' },
  material: { fontFamily: 'Material Icons' },
});
