import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { memberSlices } from '@/app/member/memberSlices';
import { settingsReducer } from '@/app/session/keychain/reducer';
import { resetReducer } from '@/app/session/passwordReset/reducer';
import { loginReducer } from '@/app/session/signIn/reducer';
import { USER_LOGOUT } from '@/core/store/listeners';
import { formReducer } from '@/trackers/entry/formReducer';
import { journalTrackerReducer } from '@/trackers/journal/reducer';
import { weightSlices } from '@/trackers/weight/weightStore';
import { uiReducer } from '@/ui/state/uiSlice';

/** Each feature brings its own. */
const slices = combineReducers({
  ui: uiReducer,
  ...memberSlices,
  login: loginReducer,
  reset: resetReducer,
  settings: settingsReducer,
  form: formReducer,
  ...weightSlices,
  journalTracker: journalTrackerReducer,
});

export type RootState = ReturnType<typeof slices>;

/** A sign-out leaves nothing of the member: every slice begins anew. */
export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  return slices(action.type === USER_LOGOUT ? undefined : state, action);
}
