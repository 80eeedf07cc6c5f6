import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { Language } from '@/core/i18n/Language';
import { changeCases } from '@/core/store/changeCases';
import { EDIT_USER_PREFERENCES, GET_USER_PREFERENCES } from './actions';

export interface SelectLanguageSlice {
  selectLanguage: {
    language: string;
    /** The member's choices that the back end has yet to answer, in the order in which they are sent. */
    requested: string[];
  };
}

const initialState: SelectLanguageSlice['selectLanguage'] = {
  language: Language.EN,
  requested: [],
};

/** The last language that the back end confirmed. Screens ask the translation service for the one in use. */
export const selectLanguageReducer = createReducer(initialState, (builder) => {
  changeCases(builder, EDIT_USER_PREFERENCES, (state) => state.requested);
  builder.addMatcher(
    isAnyOf(GET_USER_PREFERENCES.COMPLETED, EDIT_USER_PREFERENCES.COMPLETED),
    (state, { payload }) => {
      state.language = payload;
    },
  );
});
