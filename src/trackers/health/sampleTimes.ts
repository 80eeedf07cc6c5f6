import { readValue, writeValue } from '@/app/member/todayCtaFlags';
import { dayjs } from '@/core/dates/dayjs';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { Logger } from '@/core/telemetry/Logger';
import { timeZoneName } from '@/platform/device/device';

/** The time during which samples were read in one time zone. */
interface Stay {
  zone: string;
  until: number;
}

/** The oldest first. They outlast a sign-out, as the samples do. */
const STAYS_KEY = 'KELVORA::HEALTH_TIME_ZONES';

const LOCAL_TIME = 'YYYY-MM-DDTHH:mm:ss.SSSZ';

/** "2026-03-12T07:30:00.000-04:00" */
export const writeLocalTime = (moment: Date) => dayjs(moment).format(LOCAL_TIME);

/**
 * Writes the times of samples that have just been read as the phone's clock showed them where it was then. By today's
 * clock last night's weight could lie on another day after a flight, and would be added a second time.
 */
export async function readSampleClock(): Promise<typeof writeLocalTime> {
  const here: Stay = { zone: timeZoneName(), until: Date.now() };
  const stays = (await readValue<Stay[]>(STAYS_KEY)) ?? [];
  const earlier = stays.at(-1)?.zone === here.zone ? stays.slice(0, -1) : stays;
  writeValue(STAYS_KEY, [...earlier, here]).catch(Logger.error);

  return (moment) => {
    const stay = earlier.find(({ until }) => moment.getTime() <= until);
    if (!stay) return writeLocalTime(moment);
    const clock = dayjs.utc(timeProcessing.formatTZ(moment, stay.zone, 'YYYY-MM-DDTHH:mm:ss'));
    const offset = Math.round(clock.diff(moment, 'minute', true));
    return dayjs(moment).utcOffset(offset).format(LOCAL_TIME);
  };
}

type Dated = { startDate: string };

/** "2026-03-12" */
export const dayOfSample = ({ startDate }: Dated) => startDate.slice(0, 10);

/** "2026-03-12 07:30:00" */
export const timeOfSample = ({ startDate }: Dated) => startDate.slice(0, 19).replace('T', ' ');
