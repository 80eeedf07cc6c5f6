/*
 * Derives from a loaded summary whether the membership is active. Only `ACTIVE_AUTOSHIP` counts;
 * any other status, or none, means no.
 */
import type { AuralisSummary } from './accountRecords';

export enum AutoShipStatus {
  ACTIVE = 'ACTIVE_AUTOSHIP',
  CANCELLED = 'CANCELLED_AUTOSHIP',
}

/** Undefined until a summary has been loaded. */
export function isAuralisUser(summary: AuralisSummary | undefined): boolean | undefined {
  return summary && summary.autoshipStatus === AutoShipStatus.ACTIVE;
}

/**
 * Doesn't tell a summary that isn't loaded yet from a missing membership: both give 'non-auralis'.
 */
export function getAuralisStatus(summary: AuralisSummary | undefined): 'auralis' | 'non-auralis' {
  return isAuralisUser(summary) ? 'auralis' : 'non-auralis';
}
