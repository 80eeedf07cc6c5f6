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

/**
 * True if the member's market uses imperial units. A new tracker profile begins with the market's units, and screens
 * show them until the member's own are known.
 */
export function getUserIsImperialByRegion(user: Pick<CurrentUser, 'marketCode'> | undefined) {
  return !user || user.marketCode === Market.US;
}
