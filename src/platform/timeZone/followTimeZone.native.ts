import { getCalendars } from 'expo-localization';
import { appState } from '@/platform/appState/appState';
import { startAnew } from '@/platform/startAnew/startAnew';

const currentZone = () => getCalendars()[0]?.timeZone;

/** A phone's engine keeps the zone that it was started in: after a flight, days would go on beginning as at home. */
export function followTimeZone(): void {
  const zone = currentZone();
  appState.onActive(() => {
    if (currentZone() !== zone) startAnew('The time zone has changed');
  });
}
