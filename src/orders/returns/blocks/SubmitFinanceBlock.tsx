import { useSelector } from 'react-redux';
import { submittedRefund } from '@/orders/returns/blocks/refund/refunds';
import {
  getEstimationCalculations,
  getReturnDetails,
  getReturnWithQRCode,
  getSubmitReturn,
} from '@/orders/returns/flow/selectors';
import { FinanceBlock } from './FinanceBlock';

/** The refund of the return that has just been submitted. */
export function SubmitFinanceBlock() {
  const submitted = useSelector(getSubmitReturn);
  const initiation = useSelector(getReturnDetails);
  const estimation = useSelector(getEstimationCalculations);
  const returnWithQRCode = useSelector(getReturnWithQRCode);
  if (!submitted) return null;
  const choices = { initiation, estimation, returnWithQRCode };
  return <FinanceBlock refund={submittedRefund(submitted, choices)} />;
}
