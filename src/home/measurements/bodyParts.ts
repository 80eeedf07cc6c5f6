import type { BodyMeasurements, BodyPart } from '@/app/member/journeyProfile/records';
import { i18nService } from '@/core/i18n/i18nService';
import { bodyMeasurements } from '@/ui/testIDs/bodyMeasurements';

/** Screens receive the number, and the back end the name. */
export enum BodyParts {
  chest,
  waist,
  hips,
  'left-arm',
  'right-arm',
  'left-thigh',
  'right-thigh',
}

/** In the order in which they are listed. */
const BodyPartsData = [
  { id: BodyParts.chest, key: 'chest', title: 'chest' },
  { id: BodyParts['right-arm'], key: 'right_arm', title: 'rightArm' },
  { id: BodyParts['left-arm'], key: 'left_arm', title: 'leftArm' },
  { id: BodyParts.waist, key: 'waist', title: 'waist' },
  { id: BodyParts.hips, key: 'hips', title: 'hips' },
  { id: BodyParts['right-thigh'], key: 'right_thigh', title: 'rightThigh' },
  { id: BodyParts['left-thigh'], key: 'left_thigh', title: 'leftThigh' },
] as const;

export interface MeasuredPart {
  bodyPart: BodyParts;
  /** Absent or empty for a part that was never measured. */
  value: BodyMeasurements[BodyPart];
}

export function getBodyPartTitle(bodyPart: BodyParts): string {
  const row = BodyPartsData.find(({ id }) => id === bodyPart);
  return row ? i18nService.t(`journey.measurements.${row.title}`) : '';
}

export const getBodyPartTestIDs = (bodyPart: BodyParts) => bodyMeasurements(BodyParts[bodyPart]);

export function getBodyMeasurementsArray(record: BodyMeasurements | null): MeasuredPart[] {
  return record ? BodyPartsData.map(({ id, key }) => ({ bodyPart: id, value: record[key] })) : [];
}

/** Only the parts that have been measured. */
export function getExistedBodyMeasurementsArray(record: BodyMeasurements | null): MeasuredPart[] {
  return getBodyMeasurementsArray(record).filter(({ value }) => value?.value_imperial);
}
