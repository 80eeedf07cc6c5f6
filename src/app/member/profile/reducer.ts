/*
 * Keeps the member's account, membership, orders and payment cards in one slice, which dispatched
 * actions fill and the selectors read. The balance and the cards live inside `currentUser`, so a
 * result that arrives for them without an account is dropped. The handlers assign to an Immer
 * draft, which gives a changed object a new identity and leaves the others as they are.
 * `askAfterChanges` relies on this: it compares the held account or summary by identity and reads
 * again if it differs. The FAILED cases keep what earlier loads brought.
 */
import { createReducer } from '@reduxjs/toolkit';
import { EDIT_BIRTH_DATE, EDIT_GENDER } from '@/app/member/accountDetails/actions';
import { changeCases } from '@/core/store/changeCases';
import type { AuralisSummary, Coach, CurrentUser, PaymentId } from './accountRecords';
import {
  DELETE_PAYMENT_METHOD,
  ENABLE_DISABLE_MEAL_NOTIFICATIONS,
  FETCH_AURALIS_DETAILS,
  FETCH_AUTOSHIP_DETAILS,
  FETCH_BONAPOINTS,
  FETCH_CURRENT_USER,
  FETCH_MY_COACH,
  FETCH_ORDER_DETAILS,
  FETCH_ORDER_RETURNS,
  FETCH_ORDERS,
  FETCH_PAYMENT_METHODS,
  FETCH_REINSTATE_AUTOSHIP,
  GET_MEAL_NOTIFICATIONS,
  SET_AS_DEFAULT_PAYMENT_METHOD,
  SET_IS_ORDER_DETAILS_LOADING,
  UNDO_DELETE_PAYMENT_METHOD,
  UPDATE_AUTOSHIP_DATE,
} from './actions';
import type { AutoshipTemplate, OrderListEntry, OrderRecord } from './orderRecords';

type Details = Pick<CurrentUser, 'birthDate' | 'gender'>;

interface ProfileState {
  currentUser: CurrentUser | undefined;
  /**
   * Shared by the birth date and gender edits. `getDetail` looks through it from the end, ahead of
   * the saved account.
   */
  requestedDetails: Details[];
  myCoach: Coach | null;
  hasMyCoachFailed: boolean;
  /**
   * Null until a load succeeds: after a failure `fetchOrders` shows an alert and dispatches
   * nothing.
   */
  orders: OrderListEntry[] | null;
  auralisDetails: AuralisSummary | undefined;
  /** True after a failed load, if no earlier summary is in the store. */
  hasAuralisDetailsFailed: boolean;
  autoshipDetails: AutoshipTemplate | undefined;
  /**
   * Null only until the first load ends, because `fetchOrderReturns` puts an empty list here if
   * that load fails.
   */
  orderReturns: OrderListEntry[] | null;
  /** The order on screen. */
  orderDetails: OrderRecord | null;
  isOrderDetailsLoading: boolean;
  /** 'changing' while a new default card is being saved; then the cards are reloaded. */
  paymentMethodsStatus?: 'changing' | 'loading' | 'loaded' | 'failed';
  /** The card whose deletion can still be undone. */
  pendingPaymentDeletion?: PaymentId;
  isShowSetDefaultPaymentMethodConfirmation: boolean;
  reinstateLoading: boolean;
  mealNotificationsEnabled: boolean;
  requestedMealNotifications: { enable: boolean }[];
}

export interface ProfileSlice {
  profile: ProfileState;
}

/**
 * The two optional fields are left out: no status means that no card load has begun, and no
 * pending id means that no deletion can be undone. `isOrderDetailsLoading` starts as true, so the
 * first order screen has a loading state before any order is there.
 */
const initialState: ProfileState = {
  currentUser: undefined,
  requestedDetails: [],
  myCoach: null,
  hasMyCoachFailed: false,
  orders: null,
  auralisDetails: undefined,
  hasAuralisDetailsFailed: false,
  autoshipDetails: undefined,
  orderReturns: null,
  orderDetails: null,
  isOrderDetailsLoading: true,
  isShowSetDefaultPaymentMethodConfirmation: false,
  reinstateLoading: false,
  mealNotificationsEnabled: false,
  requestedMealNotifications: [],
};

/**
 * Leaves the list undefined if no cards are loaded, so that "not loaded" can't be mistaken for "no
 * cards". An id that isn't in the list removes nothing, which makes a second call for the same
 * card harmless.
 */
function removeCard({ currentUser }: ProfileState, removed: PaymentId) {
  if (!currentUser?.paymentMethods) return;
  currentUser.paymentMethods = currentUser.paymentMethods.filter(
    ({ paymentId }) => paymentId !== removed,
  );
}

/**
 * Merges only the fields that were saved: a new gender leaves the birth date alone.
 */
function saveDetail({ currentUser }: ProfileState, saved: Details) {
  if (currentUser) Object.assign(currentUser, saved);
}

export const profileReducer = createReducer(initialState, (builder) => {
  changeCases(builder, EDIT_BIRTH_DATE, (state) => state.requestedDetails, saveDetail);
  changeCases(builder, EDIT_GENDER, (state) => state.requestedDetails, saveDetail);
  // No function for saving is passed here: in this reducer only GET_MEAL_NOTIFICATIONS.COMPLETED
  // writes `mealNotificationsEnabled` directly.
  changeCases(
    builder,
    ENABLE_DISABLE_MEAL_NOTIFICATIONS,
    (state) => state.requestedMealNotifications,
  );

  builder
    .addCase(FETCH_CURRENT_USER.COMPLETED, (state, { payload }) => {
      // The loaded account has neither the balance nor the cards: keep them, or each reload would remove them.
      const { bonapoints, paymentMethods } = state.currentUser ?? {};
      // The order of the spread matters: a balance in the payload would replace the held one, but
      // the held cards come last and win. With a balance of 50 and one card in the store, a
      // payload without either keeps both.
      state.currentUser = { bonapoints, ...payload, paymentMethods };
    })
    .addCase(FETCH_MY_COACH.TRIGGER, (state) => {
      state.hasMyCoachFailed = false;
    })
    .addCase(FETCH_MY_COACH.FAILED, (state) => {
      state.hasMyCoachFailed = true;
    })
    .addCase(FETCH_MY_COACH.COMPLETED, (state, { payload }) => {
      state.myCoach = payload;
    })
    .addCase(FETCH_BONAPOINTS.COMPLETED, ({ currentUser }, { payload }) => {
      if (currentUser) currentUser.bonapoints = payload;
    })
    .addCase(FETCH_BONAPOINTS.FAILED, ({ currentUser }) => {
      // Turns only a missing balance into null, so a failed load can be told from one that hasn't
      // ended. A balance already held stays, even 0.
      if (currentUser) currentUser.bonapoints ??= null;
    })
    .addCase(GET_MEAL_NOTIFICATIONS.COMPLETED, (state, { payload }) => {
      state.mealNotificationsEnabled = payload;
    })
    .addCase(FETCH_AURALIS_DETAILS.COMPLETED, (state, { payload }) => {
      state.auralisDetails = payload;
      state.hasAuralisDetailsFailed = false;
    })
    .addCase(FETCH_AURALIS_DETAILS.FAILED, (state) => {
      // With a summary in the store, a failed reload counts as no failure, and the old summary
      // stays on screen.
      state.hasAuralisDetailsFailed = !state.auralisDetails;
    })
    .addCase(FETCH_AUTOSHIP_DETAILS.COMPLETED, (state, { payload }) => {
      state.autoshipDetails = payload;
    })
    .addCase(UPDATE_AUTOSHIP_DATE.COMPLETED, ({ autoshipDetails }, { payload }) => {
      // Changes the date in the loaded template without a reload. Without a template there is
      // nothing to correct.
      if (autoshipDetails) autoshipDetails.nextAutoshipDate = payload;
    })
    .addCase(FETCH_REINSTATE_AUTOSHIP.STARTED, (state) => {
      state.reinstateLoading = true;
    })
    .addCase(FETCH_REINSTATE_AUTOSHIP.COMPLETED, (state) => {
      state.reinstateLoading = false;
    })
    .addCase(FETCH_ORDERS.COMPLETED, (state, { payload }) => {
      state.orders = payload;
    })
    .addCase(FETCH_ORDER_DETAILS.COMPLETED, (state, { payload }) => {
      state.orderDetails = payload;
      // Ends the loading after a failure too: the payload is then the record that is still good,
      // or null.
      state.isOrderDetailsLoading = false;
    })
    .addCase(SET_IS_ORDER_DETAILS_LOADING.COMPLETED, (state) => {
      // The old record stays in the store, but `fetchOrderDetails` reads this flag: if the next
      // load fails while it is set, the record is replaced by null.
      state.isOrderDetailsLoading = true;
    })
    .addCase(FETCH_ORDER_RETURNS.COMPLETED, (state, { payload }) => {
      state.orderReturns = payload;
    })
    .addCase(FETCH_PAYMENT_METHODS.STARTED, (state) => {
      state.paymentMethodsStatus = 'loading';
    })
    .addCase(FETCH_PAYMENT_METHODS.COMPLETED, (state, { payload }) => {
      state.paymentMethodsStatus = 'loaded';
      if (state.currentUser) state.currentUser.paymentMethods = payload;
    })
    .addCase(FETCH_PAYMENT_METHODS.FAILED, (state) => {
      state.paymentMethodsStatus = 'failed';
    })
    .addCase(SET_AS_DEFAULT_PAYMENT_METHOD.STARTED, (state) => {
      state.paymentMethodsStatus = 'changing';
    })
    .addCase(SET_AS_DEFAULT_PAYMENT_METHOD.CONFIRMATION, (state, { payload }) => {
      state.isShowSetDefaultPaymentMethodConfirmation = true;
      // Mark the new default card now: the reload may fail.
      for (const card of state.currentUser?.paymentMethods ?? []) {
        // Writes to each card, so the earlier default is cleared in the same pass. If card 1 was
        // the default and the payload names card 2, card 1 gets false and card 2 true.
        card.default = card.paymentId === payload.paymentId;
      }
    })
    .addCase(SET_AS_DEFAULT_PAYMENT_METHOD.COMPLETED, (state) => {
      state.isShowSetDefaultPaymentMethodConfirmation = false;
    })
    .addCase(DELETE_PAYMENT_METHOD.STARTED, (state, { payload }) => {
      // The card disappears at once, before the request is sent. Its id is kept only if there was
      // a list to take it from.
      if (state.currentUser?.paymentMethods) state.pendingPaymentDeletion = payload.paymentId;
      removeCard(state, payload.paymentId);
    })
    .addCase(DELETE_PAYMENT_METHOD.SENT, (state, { payload }) => {
      delete state.pendingPaymentDeletion;
      // Remove the card again: a load may have brought it back meanwhile.
      removeCard(state, payload.paymentId);
    })
    .addCase(UNDO_DELETE_PAYMENT_METHOD.COMPLETED, (state, { payload }) => {
      delete state.pendingPaymentDeletion;
      // The payload is the whole list, not just the card, and replaces whatever is held.
      if (state.currentUser?.paymentMethods) state.currentUser.paymentMethods = payload;
    });
});
