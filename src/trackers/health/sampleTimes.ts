import { timeProcessing } from '@/core/dates/timeProcessing';
import { syncStorage } from '@/core/storage/syncStorage';
import { Logger } from '@/core/telemetry/Logger';
import { timeZoneName } from '@/platform/device/device';

/** A time zone in which the phone has been, and when it was last seen there. */
interface Stay {
  zone: string;
  until: number;
}

/** The oldest first, the present one last. They outlast a sign-out, as the samples do. */
const STAYS_KEY = 'KELVORA::HEALTH_TIME_ZONES';
const getStays = () => (syncStorage.get(STAYS_KEY) as Stay[] | undefined) ?? [];

/** Each time before samples are read. */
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
 * "2026-03-12 07:30:00", by the phone's clock where it was then. By today's clock last night's weight could lie on
 * another day after a flight, and would be added a second time.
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
