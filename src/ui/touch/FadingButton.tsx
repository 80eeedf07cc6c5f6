import type { ReactNode, Ref } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';
import { Pressable } from './Pressable';

export interface FadingButtonProps extends Omit<PressableProps, 'style' | 'children'> {
  ref?: Ref<View>;
  pressedOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Fades while pressed. Replaces `TouchableOpacity`, which doesn't pass its `role` to the screen readers of phones. */
export function FadingButton({ pressedOpacity = 0.2, style, ...rest }: FadingButtonProps) {
  return (
    <Pressable
      role="button"
      {...rest}
      style={({ pressed }) => [style, pressed && { opacity: pressedOpacity }]}
    />
  );
}
