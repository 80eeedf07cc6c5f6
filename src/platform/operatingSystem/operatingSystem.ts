import type { OperatingSystem } from './types';

const STORAGE_KEY = 'operatingSystem';

function isOperatingSystem(value: string | null): value is OperatingSystem {
  return value === 'android' || value === 'ios';
}

const isBrowser = typeof window !== 'undefined';
const named = isBrowser ? new URLSearchParams(window.location.search).get('os') : null;
if (isOperatingSystem(named)) window.sessionStorage.setItem(STORAGE_KEY, named);

/** A browser stands for one of the two phones: the one named as `?os=` in the address, kept for the tab. */
export function getOperatingSystem(): OperatingSystem {
  const kept = isBrowser ? window.sessionStorage.getItem(STORAGE_KEY) : null;
  return isOperatingSystem(kept) ? kept : 'ios';
}
