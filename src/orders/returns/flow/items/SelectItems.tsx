/*
 * Runs the step in which the member chooses what to send back. Opening it requests the returnable
 * lines, and until they arrive it shows a loading indicator or a failure with a retry. Continue
 * stores the selection and asks for an estimate of it; the arrival of that estimate, not the
 * press, opens the next step or the dialog about the missing label. An answer is ignored if the
 * member has meanwhile moved on, unticked everything or opened the question whether to cancel.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getOrderDetails } from '@/app/member/profile/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { CALCULATE_ESTIMATION, INITIATE_RETURN, SELECT_ITEMS } from '@/orders/returns/flow/actions';
import { automationId, StepButton } from '@/orders/returns/flow/frame/frameParts';
import { ReturnStep } from '@/orders/returns/flow/frame/ReturnStep';
import { UPSErrorModal } from '@/orders/returns/flow/frame/UPSErrorModal';
import { WordButton } from '@/orders/returns/flow/frame/WordButton';
import type { ReturnEstimation } from '@/orders/returns/flow/records';
import { selectedLines } from '@/orders/returns/flow/selection';
import {
  getEstimationCalculations,
  getHasInitiationFailed,
  getIsEstimationCalculationLoading,
  getReturnDetails,
} from '@/orders/returns/flow/selectors';
import { useSinceOpening } from '@/orders/returns/useSinceOpening';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { GROW_MARGIN_TOP, LoadingIndicator } from '@/ui/loading/LoadingIndicator';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { Spacing } from '@/ui/theme/spacing';
import { OtherItems } from './OtherItems';
import { ReturnableItem } from './ReturnableItem';
import { ReturnSummary } from './ReturnSummary';
import { SortNonReturnable } from './SortNonReturnable';
import { useSelection } from './useSelection';

const SelectAllButton = styled(WordButton)`
  align-self: flex-start;
`;

/**
 * Takes the place of the summary's button while nothing is selected; it has no handler and only
 * says what to do.
 */
const DisabledButton = styled(StepButton).attrs({ disabled: true })`
  margin-top: ${Spacing.Six}px;
  opacity: 0.32;
`;

const Failure = styled(NotLoaded)`
  margin-top: ${GROW_MARGIN_TOP}px;
`;

/** Loads the lines from which the member chooses. `initiation` is undefined until they have loaded. */
function useInitiation() {
  const dispatch = useDispatch();
  const orderNumber = useSelector(getOrderDetails)?.orderNumber;
  const initiation = useSinceOpening(useSelector(getReturnDetails));
  const hasFailed = useSelector(getHasInitiationFailed);

  const load = useLatestHandler(() => {
    // Without an opened order there is no number to ask with, so nothing is sent.
    if (orderNumber) dispatch(INITIATE_RETURN.TRIGGER(orderNumber));
  });
  // Runs once per opening. Later calls come only from the retry button.
  useEffect(() => load(), []);

  return { initiation, hasFailed, load };
}

export function SelectItems() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation(true);
  const isFocused = useIsFocused();
  const { initiation, hasFailed, load } = useInitiation();
  const estimation = useSelector(getEstimationCalculations);
  const isEstimating = useSelector(getIsEstimationCalculationLoading);
  const [isLabelErrorShown, setIsLabelErrorShown] = useState(false);
  // A ref, because the value is needed only when an estimate arrives: nothing on screen depends on
  // it, and it takes effect without waiting for a render.
  const isAskedToCancel = useRef(false);
  // Locked while the estimate loads: the lines sent for it are those that will be returned.
  const { newest, choiceOf, change, isAnySelected, isAllSelected, itemsQty, totalPrice } =
    useSelection(initiation?.orderLines ?? [], isEstimating);

  // Reached in two ways: directly from an estimate with a label, or through the dialog when the
  // member continues without one.
  const openReasons = () =>
    navigate(structuredScreens.main.orderDetails.initiateReturn.selectReason);

  const onEstimate = useLatestHandler(({ returnLabelIntegrationCallFailed }: ReturnEstimation) => {
    // Opening the next step or a dialog now would close the confirmation dialog for cancelling, and the member may be
    // about to leave.
    if (!isAnySelected || !isFocused || isAskedToCancel.current) return;
    if (returnLabelIntegrationCallFailed) setIsLabelErrorShown(true);
    else openReasons();
  });
  // Reacts to a change of the estimate alone. With the focus or the selection among the
  // dependencies, coming back to this screen or ticking a line would let an old estimate lead on
  // again.
  useEffect(() => {
    if (estimation) onEstimate(estimation);
  }, [estimation]);

  // Stands below all hooks, since React needs the same hooks to run in every render, with or
  // without the lines.
  if (!initiation) {
    return (
      <ReturnStep step="selectItem">
        {hasFailed ? <Failure onRetry={() => load()} /> : <LoadingIndicator.Grow />}
      </ReturnStep>
    );
  }

  const { orderNumber, orderLines, nonReturnableOrderLines, showReturnShippingLabel } = initiation;
  // A copy, because the sorting works in place and the array itself belongs to the loaded details.
  const otherItems = [...nonReturnableOrderLines];
  SortNonReturnable(otherItems);

  const askForEstimate = () => {
    // Read from the ref instead of the last render: if a tick and Continue come before the next
    // drawing, the tick still counts.
    const selection = newest.current;
    const returnAuthLines = selectedLines(selection);
    // The rendered button can lag behind the selection, so unticking the last line and pressing
    // Continue at once gets this far with nothing to estimate.
    if (!isFocused || returnAuthLines.length === 0) return;
    // Stored from the same `selection` that the estimate is asked for, so that the later steps
    // work with exactly the estimated lines.
    dispatch(SELECT_ITEMS.COMPLETED(selection));
    const body = { returnEligibleForLabel: showReturnShippingLabel, returnAuthLines };
    dispatch(CALCULATE_ESTIMATION.TRIGGER({ orderId: orderNumber, body }));
  };

  return (
    <ReturnStep
      step="selectItem"
      onCancelQuestion={(isOpen) => {
        // Set on closing as well as on opening, so that estimates lead on again once the member
        // has decided to stay.
        isAskedToCancel.current = isOpen;
      }}
      footer={
        isAnySelected && (
          <ReturnSummary
            itemsQty={itemsQty}
            totalPrice={totalPrice}
            handleContinue={askForEstimate}
            isLoading={isEstimating}
          />
        )
      }
    >
      <UPSErrorModal
        isShown={isLabelErrorShown}
        setIsShown={setIsLabelErrorShown}
        onContinue={openReasons}
      />
      <SelectAllButton
        onPress={() => change(orderLines, { isSelected: !isAllSelected })}
        {...automationId('selectAllBtn')}
      >
        {t(`initiateReturn.selectItem.${isAllSelected ? 'clearAll' : 'selectAll'}`)}
      </SelectAllButton>
      {orderLines.map((line) => {
        // The tick and the quantity are changed separately: each handler passes only the field it
        // changes, for this one line.
        const { isSelected, qty } = choiceOf(line);
        return (
          <ReturnableItem
            key={line.seqNumber}
            data={line}
            isSelected={isSelected}
            qty={qty}
            handleSelect={() => change([line], { isSelected: !isSelected })}
            changeQuantity={(chosen) => change([line], { qty: chosen })}
          />
        );
      })}
      {otherItems.length > 0 && <OtherItems items={otherItems} />}
      {!isAnySelected && (
        <DisabledButton
          title={t('initiateReturn.selectItem.selectToContinue')}
          {...automationId('selectItemsBtn')}
        />
      )}
    </ReturnStep>
  );
}
