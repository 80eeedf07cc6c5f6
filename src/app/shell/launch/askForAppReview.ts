import { call, delay, select } from 'typed-redux-saga';
import { getRemoteConfigVariables } from '@/app/member/remoteConfig/selectors';
import { appStorage } from '@/core/storage/appStorage';
import { appReview } from '@/platform/appReview/appReview';

const LAUNCHES_KEY = 'APP_LAUNCHES';
const SHOWN_KEY = 'WAS_SHOWN';
/** Set when the launch count restarts, once on each device: a count from an earlier version of the app is ignored. */
const RESET_KEY = 'RESET_APP_LAUNCHES';

const FIRST_ATTEMPT_MS = 6000;
const MINUTE_MS = 60_000;

function* getRatings() {
  return (yield* select(getRemoteConfigVariables))?.ratings;
}

/** Returns true if the member has been asked, now or before. */
export function* showAskForAppReview(launches: number, isForced = false) {
  if ((yield* call(appStorage.getItem, SHOWN_KEY)) === 'true') return true;
  const ratings = yield* getRatings();
  if (!ratings) return false;
  if (!isForced && launches < ratings.minimum_rate_launch_times) return false;
  if (!(yield* call(appReview.requestReview))) return false;
  yield* call(appStorage.setItem, SHOWN_KEY, 'true');
  return true;
}

/** Asks for a rating once: on the launch that reaches the threshold, or after a good while in the app. */
export function* tryAskForAppReview() {
  const storedLaunches = Number.parseInt((yield* call(appStorage.getItem, LAUNCHES_KEY)) ?? '', 10);
  const wasReset = (yield* call(appStorage.getItem, RESET_KEY)) !== null;
  const launches = wasReset && !Number.isNaN(storedLaunches) ? storedLaunches : 1;
  if (!wasReset) {
    yield* call(appStorage.setItem, SHOWN_KEY, 'false');
    yield* call(appStorage.setItem, RESET_KEY, 'true');
  }

  yield* delay(FIRST_ATTEMPT_MS);
  // Without a configuration there is no threshold: the launch is not counted either.
  if (!(yield* getRatings())) return;
  const wasShown = yield* showAskForAppReview(launches);
  yield* call(appStorage.setItem, LAUNCHES_KEY, String(launches + 1));
  if (wasShown) return;

  // A sign-out during the wait empties the store, including the remote configuration.
  const ratings = yield* getRatings();
  if (!ratings) return;
  yield* delay(ratings.time_spent_on_app * MINUTE_MS);
  yield* showAskForAppReview(launches, true);
}
