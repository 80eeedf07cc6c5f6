import { LinearGradient } from 'expo-linear-gradient';
import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { shadows } from '@/ui/theme/shadows';
import { Icon } from './Icon';

interface GradientIconProps {
  iconName: string;
  iconColor: ColorValue;
  iconSize?: number;
  gradientColors: readonly [ColorValue, ColorValue, ...ColorValue[]];
  /** The small disc. */
  circle?: boolean;
  /** The gradient runs down to the right and ends below the disc, instead of running up from the bottom left. */
  gradient?: boolean;
  showElevation?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function GradientIcon({
  iconName,
  iconColor,
  iconSize = 24,
  gradientColors,
  circle = false,
  gradient = false,
  showElevation = false,
  style,
}: GradientIconProps) {
  return (
    <LinearGradient
      testID="GI1"
      colors={gradientColors}
      start={gradient ? { x: 0, y: 0.4 } : { x: 0, y: 1 }}
      end={gradient ? { x: 1, y: 1.5 } : { x: 1, y: 0 }}
      style={[
        circle ? styles.circle : styles.wrapper,
        style,
        showElevation && styles.wrapperShadow,
      ]}
    >
      <Icon name={iconName} color={iconColor} size={iconSize} testID="GI2" />
    </LinearGradient>
  );
}

const disc: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'center',
  marginRight: 1,
  borderRadius: 24,
};

export const styles = StyleSheet.create({
  wrapper: { ...disc, width: 48, height: 48 },
  circle: { ...disc, width: 28, height: 28 },
  wrapperShadow: shadows.subtle,
});
