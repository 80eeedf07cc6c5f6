import type { MoveAccessibilityFocus } from './types';

export const moveAccessibilityFocus: MoveAccessibilityFocus = (element) => {
  // In a browser a rendered element is an HTML element, which the shared type doesn't say.
  const target = element as unknown as HTMLElement;
  if (!target.hasAttribute('tabindex')) {
    target.tabIndex = -1;
    target.style.outline = 'none';
  }
  target.focus({ preventScroll: true });
};
