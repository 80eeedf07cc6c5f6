import type { Feature } from '@/core/store/feature';
import { type OrderHistorySlice, orderHistoryReducer } from '@/orders/history/reducer';
import { listenForFetchOrderHistory } from '@/orders/history/sagas';
import { type TemplateRequestSlice, templateRequestReducer } from '@/orders/membership/reducer';
import {
  listenForCancelAuralis,
  listenForFetchAutoshipDetailsSaga,
  listenReinstateAutoshipSaga,
} from '@/orders/membership/sagas';
import { type InitiateReturnSlice, initiateReturnReducer } from '@/orders/returns/flow/reducer';
import { listenForInitiateReturnSaga } from '@/orders/returns/flow/sagas';

export const ordersFeature: Feature<
  OrderHistorySlice & TemplateRequestSlice & InitiateReturnSlice
> = {
  slices: {
    orderHistory: orderHistoryReducer,
    templateRequest: templateRequestReducer,
    initiateReturn: initiateReturnReducer,
  },
  listeners: [
    listenForFetchOrderHistory,
    listenForFetchAutoshipDetailsSaga,
    listenReinstateAutoshipSaga,
    listenForCancelAuralis,
    listenForInitiateReturnSaga,
  ],
};
