const isCovered = (screen: Element) => screen.matches('[aria-hidden="true"]');

/** What had the focus in a screen when another covered it. */
const openers = new WeakMap<Element, HTMLElement>();

/** Gets the focus back as soon as its screen is drawn again, and no closing sheet lies over it. */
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
 * The navigation kit hides a covered screen from screen readers only. This also keeps the Tab key out of it, and gives
 * the focus back to where it was when the screen is open again. All that lies in the screen gets new styles by it, for
 * which the tap's first frames must not wait: `later` says when they have passed.
 */
export function installCoveredScreens(later: (work: () => void) => void): void {
  const drawn = new ResizeObserver(giveFocusBack);
  const observer = new MutationObserver((changes) => {
    const changed = changes.filter(({ attributeName }) => attributeName === 'aria-hidden');
    const screens = new Set(changed.map(({ target }) => target as Element));
    screens.forEach(noteOpener);
    if (screens.size > 0) later(() => screens.forEach(update));
    // Also when `inert` has gone from its screen, or from beneath a sheet: only now can it take the focus.
    drawn.disconnect();
    if (returning) drawn.observe(returning);
  });
  // A button that is disabled while it saves has lost the focus by the time that a failure covers its screen.
  document.addEventListener('focusout', ({ target }) => {
    if (target instanceof HTMLButtonElement && target.disabled) returning = target;
  });
  observer.observe(document, { subtree: true, attributeFilter: ['aria-hidden', 'inert'] });
}
