import { View } from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { Paragraph } from '@/orders/returns/blocks/blockParts';
import { SmallBodyText } from '@/ui/text/textVariants';
import { Spacing } from '@/ui/theme/spacing';
import { calculateDeadline } from './calculateDeadline';
import { NumberLine } from './NumberLine';
import { INFO_TEXTS, StepItem, Steps } from './stepParts';

const TEXTS = `${INFO_TEXTS}.noLabel`;

const ShipTo = styled.View`
  gap: ${Spacing.One}px;
`;

interface NoLabelInfoBlockProps {
  orderNumber?: string;
  returnNumber?: string;
  address: string;
  placementDate?: string;
}

export function NoLabelInfoBlock({
  orderNumber,
  returnNumber,
  address,
  placementDate,
}: NoLabelInfoBlockProps) {
  const { t } = i18nService.useTranslation();
  const deadline = calculateDeadline(placementDate);
  return (
    <Steps title={t(`${TEXTS}.prepare`)}>
      <StepItem icon="pack" title={t(`${TEXTS}.packItems`)}>
        <Paragraph>
          <SmallBodyText>{t(`${TEXTS}.whenPossible`)}</SmallBodyText>
          {t(`${TEXTS}.packItemsInBox`)}
        </Paragraph>
      </StepItem>
      <StepItem icon="write" title={t(`${TEXTS}.writeRma`)}>
        <Paragraph>{t(`${TEXTS}.usuallyHelpful`)}</Paragraph>
        <View>
          <NumberLine kind="orderNumber" number={orderNumber} />
          <NumberLine kind="rmaNumber" number={returnNumber} />
        </View>
      </StepItem>
      <StepItem icon="ship" title={t(`${TEXTS}.return`, { deadline })}>
        <Paragraph>
          {t(`${TEXTS}.returnBy`)} <SmallBodyText>{deadline}</SmallBodyText>
          {t(`${TEXTS}.postageFees`)}
        </Paragraph>
        <ShipTo accessible>
          <SmallBodyText>{t(`${TEXTS}.shipTo`)}</SmallBodyText>
          <Paragraph>{address}</Paragraph>
        </ShipTo>
      </StepItem>
      <StepItem icon="track" title={t(`${TEXTS}.trackStatus`)}>
        <Paragraph>{t(`${TEXTS}.willUpdate`)}</Paragraph>
      </StepItem>
    </Steps>
  );
}
