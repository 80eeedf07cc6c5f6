import { getAndroidId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { getCalendars, getLocales } from 'expo-localization';
import { Platform, Settings } from 'react-native';
import { newUuid } from '@/platform/uuid/uuid';
import type { DeviceInfo } from './types';

const SETTING = 'deviceId';

/** An iPhone provides its ID only asynchronously, but the first request needs one: so the app stores its own. */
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

/** Read only once, since each request needs it twice. When the time zone changes, `followTimeZone` reloads the app. */
const timeZone = getCalendars()[0]?.timeZone ?? Intl.DateTimeFormat().resolvedOptions().timeZone;

export const timeZoneName = (): string => timeZone;

export function preferredLanguages(): readonly string[] {
  return getLocales().map(({ languageTag }) => languageTag);
}
