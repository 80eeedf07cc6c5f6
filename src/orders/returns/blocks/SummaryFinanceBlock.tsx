import { useSelector } from 'react-redux';
import { estimatedRefund } from '@/orders/returns/blocks/refund/refunds';
import {
  getAuthLines,
  getEstimationCalculations,
  getReturnDetails,
  getReturnWithQRCode,
} from '@/orders/returns/flow/selectors';
import { FinanceBlock } from './FinanceBlock';

/** The refund of the return that is about to be submitted. */
export function SummaryFinanceBlock() {
  const initiation = useSelector(getReturnDetails);
  const estimation = useSelector(getEstimationCalculations);
  const returnWithQRCode = useSelector(getReturnWithQRCode);
  const lines = useSelector(getAuthLines);
  if (!estimation) return null;
  const choices = { initiation, estimation, returnWithQRCode };
  return <FinanceBlock refund={estimatedRefund(choices, lines.length)} />;
}
