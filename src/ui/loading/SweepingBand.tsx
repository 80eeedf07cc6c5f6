import { LinearGradient } from 'expo-linear-gradient';
import { type ComponentProps, useMemo, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useLoop } from '@/platform/loop/useLoop';

const SWEEP_MS = 1200;

interface SweepingBandProps {
  /** From left to right. */
  colors: ComponentProps<typeof LinearGradient>['colors'];
  isMoving?: boolean;
  /** After every second sweep. */
  pauseMs?: number;
}

/** The gradient band that sweeps across a placeholder. It has the same size as the placeholder. */
export function SweepingBand({ colors, isMoving = true, pauseMs = 0 }: SweepingBandProps) {
  // A large width until the first layout, so that the band starts far outside the placeholder.
  const [width, setWidth] = useState(1000);
  const ways = useMemo(() => {
    const sweep = { from: -width, to: width, ms: SWEEP_MS };
    return [sweep, sweep, { from: width, to: width, ms: pauseMs }] as const;
  }, [width, pauseMs]);
  const { ref, style } = useLoop(ways, isMoving);

  return (
    <Animated.View
      ref={ref}
      style={[StyleSheet.absoluteFill, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <LinearGradient
        colors={colors}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}
