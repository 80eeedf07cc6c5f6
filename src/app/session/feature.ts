import { type SettingsSlice, settingsReducer } from '@/app/session/keychain/reducer';
import { listenForSetBiometricsStatus } from '@/app/session/keychain/sagas';
import { type ResetSlice, resetReducer } from '@/app/session/passwordReset/reducer';
import { listenForReset, listenForResetToast } from '@/app/session/passwordReset/sagas';
import { listenForTokenLogin } from '@/app/session/signIn/authorizationSaga';
import { listenForBiometricsAuth } from '@/app/session/signIn/biometricSagas';
import { type LoginSlice, loginReducer } from '@/app/session/signIn/reducer';
import { listenForLogin } from '@/app/session/signIn/sagas';
import { listenForRevokeToken } from '@/app/session/signOut/sagas';
import type { Feature } from '@/core/store/feature';

export const sessionFeature: Feature<LoginSlice & ResetSlice & SettingsSlice> = {
  slices: { login: loginReducer, reset: resetReducer, settings: settingsReducer },
  listeners: [
    listenForLogin,
    listenForReset,
    listenForResetToast,
    listenForBiometricsAuth,
    listenForTokenLogin,
    listenForSetBiometricsStatus,
    listenForRevokeToken,
  ],
};
