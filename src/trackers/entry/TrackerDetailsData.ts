import type { ComponentType } from 'react';

export enum FormType {
  Weight = 'Weight',
  Water = 'Water',
  Motion = 'Motion',
  Meal = 'Meal',
}

export interface NoteFieldProps {
  fieldValue: string;
  onChange: (text: string) => void;
  shouldAutoFocus?: boolean;
}

/** What the shared forms pass to the field for the value. */
export interface ValueFieldProps extends NoteFieldProps {
  label: string;
  /** Shown after the number. */
  unit?: string;
  placeholder?: string;
  /** What may be typed. An empty field is allowed, too. */
  regexp: RegExp;
  maxLength: number;
  disabled?: boolean;
  labelId?: string;
  inputId?: string;
}

/** A selector. With `never` as its state, selectors of all slices fit, and `useSelector` accepts them. */
type StateQuery<Answer> = (state: never) => Answer;

/**
 * What the shared entry forms need to know about a tracker and its unit. Its texts are getters, so that they are
 * translated on render and not while the app loads.
 */
export interface TrackerDetailsData<Entry = unknown> {
  /** The same in every language, because test IDs contain it. */
  kind: FormType;
  /** The kind as the member reads it. */
  formType: string;
  unitOfMeasure: string;
  /** What the value field accepts while the member types. */
  regexp: RegExp;
  /** In characters. */
  maxLength: number;
  /** A stored value below this is shown as this. */
  smallestShown?: number;
  placeholder: string;
  warningText: string;
  /** True for a value out of range. */
  validation(value: number): boolean;
  /** Returns the existing entry for the day of `date`, if there is one. */
  isShowDateError(entries: readonly Entry[], date: string): Entry | undefined;
  /** The tracker's entries, newest first. */
  sortedData: StateQuery<Entry[]>;
  newEntryLoading: StateQuery<boolean>;
  editEntryLoading: StateQuery<boolean>;
  deleteEntryLoading: StateQuery<boolean>;
  dateFormat?: string;
  /** Replaces the default field for the value, a number with its unit. */
  formComponent?: ComponentType<ValueFieldProps>;
  /** Without it the form has no note. */
  noteField?: ComponentType<NoteFieldProps>;
  /** True if the back end reads the value in the member's units. Nothing is then sent before they are known. */
  dependsOnUnits?: boolean;
  /** True if the form ends in a link to the units settings. */
  hasUnitsLink?: boolean;
  /** True if the tracker's cards in the history begin with the value, not with the date. */
  isValueFirst?: boolean;
}
