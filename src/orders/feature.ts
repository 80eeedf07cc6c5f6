/*
 * Bundles the reducers and sagas of the orders into one object, from which a store can be
 * assembled; `fakeOrders` does so for tests. The paged history has its slice here, but the whole
 * list of orders and the returns are read from the `profile` slice, which isn't part of this
 * object.
 */
import type { Feature } from '@/core/store/feature';
import { listenForCancelOrderSaga } from '@/orders/details/cancel/sagas';
import { type ReportProblemSlice, reportProblemReducer } from '@/orders/details/report/reducer';
import { listenForReportProblemSaga } from '@/orders/details/report/sagas';
import { type OrderHistorySlice, orderHistoryReducer } from '@/orders/history/reducer';
import { listenForFetchOrderHistory } from '@/orders/history/sagas';
import { type TemplateRequestSlice, templateRequestReducer } from '@/orders/membership/reducer';
import {
  listenForCancelAuralis,
  listenForFetchAutoshipDetailsSaga,
  listenReinstateAutoshipSaga,
} from '@/orders/membership/sagas';
import { type ReturnDetailsSlice, returnDetailsReducer } from '@/orders/returns/details/reducer';
import { listenFetchReturnInfo } from '@/orders/returns/details/sagas';
import { type InitiateReturnSlice, initiateReturnReducer } from '@/orders/returns/flow/reducer';
import { listenForInitiateReturnSaga } from '@/orders/returns/flow/sagas';

/**
 * The type argument joins the slice types that the reducers export, so a new reducer needs its
 * type here as well as its entry in `slices`. A new saga has to be added to `listeners`, or a
 * store built from this object won't run it.
 */
export const ordersFeature: Feature<
  OrderHistorySlice &
    TemplateRequestSlice &
    ReportProblemSlice &
    InitiateReturnSlice &
    ReturnDetailsSlice
> = {
  slices: {
    orderHistory: orderHistoryReducer,
    templateRequest: templateRequestReducer,
    reportProblem: reportProblemReducer,
    initiateReturn: initiateReturnReducer,
    returnDetails: returnDetailsReducer,
  },
  listeners: [
    listenForFetchOrderHistory,
    listenForFetchAutoshipDetailsSaga,
    listenReinstateAutoshipSaga,
    listenForCancelAuralis,
    listenForCancelOrderSaga,
    listenForReportProblemSaga,
    listenForInitiateReturnSaga,
    listenFetchReturnInfo,
  ],
};
