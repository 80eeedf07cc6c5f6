import type { HostInstance } from 'react-native';

/** A browser puts the cursor before the text of several lines that it is given with its field. */
export function moveCursorToEnd(field: HostInstance): void {
  // In a browser a drawn element is an HTML element, which the shared type doesn't say.
  const element: unknown = field;
  if (!(element instanceof HTMLTextAreaElement)) return;
  // The member may have been quicker, and placed it or selected the text.
  if (element.selectionEnd > 0) return;
  element.setSelectionRange(element.value.length, element.value.length);
}
