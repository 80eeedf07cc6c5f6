import { ERROR_NETWORK } from '@/core/http/errors';
import { isAccepted, request } from '@/core/store/request';
import type { AuralisSummary } from './accountRecords';
import { FETCH_AURALIS_DETAILS } from './actions';
import { userAPI } from './userAPI';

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
  const { data } = yield* request(FETCH_AURALIS_DETAILS, userAPI.getAuralisSummary, {
    succeeds: isAccepted,
    banner: ERROR_NETWORK,
  });
  return data ?? null;
}
