import type { DateInput } from '@/core/dates/DateFormatter';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { healthyHabitsAPI } from '@/core/http/clients';
import {
  dateText,
  envelope,
  identifier,
  listOrEmpty,
  listOrNothingYet,
  number,
  oneOf,
  optional,
  orNothingYet,
  type Read,
  record,
  text,
  withFallback,
} from '@/core/http/shapes';
import {
  type DayRange,
  dayQuery,
  type RangeQuery,
  rangePage,
} from '@/trackers/periods/rangeRequests';

const weight = record({ weightInPounds: number, weightInKilos: number });
export type Weight = Read<typeof weight>;

/** Returns the name of the field that holds a weight in this unit. */
export function unitOf(isImperial: boolean): keyof Weight {
  return isImperial ? 'weightInPounds' : 'weightInKilos';
}

const weightSource = oneOf('manual', 'apple_health', 'google_fit');
type WeightSource = Read<typeof weightSource>;

const weighing = {
  weight,
  /** "2025-03-14T08:05:00": the first ten characters are the entry's day, in every time zone. */
  entryDateandTime: dateText,
  /** 0 where the back end has none. */
  bmi: optional(number),
};

const weightEntry = record({
  ...weighing,
  id: identifier,
  notes: optional(text),
  source: optional(weightSource),
});
export type WeightEntry = Read<typeof weightEntry>;

const weightGraphPoint = record(weighing);
export type WeightGraphPoint = Read<typeof weightGraphPoint>;

const weightGraphData = record({
  /** Low and high: pounds for a member on imperial units, grams for one on metric units. Empty when unknown. */
  healthy_weight_range: listOrEmpty(number),
  weight_goal: withFallback(number, 0),
  weight_logs: listOrNothingYet(weightGraphPoint),
});
export type WeightGraphData = Read<typeof weightGraphData>;

const weightRangePage = rangePage(weightEntry);
export type WeightRangePage = Read<typeof weightRangePage>;

export interface NewWeightEntryPayload {
  date: DateInput;
  /** In the member's unit. */
  value: number | string;
  notes?: string;
  source: WeightSource;
}

export interface WeightEntryEdit {
  id: number | string;
  value: number | string;
  /** The unit of the value. */
  isImperial: boolean;
  /** The stored date, or a picked one as a string with spaces: "Fri Mar 14 2025 08:05:00 GMT-0500". */
  date: string;
  notes?: string;
  source?: WeightSource;
  /** The entry before the edit. It isn't sent to the back end. */
  entryDetails?: WeightEntry;
}

/** A sample of the phone's health app. */
export type WeightSyncItem = Partial<Weight> & {
  /** "2025-03-14 08:05:00", the phone's local time. */
  entryDateandTime: string;
};

const MOMENT = 'YYYY-MM-DD HH:mm:ss';

/** Returns an edit's date as "2025-03-14 08:05:00". */
export function momentOf(date: string): string {
  const isPicked = date.includes(' ');
  return isPicked ? timeProcessing.format(date, MOMENT) : timeProcessing.formatString(date, MOMENT);
}

/** The back end fills in the other unit. */
function weightBody(value: number | string, isImperial: boolean): Partial<Weight> {
  return { [unitOf(isImperial)]: Number(value) };
}

// Requests that add, change or delete an entry are silent: their sagas decide what to tell the member of a failure.

class WeightEntryAPI {
  addNewWeightEntry = (
    { date, value, notes, source }: NewWeightEntryPayload,
    isImperial: boolean,
  ) => {
    const body = {
      weight: weightBody(value, isImperial),
      entryDateandTime: timeProcessing.format(date, MOMENT),
      ...(notes && { notes }),
      source,
    };
    return healthyHabitsAPI.post('weight-logs', body, {}, { silent: true });
  };
}

class WeightLogAPI {
  /** The size of a page. */
  readonly ENTRIES_LIMIT = 30;

  getWeightEntries = (silent?: boolean) =>
    healthyHabitsAPI
      .reading(envelope(listOrNothingYet(weightEntry)))
      .get('weight-logs', {}, { silent });

  getWeightRangeEntries = ({ limit = this.ENTRIES_LIMIT, offset, ...days }: RangeQuery) =>
    healthyHabitsAPI
      .reading(weightRangePage)
      .get('weight-logs', { ...dayQuery(days), limit, offset });

  getWeightGraphEntries = (days: DayRange) =>
    healthyHabitsAPI
      .reading(envelope(orNothingYet(weightGraphData)))
      .get('v2/weight-logs/graph', dayQuery(days));

  editWeightEntry = ({ id, value, isImperial, date, notes = '', source }: WeightEntryEdit) => {
    const body = {
      weight: weightBody(value, isImperial),
      entryDateandTime: momentOf(date),
      notes,
      source,
    };
    return healthyHabitsAPI.patch(`weight-logs/${id}`, body, {}, { silent: true });
  };

  deleteWeightEntry = (id: string) =>
    healthyHabitsAPI.delete(`weight-logs/${id}`, {}, {}, { silent: true });

  syncAppleWeightEntries = (items: WeightSyncItem[]) =>
    healthyHabitsAPI.post('weight-log/sync/apple', items);

  syncGoogleFitWeightEntries = (items: WeightSyncItem[]) =>
    healthyHabitsAPI.post('weight-log/sync/google_fit', items);
}

export const weightEntryAPI = new WeightEntryAPI();
export const weightLogAPI = new WeightLogAPI();
