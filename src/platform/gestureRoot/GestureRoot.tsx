import { View, type ViewProps, type ViewStyle } from 'react-native';

/** A screen that slides in or out would make the page longer, and a focus could then scroll it. "hidden" still scrolls. */
const clipped = { overflow: 'clip' } as unknown as ViewStyle;

/** Only the navigators of phones ask for gestures; a browser is spared their large library. */
export function GestureRoot({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[style, clipped]} />;
}
