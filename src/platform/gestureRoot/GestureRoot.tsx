import { View, type ViewProps, type ViewStyle } from 'react-native';

/**
 * A screen that slides in or out would make the page longer, and a change of focus could then scroll it. "clip"
 * prevents that; "hidden" wouldn't.
 */
const clipped = { overflow: 'clip' } as unknown as ViewStyle;

/** Only the navigators on phones need gestures, so a browser doesn't load the large gesture library. */
export function GestureRoot({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[style, clipped]} />;
}
