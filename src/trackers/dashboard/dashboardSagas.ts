import { call, type SagaGenerator, select } from 'typed-redux-saga';
import type { ApiError } from '@/core/http/API';
import { isDeclined } from '@/core/http/errors';
import { TIMEOUT } from '@/core/http/timeout';
import type { Stages } from '@/core/store/request';
import { getToday } from '@/trackers/entry/days';

// For the trackers whose back end answers with a dashboard: the profile together with today's log.

export interface Dated<Dashboard> {
  data: Dashboard;
  /** "2026-03-12": the phone's date when the request was sent. The response is about that day. */
  day: string;
}

/** What a tracker knows about the log that it has stored as today's. */
export interface HeldLog {
  /** The day of the stored log. Undefined if the back end may have another log by now. */
  loggedDay?: string;
  /**
   * The member has returned to the app since that log was requested: another phone may have changed it. Only writes
   * check this.
   */
  hasBeenAway?: true;
}

/** Passes the request's date to COMPLETED: the response is about that day, even if it comes after midnight. */
export function ofToday<Dashboard>(family: Stages<Dated<Dashboard>>): Stages<{ data: Dashboard }> {
  const day = getToday();
  return {
    ...family,
    COMPLETED: ({ data }: { data: Dashboard }) => family.COMPLETED({ data, day }),
  };
}

/**
 * Call before a write: loads the dashboard unless the stored one is sure to be today's. Returns false if that fails.
 * For a note, always loads it: the day's total is sent with the note, and another phone may have raised that.
 */
export function* ensureTodaysLog<State>(
  getHeldLog: (state: State) => HeldLog,
  read: () => SagaGenerator<boolean>,
  isForNote = false,
) {
  const isSure = (state: State) => {
    const { loggedDay, hasBeenAway } = getHeldLog(state);
    return loggedDay === getToday() && !hasBeenAway;
  };
  if (isForNote && !(yield* call(read))) return false;
  while (!(yield* select(isSure))) {
    if (!(yield* call(read))) return false;
  }
  return true;
}

/** True if the attempt to create the profile shows that there is one. A back end that declines already has one. */
export function hasProfileNow(error: ApiError | undefined): boolean {
  return !error || isDeclined(error);
}

/** True if the back end's refusal says so anywhere. It says the same if no profile was ever created. */
export function isProfileInactive(
  error: ApiError | undefined,
  tracker: 'Water' | 'Motion',
): boolean {
  const body = error === TIMEOUT ? undefined : error?.response?.data;
  return JSON.stringify(body ?? '').includes(`Please activate ${tracker} Profile`);
}
