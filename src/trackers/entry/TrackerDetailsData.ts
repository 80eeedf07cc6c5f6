import type { ComponentType } from 'react';

export enum FormType {
  Weight = 'Weight',
  Water = 'Water',
  Motion = 'Motion',
  Meal = 'Meal',
}

/** The back end takes no smaller weight, and no screen shows one. */
export const SMALLEST_WEIGHT = 4.6;

export interface NoteFieldProps {
  fieldValue: string;
  onChange: (text: string) => void;
  shouldAutoFocus?: boolean;
}

export interface ValueFieldProps extends NoteFieldProps {
  details: TrackerDetailsData;
  disabled?: boolean;
}

/** Asks the store; which slice it needs is its own business, so `useSelector` takes it as it is. */
export type StateQuery<Answer> = (state: never) => Answer;

/**
 * All that the shared entry forms have to know of a tracker and its unit. Its texts are getters, because they are
 * translated when they are drawn and not while the app loads.
 */
export interface TrackerDetailsData<Entry = unknown> {
  /** The same in every language: test identifiers and the value's length go by it. */
  kind: FormType;
  /** The kind as the member reads it. */
  formType: string;
  unitOfMeasure: string;
  /** What the value field accepts while the member types. */
  regexp: RegExp;
  placeholder: string;
  warningText: string;
  /** True for a value out of range. */
  validation(value: number): boolean;
  /** The entry that already stands on the day of `date`. */
  isShowDateError(entries: readonly Entry[], date: string): Entry | undefined;
  /** The tracker's entries, newest first. */
  sortedData: StateQuery<Entry[]>;
  newEntryLoading: StateQuery<boolean>;
  editEntryLoading: StateQuery<boolean>;
  deleteEntryLoading: StateQuery<boolean>;
  /** As `failEntry` keeps them. */
  newEntryError: StateQuery<Error | undefined>;
  editEntryError: StateQuery<Error | undefined>;
  dateFormat?: string;
  /** Instead of the field with a number and its unit. */
  formComponent?: ComponentType<ValueFieldProps>;
  /** Without it the form has no note. */
  noteField?: ComponentType<NoteFieldProps>;
}
