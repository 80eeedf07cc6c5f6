import { actionFamily, none, payload } from '@/core/store/actionFamily';
import type { EstimationBody, SubmitBody } from './api';
import type { ReasonCode, ReturnEstimation, ReturnInitiation, SubmittedReturn } from './records';
import type { Selection } from './selection';

export const INITIATE_RETURN = actionFamily('Initiate Return', {
  TRIGGER: payload<string>('Triggered'),
  STARTED: none,
  COMPLETED: payload<ReturnInitiation>(),
  FAILED: none,
});

export const SELECT_ITEMS = actionFamily('Select Items', { COMPLETED: payload<Selection>() });

export const SELECT_REASON = actionFamily('Select Reason', { COMPLETED: payload<ReasonCode>() });

export const SELECT_METHOD = actionFamily('Select Method', {
  COMPLETED: payload<{ returnWithQRCode: boolean }>(),
});

export const CALCULATE_ESTIMATION = actionFamily('Calculate estimation', {
  TRIGGER: payload<{ orderId: string; body: EstimationBody }>('Triggered'),
  STARTED: none,
  /** Undefined after a failure. */
  COMPLETED: payload<ReturnEstimation | undefined>(),
});

export const SUBMIT_RETURN = actionFamily('Submit Return', {
  TRIGGER: payload<{ orderId: string; body: SubmitBody }>('Triggered'),
  STARTED: none,
  /** Undefined after a refusal. */
  COMPLETED: payload<SubmittedReturn | undefined>(),
  /** The back end may have processed the request; only the response was lost. */
  UNANSWERED: none,
});
