/*
 * Provides two cubic Bézier timing curves for animations, the second with the first one's four
 * numbers in reverse order.
 */
import { Easing } from 'react-native';

export const standardEase = Easing.bezier(0.4, 0, 0.2, 1);

export const reversedEase = Easing.bezier(1, 0.2, 0, 0.4);
