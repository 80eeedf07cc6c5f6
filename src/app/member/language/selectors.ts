/*
 * Reads the last entry of `requested`, or undefined while it is empty.
 */
import type { SelectLanguageSlice } from './reducer';

export const getRequestedLanguage = (state: SelectLanguageSlice) =>
  state.selectLanguage.requested.at(-1);
