import { readBuildSetting } from '@/platform/buildSettings/buildSettings';
import { newUuid } from '@/platform/uuid/uuid';
import type { DeviceInfo } from './types';

const STORAGE_KEY = 'deviceId';
const BUILD_NUMBER = '1';

function readUniqueId(): string {
  const kept = window.localStorage.getItem(STORAGE_KEY);
  if (kept) return kept;
  const made = newUuid();
  window.localStorage.setItem(STORAGE_KEY, made);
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

/** "America/New_York". Every request names it and asking is slow, so it is asked again only when the clock has moved. */
export function timeZoneName(): string {
  const offset = new Date().getTimezoneOffset();
  if (offset !== zone.offset) {
    zone = { offset, name: Intl.DateTimeFormat().resolvedOptions().timeZone };
  }
  return zone.name;
}

/** The member's languages, dearest first: "es-MX", "en". */
export function preferredLanguages(): readonly string[] {
  return navigator.languages;
}
