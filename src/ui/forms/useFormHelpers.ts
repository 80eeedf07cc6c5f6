import { type RefObject, useEffect, useRef, useState } from 'react';
import { announcements } from '@/platform/announcements/announcements';

/** What the form asks of its fields. Dropdowns can be closed, but take no focus. */
interface FormField {
  value: unknown;
  showError?: (text: string) => void;
  clearError?: () => void;
  focus?: () => void;
  unfocus?: () => void;
  close?: () => void;
}

type FieldReference = RefObject<FormField | null>;

/** True for a valid value, or the error to show. Declared as a method, so that validators may narrow `value`. */
type FieldValidator = { check(value: unknown): boolean | string | null | undefined }['check'];

export type FormFieldSpec = readonly [
  field: FieldReference,
  validator: FieldValidator,
  isValidAtFirst: boolean,
  countsTowardEmptiness: boolean,
];

export type FormHelpers = ReturnType<typeof useFormHelpers>;

/** Tracks whether a form is valid and whether it is empty, and moves the focus between its fields. */
export function useFormHelpers(fields: readonly FormFieldSpec[]) {
  const valid = useRef(fields.map(([, , isValidAtFirst]) => isValidAtFirst)).current;
  const filled = useRef(fields.map(() => false)).current;
  const touched = useRef(new Set<FieldReference>()).current;
  const [isValid, setIsValid] = useState(() => valid.every(Boolean));
  const [isEmpty, setIsEmpty] = useState(true);
  const [isButtonShown, setIsButtonShown] = useState(false);

  /** If `silent`, errors are neither shown nor announced: a form that has just opened shouldn't complain. */
  const validate = (silent = false): boolean => {
    const results = fields.map(([field, validator]) => {
      const result = validator(field.current?.value);
      if (typeof result !== 'string') return Boolean(result);
      if (!silent) {
        announcements.announceInTurn(result);
        field.current?.showError?.(result);
      }
      return false;
    });
    return results.every(Boolean);
  };

  const validateSingle = (field: FieldReference, value: unknown, label?: string): void => {
    const index = fields.findIndex(([reference]) => reference === field);
    const spec = fields[index];
    if (!spec) return;
    const [, validator, , countsTowardEmptiness] = spec;

    const result = validator(value);
    const error = typeof result === 'string' ? result : undefined;
    valid[index] = error === undefined && Boolean(result);
    setIsValid(valid.every(Boolean));

    if (countsTowardEmptiness) {
      filled[index] = Boolean(value);
      setIsEmpty(!filled.some(Boolean));
    }

    if (error === undefined) {
      field.current?.clearError?.();
    } else {
      announcements.announce(label ? `Error in ${label}: ${error}` : error);
      field.current?.showError?.(error);
    }

    if (value === field.current?.value) return;
    touched.add(field);
    setIsButtonShown(true);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, for the values that the form opens with
  useEffect(() => setIsValid(validate(true)), []);

  return {
    isValid,
    isEmpty,
    isButtonShown,
    validate,
    validateSingle,
    /** True if the member has changed the field, even if only to change it back. */
    isTouched: (field: FieldReference) => touched.has(field),
    /** The field that takes the focus closes every other dropdown and the keyboard of every other input. */
    onFocus: (focused?: FieldReference) => {
      for (const [field] of fields) {
        if (field === focused) continue;
        field.current?.close?.();
        field.current?.unfocus?.();
      }
    },
    focusOn: (index: number) => fields[index]?.[0].current?.focus?.(),
    /** On a small phone the first invalid field may be out of view, and the button would seem to do nothing. */
    focusOnFirstError: () => {
      const wrong = fields.find(([field, validator]) => validator(field.current?.value) !== true);
      wrong?.[0].current?.focus?.();
    },
    onCheckboxPress: () => setIsButtonShown(true),
  };
}
