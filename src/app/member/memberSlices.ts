/*
 * Maps the keys of the member's part of the store to their reducers. Selectors read the state
 * under these keys, as in `state.selectLanguage`, and `pretendMember` derives its state type from
 * them, so renaming one affects both.
 */
import { editAccountDetailsReducer } from '@/app/member/accountDetails/reducer';
import { journeyProfileReducer } from '@/app/member/journeyProfile/reducer';
import { selectLanguageReducer } from '@/app/member/language/reducer';
import { profileReducer } from '@/app/member/profile/reducer';
import { environmentReducer } from '@/app/member/remoteConfig/reducer';
import { unitsSettinsReducer } from '@/app/member/units/reducer';

export const memberSlices = {
  profile: profileReducer,
  environment: environmentReducer,
  editAccountDetails: editAccountDetailsReducer,
  unitsSettings: unitsSettinsReducer,
  selectLanguage: selectLanguageReducer,
  journeyProfile: journeyProfileReducer,
};
