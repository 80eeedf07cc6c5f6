import { healthyProfileAPI } from '@/core/http/clients';
import {
  dayText,
  envelope,
  listOrNothingYet,
  nullable,
  number,
  optional,
  orNothingYet,
  type Read,
  record,
  text,
  textOrNumber,
  unlessRefused,
  withFallback,
} from '@/core/http/shapes';
import type { EntrySourceModel } from '@/trackers/entry/vocabulary';
import type { BodyCompositionPartName } from './parts';

const bodyCompositionRecord = record({
  /** Identifies the entry: a part has one entry a day. */
  log_date: dayText,
  source: withFallback(text, ''),
  /** For BMI and body fat. */
  value: optional(number),
  /** For lean mass, in pounds and in kilograms. */
  value_imperial: optional(number),
  value_metric: optional(number),
});
export type BodyCompositionRecord = Read<typeof bodyCompositionRecord>;

const summary = record({
  bmi: optional(bodyCompositionRecord),
  fat_percentage: optional(bodyCompositionRecord),
  lean_mass: optional(bodyCompositionRecord),
});
export type BodyCompositionSummary = Read<typeof summary>;

const historyPage = unlessRefused(
  record({
    data: listOrNothingYet(bodyCompositionRecord),
    /** Asks for the next page; null on the last one. */
    cursor: nullable(textOrNumber),
  }),
);
export type BodyCompositionHistoryPage = Read<typeof historyPage>;

export interface BodyCompositionPartEntry {
  /** "2026-03-12" */
  log_date: string;
  value: number;
  source: EntrySourceModel;
  /** For lean mass only: true for pounds, false for kilograms. */
  is_imperial?: boolean;
}

export interface BodyCompositionSyncEntry {
  /** "2026-03-12": a day only, despite the name. */
  entryDateAndTime: string;
  value: number;
  source: EntrySourceModel.appleHealth;
  /** For lean mass only: true for pounds, false for kilograms. */
  isImperial?: boolean;
}

export interface FurtherPage {
  bodyCompositionPart: BodyCompositionPartName;
  cursor: string | number;
}

export interface NewPartEntry {
  bodyCompositionPart: BodyCompositionPartName;
  entry: BodyCompositionPartEntry;
}

export interface StoredPartEntry {
  bodyCompositionPart: BodyCompositionPartName;
  /** The day under which it is stored; an edit may move it to another. */
  date: string;
}

const partPath = (part: BodyCompositionPartName) => `/bodycomposition/${part}`;

const historyAPI = healthyProfileAPI.reading(historyPage);

const syncing = (part: BodyCompositionPartName) => (rows: BodyCompositionSyncEntry[]) =>
  healthyProfileAPI.post(`${partPath(part)}/sync/apple`, rows);

class BodyCompositionAPI {
  getBodyComposition = () =>
    healthyProfileAPI.reading(envelope(orNothingYet(summary))).get('/bodycomposition');

  getBodyCompositionPartHistory = (part: BodyCompositionPartName) => historyAPI.get(partPath(part));

  getMoreBodyCompositionPartHistory = ({ bodyCompositionPart, cursor }: FurtherPage) =>
    historyAPI.get(partPath(bodyCompositionPart), { cursor });

  // The next two requests are silent: the form shows a failure, and nobody waits for a sample of Apple Health.

  addBodyCompositionPartEntry = ({ bodyCompositionPart, entry }: NewPartEntry) =>
    healthyProfileAPI.post(partPath(bodyCompositionPart), entry, {}, { silent: true });

  editBodyCompositionPartEntry = (edit: NewPartEntry & StoredPartEntry) =>
    healthyProfileAPI.patch(
      partPath(edit.bodyCompositionPart),
      edit.entry,
      { log_date: edit.date },
      { silent: true },
    );

  deleteBodyCompositionPartEntry = ({ bodyCompositionPart, date }: StoredPartEntry) =>
    healthyProfileAPI.delete(partPath(bodyCompositionPart), {}, { log_date: date });

  syncAppleHealthBmiEntries = syncing('bmi');
  syncAppleHealthFatPercentageEntries = syncing('fat-percentage');
  syncAppleHealthLeanMassEntries = syncing('lean-mass');
}

export const bodyCompositionAPI = new BodyCompositionAPI();
