/*
 * Draws the status at the bottom of a row in the lists of orders and returns. Both exported
 * components get the status name from `statusNameOf`, then choose between `StatusLine`, which is
 * an icon with a text, and `PackageProgress`, which is a bar of three steps with a date. Returns
 * don't get the bar.
 */
import { View } from 'react-native';
import styled from 'styled-components/native';
import type { OrderListEntry } from '@/app/member/profile/orderRecords';
import { dayjs } from '@/core/dates/dayjs';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import {
  CANCELLED,
  COMPLETED,
  DELIVERED,
  getOrderStatusIcon,
  getOrderStatusName,
  getRetrunOrderStatusName,
  getReturnOrderStatusIcon,
  OrderStatus,
  SHIPPED,
} from '@/orders/status/orderStatuses';
import { useSpokenProgress } from '@/orders/status/orderStatusTexts';
import { StepProgressBar } from '@/orders/status/StepProgressBar';
import { DateText, StatusText, StatusTextWrapper } from '@/orders/status/trackingParts';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

/** How long after its delivery an order still shows the progress bar. */
const RECENT_DELIVERY_MS = 48 * 60 * 60 * 1000;

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: ${({ theme }) => theme.spacer / 2}px;
  margin-top: 12px;
`;

const LineText = styled(Text).attrs({ color: 'blackMineShaft' })`
  flex-shrink: 1;
`;

const STEPS = 'orderDetails.packageDetails.status';

/** Ends where the amount does, before the chevron. */
const Progress = styled.View`
  margin: 12px 25px 0 0;
`;

const Labels = styled(StatusTextWrapper)`
  margin-top: 6px;
`;

const ProgressDate = styled(DateText)`
  margin: 0;
`;

interface StatusProps {
  order: OrderListEntry;
}

/**
 * A known return status wins over the order's status. The result is falsy if neither is known, so
 * callers need a fallback.
 */
export function statusNameOf({ returnOrderStatus, orderStatus }: OrderListEntry) {
  return getRetrunOrderStatusName(returnOrderStatus) || getOrderStatusName(orderStatus);
}

/**
 * Looks at the first delivery alone, even if the order came in several.
 */
const deliveredDateOf = (order: OrderListEntry) => order.deliveryDetails?.[0]?.deliveredDate;

const shortDate = (date?: string) => timeProcessing.formatTimeByOffset(date, 'MMM D, YYYY');

/**
 * False for a missing date, and also for one that can't be parsed, since a comparison with NaN is
 * false. A date in the future counts as recent.
 */
function isRecent(date: string | undefined) {
  if (date === undefined) return false;
  // Parsed as UTC, whatever follows the seconds, as `formatTimeByOffset` does for the date on screen.
  const delivered = dayjs.utc(date.slice(0, 'YYYY-MM-DDTHH:mm:ss'.length));
  // At 08:00 UTC on March 12, '2026-03-10T08:30:00' is 47.5 hours old and recent.
  // '2026-03-10T07:30:00-0500' loses its offset, so it is 48.5 hours old and no longer recent.
  return Date.now() - delivered.valueOf() < RECENT_DELIVERY_MS;
}

function StatusLine({ order, text, date }: StatusProps & { text: string; date?: string }) {
  // Follows the same precedence as `statusNameOf`, so that icon and text describe the same status.
  const icon =
    getReturnOrderStatusIcon(order.returnOrderStatus) ?? getOrderStatusIcon(order.orderStatus);
  return (
    <Line>
      {icon && <Icon name={icon} size={24} color={colors.blackMineShaft} />}
      <LineText {...unspokenTestProps(testIDs.orderStatus)}>
        {date ? `${text}: ${shortDate(date)}` : text}
      </LineText>
    </Line>
  );
}

/**
 * Also takes orders whose status has no name: they stand at the first step, like one that was just
 * placed.
 */
function PackageProgress({ order }: StatusProps) {
  const { t } = i18nService.useTranslation();
  const name = statusNameOf(order);
  const isDelivered = name === DELIVERED;
  const stepOnTheWay = name === SHIPPED ? 2 : 1;
  const step = isDelivered ? 3 : stepOnTheWay;
  const spokenProgress = useSpokenProgress(step, order.orderStatus);
  // The last label is a promise until the delivery, then a fact. `as const` keeps the alignments
  // as literal types, which `textAlign` needs.
  const labels = [
    ['left', OrderStatus.Ordered],
    ['center', OrderStatus.Shipped],
    ['right', isDelivered ? OrderStatus.Delivered : OrderStatus.Arrives],
  ] as const;
  // The bar and its labels are one image with one spoken sentence; otherwise a screen reader would
  // meet the three labels without learning which step is reached. The date stays outside the
  // image, and falls back to the shipping date, then to a text.
  return (
    <Progress>
      <View role="img" aria-label={spokenProgress}>
        <StepProgressBar stepsAmount={3} currentStep={step} iconSize={25} />
        <Labels>
          {labels.map(([textAlign, label]) => (
            <StatusText key={label} size="xSmall" textAlign={textAlign}>
              {t(`${STEPS}.${label}`)}
            </StatusText>
          ))}
        </Labels>
      </View>
      <ProgressDate>
        {shortDate(deliveredDateOf(order) ?? order.orderShippedDate) ||
          t('orderHistory.processing')}
      </ProgressDate>
    </Progress>
  );
}

/** One line of text if the order is cancelled, completed, or delivered but not recently; otherwise a progress bar. */
export function OrderRowStatus({ order }: StatusProps) {
  const { t } = i18nService.useTranslation();
  const name = statusNameOf(order);
  const deliveredDate = deliveredDateOf(order);
  const line = (status: 'cancelled' | 'completed' | 'delivered', date?: string) => (
    <StatusLine order={order} text={t(`orderDetails.orderStatusName.${status}`)} date={date} />
  );
  // A cancelled order gets no date, and a completed one gets the date on which it was placed. A
  // delivered order without a delivery date isn't recent, so it reads just "Delivered".
  if (name === CANCELLED) return line('cancelled');
  if (name === COMPLETED) return line('completed', order.orderPlacedDate);
  if (name === DELIVERED && !isRecent(deliveredDate)) return line('delivered', deliveredDate);
  return <PackageProgress order={order} />;
}

/** Shows the order's status if the return's own status is unknown. */
export function ReturnRowStatus({ order }: StatusProps) {
  const { tDynamic } = i18nService.useTranslation();
  const { returnOrderStatus = '' } = order;
  const name = statusNameOf(order);
  if (!name) return null;
  // Return texts are looked up by the raw status in lower case, order texts by the status name. A
  // return that is 'weighed', which has no name, on an order that is 'open' therefore reads "In
  // Process".
  const text = getRetrunOrderStatusName(returnOrderStatus)
    ? tDynamic('returnHistory.returnStatusName', returnOrderStatus.toLowerCase())
    : tDynamic('orderDetails.orderStatusName', name.toLowerCase());
  return <StatusLine order={order} text={text} />;
}
