import type { Announcements } from './types';

let region: HTMLElement | undefined;

function liveRegion(): HTMLElement {
  if (region?.isConnected) return region;
  region = document.createElement('div');
  region.setAttribute('aria-live', 'assertive');
  region.style.cssText =
    'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
  document.body.append(region);
  return region;
}

/** A screen reader speaks what is added to a live region. A paragraph for each text keeps several at once apart. */
function announce(text: string): void {
  const line = document.createElement('p');
  line.textContent = text;
  liveRegion().append(line);
  setTimeout(() => line.remove(), 5000);
}

export const announcements: Announcements = {
  announce,
  announceInTurn: announce,
  announceAlert() {},
};
