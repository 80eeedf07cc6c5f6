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

/** True for a valid value, or the error to show. Declared as a method, so that each validator may name its own value. */
type FieldValidator = { check(value: unknown): boolean | string | null | undefined }['check'];

export type FormFieldSpec = readonly [
  field: FieldReference,
  validator: FieldValidator,
  isValidAtFirst: boolean,
  countsTowardEmptiness: boolean,
];

export type FormHelpers = ReturnType<typeof useFormHelpers>;

/** Keeps a form's validity and emptiness over its fields, and moves the focus among them. */
export function useFormHelpers(fields: readonly FormFieldSpec[]) {
  const valid = useRef(fields.map(([, , isValidAtFirst]) => isValidAtFirst)).current;
  const filled = useRef(fields.map(() => false)).current;
  const touched = useRef(new Set<FieldReference>()).current;
  const [isValid, setIsValid] = useState(() => valid.every(Boolean));
  const [isEmpty, setIsEmpty] = useState(true);
  const [isButtonShown, setIsButtonShown] = useState(false);

  /** Silent, it neither shows nor speaks: a form that has just opened has nothing to reproach. */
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the values that the form opens with
  useEffect(() => setIsValid(validate(true)), []);

  return {
    isValid,
    isEmpty,
    isButtonShown,
    validate,
    validateSingle,
    /** Whether the member has changed it, if only to change it back. */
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
    /** On a small phone the wrong field may lie out of sight, and the button would seem dead. */
    focusOnFirstError: () => {
      const wrong = fields.find(([field, validator]) => validator(field.current?.value) !== true);
      wrong?.[0].current?.focus?.();
    },
    onCheckboxPress: () => setIsButtonShown(true),
  };
}
