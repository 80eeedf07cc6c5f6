/*
 * Gives tests a store that already holds a signed-in member. The member slices are merged with
 * those of the tested feature, and the account is then dispatched as if it had just been fetched,
 * so no request is needed for it.
 */
import type { CurrentUser } from '@/app/member/profile/accountRecords';
import { FETCH_CURRENT_USER } from '@/app/member/profile/actions';
import { type Answers, fakeStore } from '@/core/store/fakeStore';
import type { Slices } from '@/core/store/feature';
import { memberFeature } from './feature';
import { memberSettingsFeature } from './settingsFeature';

export const memberSlices = { ...memberFeature.slices, ...memberSettingsFeature.slices };

export const ana: CurrentUser = {
  userId: '7',
  firstName: 'Ana',
  lastName: 'Lee',
  emailAddress: 'ana@kelvora.example',
  phoneNumber: '1 (212) 555-0123',
  marketCode: 'US',
};

interface Options<State> {
  user?: CurrentUser;
  /** The tested feature's slices, added to `memberSlices`. */
  slices?: Slices<State>;
  sagas?: (() => Generator)[];
  answers?: Answers;
}

/** For tests: a store in which Ana is signed in. */
export function fakeMember<State extends object>({
  user = ana,
  slices,
  sagas,
  answers,
}: Options<State> = {}) {
  // Feature slices are spread last, so one with the same key replaces the member slice.
  const app = fakeStore({
    slices: { ...memberSlices, ...slices } as typeof memberSlices & Slices<State>,
    sagas,
    answers,
  });
  // Goes through the reducers, so state derived from the account is filled in as well.
  app.store.dispatch(FETCH_CURRENT_USER.COMPLETED(user));
  return app;
}
