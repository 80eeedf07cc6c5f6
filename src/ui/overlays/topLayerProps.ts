import type { ReactNode } from 'react';

export interface TopLayerProps {
  testID?: string;
  /** The back button, or Escape in a browser. */
  onRequestClose?: () => void;
  children: ReactNode;
}
