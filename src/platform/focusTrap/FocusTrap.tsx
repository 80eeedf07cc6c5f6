import { useEffect, useRef, useState } from 'react';
import type { HostInstance } from 'react-native';
import { moveAccessibilityFocus } from '@/platform/accessibilityFocus/accessibilityFocus';

/** What had the focus when the barrier came. */
interface Opener {
  element: Element | null;
  /** Around it. The button for a first note, say, makes room for the note. */
  place?: Element | null;
}

interface Barrier {
  marker: Element;
  opener: Opener;
}

/** The stand-ins for a phone's dialogs, announcements, and the stops with which a window leads the Tab key round. */
const NEVER_COVERED = 'dialog, [aria-live], [role="presentation"]';

const barriers: Barrier[] = [];
let covered: Element[] = [];

/** What comes earlier in the page is drawn beneath. */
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
  // In a browser a drawn element is an HTML element, which the shared type doesn't say.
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
    // What opened while this one slid away couldn't keep the focus.
    if (above) focusPlace(above.marker.parentElement);
    else giveFocusBack(barrier.opener);
  };
}

/** The first child of a sheet: nothing beneath it takes the keyboard, and when it goes the focus returns to where it was. */
export function FocusTrap() {
  const marker = useRef<HTMLSpanElement>(null);
  // By the time of an effect, a field of the sheet may have taken the focus.
  const [opener] = useState(() => {
    const element = document.activeElement;
    return { element, place: element?.parentElement };
  });

  useEffect(() => {
    if (marker.current) return raise({ marker: marker.current, opener });
  }, [opener]);

  return <span ref={marker} hidden />;
}
