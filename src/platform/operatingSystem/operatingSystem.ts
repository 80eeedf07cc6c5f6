import type { OperatingSystem } from './types';

const STORAGE_KEY = 'operatingSystem';

function isOperatingSystem(value: string | null): value is OperatingSystem {
  return value === 'android' || value === 'ios';
}

/** A browser stands for one of the two phones: the one named as `?os=` in the address, kept for the tab. */
export function getOperatingSystem(): OperatingSystem {
  if (typeof window === 'undefined') return 'ios';
  const named = new URLSearchParams(window.location.search).get('os');
  if (isOperatingSystem(named)) {
    window.sessionStorage.setItem(STORAGE_KEY, named);
    return named;
  }
  const kept = window.sessionStorage.getItem(STORAGE_KEY);
  return isOperatingSystem(kept) ? kept : 'ios';
}
