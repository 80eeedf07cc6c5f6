import type { PropsWithChildren } from 'react';

/** Not needed on phones: the app stays in portrait there, which is high enough. */
export const LowWindow = ({ children }: PropsWithChildren) => children;
