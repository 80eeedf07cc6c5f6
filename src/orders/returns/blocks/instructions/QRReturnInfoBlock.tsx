import { getLinkEnv } from '@/app/member/links';
import { i18nService } from '@/core/i18n/i18nService';
import { PageLink, Paragraph } from '@/orders/returns/blocks/blockParts';
import { carrierPages } from '@/orders/returns/carrierPages';
import { calculateDeadline } from './calculateDeadline';
import { QRCode } from './QRCode';
import { INFO_TEXTS, StepItem, Steps, TrackingStep } from './stepParts';

const TEXTS = `${INFO_TEXTS}.qr`;

interface QRReturnInfoBlockProps {
  trackingNumber?: string;
  /** A path on the web shop. */
  qrLink: string;
  placementDate?: string;
}

export function QRReturnInfoBlock({
  trackingNumber,
  qrLink,
  placementDate,
}: QRReturnInfoBlockProps) {
  const { t } = i18nService.useTranslation();
  return (
    <Steps title={t(`${TEXTS}.information`)}>
      <StepItem icon="bring" title={t(`${TEXTS}.bringItems`)}>
        <Paragraph>{`${t(`${TEXTS}.bringItemsBy`)} ${calculateDeadline(placementDate)}`}</Paragraph>
        <PageLink address={carrierPages.storeLocator} isMarked>
          {t(`${TEXTS}.locateStore`)}
        </PageLink>
      </StepItem>
      <StepItem icon="scan" title={t(`${TEXTS}.returnQr`)}>
        <Paragraph>{t(`${TEXTS}.showQr`)}</Paragraph>
        <QRCode address={`${getLinkEnv()}${qrLink}`} name={t(`${TEXTS}.returnQr`)} />
      </StepItem>
      <TrackingStep block="qr" trackingNumber={trackingNumber} />
    </Steps>
  );
}
