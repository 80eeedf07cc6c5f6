/*
 * Reads the login slice, so that callers needn't know how it is nested.
 */
import type { LoginSlice } from './reducer';

export const getLoginState = (state: LoginSlice) => state.login;
export const getLoginIsLoading = (state: LoginSlice) => state.login.isLoading;
export const getTokenLogin = (state: LoginSlice) => state.login.tokenLogin;
