/*
 * Builds a test store from the member's slices and those of the feature under test, then signs a
 * user in. `pretendStore` receives the merged slices, the workflows and the answers; the account
 * is dispatched afterwards, so a test starts with a current user without asking for one.
 */
import type { StateFromReducersMapObject } from '@reduxjs/toolkit';
import type { CurrentUser } from '@/app/member/profile/accountRecords';
import { FETCH_CURRENT_USER } from '@/app/member/profile/actions';
import { type Answers, pretendStore, type Slices } from '@/core/store/pretendStore';
import { memberSlices } from './memberSlices';

export const ana: CurrentUser = {
  userId: '7',
  firstName: 'Ana',
  lastName: 'Lee',
  emailAddress: 'ana@kelvora.example',
  phoneNumber: '1 (212) 555-0123',
  marketCode: 'US',
};

type MemberState = StateFromReducersMapObject<typeof memberSlices>;

interface Options<State> {
  user?: CurrentUser;
  /** What the feature adds to the slices of the member. */
  slices?: Slices<State>;
  workflows?: (() => Generator)[];
  answers?: Answers;
}

/** For tests: a store in which Ana is signed in. */
export function pretendMember<State extends object>({
  user = ana,
  slices,
  workflows,
  answers,
}: Options<State> = {}) {
  // The feature's slices are spread last, so one with the same key replaces the member's.
  const app = pretendStore({
    slices: { ...memberSlices, ...slices } as Slices<MemberState & State>,
    workflows,
    answers,
  });
  app.store.dispatch(FETCH_CURRENT_USER.COMPLETED(user));
  return app;
}
