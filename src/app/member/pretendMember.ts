import type { StateFromReducersMapObject } from '@reduxjs/toolkit';
import { type Answers, pretendStore, type Slices } from '@/core/store/pretendStore';
import { editAccountDetailsReducer } from './accountDetails/reducer';
import { journeyProfileReducer } from './journeyProfile/reducer';
import { selectLanguageReducer } from './language/reducer';
import type { CurrentUser } from './profile/accountRecords';
import { FETCH_CURRENT_USER } from './profile/actions';
import { profileReducer } from './profile/reducer';
import { environmentReducer } from './remoteConfig/reducer';
import { unitsSettinsReducer } from './units/reducer';

export const ana: CurrentUser = {
  userId: '7',
  firstName: 'Ana',
  lastName: 'Lee',
  emailAddress: 'ana@kelvora.example',
  phoneNumber: '1 (212) 555-0123',
  marketCode: 'US',
};

export const memberSlices = {
  profile: profileReducer,
  environment: environmentReducer,
  editAccountDetails: editAccountDetailsReducer,
  unitsSettings: unitsSettinsReducer,
  selectLanguage: selectLanguageReducer,
  journeyProfile: journeyProfileReducer,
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
  const app = pretendStore({
    slices: { ...memberSlices, ...slices } as Slices<MemberState & State>,
    workflows,
    answers,
  });
  app.store.dispatch(FETCH_CURRENT_USER.COMPLETED(user));
  return app;
}
