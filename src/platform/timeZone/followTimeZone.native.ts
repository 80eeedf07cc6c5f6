import { getCalendars } from 'expo-localization';
import { appState } from '@/platform/appState/appState';
import { reloadApp } from '@/platform/reloadApp/reloadApp';

const currentZone = () => getCalendars()[0]?.timeZone;

/**
 * Reloads the app when the time zone has changed. Hermes keeps the zone in which it was started: after a flight, days
 * would still begin as at home.
 */
export function followTimeZone(): void {
  const zone = currentZone();
  appState.onActive(() => {
    if (currentZone() !== zone) reloadApp('The time zone has changed');
  });
}
