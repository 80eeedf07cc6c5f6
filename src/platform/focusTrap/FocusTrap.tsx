import { useEffect, useRef, useState } from 'react';
import type { HostInstance } from 'react-native';
import { moveAccessibilityFocus } from '@/platform/accessibilityFocus/accessibilityFocus';

/** What had the focus before the sheet or window opened. */
interface Opener {
  element: Element | null;
  /** The parent, in case the element itself has gone: a first note, say, replaces the button that added it. */
  place?: Element | null;
}

interface Barrier {
  marker: Element;
  opener: Opener;
}

/**
 * These elements never become inert: the dialogs that stand in for a phone's own, announcements, and the elements with
 * which react-native-web traps the focus in a modal window.
 */
const NEVER_COVERED = 'dialog, [aria-live], [role="presentation"]';

const barriers: Barrier[] = [];
let covered: Element[] = [];

/** Returns the elements that come earlier in the page: the browser draws them beneath this one. */
function drawnBeneath(element: Element): Element[] {
  const parent = element.parentElement;
  if (!parent || element === document.body) return [];
  const siblings = [...parent.children];
  return [...siblings.slice(0, siblings.indexOf(element)), ...drawnBeneath(parent)];
}

function coverBeneathNewest() {
  for (const element of covered) element.removeAttribute('inert');
  const newest = barriers.at(-1);
  const beneath = newest ? drawnBeneath(newest.marker) : [];
  covered = beneath.filter((element) => !element.matches(NEVER_COVERED));
  for (const element of covered) element.setAttribute('inert', '');
}

function focusPlace(place?: Element | null) {
  // In a browser a rendered element is an HTML element, which the shared type doesn't say.
  if (place) moveAccessibilityFocus(place as unknown as HostInstance);
}

function giveFocusBack({ element, place }: Opener) {
  // The sheet may have led on to another screen.
  if (!(element instanceof HTMLElement) || place?.closest('[aria-hidden="true"]')) return;
  if (element.isConnected) element.focus({ preventScroll: true });
  else focusPlace(place);
}

function raise(barrier: Barrier): () => void {
  barriers.push(barrier);
  coverBeneathNewest();
  return () => {
    const place = barriers.indexOf(barrier);
    barriers.splice(place, 1);
    coverBeneathNewest();
    const above = barriers[place];
    if (above) above.opener = barrier.opener;
    const isTaken = document.activeElement !== document.body;
    if (isTaken) return;
    // Focus the sheet or window that opened above this one: it couldn't keep the focus while this one slid away.
    if (above) focusPlace(above.marker.parentElement);
    else giveFocusBack(barrier.opener);
  };
}

/**
 * Render this as the first child of a sheet. Nothing beneath the sheet can then take the keyboard focus, and when the
 * sheet closes, the focus returns to where it was.
 */
export function FocusTrap() {
  const marker = useRef<HTMLSpanElement>(null);
  // Read on the first render: by the time an effect runs, a field of the sheet may have taken the focus.
  const [opener] = useState(() => {
    const element = document.activeElement;
    return { element, place: element?.parentElement };
  });

  useEffect(() => {
    if (marker.current) return raise({ marker: marker.current, opener });
  }, [opener]);

  return <span ref={marker} hidden />;
}
