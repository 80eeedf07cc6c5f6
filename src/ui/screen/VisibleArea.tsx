import type { VisibleAreaProps } from './visibleAreaProps';

/** Only Android needs it: see `VisibleArea.android`. */
export function VisibleArea({ children }: VisibleAreaProps) {
  return children;
}
