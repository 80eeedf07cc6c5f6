import { getCalendars } from 'expo-localization';
import { appState } from '@/platform/appState/appState';
import { reloadApp } from '@/platform/reloadApp/reloadApp';

const currentZone = () => getCalendars()[0]?.timeZone;

/** A phone's engine keeps the zone that it was started in: after a flight, days would go on beginning as at home. */
export function followTimeZone(): void {
  const zone = currentZone();
  appState.onActive(() => {
    if (currentZone() !== zone) reloadApp('The time zone has changed');
  });
}
