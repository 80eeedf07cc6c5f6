/** What had the focus in a screen when another covered it. */
const openers = new WeakMap<Element, HTMLElement>();

/** Gets the focus back as soon as its screen is drawn again, and no closing sheet lies over it. */
let returning: HTMLElement | undefined;

function giveFocusBack() {
  if (!returning) return;
  const { activeElement } = document;
  const isTaken = activeElement !== document.body && !activeElement?.closest('[inert]');
  if (!isTaken) returning.focus({ preventScroll: true });
  if (isTaken || document.activeElement === returning) returning = undefined;
}

function cover(screen: Element) {
  const { activeElement } = document;
  if (activeElement instanceof HTMLElement && screen.contains(activeElement)) {
    openers.set(screen, activeElement);
  }
  screen.setAttribute('inert', '');
}

function uncover(screen: Element) {
  screen.removeAttribute('inert');
  returning = openers.get(screen) ?? returning;
  openers.delete(screen);
}

/**
 * The navigation kit hides a covered screen from screen readers only. This also keeps the Tab key out of it, and gives
 * the focus back to where it was when the screen is open again.
 */
export function installCoveredScreens(): void {
  const drawn = new ResizeObserver(giveFocusBack);
  const observer = new MutationObserver((changes) => {
    const changed = changes.filter(({ attributeName }) => attributeName === 'aria-hidden');
    const screens = new Set(changed.map(({ target }) => target as Element));
    for (const screen of screens) {
      if (screen.matches('[aria-hidden="true"]')) cover(screen);
      else uncover(screen);
    }
    drawn.disconnect();
    if (returning) drawn.observe(returning);
  });
  observer.observe(document, { subtree: true, attributeFilter: ['aria-hidden', 'inert'] });
}
