import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { type ReactNode, type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FocusTrap } from '@/platform/focusTrap/FocusTrap';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import type { BottomSheetHandle } from '@/ui/overlays/BottomSheetContainer';
import { usePresence } from '@/ui/overlays/usePresence';
import { AboveKeyboard } from '@/ui/screen/AboveKeyboard';
import { colors } from '@/ui/theme/colors';
import { Sheet } from './Sheet';
import { StepSheetContext } from './stepSheetContext';

const SLIDE_MS = 400;
const RESIZE_MS = 250;
const BACKDROP_OPACITY = 0.64;

/** For the stack inside a `StepSheet`. */
export const sheetStepOptions: StackNavigationOptions = {
  ...TransitionPresets.ModalFadeTransition,
  // In browsers, React Navigation animates no transition unless this is set.
  animation: 'default',
  headerShown: false,
  gestureEnabled: false,
  cardStyle: { backgroundColor: colors.white },
};

interface StepSheetProps {
  /** Its `dismiss` is the only way to close the sheet: neither a tap outside nor the back button does. */
  ref: Ref<BottomSheetHandle>;
  /** Stays above the steps. */
  header: ReactNode;
  /** The sheet's maximum height, as a fraction of the window's height, from 0 to 1. */
  maxShare: number;
  /** Covers the header and the step with a spinner. */
  isLoading?: boolean;
  /** A stack whose screens each render a `SheetStep`. */
  children: ReactNode;
}

/** A bottom sheet that is a screen of its own, and as high as the step in front; closing it removes that screen. */
export function StepSheet({ ref, header, maxShare, isLoading = false, children }: StepSheetProps) {
  const maxHeight = useWindowDimensions().height * maxShare;
  const insets = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useState(true);
  const { progress } = usePresence(isOpen, { durationMs: SLIDE_MS, onGone: useCloseScreen() });
  const { stepHeight, setStepHeight } = useStepHeight(maxHeight);
  const context = useMemo(() => ({ setStepHeight, isLoading }), [setStepHeight, isLoading]);

  useImperativeHandle(ref, () => ({ dismiss: () => setIsOpen(false) }));

  const opacity = Animated.multiply(progress, BACKDROP_OPACITY);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [maxHeight, 0] });

  return (
    <AboveKeyboard style={styles.screen}>
      <FocusTrap />
      <Animated.View style={[styles.backdrop, { opacity }]} />
      <Animated.View
        style={[styles.shrinking, !isOpen && styles.leaving, { transform: [{ translateY }] }]}
      >
        <Sheet style={[styles.sheet, { maxHeight, paddingBottom: insets.bottom }]}>
          <View aria-hidden={isLoading} style={styles.shrinking}>
            {header}
            <Animated.View style={[styles.shrinking, { height: stepHeight }]}>
              <StepSheetContext value={context}>{children}</StepSheetContext>
            </Animated.View>
          </View>
          {isLoading && (
            <View style={styles.cover}>
              <FocusTrap />
              <LoadingIndicator />
            </View>
          )}
        </Sheet>
      </Animated.View>
    </AboveKeyboard>
  );
}

/** Sets the first height at once, since the sheet is still sliding in, and animates to each later one. */
function useStepHeight(maxHeight: number) {
  const [stepHeight] = useState(() => new Animated.Value(0));
  const isKnown = useRef(false);

  const setStepHeight = useLatestHandler((height: number) => {
    Animated.timing(stepHeight, {
      toValue: Math.min(height, maxHeight),
      duration: isKnown.current ? RESIZE_MS : 0,
      // The native driver can't animate the layout.
      useNativeDriver: false,
    }).start();
    isKnown.current = true;
  });

  return { stepHeight, setStepHeight };
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  backdrop: { position: 'absolute', inset: 0, backgroundColor: colors.black },
  shrinking: { flexShrink: 1 },
  leaving: { pointerEvents: 'none' },
  sheet: { flexShrink: 1, overflow: 'hidden' },
  cover: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
});
