import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import type { OrderPackage, OrderRecord } from '@/app/member/profile/orderRecords';
import { getMarketCode } from '@/app/member/profile/selectors';
import { Market } from '@/core/configuration/Market';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { BlockTitle } from '@/orders/body/bodyParts';
import { UnderlinedText } from '@/orders/linkParts';
import { COMPLETED, IN_PROCESS } from '@/orders/status/orderStatuses';
import { type Step, useSpokenProgress } from '@/orders/status/orderStatusTexts';
import { StepProgressBar } from '@/orders/status/StepProgressBar';
import {
  DateText,
  ProgressBarWrapper,
  ShippingAddressIcon,
  StatusText,
  StatusTextWrapper,
  TrackingInfoWrapper,
  TrackingNumberPlaceholder,
  TrackingNumberText,
  TrackingTextInfoWrapper,
} from '@/orders/status/trackingParts';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { openPage } from '@/ui/leaveApp/openPage';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { shadows } from '@/ui/theme/shadows';
import { Spacing } from '@/ui/theme/spacing';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { ReportEntry } from './ReportEntry';

const TEXTS = 'orderDetails.packageDetails';

const TrackingInfoCellWrapper = styled.View`
  border-bottom-width: 1px;
  border-bottom-color: ${colors.cloudLight};
  background-color: ${colors.white};
`;

const PackageNumberText = styled(BlockTitle)<{ $isAlone: boolean }>`
  margin: ${Spacing.Four}px;
  margin-bottom: ${({ $isAlone }) => ($isAlone ? Spacing.Four : 0)}px;
`;

const Label = styled.View`
  flex-grow: 1;
  flex-direction: row;
`;

const NumberPlace = styled.View`
  max-width: 100%;
  margin-top: 3px;
`;

function stepOf({ deliveredDate, shippedDate }: Partial<OrderPackage>): Step {
  if (deliveredDate) return 3;
  return shippedDate ? 2 : 1;
}

function arrivalOf({ deliveredDate, rescheduledDate, scheduledDate }: Partial<OrderPackage>) {
  if (deliveredDate) return { label: 'Delivered', date: deliveredDate } as const;
  if (rescheduledDate) return { label: 'Rescheduled', date: rescheduledDate } as const;
  return { label: 'Arrives', date: scheduledDate } as const;
}

interface ProgressProps {
  parcel?: Partial<OrderPackage>;
  orderStatus?: string;
}

function Progress({ parcel = {}, orderStatus }: ProgressProps) {
  const { t } = i18nService.useTranslation();
  const step = stepOf(parcel);
  const { label, date } = arrivalOf(parcel);
  const spokenProgress = useSpokenProgress(step, orderStatus);
  return (
    <>
      <ProgressBarWrapper accessible role="img" aria-label={spokenProgress}>
        <StepProgressBar stepsAmount={3} currentStep={step} iconSize={28} />
        <StatusTextWrapper>
          <StatusText textAlign="left">{t(`${TEXTS}.status.Ordered`)}</StatusText>
          <StatusText textAlign="center">{t(`${TEXTS}.status.Shipped`)}</StatusText>
          <StatusText textAlign="right">{t(`${TEXTS}.status.${label}`)}</StatusText>
        </StatusTextWrapper>
      </ProgressBarWrapper>
      <DateText {...unspokenTestProps(testIDs.trackingInfo.trackingInfoDate)}>
        {timeProcessing.formatTimeByOffset(date, 'MMM D, YYYY') || t('time.processing')}
      </DateText>
    </>
  );
}

/** A tracking number without a URL is plain text. */
function Link({ link, text }: { link?: string; text?: string }) {
  if (!link || !text) return <SmallBodyText weight="regular">{text}</SmallBodyText>;
  return (
    <InlineButton role="link" onPress={withSingleTap(() => openPage(link))}>
      <UnderlinedText weight="regular">{text}</UnderlinedText>
    </InlineButton>
  );
}

interface OrderStatusProps {
  order: OrderRecord;
  /** Counted from 0; absent while the order has no packages. */
  packageIndex?: number;
}

/** Only the US shop tracks its packages and takes reports about them. */
function TrackingInfo({ order, packageIndex }: Required<OrderStatusProps>) {
  const { t } = i18nService.useTranslation();
  const isUS = useSelector(getMarketCode) === Market.US;
  const parcel = order.packages?.[packageIndex];
  return (
    <TrackingInfoWrapper>
      {isUS && <Progress parcel={parcel} orderStatus={order.orderStatus} />}
      <TrackingTextInfoWrapper>
        <Label>
          <ShippingAddressIcon />
          <TrackingNumberText>{t(`${TEXTS}.tracking`)}</TrackingNumberText>
        </Label>
        <NumberPlace>
          {order.orderStatus === IN_PROCESS ? (
            <TrackingNumberPlaceholder>
              {t(`${TEXTS}.trackingInfoUpdateMessage`)}
            </TrackingNumberPlaceholder>
          ) : (
            <Link text={parcel?.trackingNumber} link={isUS ? parcel?.trackingUrl : undefined} />
          )}
        </NumberPlace>
      </TrackingTextInfoWrapper>
      {isUS && parcel && <ReportEntry order={order} parcel={parcel} position={packageIndex + 1} />}
    </TrackingInfoWrapper>
  );
}

/** Which package this is, and how far it has come. */
export function OrderStatus({ order, packageIndex = 0 }: OrderStatusProps) {
  const { t } = i18nService.useTranslation();
  const amount = order.packages?.length ?? 0;
  const isCompleted = order.orderStatus === COMPLETED;
  if (isCompleted && amount <= 1) return null;
  return (
    <TrackingInfoCellWrapper style={shadows.subtle}>
      {amount > 1 && (
        <PackageNumberText $isAlone={isCompleted}>
          {t(`${TEXTS}.packageNumber`, { number: packageIndex + 1, amount })}
        </PackageNumberText>
      )}
      {!isCompleted && <TrackingInfo order={order} packageIndex={packageIndex} />}
    </TrackingInfoCellWrapper>
  );
}
