import type { ApiError } from '@/core/http/API';
import { actionFamily, none, payload } from '@/core/store/actionFamily';

export type SignInError = ApiError | Error;

interface SignInRequest {
  email: string;
  password: string;
  /** Called after the other two callbacks, for every failure that has an error. */
  onErrorCallback?: (error: SignInError) => void;
  onLockedCallback?: () => void;
  /** The account has no access to this app. */
  onUnassignedCallback?: () => void;
}

export const LOGIN = actionFamily('Login', {
  TRIGGER: payload<SignInRequest>(),
  STARTED: none,
  COMPLETED: none,
  /** Without an error when the member's data could not be loaded. */
  FAILED: payload<SignInError | undefined>(),
});

/** Signs in with the stored tokens, after a start-up or a sign-in that couldn't load their member. */
export const TOKEN_LOGIN = actionFamily('Token Login', {
  TRIGGER: none,
  STARTED: none,
  /** Whether the login form offers this sign-in. */
  OFFERED: payload<boolean>(),
});

export const BIOMETRIC_LOGIN = actionFamily('Biometric Login', {
  /** How analytics names the kind of biometry: "faceid". */
  TRIGGER: payload<string>(),
});
