import { getAndroidId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { getCalendars, getLocales } from 'expo-localization';
import { Platform, Settings } from 'react-native';
import { newUuid } from '@/platform/uuid/uuid';
import type { DeviceInfo } from './types';

const SETTING = 'deviceId';

/** An iPhone tells its identifier only later, but the first request needs one: so the app keeps its own. */
function readIosId(): string {
  const kept: unknown = Settings.get(SETTING);
  if (typeof kept === 'string') return kept;
  const made = newUuid();
  Settings.set({ [SETTING]: made });
  return made;
}

const version = nativeApplicationVersion ?? '';
const buildNumber = nativeBuildVersion ?? '';

export const deviceInfo: DeviceInfo = {
  uniqueId: Platform.OS === 'android' ? getAndroidId() : readIosId(),
  version,
  buildNumber,
  readableVersion: `${version}.${buildNumber}`,
};

export function timeZoneName(): string {
  return getCalendars()[0]?.timeZone ?? Intl.DateTimeFormat().resolvedOptions().timeZone;
}

export function preferredLanguages(): readonly string[] {
  return getLocales().map(({ languageTag }) => languageTag);
}
