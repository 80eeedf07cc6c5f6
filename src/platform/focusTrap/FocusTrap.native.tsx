/** A phone puts its keyboard away by itself when a window or a screen opens. */
export function FocusTrap() {
  return null;
}
