import type { OperatingSystem } from './types';

const STORAGE_KEY = 'operatingSystem';

function isOperatingSystem(value: string | null): value is OperatingSystem {
  return value === 'android' || value === 'ios';
}

const named = new URLSearchParams(window.location.search).get('os');

/** If the browser allows no storage, only the URL names the system. */
function readKept(): string | null {
  try {
    return window.sessionStorage.getItem(STORAGE_KEY);
  } catch {
    return named;
  }
}

try {
  if (isOperatingSystem(named)) window.sessionStorage.setItem(STORAGE_KEY, named);
} catch {
  // The browser allows no storage. `readKept` uses the URL instead.
}

/** A browser stands for one of the two phones: the one named as `?os=` in the URL, remembered for the tab. */
export function getOperatingSystem(): OperatingSystem {
  const kept = readKept();
  return isOperatingSystem(kept) ? kept : 'ios';
}
