import type { OperatingSystem } from './types';

const STORAGE_KEY = 'operatingSystem';

function isOperatingSystem(value: string | null): value is OperatingSystem {
  return value === 'android' || value === 'ios';
}

const named = new URLSearchParams(window.location.search).get('os');

/** Where the member's browser allows no storage, only the address tells. */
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
  // As above.
}

/** A browser stands for one of the two phones: the one named as `?os=` in the address, kept for the tab. */
export function getOperatingSystem(): OperatingSystem {
  const kept = readKept();
  return isOperatingSystem(kept) ? kept : 'ios';
}
