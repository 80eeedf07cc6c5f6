import type { PropsWithChildren } from 'react';

/** No phone is that low: the app stays upright there. */
export const LowWindow = ({ children }: PropsWithChildren) => children;
