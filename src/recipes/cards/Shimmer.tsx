import { Animated, StyleSheet } from 'react-native';
import { SweepingBand } from '@/ui/loading/SweepingBand';

const PAUSE_MS = 1000;
const band = ['#d5d5d500', '#d5d5d5', '#d5d5d5', '#d5d5d5', '#d5d5d500'] as const;

/** The placeholder of a picture that is loading: a grey band sweeps over it twice, then pauses. */
export function Shimmer({ opacity }: { opacity: Animated.Value }) {
  return (
    <Animated.View testID="I1" style={[styles.placeholder, { opacity }]}>
      <SweepingBand colors={band} pauseMs={PAUSE_MS} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  placeholder: { position: 'absolute', inset: 0, backgroundColor: '#f4f4f4' },
});
