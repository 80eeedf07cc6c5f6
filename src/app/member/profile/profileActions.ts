import { ERROR_NETWORK, isRefusal } from '@/core/http/errors';
import { legacyEAPI } from '@/core/http/legacyClients';
import { watchSignOut } from '@/core/http/memberToken';
import type { SendOptions } from '@/core/http/sendRequest';
import { listOrNothingYet, type Shape } from '@/core/http/shapes';
import { Message } from '@/core/overlays/Message';
import { USER_LOGOUT } from '@/core/store/listeners';
import type { Thunk } from '@/core/store/storeAccess';
import { type AuralisSummary, account, type CurrentUser } from './accountRecords';
import {
  FETCH_AURALIS_DETAILS,
  FETCH_CURRENT_USER,
  FETCH_ORDER_DETAILS,
  FETCH_ORDER_RETURNS,
  FETCH_ORDERS,
  UPDATE_AUTOSHIP_DATE,
} from './actions';
import { type OrderListEntry, orderListEntry, orderRecord } from './orderRecords';
import type { ProfileSlice } from './reducer';
import { userAPI } from './userAPI';

export const profileTypes = { USER_LOGOUT } as const;

/** Returns null after a failed load, and for a refusal that was sent with a success status. */
function goodAnswer<Data>(answer: Data | undefined): Data | null {
  return answer === undefined || isRefusal(answer) ? null : answer;
}

/**
 * Returns the body of the response, or null after a failure. Needs a time-out, because the screens show a loading state
 * until this settles.
 */
async function ask<Data extends object>(
  path: string,
  shape: Shape<Data>,
  { timeoutMs = 30_000, silent }: SendOptions = {},
): Promise<Data | null> {
  return goodAnswer(await legacyEAPI.reading(shape).get(path, {}, { timeoutMs, silent }));
}

function getProfile(getState: () => unknown) {
  return (getState() as ProfileSlice).profile;
}

/** Refetches if the record in the store was loaded or changed meanwhile: the response may be older than that. */
async function askAfterChanges<Data extends object>(
  getHeld: () => unknown,
  read: () => Promise<Data | null>,
): Promise<Data | null> {
  const hasSignedOut = watchSignOut();
  while (true) {
    const held = getHeld();
    const answer = await read();
    if (hasSignedOut()) return null;
    if (!answer || getHeld() === held) return answer;
  }
}

function fetchCurrentUser(): Thunk<Promise<CurrentUser | null>> {
  return async (dispatch, getState) => {
    const details = await askAfterChanges(
      () => getProfile(getState).currentUser,
      () => ask('user', account, { timeoutMs: 15_000, silent: true }),
    );
    if (!details) return null;
    dispatch(FETCH_CURRENT_USER.COMPLETED(details));
    return details;
  };
}

function fetchAuralisSummary({
  silent = false,
}: Pick<SendOptions, 'silent'> = {}): Thunk<Promise<AuralisSummary | null>> {
  return async (dispatch, getState) => {
    const hasSignedOut = watchSignOut();
    const summary = await askAfterChanges(
      () => getProfile(getState).auralisDetails,
      async () => goodAnswer((await userAPI.getAuralisSummary()).data),
    );
    if (summary) dispatch(FETCH_AURALIS_DETAILS.COMPLETED(summary));
    else if (!hasSignedOut()) {
      dispatch(FETCH_AURALIS_DETAILS.FAILED());
      if (!silent) Message.showAlert(ERROR_NETWORK);
    }
    return summary;
  };
}

function updateAutoshipDate(autoshipDate: string, market: string): Thunk<Promise<void>> {
  return async (dispatch) => {
    const hasSignedOut = watchSignOut();
    const { error } = await userAPI.updateAutoshipDate(market, autoshipDate);
    if (!error) dispatch(UPDATE_AUTOSHIP_DATE.COMPLETED(autoshipDate));
    // Reload the membership: it may have been cancelled on another phone, and then each further try would be refused
    // too.
    else if (!hasSignedOut()) dispatch(fetchAuralisSummary());
  };
}

function fetchOrders(): Thunk<Promise<OrderListEntry[] | null>> {
  return async (dispatch) => {
    const hasSignedOut = watchSignOut();
    const orders = await ask('user/orderHistory', listOrNothingYet(orderListEntry), {
      timeoutMs: 5000,
      silent: true,
    });
    if (orders) dispatch(FETCH_ORDERS.COMPLETED(orders));
    else if (!hasSignedOut()) Message.showAlert(ERROR_NETWORK);
    return orders;
  };
}

function fetchOrderReturns(): Thunk<Promise<OrderListEntry[] | null>> {
  return async (dispatch, getState) => {
    const returns = await ask('user/returnHistory', listOrNothingYet(orderListEntry));
    // After a failure, keep the list in the store. If there is none, an empty list ends the loading.
    dispatch(FETCH_ORDER_RETURNS.COMPLETED(returns ?? getProfile(getState).orderReturns ?? []));
    return returns;
  };
}

let newestOrderLoad: Promise<void> | undefined;

/**
 * All order screens share one record in the store, so only the newest load may fill it. The promises of earlier loads
 * wait for the newest one: until then, the record may be of another order.
 */
function fetchOrderDetails(orderNumber?: string): Thunk<Promise<void>> {
  return (dispatch, getState) => {
    // The number can come from a deep link that anyone may have written: it must not lead to another path.
    const segment = encodeURIComponent(orderNumber || '');
    // `encodeURIComponent` leaves dots as they are, and ".." would lead to the parent path.
    const isNumber = /[^.]/.test(segment);
    const answer = isNumber ? ask(`user/order/${segment}`, orderRecord) : Promise.resolve(null);
    const load: Promise<void> = answer.then((order) => {
      if (load !== newestOrderLoad) return newestOrderLoad;
      const { orderDetails, isOrderDetailsLoading } = getProfile(getState);
      const isHeld = !orderNumber || orderDetails?.orderNumber === orderNumber;
      // The screen may be waiting to show what a request, such as a cancellation, has changed. The old record would
      // offer to send that request again.
      const isGood = isHeld && !isOrderDetailsLoading;
      dispatch(FETCH_ORDER_DETAILS.COMPLETED(order ?? (isGood ? orderDetails : null)));
    });
    newestOrderLoad = load;
    return load;
  };
}

function logOut(): Thunk<void> {
  return (dispatch) => {
    dispatch({ type: profileTypes.USER_LOGOUT });
  };
}

/** Thunk functions for screens that wait for their outcome. */
export const profileActions = {
  fetchCurrentUser,
  fetchAuralisSummary,
  updateAutoshipDate,
  fetchOrders,
  fetchOrderReturns,
  fetchOrderDetails,
  logOut,
};
