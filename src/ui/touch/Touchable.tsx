import { type ReactNode, type Ref, useState } from 'react';
import {
  Animated,
  type ColorValue,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';
import { hasNativeDriver } from '@/platform/nativeDriver/nativeDriver';
import { useWhileOpen } from '@/ui/navigation/useWhileOpen';
import { colors } from '@/ui/theme/colors';

export type TouchableType =
  | 'primary'
  | 'primary2'
  | 'secondary'
  | 'link'
  | 'highlightLink'
  | 'white'
  | 'black'
  | 'selectionControl';

interface TouchableLook {
  /** The background while enabled. Types without it get theirs from `style`. */
  fill?: ColorValue;
  feedback: ColorValue;
}

const looks: Record<TouchableType, TouchableLook> = {
  primary: { fill: colors.primary, feedback: colors.white },
  primary2: { fill: colors.primary2, feedback: colors.white },
  secondary: { feedback: colors.secondary },
  link: { feedback: colors.blackDark },
  highlightLink: { feedback: colors.highlight },
  white: { feedback: colors.blackDark },
  black: { feedback: colors.white },
  selectionControl: { feedback: colors.blackDark },
};

const FEEDBACK_OPACITY = 0.16;
const FEEDBACK_IN_MS = 60;
const FEEDBACK_OUT_MS = 160;

export interface TouchableProps
  extends Omit<PressableProps, 'children' | 'style' | 'onPress' | 'disabled'> {
  type?: TouchableType;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Limits the feedback to a disc around the centre instead of the whole area. */
  fromCenter?: boolean;
  /** Width of that disc when the finger comes down, and at its full size. */
  initialSize?: number;
  size?: number;
  delayPress?: number;
  triggerAfterAnimation?: boolean;
  setRef?: Ref<View>;
  children?: ReactNode;
}

export function Touchable({
  type = 'link',
  onPress,
  disabled = false,
  style,
  fromCenter = false,
  initialSize = 12,
  size = 40,
  delayPress = 0,
  triggerAfterAnimation = false,
  setRef,
  children,
  ...rest
}: TouchableProps) {
  const [feedback] = useState(() => new Animated.Value(0));
  // Keeps one interpolation: with a new one per render, a phone would set up the animation again in each row of a page.
  const [opacity] = useState(() =>
    feedback.interpolate({ inputRange: [0, 1], outputRange: [0, FEEDBACK_OPACITY] }),
  );
  const whileOpen = useWhileOpen();
  const { fill, feedback: feedbackColor } = looks[type];

  const fade = (toValue: number, duration: number) =>
    Animated.timing(feedback, { toValue, duration, useNativeDriver: hasNativeDriver }).start();

  // Checks after the delay whether the screen is open: another press may have covered it by then.
  const act = whileOpen(() => onPress?.());
  const press = () => {
    const waitMs = Math.max(delayPress, triggerAfterAnimation ? FEEDBACK_OUT_MS : 0);
    if (waitMs > 0) setTimeout(act, waitMs);
    else act();
  };

  const disc = fromCenter && {
    width: size,
    height: size,
    marginTop: -size / 2,
    marginLeft: -size / 2,
    borderRadius: size / 2,
    transform: [
      { scale: feedback.interpolate({ inputRange: [0, 1], outputRange: [initialSize / size, 1] }) },
    ],
  };

  return (
    <Pressable
      {...rest}
      ref={setRef}
      disabled={disabled}
      aria-disabled={disabled}
      onPress={press}
      onPressIn={() => fade(1, FEEDBACK_IN_MS)}
      onPressOut={() => fade(0, FEEDBACK_OUT_MS)}
      style={[!disabled && fill !== undefined && { backgroundColor: fill }, style]}
    >
      {children}
      <Animated.View
        style={[
          fromCenter ? styles.centre : [styles.whole, cornersOf(style)],
          { backgroundColor: feedbackColor, opacity },
          disc,
        ]}
      />
    </Pressable>
  );
}

/** Gives the feedback the button's rounded corners. Clipping it would also clip children that reach beyond. */
function cornersOf(style: StyleProp<ViewStyle>): ViewStyle {
  const { borderRadius = 0 } = StyleSheet.flatten(style) ?? {};
  return { borderRadius };
}

const styles = StyleSheet.create({
  whole: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  centre: { position: 'absolute', top: '50%', left: '50%', pointerEvents: 'none' },
});
