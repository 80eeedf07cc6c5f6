import { View } from 'react-native';

/**
 * As the first child of something pressable, it takes the presses that land this far beside it, and moves nothing.
 * React Native's own property for that does nothing in a browser.
 */
export function HitSlop({ by }: { by: number }) {
  // Phones leave out a view that shows nothing, unless they are told not to.
  return <View collapsable={false} style={{ position: 'absolute', inset: -by }} />;
}
