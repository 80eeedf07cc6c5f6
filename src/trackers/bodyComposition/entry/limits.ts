/*
 * Checks a value against its part's range and returns a translated message for the bound it
 * breaks, or undefined.
 */
import { i18nService } from '@/core/i18n/i18nService';
import { BodyCompositionModel } from '@/trackers/bodyComposition/parts';
import { isLeanMass } from '@/trackers/bodyComposition/values';

function getLimits(part: BodyCompositionModel, isImperial: boolean) {
  // The unit matters for lean mass alone: 30 pounds are about 13.61 kilograms.
  if (isLeanMass(part)) return isImperial ? { min: 30, max: 275 } : { min: 13.61, max: 124.75 };
  return { min: part === BodyCompositionModel.bmi ? 7 : 0, max: 75 };
}

/** Returns a message with the limit if the value is beyond it. */
export function findLimitFault(part: BodyCompositionModel, isImperial: boolean, value: number) {
  const { min, max } = getLimits(part, isImperial);
  // The bounds themselves are allowed: a BMI of 7 passes, 6.9 doesn't.
  if (value < min) return i18nService.t('common.validationErrors.invalidMinimum', { limit: min });
  if (value > max) return i18nService.t('common.validationErrors.invalidMaximum', { limit: max });
  return undefined;
}
