import { useSelector } from 'react-redux';
import { FinanceBlock } from '@/orders/returns/blocks/FinanceBlock';
import { estimatedRefund } from '@/orders/returns/blocks/refund/refunds';
import { getAuthLines, getReturnChoices } from '@/orders/returns/flow/selectors';

/** The refund of the return that is about to be submitted. */
export function SummaryFinanceBlock() {
  const { estimation, ...choices } = useSelector(getReturnChoices);
  const lines = useSelector(getAuthLines);
  if (!estimation) return null;
  return <FinanceBlock refund={estimatedRefund({ ...choices, estimation }, lines.length)} />;
}
