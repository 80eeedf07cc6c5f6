import type { ViewStyle } from 'react-native';

/** A browser would hold on to a list's foot, and so carry whoever has reached it through all further pages to the last one. */
export const listFootStyle = { overflowAnchor: 'none' } as unknown as ViewStyle;
