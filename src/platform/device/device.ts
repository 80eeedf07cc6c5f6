import { readBuildSetting } from '@/platform/buildSettings/buildSettings';
import { newUuid } from '@/platform/uuid/uuid';
import type { DeviceInfo } from './types';

const STORAGE_KEY = 'deviceId';
const BUILD_NUMBER = '1';

function readUniqueId(): string {
  const made = newUuid();
  try {
    const kept = window.localStorage.getItem(STORAGE_KEY);
    if (kept) return kept;
    window.localStorage.setItem(STORAGE_KEY, made);
  } catch {
    // The member's browser allows no storage, or has no room left: this id lasts until the page is closed.
  }
  return made;
}

const version = readBuildSetting('APP_VERSION') ?? '';

export const deviceInfo: DeviceInfo = {
  uniqueId: readUniqueId(),
  version,
  buildNumber: BUILD_NUMBER,
  readableVersion: `${version}.${BUILD_NUMBER}`,
};

let zone = { offset: Number.NaN, name: '' };

/** `Intl` is slow, so the name is read again only when the UTC offset has changed. */
function zoneNameOfFormats(): string {
  const offset = new Date().getTimezoneOffset();
  if (offset !== zone.offset) {
    zone = { offset, name: Intl.DateTimeFormat().resolvedOptions().timeZone };
  }
  return zone.name;
}

/**
 * Returns the time zone that every request names, such as "America/New_York". The first use of `Intl` takes a browser a
 * twentieth of the app's start-up time, so it is only for browsers without `Temporal`.
 */
export function timeZoneName(): string {
  return globalThis.Temporal?.Now.timeZoneId() ?? zoneNameOfFormats();
}

/** The member's languages, the preferred one first: "es-MX", "en". */
export function preferredLanguages(): readonly string[] {
  return navigator.languages;
}
