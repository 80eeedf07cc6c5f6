import type { ComponentProps } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { FocusTrap } from '@/platform/focusTrap/FocusTrap';
import { useTapOutside } from '@/ui/touch/useTapOutside';

interface ScreenBackdropProps {
  /** A tap outside the sheet or card. */
  onPress: () => void;
  testID?: string;
  /** For another colour over the screen behind, or one that fades in. */
  style?: ComponentProps<typeof Animated.View>['style'];
}

/** The first child of a sheet or card that is a screen of its own. Keeps focus and taps away from the screen behind. */
export function ScreenBackdrop({ onPress, testID, style }: ScreenBackdropProps) {
  const tapOutside = useTapOutside(true, onPress);
  return (
    <>
      <FocusTrap />
      <Pressable
        testID={testID}
        accessible={false}
        tabIndex={-1}
        style={StyleSheet.absoluteFill}
        onPress={tapOutside}
      >
        <Animated.View style={[styles.dim, style]} />
      </Pressable>
    </>
  );
}

const styles = StyleSheet.create({ dim: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' } });
