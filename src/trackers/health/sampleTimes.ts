import { timeProcessing } from '@/core/dates/timeProcessing';
import { syncStorage } from '@/core/storage/syncStorage';
import { Logger } from '@/core/telemetry/Logger';
import { timeZoneName } from '@/platform/device/device';

/** A time zone in which the phone has been, and when it was last seen there. */
interface Stay {
  zone: string;
  until: number;
}

/** The stays, oldest first; the last one is the current time zone. They are kept on sign-out, as the samples are. */
const STAYS_KEY = 'KELVORA::HEALTH_TIME_ZONES';
const getStays = () => (syncStorage.get(STAYS_KEY) as Stay[] | undefined) ?? [];

/** Records the phone's current time zone for `timeOfSample`. Call this before each read of samples. */
export function noteTimeZone(): void {
  const zone = timeZoneName();
  const stays = getStays();
  const earlier = stays.at(-1)?.zone === zone ? stays.slice(0, -1) : stays;
  syncStorage.set(STAYS_KEY, [...earlier, { zone, until: Date.now() }]).catch(Logger.error);
}

interface Dated {
  startDate: string;
}

/**
 * Returns the sample's time as "2026-03-12 07:30:00", in the time zone where the phone was then. In the current time
 * zone, last night's weight could fall on another day after a flight, and would be added a second time.
 */
export function timeOfSample({ startDate }: Dated): string {
  const moment = Date.parse(startDate);
  const stay = getStays()
    .slice(0, -1)
    .find(({ until }) => moment <= until);
  const pattern = 'YYYY-MM-DD HH:mm:ss';
  return stay
    ? timeProcessing.formatTZ(startDate, stay.zone, pattern)
    : timeProcessing.format(startDate, pattern);
}

/** "2026-03-12" */
export const dayOfSample = (sample: Dated) => timeOfSample(sample).slice(0, 10);
