import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useIsScreenFocused } from '@/ui/navigation/useIsScreenFocused';
import { testIDs } from '@/ui/testIDs/testIDs';
import { colors } from '@/ui/theme/colors';
import { borderRadius } from '@/ui/theme/shape';
import { SweepingBand } from './SweepingBand';

const transparentBand = `${colors.lightGray2}00`;
const band = [transparentBand, colors.lightGray2, colors.lightGray2, transparentBand] as const;

interface SkeletonLoadingProps {
  style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
}

/** The placeholder for content that is still loading. The caller's `style` gives it the content's size. */
export function SkeletonLoading({ style }: SkeletonLoadingProps) {
  // Stop the animation while the screen isn't focused: a screen that the member hasn't opened yet may wait for its
  // content as long as the app runs.
  const isSeen = useIsScreenFocused();
  return (
    <Animated.View testID={testIDs.skeletonLoader} style={[styles.base, style]}>
      <SweepingBand colors={band} isMoving={isSeen} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  base: { overflow: 'hidden', borderRadius: borderRadius.large, backgroundColor: colors.light20 },
});
