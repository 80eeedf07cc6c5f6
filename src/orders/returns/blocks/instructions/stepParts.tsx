import type { ReactNode } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import {
  ReturnStepDrawing,
  type ReturnStepDrawingProps,
} from '@/assets/drawings/ReturnStepDrawing';
import { i18nService } from '@/core/i18n/i18nService';
import { PageLink, PanelTitle, Paragraph } from '@/orders/returns/blocks/blockParts';
import { carrierPages } from '@/orders/returns/carrierPages';
import { SmallBodyText } from '@/ui/text/textVariants';
import { Spacing } from '@/ui/theme/spacing';

export const INFO_TEXTS = 'initiateReturn.createdReturn.infoBlock';

const Column = styled.View`
  margin: 0 ${Spacing.Two}px;
`;

const StepsTitle = styled(PanelTitle)`
  margin-bottom: ${Spacing.Four}px;
`;

const Step = styled.View`
  flex-direction: row;
  gap: ${Spacing.Four}px;
  margin-bottom: ${Spacing.Six}px;
`;

const Content = styled.View`
  flex: 1;
  gap: ${Spacing.Two}px;
`;

interface StepsProps {
  title: string;
  children: ReactNode;
}

export function Steps({ title, children }: StepsProps) {
  return (
    <Column>
      <StepsTitle>{title}</StepsTitle>
      {children}
    </Column>
  );
}

export function StepItem({
  icon,
  title,
  children,
}: StepsProps & { icon: ReturnStepDrawingProps['step'] }) {
  return (
    <Step>
      <ReturnStepDrawing step={icon} />
      <Content>
        <SmallBodyText>{title}</SmallBodyText>
        {children}
      </Content>
    </Step>
  );
}

interface TrackingStepProps {
  block: 'qr' | 'print';
  trackingNumber?: string;
}

/** The last step of a return with the carrier's QR code or label: tracking it. */
export function TrackingStep({ block, trackingNumber }: TrackingStepProps) {
  const { t } = i18nService.useTranslation();
  return (
    <StepItem icon="track" title={t(`${INFO_TEXTS}.${block}.trackStatus`)}>
      <Paragraph>{t(`${INFO_TEXTS}.${block}.willUpdate`)}</Paragraph>
      {trackingNumber ? (
        <View>
          <Paragraph>{t(`${INFO_TEXTS}.${block}.trackingNumber`)}</Paragraph>
          <PageLink address={carrierPages.tracking(trackingNumber)}>{trackingNumber}</PageLink>
        </View>
      ) : null}
    </StepItem>
  );
}
