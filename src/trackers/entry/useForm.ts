import { useCallback, useEffect, useId } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  CHANGE_FORM,
  CLOSE_FORM,
  type FormName,
  type FormSlice,
  type FormValues,
} from './formReducer';

const none: FormValues = {};

/** What the member has changed in a form. It begins empty at each opening and is forgotten when the screen closes. */
export function useForm(form: FormName) {
  const opening = useId();
  const dispatch = useDispatch();
  const values = useSelector(({ form: forms }: FormSlice) => forms[form][opening] ?? none);

  useEffect(() => () => void dispatch(CLOSE_FORM({ form, opening })), [dispatch, form, opening]);

  const change = useCallback(
    (changed: FormValues) => void dispatch(CHANGE_FORM(changed, { form, opening })),
    [dispatch, form, opening],
  );
  const isUntouched = Object.values(values).every((value) => value === undefined);
  return { values, isUntouched, change };
}
