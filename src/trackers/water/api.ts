import { healthyHabitsAPI } from '@/core/http/clients';
import {
  envelope,
  type Identifier,
  identifier,
  listOrNothingYet,
  matching,
  number,
  optional,
  orNothingYet,
  type Read,
  record,
  text,
  zeroIfMissing,
} from '@/core/http/shapes';
import { logDate, logDateText } from '@/trackers/entry/days';
import type { EntryValues, NewEntryValues } from '@/trackers/entry/entryParams';

// Responses hold each amount twice, in fluid ounces and in millilitres. Requests hold it once, in the member's unit.

const goals = { goal_imperial: number, goal_metric: number };
const logged = {
  total_logged_imperial: number,
  total_logged_metric: number,
  notes: optional(text),
};
/** A day that holds only a note may have neither. */
const totals = ['total_logged_imperial', 'total_logged_metric'];

const waterGoals = record(goals);
export type WaterGoals = Read<typeof waterGoals>;

const waterDailyLog = zeroIfMissing(
  totals,
  record({
    ...logged,
    /** Absent while the day has no log. */
    id: optional(identifier),
  }),
);
export type WaterDailyLog = Read<typeof waterDailyLog>;

const waterDashboard = record({ ...goals, daily_log: orNothingYet(waterDailyLog) });
export type WaterDashboard = Read<typeof waterDashboard>;

const told = matching('told', (value) => value !== undefined);
/** The response to a change must contain both totals: with a missing one read as 0, the next drink would replace it. */
const toldTotals = record({ total_logged_imperial: told, total_logged_metric: told });

/** The response to a change of today's log. Its goals aren't read: they may have been changed meanwhile. */
const changedWaterLog = record({
  daily_log: (value, place) => waterDailyLog(toldTotals(value, place), place),
});
export type ChangedWaterLog = Read<typeof changedWaterLog>;

const waterEntry = zeroIfMissing(
  totals,
  record({
    ...logged,
    id: identifier,
    /** Comes as "31-12-2025"; the store holds "2025-12-31". */
    log_date: logDateText,
    /** "complete" where the goal was reached. */
    status: optional(text),
  }),
);
export type WaterEntry = Read<typeof waterEntry>;

const todaysLogAPI = healthyHabitsAPI.reading(envelope(changedWaterLog));

/** The client appends another slash. By the two, the back end recognises a log that is sent without a date. */
const TODAYS_LOG = 'water-log/';

interface FirstNote {
  notes: string;
  total_logged: number | undefined;
}

interface NoteEdit {
  id: Identifier;
  /** The day's total; absent while the member's units are unknown. */
  amount: number | undefined;
  notes: string;
}

/** The profile, and today's log. Writes carry the day's new total, never what was added to it. */
class WaterProfileAPI {
  /** Silent: Today sends this at each mount and refresh, and the back end refuses it once the profile exists. */
  createWaterProfile = (is_imperial: boolean, goal: number | undefined) =>
    healthyHabitsAPI.post('water-profile', { is_imperial, goal }, {}, { silent: true });

  getWaterProfile = (silent?: boolean) =>
    healthyHabitsAPI
      .reading(envelope(waterDashboard))
      .get('water-profile/dashboard', {}, { silent });

  editWaterProfile = (fields: { goal: number; is_imperial: boolean }) =>
    healthyHabitsAPI.reading(envelope(waterGoals)).patch('water-profile', fields);

  createWaterLog = ({ amount }: { amount: number }) =>
    todaysLogAPI.post(TODAYS_LOG, { total_logged: amount });

  createWaterLogForTodayWithNote = ({ notes, total_logged }: FirstNote) =>
    todaysLogAPI.post(TODAYS_LOG, { notes, total_logged: total_logged || undefined });

  editWaterLog = ({ id, amount }: { id: Identifier; amount: number }) =>
    todaysLogAPI.patch(`water-log/${id}`, { total_logged: amount });

  editWaterLogForTodayWithNotes = ({ id, amount, notes }: NoteEdit) =>
    todaysLogAPI.patch(`water-log/${id}`, { total_logged: amount, notes });

  deleteWaterLog = (id: Identifier) => healthyHabitsAPI.delete(`water-log/${id}`);
}

/** The history: the logs of all days. Requests that change one are silent: their callers report failures themselves. */
class WaterLogAPI {
  getWaterEntries = () =>
    healthyHabitsAPI.reading(envelope(listOrNothingYet(waterEntry))).get('water-log');

  addNewWaterEntry = ({ value, date, notes }: NewEntryValues) => {
    const body = { log_date: logDate(date), total_logged: value, notes };
    return healthyHabitsAPI.post('water-log', body, {}, { silent: true });
  };

  editWaterEntry = ({ id, value, date, notes = '' }: EntryValues) => {
    const body = { log_date: logDate(date), total_logged: value, notes };
    return healthyHabitsAPI.patch(`water-log/${id}`, body, {}, { silent: true });
  };

  deleteWaterEntry = (id: Identifier) =>
    healthyHabitsAPI.delete(`water-log/${id}`, {}, {}, { silent: true });
}

export const waterProfileApi = new WaterProfileAPI();
export const waterLogAPI = new WaterLogAPI();
