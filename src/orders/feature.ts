import type { Feature } from '@/core/store/feature';
import { type OrderHistorySlice, orderHistoryReducer } from '@/orders/history/reducer';
import { listenForFetchOrderHistory } from '@/orders/history/sagas';
import { type TemplateRequestSlice, templateRequestReducer } from '@/orders/membership/reducer';
import {
  listenForCancelAuralis,
  listenForFetchAutoshipDetailsSaga,
  listenReinstateAutoshipSaga,
} from '@/orders/membership/sagas';

export const ordersFeature: Feature<OrderHistorySlice & TemplateRequestSlice> = {
  slices: {
    orderHistory: orderHistoryReducer,
    templateRequest: templateRequestReducer,
  },
  listeners: [
    listenForFetchOrderHistory,
    listenForFetchAutoshipDetailsSaga,
    listenReinstateAutoshipSaga,
    listenForCancelAuralis,
  ],
};
