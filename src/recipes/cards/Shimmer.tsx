import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { hasNativeDriver } from '@/platform/nativeDriver/nativeDriver';
import { SweepingBand } from '@/ui/loading/SweepingBand';

const SWEEP_MS = 1200;
const PAUSE_MS = 1000;
const FAR_OUTSIDE = -1000;
const band = ['#d5d5d500', '#d5d5d5', '#d5d5d5', '#d5d5d5', '#d5d5d500'] as const;

/** Fills the place of a picture that is on its way: a grey band sweeps over it twice, then rests. */
export function Shimmer({ opacity }: { opacity: Animated.Value }) {
  const [translateX] = useState(() => new Animated.Value(FAR_OUTSIDE));
  const [width, setWidth] = useState(0);

  useEffect(() => {
    if (width === 0) return;
    const move = (toValue: number, duration: number) =>
      Animated.timing(translateX, {
        toValue,
        duration,
        useNativeDriver: hasNativeDriver,
        // A list would wait for the end of it before it draws its next rows.
        isInteraction: false,
      });
    const sweep = () => [move(-width, 0), move(width, SWEEP_MS)];
    const loop = Animated.loop(Animated.sequence([...sweep(), ...sweep(), move(width, PAUSE_MS)]));
    loop.start();
    return () => loop.stop();
  }, [translateX, width]);

  return (
    <Animated.View
      testID="I1"
      style={[styles.placeholder, { opacity }]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <SweepingBand colors={band} translateX={translateX} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  placeholder: { position: 'absolute', inset: 0, backgroundColor: '#f4f4f4' },
});
