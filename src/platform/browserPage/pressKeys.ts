/** react-native-web leaves these keys to the browser, which handles them only for native links and inputs. */
const rolesByKey: Record<string, string> = {
  Enter: 'div[role="link"]',
  ' ': 'div[role="checkbox"], div[role="radio"], div[role="switch"]',
};

function press(event: KeyboardEvent) {
  const { target, key, repeat } = event;
  const roles = rolesByKey[key];
  if (!roles || !(target instanceof HTMLElement) || !target.matches(roles)) return;
  // The space bar would also scroll the page.
  event.preventDefault();
  if (!repeat) target.click();
}

/** Lets Enter follow a link, and the space bar tick a box. */
export function installPressKeys(): void {
  // Listen in the capture phase: a pressable stops its key events from bubbling.
  document.addEventListener('keydown', press, { capture: true });
}
