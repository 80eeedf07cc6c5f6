import styled from 'styled-components/native';
import { getLinkEnv } from '@/app/member/links';
import { i18nService } from '@/core/i18n/i18nService';
import { PageLink, Paragraph } from '@/orders/returns/blocks/blockParts';
import { carrierPages } from '@/orders/returns/carrierPages';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { Spacing } from '@/ui/theme/spacing';
import { calculateDeadline } from './calculateDeadline';
import { INFO_TEXTS, StepItem, Steps, TrackingStep } from './stepParts';

const TEXTS = `${INFO_TEXTS}.qr`;

const Frame = styled.View`
  align-items: center;
  justify-content: center;
  width: ${Spacing.FortyTwo}px;
  height: ${Spacing.FortyTwo}px;
  margin-top: ${Spacing.Two}px;
  border: 1px solid ${colors.light20};
  border-radius: ${Radius.xs}px;
`;

const Code = styled.Image`
  width: ${Spacing.Forty}px;
  height: ${Spacing.Forty}px;
`;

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
        <Frame>
          <Code
            source={{ uri: `${getLinkEnv()}${qrLink}` }}
            // Few scanners read a white code on black.
            accessibilityIgnoresInvertColors
            accessible
            accessibilityLabel={t(`${TEXTS}.returnQr`)}
          />
        </Frame>
      </StepItem>
      <TrackingStep block="qr" trackingNumber={trackingNumber} />
    </Steps>
  );
}
