import { eAPI } from '@/core/http/clients';
import {
  type ReturnAuthLine,
  returnEstimation,
  returnInitiation,
  submittedReturn,
} from './records';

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

const returnOf = (orderId: string) => `user/order/${encodeURIComponent(orderId)}/return`;

class InitiateReturnServiceImpl {
  initiateReturn = (orderId: string) =>
    eAPI.reading(returnInitiation).get(`${returnOf(orderId)}/initiate`);

  calculateEstimation = (orderId: string, body: EstimationBody) =>
    eAPI.reading(returnEstimation).post(`${returnOf(orderId)}/estimation`, body);

  /** Silent: the usual banners ask to try again, but the back end may have processed a request without a response. */
  submitReturn = (orderId: string, body: SubmitBody) =>
    eAPI.reading(submittedReturn).post(`${returnOf(orderId)}/submit`, body, {}, { silent: true });
}

export const initiateReturnService = new InitiateReturnServiceImpl();
