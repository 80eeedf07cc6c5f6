import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { hasNativeDriver } from '@/platform/nativeDriver/nativeDriver';
import { useIsSeen } from '@/ui/navigation/useIsSeen';
import { testIDs } from '@/ui/testIDs/testIDs';
import { colors } from '@/ui/theme/colors';
import { borderRadius } from '@/ui/theme/shape';
import { SweepingBand } from './SweepingBand';

const SWEEP_MS = 1200;
const transparentBand = `${colors.lightGray2}00`;
const band = [transparentBand, colors.lightGray2, colors.lightGray2, transparentBand] as const;

interface SkeletonLoadingProps {
  style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
}

/** Holds the place of content that is on its way; the caller's style gives it the content's size. */
export function SkeletonLoading({ style }: SkeletonLoadingProps) {
  const [progress] = useState(() => new Animated.Value(0));
  // Until the block is measured, the band waits far outside.
  const [width, setWidth] = useState(1000);
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, width] });
  // A screen that the member hasn't opened yet may wait for its content as long as the app runs.
  const isSeen = useIsSeen();

  useEffect(() => {
    if (!isSeen) return;
    // A browser would run a bare native animation once only; a sequence it repeats.
    const sweep = Animated.loop(
      Animated.sequence([
        Animated.timing(progress, {
          toValue: 1,
          duration: SWEEP_MS,
          useNativeDriver: hasNativeDriver,
          // Or no list in a browser draws further rows while a skeleton stands on its screen.
          isInteraction: false,
        }),
      ]),
    );
    sweep.start();
    return () => sweep.stop();
  }, [progress, isSeen]);

  return (
    <Animated.View
      testID={testIDs.skeletonLoader}
      style={[styles.base, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <SweepingBand colors={band} translateX={translateX} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  base: { overflow: 'hidden', borderRadius: borderRadius.large, backgroundColor: colors.light20 },
});
