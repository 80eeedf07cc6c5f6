import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps } from 'react';
import { Animated, StyleSheet } from 'react-native';

interface SweepingBandProps {
  /** From left to right. */
  colors: ComponentProps<typeof LinearGradient>['colors'];
  translateX: Animated.WithAnimatedValue<number>;
}

/** The band that passes over a placeholder, and is as large as that. */
export function SweepingBand({ colors, translateX }: SweepingBandProps) {
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
      <LinearGradient
        colors={colors}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}
