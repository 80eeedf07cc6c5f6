import { View } from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { CardBrand } from '@/orders/body/CardBrand';
import { PanelSection, Paragraph } from '@/orders/returns/blocks/blockParts';
import { capitalize } from '@/ui/format/texts';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Spacing } from '@/ui/theme/spacing';
import { RefundTitle } from './refundParts';

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.Four}px;
`;

const CardText = styled(Paragraph)`
  flex: 1;
`;

function addSpaces(number: string): string {
  return number
    .replace(/[^\d*A-Z]/g, '')
    .replace(/.{4}/g, '$& ')
    .trimEnd();
}

interface CardProps {
  brand?: string;
  cardNumber?: string;
  padsShortNumber: boolean;
}

/** The card to which a refund goes. */
export function Card({ brand = '', cardNumber = '', padsShortNumber }: CardProps) {
  const { t } = i18nService.useTranslation();
  const isPadded = padsShortNumber && cardNumber.length > 0 && cardNumber.length < 5;
  const number = isPadded ? `**** **** **** ${cardNumber}` : addSpaces(cardNumber);
  const spoken = t('returnDetails.card.lastDigitsAccessibility', {
    brand,
    number: [...cardNumber].join(),
  });
  return (
    <PanelSection>
      <RefundTitle of="card" />
      <Row>
        <View
          {...accessibilityProdOrQA(
            { testId: `${testIDs.orderReturn.cardBrand}${brand.toLowerCase()}` },
            { 'aria-hidden': true },
          )}
        >
          <CardBrand brand={brand} />
        </View>
        <CardText
          {...accessibilityProdOrQA(
            { testId: testIDs.orderReturn.cardNumber },
            { accessibilityLabel: spoken },
          )}
        >
          {`${capitalize(brand)} ${number}`.trim()}
        </CardText>
      </Row>
    </PanelSection>
  );
}
