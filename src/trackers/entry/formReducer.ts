import { createAction, createReducer } from '@reduxjs/toolkit';

export type FormName = 'new_entry' | 'edit_entry';

/** Only what the member has changed, as text. */
export type FormValues = Partial<Record<'date' | 'time' | 'value' | 'note', string>>;

/** Keyed by an ID for each opening: a deep link may open a second form of the same name over the first. */
type OpenForms = Record<string, FormValues>;

type FormState = Record<FormName, OpenForms>;

export interface FormSlice {
  form: FormState;
}

interface FormMeta {
  form: FormName;
  opening: string;
}

/** A value of undefined resets its field to what the form began with. */
export const CHANGE_FORM = createAction('form/change', (values: FormValues, meta: FormMeta) => ({
  payload: values,
  meta,
}));

export const CLOSE_FORM = createAction('form/close', (meta: FormMeta) => ({
  payload: undefined,
  meta,
}));

const initialState: FormState = { new_entry: {}, edit_entry: {} };

export const formReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(CHANGE_FORM, (state, { payload, meta: { form, opening } }) => {
      state[form][opening] = { ...state[form][opening], ...payload };
    })
    .addCase(CLOSE_FORM, (state, { meta: { form, opening } }) => {
      delete state[form][opening];
    });
});
