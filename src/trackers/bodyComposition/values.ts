/*
 * Picks the value and the unit of a record for display. Lean mass is held in two fields, one per
 * unit system, while the other parts have a single `value`.
 */
import { i18nService } from '@/core/i18n/i18nService';
import type { BodyCompositionRecord } from './api';
import { BodyCompositionModel } from './parts';

/** Only lean mass depends on the member's units. */
export const isLeanMass = (part: BodyCompositionModel) =>
  part === BodyCompositionModel['lean-mass'];

export function getValue(
  part: BodyCompositionModel,
  record: BodyCompositionRecord,
  isImperial: boolean,
): number | undefined {
  if (!isLeanMass(part)) return record.value;
  return isImperial ? record.value_imperial : record.value_metric;
}

export function getUnit(part: BodyCompositionModel, isImperial: boolean): string {
  if (isLeanMass(part)) return i18nService.t(`trackers.weight.${isImperial ? 'lbs' : 'kg'}`);
  // BMI has no unit, so its text is the bare number.
  return part === BodyCompositionModel.bmi ? '' : '%';
}

/** "24.3", "23.5%" or "150 lbs", with as many decimals as the back end holds. */
export function getValueText(
  part: BodyCompositionModel,
  record: BodyCompositionRecord,
  isImperial: boolean,
): string {
  // `??` replaces a missing value but keeps 0: body fat gives "0%" or "--%", and lean mass in
  // pounds "-- lbs".
  const value = getValue(part, record, isImperial) ?? '--';
  return `${value}${isLeanMass(part) ? ' ' : ''}${getUnit(part, isImperial)}`;
}
