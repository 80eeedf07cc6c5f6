/*
 * Combines the answer to the submission with the member's choices, both from the store, into one
 * refund for `FinanceBlock`.
 */
import { useSelector } from 'react-redux';
import { FinanceBlock } from '@/orders/returns/blocks/FinanceBlock';
import { submittedRefund } from '@/orders/returns/blocks/refund/refunds';
import { getReturnChoices, getSubmitReturn } from '@/orders/returns/flow/selectors';

/** The refund of the return that has just been submitted. */
export function SubmitFinanceBlock() {
  // Without an answer in the store, the block renders nothing.
  const submitted = useSelector(getSubmitReturn);
  const choices = useSelector(getReturnChoices);
  if (!submitted) return null;
  return <FinanceBlock refund={submittedRefund(submitted, choices)} />;
}
