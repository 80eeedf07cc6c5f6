import type { HostInstance } from 'react-native';

/** For multi-line fields: a browser puts the cursor before the text with which such a field starts. */
export function moveCursorToEnd(field: HostInstance): void {
  // In a browser a rendered element is an HTML element, which the shared type doesn't say.
  const element: unknown = field;
  if (!(element instanceof HTMLTextAreaElement)) return;
  // The member may already have moved the cursor or selected the text.
  if (element.selectionEnd > 0) return;
  element.setSelectionRange(element.value.length, element.value.length);
}
