import { fakeMember } from '@/app/member/fakeMember';
import { GET_UNITS_SETTINGS } from '@/app/member/units/actions';
import type { TrackerUser } from '@/app/member/units/api';
import type { Answers } from '@/core/store/fakeStore';
import type { Slices } from '@/core/store/feature';
import { GET_BODY_COMPOSITION } from './actions';
import type { BodyCompositionRecord, BodyCompositionSummary } from './api';
import { bodyCompositionFeature } from './feature';

/** Returns a record of BMI or body fat. */
export function valueRecord(
  log_date: string,
  value: number,
  source = 'manual',
): BodyCompositionRecord {
  return { log_date, source, value };
}

/** A kilogram is two pounds here, which keeps the sums easy. */
export function leanRecord(
  log_date: string,
  pounds: number,
  source = 'manual',
): BodyCompositionRecord {
  return { log_date, source, value_imperial: pounds, value_metric: pounds / 2 };
}

interface Options<State> {
  /** Null if the member's units haven't loaded. */
  isImperial?: boolean | null;
  /** The summary, if it has already loaded. */
  summary?: BodyCompositionSummary;
  /** The slices of other features. */
  slices?: Slices<State>;
  sagas?: (() => Generator)[];
  answers?: Answers;
}

/** For tests: a member's store with body composition. */
export function fakeBodyComposition<State extends object>({
  isImperial = true,
  summary,
  slices,
  sagas = [],
  answers,
}: Options<State> = {}) {
  const app = fakeMember({
    slices: { ...bodyCompositionFeature.slices, ...slices },
    sagas: [...bodyCompositionFeature.listeners, ...sagas],
    answers,
  });
  const { dispatch } = app.store;
  if (isImperial !== null) {
    dispatch(GET_UNITS_SETTINGS.COMPLETED({ is_imperial: isImperial } as TrackerUser));
  }
  if (summary) dispatch(GET_BODY_COMPOSITION.COMPLETED(summary));
  return app;
}
