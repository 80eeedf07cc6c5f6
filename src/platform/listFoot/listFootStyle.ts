import type { ViewStyle } from 'react-native';

/**
 * Turns off scroll anchoring for a list's footer. Otherwise the browser would keep the footer in view, and so carry a
 * member who has reached it through all further pages to the last one.
 */
export const listFootStyle = { overflowAnchor: 'none' } as unknown as ViewStyle;
