import type { Feature } from '@/core/store/feature';
import { type TemplateRequestSlice, templateRequestReducer } from './membership/reducer';
import {
  listenForCancelAuralis,
  listenForFetchAutoshipDetailsSaga,
  listenReinstateAutoshipSaga,
} from './membership/sagas';

export const ordersFeature: Feature<TemplateRequestSlice> = {
  slices: {
    templateRequest: templateRequestReducer,
  },
  listeners: [
    listenForFetchAutoshipDetailsSaga,
    listenReinstateAutoshipSaga,
    listenForCancelAuralis,
  ],
};
