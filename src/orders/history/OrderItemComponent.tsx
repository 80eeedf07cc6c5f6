import { memo } from 'react';
import styled from 'styled-components/native';
import type { OrderListEntry } from '@/app/member/profile/orderRecords';
import { withMembership } from '@/app/member/profile/withMembership';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService, type Translation } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { ORDER_TYPE } from '@/orders/status/orderStatuses';
import { currencyFormatters } from '@/ui/format/currencyFormatters';
import { Icon } from '@/ui/icons/Icon';
import { ListRow } from '@/ui/lists/ListRow';
import { screens } from '@/ui/navigation/screens';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { SmallBodyText, TextH3, TextH4 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { OrderListType } from './listParts';
import { OrderRowStatus, ReturnRowStatus, statusNameOf } from './RowStatus';

const { orderDetails, returnOrder } = structuredScreens.main;

const CHEVRON_SIZE = 24;

const Container = styled.View<{ $isLast: boolean }>`
  margin: 0 ${({ theme }) => theme.spacer}px;
  border-bottom-width: ${({ $isLast }) => ($isLast ? 0 : 1)}px;
  border-bottom-color: ${({ theme }) => theme.colors.primaryBorder};
`;

const Content = styled.View`
  padding: ${({ theme }) => theme.spacer}px 0;
`;

const Summary = styled.View`
  flex-direction: row;
`;

const Line = styled.View`
  flex: 1;
  flex-direction: row;
  column-gap: ${({ theme }) => theme.spacer / 2}px;
`;

const Heading = styled(TextH3)`
  flex: 1;
`;

const Detail = styled(SmallBodyText).attrs({ weight: 'regular', color: 'textGray' })``;

/** The item count wraps below the order number if both don't fit on one line. */
const Details = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  justify-content: space-between;
  column-gap: ${({ theme }) => theme.spacer / 2}px;
`;

const OrderLine = styled(Detail)`
  flex-shrink: 1;
`;

const Count = styled(Detail)`
  margin-right: ${CHEVRON_SIZE}px;
`;

/** "Order #700100200  ·  Auralis" */
function orderLineOf(order: OrderListEntry, isReturn: boolean, { t, tDynamic }: Translation) {
  const { orderNumber, orderType = '' } = order;
  const label = t('orders.order');
  // The Spanish label ends in a word, not in "#": it needs a space before the number.
  const gap = isReturn || !label.endsWith('#') ? ' ' : '';
  const number = `${label}${gap}${orderNumber}`;
  if (!Object.hasOwn(ORDER_TYPE, orderType)) return number;
  return `${number}  ·  ${tDynamic('orders.orderType', orderType)}`;
}

interface OrderItemComponentProps {
  order: OrderListEntry;
  type: OrderListType;
  isLast: boolean;
}

/** An order or a return in its list; a press opens its details. */
export const OrderItemComponent = memo(function OrderItemComponent({
  order,
  type,
  isLast,
}: OrderItemComponentProps) {
  const translation = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const { orderNumber, returnAuthorizationNumber, refundType, itemCount } = order;
  const isReturn = type === OrderListType.returns;
  const amount = order.refundCreditCardAmount || order.orderTotal || 0;

  const open = withSingleTap(() => {
    tealium.trackEvent(
      'orders_click',
      withMembership({
        transaction_status: statusNameOf(order) ?? '',
        screen_name: screens.OrdersScreen,
        transaction_no: isReturn ? returnAuthorizationNumber : orderNumber,
        transaction_type: isReturn ? 'Return' : 'Order',
      }),
    );
    if (isReturn) navigate(returnOrder.root, { returnAuthorizationNumber, refundType });
    else navigate(orderDetails.main, { orderId: orderNumber });
  });

  return (
    <Container $isLast={isLast}>
      <ListRow
        white
        noUnderline
        alignToScreen
        onPress={open}
        {...unspokenTestProps(testIDs.orderItem)}
      >
        <Content>
          <Summary>
            <Line>
              <Heading {...unspokenTestProps(isReturn ? testIDs.orderRMA : testIDs.orderDate)}>
                {isReturn
                  ? returnAuthorizationNumber
                  : timeProcessing.formatTimeByOffset(order.orderPlacedDate, 'MMMM D, yyyy')}
              </Heading>
              <TextH4 {...unspokenTestProps(testIDs.orderTotal)}>
                {currencyFormatters.formatCurrency(amount, order.currencyCode)}
              </TextH4>
            </Line>
            <Icon name="Chevron-Right" size={CHEVRON_SIZE} color={colors.lightGrey} />
          </Summary>
          <Details>
            <OrderLine {...unspokenTestProps(testIDs.orderNumber)}>
              {orderLineOf(order, isReturn, translation)}
            </OrderLine>
            {itemCount !== undefined && (
              <Count {...unspokenTestProps(testIDs.orderItem)}>
                {translation.t('orders.itemQty', { count: itemCount })}
              </Count>
            )}
          </Details>
          {isReturn ? <ReturnRowStatus order={order} /> : <OrderRowStatus order={order} />}
        </Content>
      </ListRow>
    </Container>
  );
});
