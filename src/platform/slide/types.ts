import type { Animated, ViewStyle } from 'react-native';

export const SLIDE_MS = 300;

/** The style that moves an `Animated.View` sideways to each new offset, also while the app is busy rendering. */
export type UseSlide = (offset: number, start?: number) => Animated.WithAnimatedObject<ViewStyle>;
