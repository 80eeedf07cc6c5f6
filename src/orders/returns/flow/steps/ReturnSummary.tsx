/*
 * Shows the last step before submission: the chosen lines, the reason, the method and the amounts.
 * It joins the choices in the store with the details of the order, and on the press of the button
 * sends them off and opens the screen that waits for the answer.
 */
import { useDispatch, useSelector } from 'react-redux';
import { i18nService } from '@/core/i18n/i18nService';
import { OrderList } from '@/orders/returns/blocks/OrderList';
import { SUBMIT_RETURN } from '@/orders/returns/flow/actions';
import { automationId, StepButton } from '@/orders/returns/flow/frame/frameParts';
import { ReturnStep } from '@/orders/returns/flow/frame/ReturnStep';
import {
  getAuthLines,
  getEstimationCalculations,
  getIsEstimationCalculationLoading,
  getReturnDetails,
  getReturnMethod,
  getReturnReason,
  getReturnWithQRCode,
} from '@/orders/returns/flow/selectors';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { SummaryFinanceBlock } from './SummaryFinanceBlock';

export function ReturnSummary() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const initiation = useSelector(getReturnDetails);
  const isLoading = useSelector(getIsEstimationCalculationLoading);
  const estimation = useSelector(getEstimationCalculations);
  const returnAuthLines = useSelector(getAuthLines);
  const reason = useSelector(getReturnReason);
  const boxlessReturn = useSelector(getReturnWithQRCode);
  const method = useSelector(getReturnMethod);

  // A missing estimate alone doesn't hold the step back: after a failed one, loading has ended and
  // the member can still submit.
  if (isLoading || !initiation) {
    return (
      <ReturnStep step="returnSummary">
        <LoadingIndicator.Inline />
      </ReturnStep>
    );
  }

  // The stored choices hold only number and quantity, so name, image and price are looked up in
  // the order. If 2 of 4 units were chosen, the item keeps `returnableQty` 4 and gets `qty` 2.
  // Without a matching line, the item would hold nothing but `qty`.
  const items = returnAuthLines.map(({ seqNumber, qty }) => ({
    ...initiation.orderLines.find((line) => line.seqNumber === seqNumber),
    qty,
  }));

  const onReturnPress = () => {
    // The carrier's refusal is known only from the estimate, so that field is undefined if there
    // is none.
    const body = {
      boxlessReturn,
      returnLabelIntegrationCallFailed: estimation?.returnLabelIntegrationCallFailed,
      returnEligibleForLabel: initiation.showReturnShippingLabel,
      returnAuthLines,
    };
    dispatch(SUBMIT_RETURN.TRIGGER({ orderId: initiation.orderNumber, body }));
    // The saga checks after the request whether this screen is open, and leaves the unanswered
    // case and the reload to it if so.
    navigate(structuredScreens.main.orderDetails.initiateReturn.createdReturn);
  };

  // The count on the button is of lines, not units: 2 units of one line and 3 of another give 2.
  return (
    <ReturnStep step="returnSummary">
      <OrderList
        items={items}
        returnReason={reason}
        returnMethod={method}
        currencyIso={initiation.currency}
      />
      <SummaryFinanceBlock />
      <StepButton
        title={t('initiateReturn.returnSummary.return', { count: items.length })}
        onPress={withSingleTap(onReturnPress)}
        {...automationId('continueBtn')}
      />
    </ReturnStep>
  );
}
