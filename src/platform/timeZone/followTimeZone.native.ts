import { appState } from '@/platform/appState/appState';
import { timeZoneName } from '@/platform/device/device';
import { startAnew } from '@/platform/startAnew/startAnew';

/** A phone's engine keeps the zone that it was started in: after a flight, days would go on beginning as at home. */
export function followTimeZone(): void {
  const zone = timeZoneName();
  appState.onActive(() => {
    if (timeZoneName() !== zone) startAnew('The time zone has changed');
  });
}
