import { call, put, select } from 'typed-redux-saga';
import {
  FETCH_AURALIS_DETAILS,
  FETCH_AUTOSHIP_DETAILS,
  FETCH_REINSTATE_AUTOSHIP,
  UPDATE_AUTOSHIP_DATE,
} from '@/app/member/profile/actions';
import { fetchAuralisSummarySaga } from '@/app/member/profile/membershipSagas';
import { AutoShipStatus } from '@/app/member/profile/membershipStatus';
import type { AutoshipTemplate } from '@/app/member/profile/orderRecords';
import { getAuralisDetails } from '@/app/member/profile/selectors';
import { userAPI } from '@/app/member/profile/userAPI';
import { createQueue, inTurn, latest } from '@/core/store/listeners';
import { type Condition, request } from '@/core/store/request';
import { Logger } from '@/core/telemetry/Logger';
import { CANCEL_AURALIS } from './actions';
import { getAutoshipStatus } from './selectors';

/** Any field may be missing. But if these three all are, the response is a failure, not an empty order for $0.00. */
const isTemplate: Condition = ({ data }) => {
  const { nextAutoshipDate, shippingAddress, orderLines } = data as AutoshipTemplate;
  return Boolean(nextAutoshipDate || shippingAddress || orderLines);
};

function* fetchAutoshipDetailsSaga({
  payload: { banner, onSettled } = {},
}: ReturnType<typeof FETCH_AUTOSHIP_DETAILS.TRIGGER>) {
  try {
    const { error } = yield* request(FETCH_AUTOSHIP_DETAILS, userAPI.getAutoshipDetails, {
      succeeds: isTemplate,
      banner,
    });
    if (error) Logger.error(error);
  } finally {
    onSettled?.();
  }
}

/**
 * Reloads the summary, from which the screens take the membership's status. Also needed after a failure: the back end
 * may have processed the request; only the response was lost. If the summary can't be loaded, or doesn't contain an
 * accepted change yet, the accepted status is stored instead.
 */
function* refreshStatus(acceptedStatus: AutoShipStatus | undefined) {
  yield* call(fetchAuralisSummarySaga);
  if (!acceptedStatus || (yield* isReached(acceptedStatus))) return;
  const held = yield* select(getAuralisDetails);
  yield* put(FETCH_AURALIS_DETAILS.COMPLETED({ ...held, autoshipStatus: acceptedStatus }));
}

/**
 * True if the membership already has this status. On a slow connection, a member presses again: the back end would
 * refuse the second request, and the change would seem to have failed.
 */
function* isReached(status: AutoShipStatus) {
  return (yield* select(getAutoshipStatus)) === status;
}

function* fetchReinstateAutoshipSaga({
  payload: { market, autoshipDate },
}: ReturnType<typeof FETCH_REINSTATE_AUTOSHIP.TRIGGER>) {
  if (yield* isReached(AutoShipStatus.ACTIVE)) return;
  const { succeeded } = yield* request(
    {
      STARTED: FETCH_REINSTATE_AUTOSHIP.STARTED,
      COMPLETED: () => UPDATE_AUTOSHIP_DATE.COMPLETED(autoshipDate),
    },
    () => userAPI.reinstateAutoship(market, autoshipDate),
  );
  // The button stays busy until the screens know the status.
  yield* call(refreshStatus, succeeded ? AutoShipStatus.ACTIVE : undefined);
  yield* put(FETCH_REINSTATE_AUTOSHIP.COMPLETED());
}

function* cancelAuralis({ payload: { market } }: ReturnType<typeof CANCEL_AURALIS.TRIGGER>) {
  if (yield* isReached(AutoShipStatus.CANCELLED)) return;
  const { succeeded, error } = yield* request(CANCEL_AURALIS, () => userAPI.cancelAutoship(market));
  if (error) Logger.error(error);
  yield* call(refreshStatus, succeeded ? AutoShipStatus.CANCELLED : undefined);
}

/** Makes a renewal wait for the cancellation before it, whose late response would otherwise undo the renewal. */
const statusQueue = createQueue();

export function* listenForFetchAutoshipDetailsSaga() {
  yield* latest(FETCH_AUTOSHIP_DETAILS.TRIGGER, fetchAutoshipDetailsSaga);
}

export function* listenReinstateAutoshipSaga() {
  yield* inTurn(FETCH_REINSTATE_AUTOSHIP.TRIGGER, fetchReinstateAutoshipSaga, statusQueue);
}

export function* listenForCancelAuralis() {
  yield* inTurn(CANCEL_AURALIS.TRIGGER, cancelAuralis, statusQueue);
}
