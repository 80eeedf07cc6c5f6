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
import { weightListeners } from '@/trackers/weight/weightStore';

/** Each feature brings its own. */
const listeners = [
  listenForInitialization,
  listenForShowWhatsNew,
  listenForShowNewFeaturePopup,
  listenForFetchUserExtraDataSaga,
  ...weightListeners,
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
