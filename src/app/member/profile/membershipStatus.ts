import { call } from 'typed-redux-saga';
import { storeAccess } from '@/core/store/storeAccess';
import type { AuralisSummary } from './accountRecords';
import { profileActions } from './profileActions';

export enum AutoShipStatus {
  ACTIVE = 'ACTIVE_AUTOSHIP',
  CANCELLED = 'CANCELLED_AUTOSHIP',
}

/** Nothing, as long as no summary has been loaded. */
export function isAuralisUser(summary: AuralisSummary | undefined): boolean | undefined {
  return summary && summary.autoshipStatus === AutoShipStatus.ACTIVE;
}

export function getAuralisStatus(summary: AuralisSummary | undefined): 'auralis' | 'non-auralis' {
  return isAuralisUser(summary) ? 'auralis' : 'non-auralis';
}

/** For other workflows to call. */
export function* fetchAuralisSummarySaga() {
  return yield* call(() => storeAccess.dispatch(profileActions.fetchAuralisSummary()));
}
