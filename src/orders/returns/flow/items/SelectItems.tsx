import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { CALCULATE_ESTIMATION, SELECT_ITEMS } from '@/orders/returns/flow/actions';
import { BlueText } from '@/orders/returns/flow/frame/frameParts';
import { ReturnStep } from '@/orders/returns/flow/frame/ReturnStep';
import { UPSErrorModal } from '@/orders/returns/flow/frame/UPSErrorModal';
import type { ReturnEstimation, ReturnInitiation } from '@/orders/returns/flow/records';
import { selectedLines } from '@/orders/returns/flow/selection';
import {
  getEstimationCalculations,
  getIsEstimationCalculationLoading,
  getIsInitiateReturnLoading,
  getReturnDetails,
} from '@/orders/returns/flow/selectors';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { SmallButton } from '@/ui/buttons/SmallButton';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { Spacing } from '@/ui/theme/spacing';
import { automationId } from './itemParts';
import { OtherItems } from './OtherItems';
import { ReturnableItem } from './ReturnableItem';
import { ReturnSummary } from './ReturnSummary';
import { SortNonReturnable } from './SortNonReturnable';
import { useSelection } from './useSelection';

const SelectAllButton = styled(SmallButton)`
  align-self: flex-start;
`;

const DisabledButton = styled(GenericButton).attrs({ disabled: true, height: 53 })`
  margin-top: ${Spacing.Six}px;
  opacity: 0.32;
`;

export function SelectItems() {
  const isLoading = useSelector(getIsInitiateReturnLoading);
  const initiation = useSelector(getReturnDetails);
  if (initiation && !isLoading) return <ItemsOfOrder initiation={initiation} />;
  return (
    <ReturnStep step="selectItem">
      <LoadingIndicator.Grow />
    </ReturnStep>
  );
}

/** Of its own, so that a choice doesn't outlive the lines from which it was made. */
function ItemsOfOrder({ initiation }: { initiation: ReturnInitiation }) {
  const { orderNumber, orderLines, nonReturnableOrderLines, showReturnShippingLabel } = initiation;
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation(true);
  const isFocused = useIsFocused();
  const estimation = useSelector(getEstimationCalculations);
  const isEstimating = useSelector(getIsEstimationCalculationLoading);
  const [isLabelErrorShown, setIsLabelErrorShown] = useState(false);
  // What was sent for the estimate is what will be returned, so the screen must not show another choice meanwhile.
  const { selection, choiceOf, change, isAnySelected, isAllSelected, itemsQty, totalPrice } =
    useSelection(orderLines, isEstimating);

  const otherItems = [...nonReturnableOrderLines];
  SortNonReturnable(otherItems);

  const askForEstimate = () => {
    if (!isFocused) return;
    dispatch(SELECT_ITEMS.COMPLETED(selection));
    const body = {
      returnEligibleForLabel: showReturnShippingLabel,
      returnAuthLines: selectedLines(selection),
    };
    dispatch(CALCULATE_ESTIMATION.TRIGGER({ orderId: orderNumber, body }));
  };

  const openReasons = () =>
    navigate(structuredScreens.main.orderDetails.initiateReturn.selectReason);

  const onEstimate = useLatestHandler(({ returnLabelIntegrationCallFailed }: ReturnEstimation) => {
    if (!isAnySelected || !isFocused) return;
    if (returnLabelIntegrationCallFailed) setIsLabelErrorShown(true);
    else openReasons();
  });
  useEffect(() => {
    if (estimation) onEstimate(estimation);
  }, [estimation]);

  return (
    <ReturnStep
      step="selectItem"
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
        <BlueText>
          {t(`initiateReturn.selectItem.${isAllSelected ? 'clearAll' : 'selectAll'}`)}
        </BlueText>
      </SelectAllButton>
      {orderLines.map((line) => {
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
