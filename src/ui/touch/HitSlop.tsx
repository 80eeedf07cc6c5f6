import { View } from 'react-native';

/**
 * As the first child of something pressable, it extends the touch area by this much on each side, without any change to
 * the layout. React Native's own `hitSlop` has no effect in a browser.
 */
export function HitSlop({ by }: { by: number }) {
  // Without `collapsable={false}`, view flattening on phones would remove this empty view.
  return <View collapsable={false} style={{ position: 'absolute', inset: -by }} />;
}
