const isCovered = (screen: Element) => screen.matches('[aria-hidden="true"]');

/** What had the focus in a screen when another covered it. */
const openers = new WeakMap<Element, HTMLElement>();

/** The element that gets the focus back as soon as its screen is visible again and no closing sheet lies over it. */
let returning: HTMLElement | undefined;

function giveFocusBack() {
  if (!returning || returning.closest('[inert]')) return;
  const { activeElement } = document;
  const isTaken = activeElement !== document.body && !activeElement?.closest('[inert]');
  if (!isTaken) returning.focus({ preventScroll: true });
  if (isTaken || document.activeElement === returning) returning = undefined;
}

function noteOpener(screen: Element) {
  const { activeElement } = document;
  const isInside = activeElement instanceof HTMLElement && screen.contains(activeElement);
  if (isInside && isCovered(screen)) openers.set(screen, activeElement);
}

function update(screen: Element) {
  screen.toggleAttribute('inert', isCovered(screen));
  if (isCovered(screen)) return;
  returning = openers.get(screen) ?? returning;
  openers.delete(screen);
}

/**
 * React Navigation hides a covered screen from screen readers only. This also keeps the Tab key out of it, and gives
 * the focus back to where it was when the screen is open again. The browser then recalculates the styles of the whole
 * screen, so `later` puts this off until the first frames of the tap have passed.
 */
export function installCoveredScreens(later: (work: () => void) => void): void {
  const drawn = new ResizeObserver(giveFocusBack);
  const observer = new MutationObserver((changes) => {
    const changed = changes.filter(({ attributeName }) => attributeName === 'aria-hidden');
    const screens = new Set(changed.map(({ target }) => target as Element));
    screens.forEach(noteOpener);
    if (screens.size > 0) later(() => screens.forEach(update));
    // Also try when `inert` has gone from the screen, or from beneath a sheet: only now can the element take the focus.
    drawn.disconnect();
    if (returning) drawn.observe(returning);
  });
  // A button that is disabled while it saves has lost the focus by the time that a failure covers its screen.
  document.addEventListener('focusout', ({ target }) => {
    if (target instanceof HTMLButtonElement && target.disabled) returning = target;
  });
  observer.observe(document, { subtree: true, attributeFilter: ['aria-hidden', 'inert'] });
}
