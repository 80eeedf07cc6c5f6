import styled from 'styled-components/native';
import type { OrderRecord } from '@/app/member/profile/orderRecords';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { Detail, FilledBlock, SpreadRow } from '@/orders/body/bodyParts';
import { getOrderStatusIcon } from '@/orders/status/orderStatuses';
import { useOrderStatusText } from '@/orders/status/orderStatusTexts';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { SmallBodyText, TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { CancelEntry } from './CancelEntry';
import { isNarrowPhone } from './narrowPhone';
import { ReturnEntry } from './ReturnEntry';

/** No-break spaces keep the year on the day's line. On narrow phones, a long month may need a line of its own. */
const DATE = isNarrowPhone ? 'MMMM D,\u00a0yyyy' : 'MMMM\u00a0D,\u00a0yyyy';

const Card = styled(FilledBlock)`
  padding: ${Spacing.Five}px;
`;

const OrderRow = styled(SpreadRow)`
  align-items: flex-start;
  gap: ${Spacing.Two}px;
`;

/** Takes the width that the status leaves. */
const OrderDate = styled(TextH3).attrs({ color: 'darkGray' })`
  flex: 1;
`;

/** Has no letter spacing, or "On-Demand" would wrap in the middle on a narrow phone. */
const NumberLine = styled(Detail).attrs({ letterSpacing: 0 })``;

const StatusBlock = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.One}px;
`;

/** Breaks a long status into several lines: on one line, it would leave no room for the date beside it. */
function breakLongStatus(text: string) {
  return text.indexOf(' ') > 5 ? text.replaceAll(' ', '\n') : text;
}

function Status({ status }: { status?: string }) {
  const text = useOrderStatusText(status);
  const icon = getOrderStatusIcon(status);
  if (!text) return null;
  return (
    <StatusBlock>
      {icon && <Icon name={icon} size={24} color={colors.lightGrey} />}
      <SmallBodyText color="textGray" {...unspokenTestProps(testIDs.orderStatus)}>
        {breakLongStatus(text)}
      </SmallBodyText>
    </StatusBlock>
  );
}

/** The top card of an order, with the ways to cancel it and to send something back. */
export function HeaderComponent({ order }: { order: OrderRecord }) {
  const { t } = i18nService.useTranslation();
  const { orderNumber: number, orderType: type = '' } = order;
  const date = timeProcessing.formatTimeByOffset(order.orderDate, DATE);
  return (
    <Card>
      <OrderRow>
        <OrderDate {...unspokenTestProps(testIDs.orderDate)}>
          {t('orderDetails.header.orderDate')}
          {isNarrowPhone && date ? '\n' : ' '}
          {date || t('time.processing')}
        </OrderDate>
        <Status status={order.orderStatus} />
      </OrderRow>
      <NumberLine {...unspokenTestProps(testIDs.orderNumber)}>
        {t('orderDetails.header.orderNumber', { number, type })}
      </NumberLine>
      <CancelEntry order={order} />
      <ReturnEntry order={order} />
    </Card>
  );
}
