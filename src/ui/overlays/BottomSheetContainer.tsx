import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  type ColorValue,
  type LayoutChangeEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { moveAccessibilityFocus } from '@/platform/accessibilityFocus/accessibilityFocus';
import { hasNativeDriver } from '@/platform/nativeDriver/nativeDriver';
import { useBackPress } from '@/ui/navigation/useBackPress';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import { colors } from '@/ui/theme/colors';
import { shadows } from '@/ui/theme/shadows';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { BottomSpacer } from './BottomSpacer';
import { ScreenBackdrop } from './ScreenBackdrop';

export interface BottomSheetHandle {
  dismiss: () => void;
}

interface BottomSheetContainerProps {
  ref?: Ref<BottomSheetHandle>;
  children?: ReactNode;
  /** Called when the sheet has closed. */
  onClose?: () => void;
  /** Called before `onClose` after a tap outside the sheet. If it returns a truthy value, `onClose` isn't called. */
  onCloseClickingOutside?: () => unknown;
  /** Like `onCloseClickingOutside`, for the back button. */
  onCloseGoingBack?: () => unknown;
  withoutSpacer?: boolean;
  /** The radius of the two upper corners. */
  borderRadius?: number;
  /** The colour of the layer that dims the screen behind. */
  backgroundColor?: ColorValue;
}

/** The frame of a bottom sheet that is a screen of its own; closing the sheet removes that screen. */
export function BottomSheetContainer({
  ref,
  children,
  onClose,
  onCloseClickingOutside,
  onCloseGoingBack,
  withoutSpacer = false,
  borderRadius,
  backgroundColor = '#FFFFFF80',
}: BottomSheetContainerProps) {
  const [progress] = useState(() => new Animated.Value(0));
  const [height, setHeight] = useState(0);
  const sheet = useRef<View>(null);
  const isClosing = useRef(false);
  const closeScreen = useCloseScreen();

  const springTo = (toValue: 0 | 1) =>
    // Without the clamp, the spring would keep moving the invisible sheet, which blocks the screen behind it meanwhile.
    Animated.spring(progress, {
      toValue,
      overshootClamping: true,
      useNativeDriver: hasNativeDriver,
    });

  const open = ({ nativeEvent }: LayoutChangeEvent) => {
    const measured = nativeEvent.layout.height;
    if (measured === height) return;
    setHeight(measured);
    if (isClosing.current) return;
    springTo(1).start();
    if (height === 0 && sheet.current) moveAccessibilityFocus(sheet.current);
  };

  const close = (isHandled?: () => unknown) => {
    if (isClosing.current) return;
    isClosing.current = true;
    springTo(0).start(() => {
      if (!isHandled?.()) onClose?.();
      closeScreen();
    });
  };

  useImperativeHandle(ref, () => ({ dismiss: () => close() }));
  useBackPress(() => close(onCloseGoingBack));

  const translateY = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [height, 0],
    extrapolate: 'clamp',
  });

  return (
    <View style={styles.screen}>
      <ScreenBackdrop
        testID="BSC0"
        onPress={withSingleTap(() => close(onCloseClickingOutside), 1000)}
        style={{ backgroundColor, opacity: progress }}
      />
      <Animated.View style={[styles.shrinking, { opacity: progress, transform: [{ translateY }] }]}>
        <View
          ref={sheet}
          role="dialog"
          testID="BSC1"
          onLayout={open}
          style={[
            styles.sheet,
            { borderTopLeftRadius: borderRadius, borderTopRightRadius: borderRadius },
          ]}
        >
          {/* Scrolls only if the window is lower than the sheet, as in split-screen mode. */}
          <ScrollView bounces={false}>
            {children}
            {!withoutSpacer && <BottomSpacer />}
          </ScrollView>
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', elevation: 1 },
  shrinking: { flexShrink: 1 },
  sheet: {
    flexShrink: 1,
    ...shadows.distant,
    elevation: 16,
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.white,
  },
});
