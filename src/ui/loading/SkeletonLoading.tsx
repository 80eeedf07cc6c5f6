import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { testIDs } from '@/ui/testIDs/testIDs';
import { colors } from '@/ui/theme/colors';
import { borderRadius } from '@/ui/theme/shape';

const SWEEP_MS = 1200;
const transparentBand = `${colors.lightGray2}00`;
const band = [transparentBand, colors.lightGray2, colors.lightGray2, transparentBand] as const;

interface SkeletonLoadingProps {
  style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
}

/** Holds the place of content that is on its way; the caller's style gives it the content's size. */
export function SkeletonLoading({ style }: SkeletonLoadingProps) {
  // Out of sight until the width is known.
  const [offset] = useState(() => new Animated.Value(-1000));

  const sweep = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width } = nativeEvent.layout;
    offset.setValue(-width);
    Animated.loop(
      Animated.timing(offset, { toValue: width, duration: SWEEP_MS, useNativeDriver: true }),
    ).start();
  };

  useEffect(() => () => offset.stopAnimation(), [offset]);

  return (
    <Animated.View testID={testIDs.skeletonLoader} style={[styles.base, style]} onLayout={sweep}>
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX: offset }] }]}>
        <LinearGradient
          colors={band}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  base: { overflow: 'hidden', borderRadius: borderRadius.large, backgroundColor: colors.light20 },
});
