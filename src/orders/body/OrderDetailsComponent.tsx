/*
 * Puts together the blocks below an order's items: shipping, payment, tax notice, summary, rewards
 * and promotion. Each block appears only if the order has the data for it, except the summary,
 * which is there for every order. The amounts come from `summaryRows`, and the flags in the props
 * decide which benefits are shown. The address list is requested here because `EditShippingButton`
 * reads it from the store.
 */
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import type { CurrentUser } from '@/app/member/profile/accountRecords';
import { getAutoShipDetails } from '@/app/member/profile/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { OnDemandOrderType } from '@/orders/status/orderStatuses';
import { AddressDetails } from '@/profile/shipping/AddressDetails';
import { ALABAMA, AlabamaTaxNotice } from '@/profile/shipping/AlabamaTaxNotice';
import { GET_SHIPPING_ADDRESSES } from '@/profile/shipping/actions';
import { useLoadAtEachVisit } from '@/ui/navigation/useLoadAtEachVisit';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Spacing } from '@/ui/theme/spacing';
import { BlockTitle, FilledBlock, Remark } from './bodyParts';
import { EditShippingButton } from './EditShippingButton';
import { OrderSummary } from './OrderSummary';
import type { OrderBody } from './orderBody';
import { PaymentCard } from './PaymentCard';
import { getPromotionCode } from './promotionCodes';
import { Rewards } from './Rewards';
import { ShippingPromotion } from './ShippingPromotion';
import { summaryRows } from './summaryRows';

/**
 * The gap lies between rendered blocks only, so a block that is left out leaves no hole.
 */
const Blocks = styled.View`
  gap: ${Spacing.Six}px;
`;

/** Cancels the notice's own margin. */
const NoticePlace = styled.View`
  margin: -${Spacing.Two}px;
`;

/**
 * Both records may be missing or null. Without an order nothing is rendered, and without a user
 * the market is undefined.
 */
interface OrderDetailsComponentProps {
  orderDetails?: OrderBody | null;
  currentUser?: CurrentUser | null;
  /** True for the next order of the membership. */
  auralis?: boolean;
  /** True if the order comes so long after the last one that the membership's benefits have ended. */
  isExpire?: boolean;
  /** Disables the button that edits the shipping address. */
  isLocked?: boolean;
}

/** The lower half of every view of an order: where it goes, how it is paid, what it costs and earns. */
export function OrderDetailsComponent({
  orderDetails: order,
  currentUser,
  auralis = false,
  isExpire = false,
  isLocked,
}: OrderDetailsComponentProps) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const template = useSelector(getAutoShipDetails);
  // `useCallback` keeps the function the same from one render to the next, so a render alone
  // doesn't hand the hook a new one.
  useLoadAtEachVisit(
    useCallback(() => {
      // No banner is passed, unlike in `EditShippingButton`, where the member asked for the list
      // by a press.
      dispatch(GET_SHIPPING_ADDRESSES.TRIGGER());
    }, [dispatch]),
  );
  // Must stay below the hooks, for React needs the same hooks in the same order at each render,
  // with or without an order.
  if (!order) return null;

  const { shipTo, creditCards, currency, rewardsBreakdown } = order;
  const market = currentUser?.marketCode;
  // Only the first card is shown. With an empty list it is undefined, and the payment block keeps
  // just its title.
  const card = creditCards?.[0];
  // Only the order that the auto-ship template names can have its address edited. The `auralis`
  // flag plays no part in this.
  const isNextOrder = template?.orderNumber === order.orderNumber;
  const promotion = getPromotionCode(order.orderPromotions);

  // An expired order loses both rewards and promotion, an on-demand order only the rewards. So an
  // on-demand order that hasn't expired can still show its promotion.
  return (
    <Blocks>
      {shipTo && (
        <FilledBlock {...accessibilityProdOrQA({ testId: testIDs.auralisShippingData })}>
          <BlockTitle>{t('orderDetails.shippedTo')}</BlockTitle>
          <AddressDetails address={shipTo} market={market} />
          {order.shippingDescription ? <Remark>{order.shippingDescription}</Remark> : null}
          {isNextOrder && <EditShippingButton isLocked={isLocked} />}
        </FilledBlock>
      )}
      {(shipTo || creditCards) && (
        <FilledBlock {...accessibilityProdOrQA({ testId: testIDs.auralisPaymentData })}>
          <BlockTitle>{t('orderDetails.billedTo')}</BlockTitle>
          {card && <PaymentCard paymentCard={card} />}
          {card?.address && <AddressDetails address={card.address} market={market} />}
        </FilledBlock>
      )}
      {shipTo?.stateProvince === ALABAMA && (
        <NoticePlace>
          <AlabamaTaxNotice />
        </NoticePlace>
      )}
      <OrderSummary rows={summaryRows(order, { market, auralis, isExpire })} currency={currency} />
      {!isExpire && rewardsBreakdown && order.orderType !== OnDemandOrderType && (
        <Rewards rewards={rewardsBreakdown} currency={currency} isEstimate={auralis} />
      )}
      {!isExpire && promotion && <ShippingPromotion code={promotion} currency={currency} />}
    </Blocks>
  );
}
