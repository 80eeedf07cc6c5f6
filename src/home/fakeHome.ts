/*
 * Builds a member's store for tests by combining the slices of the session and the trackers with
 * the sagas that listen for their actions. Requests get prepared answers: an empty list of weight
 * logs and a member with imperial units, unless the test gives its own.
 */
import { ana, fakeMember } from '@/app/member/fakeMember';
import { listenForMyPlanSaga } from '@/app/member/journeyProfile/sagas';
import type { CurrentUser } from '@/app/member/profile/accountRecords';
import { sessionFeature } from '@/app/session/feature';
import type { Answers } from '@/core/store/fakeStore';
import { listenForFetchUserExtraDataSaga } from '@/home/today/sagas';
import { bodyCompositionFeature } from '@/trackers/bodyComposition/feature';
import { mealFeature } from '@/trackers/meal/feature';
import { listenForMealTracker } from '@/trackers/meal/sagas';
import { motionFeature } from '@/trackers/motion/feature';
import { listenForMotionTracker } from '@/trackers/motion/profileSagas';
import { waterFeature } from '@/trackers/water/feature';
import { listenForWaterTracker } from '@/trackers/water/profileSagas';
import { weightFeature } from '@/trackers/weight/feature';
import { listenForWeightEntries } from '@/trackers/weight/sagas';

interface Options {
  /**
   * Laid over `ana` field by field, so a test names only what differs.
   */
  user?: Partial<CurrentUser>;
  /**
   * Spread after the defaults, so an answer under the same key replaces the default whole: a
   * test's own 'GET user/' must state `is_imperial` itself if it matters.
   */
  answers?: Answers;
}

/** For tests: a member's store with what the home screen needs. */
export function fakeHome({ user, answers }: Options = {}) {
  return fakeMember({
    user: { ...ana, ...user },
    slices: {
      ...sessionFeature.slices,
      ...weightFeature.slices,
      ...mealFeature.slices,
      ...waterFeature.slices,
      ...motionFeature.slices,
      ...bodyCompositionFeature.slices,
    },
    sagas: [
      listenForFetchUserExtraDataSaga,
      listenForMealTracker,
      listenForMotionTracker,
      listenForMyPlanSaga,
      listenForWaterTracker,
      listenForWeightEntries,
    ],
    answers: {
      'GET weight-logs/': { data: { data: [] } },
      'GET user/': { data: { data: { is_imperial: true } } },
      ...answers,
    },
  });
}
