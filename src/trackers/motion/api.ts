import { healthyHabitsAPI } from '@/core/http/clients';
import {
  boolean,
  envelope,
  type Identifier,
  identifier,
  list,
  listOrEmpty,
  listOrNothingYet,
  number,
  optional,
  orNothingYet,
  type Read,
  record,
  type Shape,
  text,
  withFallback,
} from '@/core/http/shapes';
import { logDate, logDateText } from '@/trackers/entry/days';
import type { EntryValues, NewEntryValues } from '@/trackers/entry/entryParams';
import type { EntrySourceModel } from '@/trackers/entry/vocabulary';
import {
  type DayRange,
  dayQuery,
  type RangeQuery,
  rangePage,
} from '@/trackers/periods/rangeRequests';

const FIRST_STEP_GOAL = 4000;

/** A daily goal, such as "Take the stairs". A day's log holds copies of the profile's goals, with IDs of their own. */
const motionChallengeItem = record({
  id: number,
  challenge: text,
  /** In responses, only a log's copies have it. */
  is_completed: optional(boolean),
});
export type MotionChallengeItem = Read<typeof motionChallengeItem>;

const challenges = listOrEmpty(motionChallengeItem);

const loggedDay = {
  /** "31-12-2025" in responses. For the history, the reducer stores it as "2025-12-31". */
  log_date: logDateText,
  total_logged: number,
  /** The step goal of that day. */
  goal: optional(number),
};

const motionGraphPoint = record(loggedDay);
export type MotionGraphPoint = Read<typeof motionGraphPoint>;

const details = {
  notes: optional(text),
  source: optional(text),
  /** "complete" where the step goal was reached. */
  status: optional(text),
  challenges,
};

const motionLogEntry = record({ ...loggedDay, ...details, id: identifier });
export type MotionLogEntry = Read<typeof motionLogEntry>;

const dailyLogFields = record({
  ...details,
  /** Absent while the day has no log. */
  id: optional(identifier),
  log_date: optional(logDateText),
  total_logged: withFallback(number, 0),
});
export type MotionDailyLog = Read<typeof dailyLogFields>;

/** Rejects a stored log without a step count: the fallback of 0 would pass for the real count. */
const motionDailyLog: Shape<MotionDailyLog> = (value, place) => {
  const log = dailyLogFields(value, place);
  if (log.id !== undefined) record({ total_logged: number })(value, place);
  return log;
};

const motionDashboard = record({
  goal: number,
  daily_log: orNothingYet(motionDailyLog),
  challenges,
});
export type MotionDashboard = Read<typeof motionDashboard>;

export interface StepsChange {
  /** The day's whole count. */
  value: number;
  /** Steps from Google Fit have none. */
  source?: `${EntrySourceModel}`;
}

interface LogWrite extends StepsChange {
  /** "2026-03-12" */
  day: string;
  notes?: string;
}

export interface NewMotionEntryPayload extends NewEntryValues {
  /** The profile's goals, with the member's ticks. */
  challenges?: MotionChallengeItem[];
  source: `${EntrySourceModel}`;
}

export interface EntryChallengeChange {
  entryId: Identifier;
  challengeId: number;
  status: boolean;
}

interface LogChallenge {
  id: Identifier;
  challengeId: number;
}

/** A day's count, as the health app gives it. */
export interface StepSyncItem {
  /** In the phone's time zone, so that the text begins with the local date: "2025-03-14T00:00:00.000-0500". */
  date: string;
  value: number;
}

const profileGoalsAPI = healthyHabitsAPI.reading(
  envelope(record({ challenges: list(motionChallengeItem) })),
);
const dailyLogAPI = healthyHabitsAPI.reading(envelope(record({ daily_log: motionLogEntry })));

class MotionProfileAPI {
  /** Silent: Today sends this at each mount and refresh, and the back end refuses it once the profile exists. */
  createMotionProfile = () =>
    healthyHabitsAPI.post('motion-profile', { goal: FIRST_STEP_GOAL }, {}, { silent: true });

  getMotionProfile = (silent?: boolean) =>
    healthyHabitsAPI
      .reading(envelope(motionDashboard))
      .get('motion-profile/dashboard', {}, { silent });

  editMotionProfile = (goal: number) =>
    healthyHabitsAPI.reading(envelope(record({ goal: number }))).patch('motion-profile', { goal });

  addMotionChallengeProfile = (challenge: string) =>
    profileGoalsAPI.post('motion-profile/challenge', [{ challenge }]);

  editMotionChallengeProfile = (challenge: string, id: number) =>
    profileGoalsAPI.patch(`motion-profile/challenge/${id}`, { challenge });

  deleteMotionChallengeProfile = (id: number) =>
    healthyHabitsAPI.delete(`motion-profile/challenge/${id}`);
}

function logBody({ day, value, notes = '', source }: LogWrite) {
  return { log_date: logDate(day), total_logged: Math.round(value), notes, source };
}

/** Today's log. Its writes are silent (no error banner), because most come from the health app, not from the member. */
class MotionLogAPI {
  createMotionLog = (fields: LogWrite) =>
    dailyLogAPI.post('motion-log', logBody(fields), {}, { silent: true });

  editMotionLog = ({ id, ...fields }: LogWrite & { id: Identifier }) =>
    dailyLogAPI.patch(`motion-log/${id}`, logBody(fields), {}, { silent: true });

  syncAppleMotionEntries = (items: StepSyncItem[]) =>
    healthyHabitsAPI.post('motion-log/sync/apple', items, {}, { silent: true });
}

/** The history. Requests that change an entry are silent, because their callers report a failure themselves. */
class MotionEntriesAPI {
  /** The size of a page. */
  readonly ENTRIES_LIMIT = 30;

  getMotionEntries = () =>
    healthyHabitsAPI.reading(envelope(listOrNothingYet(motionLogEntry))).get('motion-log');

  getMotionRangeEntries = ({ limit = this.ENTRIES_LIMIT, offset, ...days }: RangeQuery) =>
    healthyHabitsAPI
      .reading(rangePage(motionLogEntry))
      .get('motion-log', { ...dayQuery(days), limit, offset });

  getMotionGraphEntries = (days: DayRange) =>
    healthyHabitsAPI
      .reading(envelope(listOrNothingYet(motionGraphPoint)))
      .get('motion-log/graph', dayQuery(days));

  getMotionLog = (id: Identifier) =>
    healthyHabitsAPI.reading(envelope(motionLogEntry)).get(`motion-log/${id}`);

  addNewMotionEntry = ({ value, date, challenges, notes, source }: NewMotionEntryPayload) => {
    const body = { log_date: logDate(date), total_logged: value, challenges, notes, source };
    return healthyHabitsAPI.post('motion-log', body, {}, { silent: true });
  };

  editMotionEntry = ({ id, value, date, notes = '' }: EntryValues) => {
    const body = { log_date: logDate(date), total_logged: value, notes };
    return healthyHabitsAPI.patch(`motion-log/${id}`, body, {}, { silent: true });
  };

  deleteMotionEntry = (id: Identifier) =>
    healthyHabitsAPI.delete(`motion-log/${id}`, {}, {}, { silent: true });
}

/** Ticks and unticks the daily goals of a log, today's or an earlier one. */
class MotionChallengesAPI {
  changeChallengeStatus = ({ entryId, challengeId, status }: EntryChallengeChange) =>
    dailyLogAPI.patch(`motion-log/${entryId}/challenge/${challengeId}`, { is_completed: status });
}

/** Changes the goals of a single log, given by `id`. The profile's goals and those of other days stay as they are. */
class MotionSettingsApi {
  addMotionChallenge = ({ id, challenge }: { id: Identifier; challenge: string }) =>
    healthyHabitsAPI.post(`motion-log/${id}/challenge`, [{ challenge }]);

  editMotionChallenge = ({ id, challengeId, challenge }: LogChallenge & { challenge: string }) =>
    healthyHabitsAPI.patch(`motion-log/${id}/challenge/${challengeId}`, { challenge });

  deleteMotionChallenge = ({ id, challengeId }: LogChallenge) =>
    healthyHabitsAPI.delete(`motion-log/${id}/challenge/${challengeId}`);
}

export const motionProfileAPI = new MotionProfileAPI();
export const motionLogAPI = new MotionLogAPI();
export const motionEntriesAPI = new MotionEntriesAPI();
export const motionChallengesAPI = new MotionChallengesAPI();
export const motionSettingsApi = new MotionSettingsApi();
