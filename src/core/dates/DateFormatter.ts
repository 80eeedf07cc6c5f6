import type { Dayjs } from 'dayjs';
import { Language } from '@/core/i18n/Language';
import { dayjs } from './dayjs';

export type DateInput = Date | number | string;

/** Cached: creating a formatter takes longer than formatting a hundred dates with it. */
const zoneClocks = new Map<string, Intl.DateTimeFormat>();

function zoneClock(zone: string): Intl.DateTimeFormat {
  let clock = zoneClocks.get(zone);
  if (!clock) {
    clock = new Intl.DateTimeFormat('en-US', {
      timeZone: zone,
      hourCycle: 'h23',
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
      second: 'numeric',
    });
    zoneClocks.set(zone, clock);
  }
  return clock;
}

/** Returns a date whose UTC fields show the local time of that zone. */
function wallClock(moment: Date, zone: string): Dayjs {
  // Parses "3/9/2024, 23:30:00". Don't use `formatToParts` instead: it is missing or wrong on iPhones.
  const shown = zoneClock(zone).format(moment).match(/\d+/g) ?? [];
  const [month = 1, day, year = 0, hour, minute, second] = shown.map(Number);
  return dayjs.utc(Date.UTC(year, month - 1, day, hour, minute, second));
}

/** Writes dates in the member's language. An absent value means now, a string without an offset is local time. */
export class DateFormatter {
  protected _language: 'en-ca' | 'es' = 'en-ca';

  get language(): 'en-ca' | 'es' {
    return this._language;
  }

  set language(language: string | undefined) {
    this._language = language === Language.EN ? 'en-ca' : 'es';
  }

  format(value: DateInput | undefined, pattern: string): string {
    return this.write(dayjs(value), pattern);
  }

  formatTZ(value: DateInput | undefined, zone: string, pattern: string): string {
    const moment = dayjs(value);
    return this.write(moment.isValid() ? wallClock(moment.toDate(), zone) : moment, pattern);
  }

  utcFormat(value: DateInput | undefined, pattern: string): string {
    return this.write(dayjs(value).utc(), pattern);
  }

  /** For calendar days and other strings whose date and time are shown as they are, whatever the time zone. */
  formatString(text: DateInput | undefined, pattern: string): string {
    return this.write(dayjs.utc(text), pattern);
  }

  formatToLocaleTime(value?: DateInput): string {
    return this.format(value, 'YYYY-MM-DD');
  }

  /**
   * Shows a back end's timestamp in local time. It is read as UTC, whatever follows the seconds. The half hour of a
   * zone such as India's is dropped. A date without a time is a calendar day: it is the same in every time zone.
   */
  formatTimeByOffset(text: string | null | undefined, pattern: string): string {
    if (!text) return '';
    if (text.length <= 'YYYY-MM-DD'.length) return this.formatString(text, pattern);
    const [year = 0, month = 1, day, hours = 0, minutes, seconds] = [
      text.slice(0, 4),
      text.slice(5, 7),
      text.slice(8, 10),
      text.slice(11, 13),
      text.slice(14, 16),
      text.slice(17, 19),
    ].map(Number);
    const stamp = (hour: number) => Date.UTC(year, month - 1, day, hour, minutes, seconds);
    const offsetHours = -new Date(stamp(hours)).getTimezoneOffset() / 60;
    return this.write(dayjs.utc(stamp(Math.trunc(hours + offsetHours))), pattern);
  }

  protected write(moment: Dayjs, pattern: string): string {
    return moment.locale(this._language).format(pattern.replaceAll('yyyy', 'YYYY'));
  }
}
