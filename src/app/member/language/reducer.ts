import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { Language } from '@/core/i18n/Language';
import { EDIT_USER_PREFERENCES, GET_USER_PREFERENCES } from './actions';

export interface SelectLanguageSlice {
  selectLanguage: { language: string };
}

const initialState: SelectLanguageSlice['selectLanguage'] = { language: Language.EN };

/** The last language that the back end confirmed. Screens ask the translation service for the one in use. */
export const selectLanguageReducer = createReducer(initialState, (builder) =>
  builder.addMatcher(
    isAnyOf(GET_USER_PREFERENCES.COMPLETED, EDIT_USER_PREFERENCES.COMPLETED),
    (_state, { payload }) => ({ language: payload }),
  ),
);
