import dayjs from 'dayjs';
import english from 'dayjs/locale/en';
import canadianEnglish from 'dayjs/locale/en-ca';
import spanish from 'dayjs/locale/es';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import utc from 'dayjs/plugin/utc';
import weekOfYear from 'dayjs/plugin/weekOfYear';

dayjs.extend(utc);
dayjs.extend(weekOfYear);
dayjs.extend(advancedFormat);

/** Day.js formats an ordinal in Canadian English as "1". The English locale has "1st". */
dayjs.locale({ ...canadianEnglish, ordinal: english.ordinal }, undefined, true);

/**
 * In Spanish a short month is an abbreviation with its full stop, the day of a month is a plain number ("mar. 13", not
 * "13º"), and week 1 is the one with 4 January.
 */
const correctedSpanish = {
  ...spanish,
  monthsShort: spanish.monthsShort?.map((month) => `${month}.`),
  ordinal: String,
  yearStart: 4,
};
dayjs.locale(correctedSpanish, undefined, true);

export { dayjs };
