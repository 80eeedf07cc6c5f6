import { call, spawn } from 'typed-redux-saga';
import { listenForEditAccountDetails } from '@/app/member/accountDetails/sagas';
import {
  listenForDietaryPreferencesAndAvoidances,
  listenForMyPlanSaga,
  listenForMyWhy,
} from '@/app/member/journeyProfile/sagas';
import { listenForSelectLanguage } from '@/app/member/language/sagas';
import { listenForUnitsSettings } from '@/app/member/units/sagas';
import { listenForSetBiometricsStatus } from '@/app/session/keychain/sagas';
import { listenForReset, listenForResetToast } from '@/app/session/passwordReset/sagas';
import { listenForBiometricsAuth, listenForLogin } from '@/app/session/signIn/sagas';
import { listenForRevokeToken } from '@/app/session/signOut/sagas';
import { refreshTokensSaga } from '@/app/session/tokens/refresh';
import { listenForShowNewFeaturePopup } from '@/app/shell/launch/newFeatureSagas';
import { listenForShowWhatsNew } from '@/app/shell/launch/whatsNewSagas';
import { listenForInitialization } from '@/app/shell/startUp/initializationSaga';
import { listenForFetchUserExtraDataSaga } from '@/home/today/sagas';
import { listenForAddNewJournalTracker } from '@/trackers/journal/sagas';
import {
  listenForAddWeightGoal,
  listenForDeleteWeightGoal,
  listenForEditWeightGoal,
  listenForWeightGoal,
} from '@/trackers/weight/goalSagas';
import {
  listenForSetStartingWeightSaga,
  listenForWeightProfile,
} from '@/trackers/weight/profileSagas';
import {
  listenForAddNewWeightEntry,
  listenForDeleteEntry,
  listenForEditEntry,
  listenForWeightEntries,
  listenForWeightGraphEntries,
  listenForWeightRangeEntries,
} from '@/trackers/weight/sagas';

/** One line a listener; each feature brings its own. */
const listeners = [
  listenForInitialization,
  listenForShowWhatsNew,
  listenForShowNewFeaturePopup,
  listenForFetchUserExtraDataSaga,
  listenForAddNewWeightEntry,
  listenForWeightEntries,
  listenForWeightGraphEntries,
  listenForWeightRangeEntries,
  listenForDeleteEntry,
  listenForEditEntry,
  listenForWeightGoal,
  listenForAddWeightGoal,
  listenForEditWeightGoal,
  listenForDeleteWeightGoal,
  listenForWeightProfile,
  listenForSetStartingWeightSaga,
  listenForAddNewJournalTracker,
  listenForLogin,
  listenForReset,
  listenForResetToast,
  listenForEditAccountDetails,
  listenForBiometricsAuth,
  listenForSetBiometricsStatus,
  listenForUnitsSettings,
  listenForSelectLanguage,
  listenForMyWhy,
  listenForDietaryPreferencesAndAvoidances,
  listenForMyPlanSaga,
  listenForRevokeToken,
];

/** Every listener is waiting before the first action of the app is dispatched. */
export function* rootSaga() {
  for (const listener of listeners) yield* spawn(listener);
  yield* call(refreshTokensSaga);
}
