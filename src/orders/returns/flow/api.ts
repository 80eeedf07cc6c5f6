import { eAPI } from '@/core/http/clients';
import {
  type ReturnAuthLine,
  returnEstimation,
  returnInitiation,
  submittedReturn,
} from './records';

export type OrderId = string | number;

export interface EstimationBody {
  returnEligibleForLabel: boolean;
  returnAuthLines: Omit<ReturnAuthLine, 'reasonCode'>[];
}

export interface SubmitBody {
  boxlessReturn: boolean;
  returnLabelIntegrationCallFailed?: boolean;
  returnEligibleForLabel: boolean;
  returnAuthLines: ReturnAuthLine[];
}

const returnOf = (orderId: OrderId) => `user/order/${encodeURIComponent(orderId)}/return`;

class InitiateReturnServiceImpl {
  initiateReturn = (orderId: OrderId) =>
    eAPI.reading(returnInitiation).get(`${returnOf(orderId)}/initiate`);

  calculateEstimation = (orderId: OrderId, body: EstimationBody) =>
    eAPI.reading(returnEstimation).post(`${returnOf(orderId)}/estimation`, body);

  /** Silent, since the usual banners ask to try again, and what wasn't answered may have been obeyed. */
  submitReturn = (orderId: OrderId, body: SubmitBody) =>
    eAPI.reading(submittedReturn).post(`${returnOf(orderId)}/submit`, body, {}, { silent: true });
}

export const initiateReturnService = new InitiateReturnServiceImpl();
