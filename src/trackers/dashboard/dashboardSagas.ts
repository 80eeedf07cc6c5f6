import { call, type SagaGenerator, select } from 'typed-redux-saga';
import type { ApiError } from '@/core/http/API';
import { isDeclined } from '@/core/http/errors';
import { TIMEOUT } from '@/core/http/timeout';
import type { Stages } from '@/core/store/request';
import { getToday } from '@/trackers/entry/days';

// For the trackers whose back end answers with a dashboard: the profile together with today's log.

export interface Dated<Dashboard> {
  data: Dashboard;
  /** "2026-03-12": the phone's day when it asked, which is the day that the answer speaks of. */
  day: string;
}

/** What a tracker knows of the log that it holds as today's. */
export interface HeldLog {
  /** The day whose log that is; absent where the back end may hold something else by now. */
  loggedDay?: string;
  /** The member has returned since that log was asked for: another phone may have changed it. Only a write heeds it. */
  hasBeenAway?: true;
}

/** For a request that is answered with the dashboard: of the day on which it leaves, even if midnight passes meanwhile. */
export function ofToday<Dashboard>(family: Stages<Dated<Dashboard>>): Stages<{ data: Dashboard }> {
  const day = getToday();
  return {
    ...family,
    COMPLETED: ({ data }: { data: Dashboard }) => family.COMPLETED({ data, day }),
  };
}

/**
 * Before a write: reads the dashboard unless the stored one is sure to be today's. False where it can't be had. For a note
 * it is read in any case: the day's total goes with it, and another phone may have raised that.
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

/** After a try to create the profile. A back end that declines it has one already. */
export function hasProfileNow(error: ApiError | undefined): boolean {
  return !error || isDeclined(error);
}

/** Wherever in its refusal the back end says so. It says the same where no profile was ever created. */
export function isProfileInactive(
  error: ApiError | undefined,
  tracker: 'Water' | 'Motion',
): boolean {
  const body = error === TIMEOUT ? undefined : error?.response?.data;
  return JSON.stringify(body ?? '').includes(`Please activate ${tracker} Profile`);
}
