/*
 * Builds a fake member's store with the weight and motion slices, then fills it by dispatching the
 * COMPLETED actions that carry loaded data. Tests can leave the units unloaded, override server
 * answers, and afterwards read which changes were sent and how often an action passed.
 */
import { listenForEditAccountDetails } from '@/app/member/accountDetails/sagas';
import { ana, fakeMember } from '@/app/member/fakeMember';
import { GET_USER_PROFILE } from '@/app/member/journeyProfile/actions';
import type { CurrentUser } from '@/app/member/profile/accountRecords';
import { GET_UNITS_SETTINGS } from '@/app/member/units/actions';
import type { TrackerUser } from '@/app/member/units/api';
import type { Answers } from '@/core/store/fakeStore';
import { motionFeature } from '@/trackers/motion/feature';
import { GET_WEIGHT_PROFILE } from '@/trackers/weight/actions';
import { weightFeature } from '@/trackers/weight/feature';
import { listenForWeightProfile } from '@/trackers/weight/profileSagas';
import { getWeightProfileDataState } from '@/trackers/weight/selectors';

export interface Body {
  user?: Partial<CurrentUser>;
  record?: Partial<TrackerUser>;
  isImperial?: boolean;
  areUnitsKnown?: boolean;
  inches?: number;
  centimetres?: number;
  answers?: Answers;
}

/** For tests: the store of a member with these body data. */
export function fakeBodyProfile({
  user,
  record,
  isImperial = true,
  areUnitsKnown = true,
  inches = 0,
  centimetres = 0,
  answers,
}: Body = {}) {
  // The user in the store and the user that `GET /user` returns are built alike, so loading the
  // user again keeps the overrides; entries in `answers` win over this default.
  const app = fakeMember({
    user: { ...ana, ...user },
    slices: { ...weightFeature.slices, ...motionFeature.slices },
    sagas: [listenForEditAccountDetails, listenForWeightProfile],
    answers: { 'GET /user': { data: { ...ana, ...user } }, ...answers },
  });
  const { dispatch, getState } = app.store;
  if (areUnitsKnown) {
    // `record` is spread last, so an `is_imperial` in it wins over `isImperial`.
    const trackerUser = { is_imperial: isImperial, ...record } as TrackerUser;
    dispatch(GET_USER_PROFILE.COMPLETED(trackerUser));
    dispatch(GET_UNITS_SETTINGS.COMPLETED(trackerUser));
  }
  const profile = { id: 1, height_imperial: inches, height_metric: centimetres };
  // The profile is laid over the current state, so fields other than the id and the two heights
  // keep their values. The heights are not converted into each other: `inches: 70` alone leaves
  // height_metric at 0.
  dispatch(
    GET_WEIGHT_PROFILE.COMPLETED({
      data: { ...getWeightProfileDataState(getState()), ...profile },
    }),
  );

  return {
    ...app,
    changes: () => app.requests.filter(({ method }) => method !== 'GET').map(({ body }) => body),
    count: ({ type }: { type: string }) => app.passed.filter((passed) => passed === type).length,
  };
}
