import type { CurrentUser } from '@/app/member/profile/accountRecords';
import { Market } from '@/core/configuration/Market';

/** The unit systems. A member has one of them for the whole app. */
export enum Measurements {
  IMPERIAL = 'imperial',
  METRIC = 'metric',
}

export function isImperialMeasurement(units: string | undefined): boolean {
  return units === Measurements.IMPERIAL;
}

export const Imperial = { weight: 'lbs', volume: 'oz', length: 'ft' } as const;
export const Metric = { weight: 'kg', volume: 'ml', length: 'cm' } as const;

/** The system of the member's market: a new tracker profile begins with it, and it is shown until theirs is known. */
export function getUserIsImperialByRegion(user: Pick<CurrentUser, 'marketCode'> | undefined) {
  return !user || user.marketCode === Market.US;
}
