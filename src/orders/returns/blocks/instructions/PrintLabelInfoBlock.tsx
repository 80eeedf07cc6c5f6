import { useState } from 'react';
import styled from 'styled-components/native';
import { getLinkEnv } from '@/app/member/links';
import { i18nService } from '@/core/i18n/i18nService';
import { PageLink, Paragraph } from '@/orders/returns/blocks/blockParts';
import { carrierPages } from '@/orders/returns/carrierPages';
import { printing } from '@/platform/printing/printing';
import { Icon } from '@/ui/icons/Icon';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { Spacing } from '@/ui/theme/spacing';
import { FadingButton } from '@/ui/touch/FadingButton';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { calculateDeadline } from './calculateDeadline';
import { INFO_TEXTS, StepItem, Steps, TrackingStep } from './stepParts';

const TEXTS = `${INFO_TEXTS}.print`;

const FilledButton = styled(FadingButton)`
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  gap: ${Spacing.Two}px;
  max-width: 100%;
  margin-top: ${Spacing.Two}px;
  padding: ${Spacing.Three}px ${Spacing.Four}px;
  border-radius: ${Radius.s}px;
  background-color: ${colors.blueDenim};
`;

const ButtonText = styled(SmallBodyText).attrs({ color: 'white' })`
  flex-shrink: 1;
`;

function PrintLabelButton({ isBusy, onPress }: { isBusy: boolean; onPress: () => void }) {
  const { t } = i18nService.useTranslation();
  return (
    <FilledButton aria-busy={isBusy} disabled={isBusy} onPress={onPress}>
      {isBusy ? (
        <LoadingIndicator white size="small" />
      ) : (
        <Icon name="Print" size={20} color={colors.white} />
      )}
      <ButtonText>{t(`${TEXTS}.printLabel`)}</ButtonText>
    </FilledButton>
  );
}

interface PrintLabelInfoBlockProps {
  trackingNumber?: string;
  /** A path on the web shop. */
  labelLink: string;
  placementDate?: string;
}

export function PrintLabelInfoBlock({
  trackingNumber,
  labelLink,
  placementDate,
}: PrintLabelInfoBlockProps) {
  const { t } = i18nService.useTranslation();
  // The label is fetched first. A second tap would open a second print dialog over the first.
  const [isOpening, setIsOpening] = useState(false);
  const print = withSingleTap(async () => {
    setIsOpening(true);
    // A rejection mostly means that the member has closed the print dialog.
    await printing.print(`${getLinkEnv()}${labelLink}`).catch(() => {});
    setIsOpening(false);
  });
  return (
    <Steps title={t(`${TEXTS}.prepare`)}>
      <StepItem icon="print" title={t(`${TEXTS}.printLabel`)}>
        <Paragraph>{t(`${TEXTS}.downloadLabel`)}</Paragraph>
        <PrintLabelButton isBusy={isOpening} onPress={print} />
      </StepItem>
      <StepItem icon="pack" title={t(`${TEXTS}.boxItems`)}>
        <Paragraph>{t(`${TEXTS}.packItems`)}</Paragraph>
        <Paragraph>{`${t(`${TEXTS}.returnToPoint`)} ${calculateDeadline(placementDate)}`}</Paragraph>
        <PageLink address={carrierPages.dropOffLocator} isMarked>
          {t(`${TEXTS}.locatePoint`)}
        </PageLink>
      </StepItem>
      <TrackingStep block="print" trackingNumber={trackingNumber} />
    </Steps>
  );
}
