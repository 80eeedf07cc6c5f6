import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { editAccountDetailsReducer } from '@/app/member/accountDetails/reducer';
import { journeyProfileReducer } from '@/app/member/journeyProfile/reducer';
import { selectLanguageReducer } from '@/app/member/language/reducer';
import { profileReducer } from '@/app/member/profile/reducer';
import { environmentReducer } from '@/app/member/remoteConfig/reducer';
import { unitsSettinsReducer } from '@/app/member/units/reducer';
import { settingsReducer } from '@/app/session/keychain/reducer';
import { resetReducer } from '@/app/session/passwordReset/reducer';
import { loginReducer } from '@/app/session/signIn/reducer';
import { USER_LOGOUT } from '@/core/store/listeners';
import { formReducer } from '@/trackers/entry/formReducer';
import { journalTrackerReducer } from '@/trackers/journal/reducer';
import { newWeightEntryReducer, weightDetailsReducer } from '@/trackers/weight/entryReducers';
import { weightLogReducer } from '@/trackers/weight/reducer';
import { weightLogSettingsReducer } from '@/trackers/weight/settingsReducer';
import { uiReducer } from '@/ui/state/uiSlice';

/** One line a slice; each feature brings its own. */
const slices = combineReducers({
  ui: uiReducer,
  profile: profileReducer,
  environment: environmentReducer,
  form: formReducer,
  weightLog: weightLogReducer,
  newWeightEntry: newWeightEntryReducer,
  weightDetails: weightDetailsReducer,
  weightLogSettings: weightLogSettingsReducer,
  journalTracker: journalTrackerReducer,
  login: loginReducer,
  reset: resetReducer,
  editAccountDetails: editAccountDetailsReducer,
  settings: settingsReducer,
  unitsSettings: unitsSettinsReducer,
  selectLanguage: selectLanguageReducer,
  journeyProfile: journeyProfileReducer,
});

export type RootState = ReturnType<typeof slices>;

/** A sign-out leaves nothing of the member: every slice begins anew. */
export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  return slices(action.type === USER_LOGOUT ? undefined : state, action);
}
