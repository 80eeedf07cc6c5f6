import { createAction, createReducer } from '@reduxjs/toolkit';

export type FormName = 'new_entry' | 'edit_entry';

/** Only what the member has changed, as text. */
export type FormValues = Partial<Record<'date' | 'time' | 'value' | 'note', string>>;

interface OpenForm {
  /** While one form slides away, the next of the same name is already open. */
  opening: string;
  values: FormValues;
}

type FormState = Partial<Record<FormName, OpenForm>>;

export interface FormSlice {
  form: FormState;
}

interface FormMeta {
  form: FormName;
  opening: string;
}

/** Undefined puts a field back to what the form began with. */
export const CHANGE_FORM = createAction('form/change', (values: FormValues, meta: FormMeta) => ({
  payload: values,
  meta,
}));

export const CLOSE_FORM = createAction('form/close', (meta: FormMeta) => ({
  payload: undefined,
  meta,
}));

export const formReducer = createReducer<FormState>({}, (builder) => {
  builder
    .addCase(CHANGE_FORM, (state, { payload, meta: { form, opening } }) => {
      const known = state[form]?.opening === opening ? state[form].values : {};
      state[form] = { opening, values: { ...known, ...payload } };
    })
    .addCase(CLOSE_FORM, (state, { meta: { form, opening } }) => {
      if (state[form]?.opening === opening) delete state[form];
    });
});
