/*
 * Shows a card as its brand mark beside its number and expiry, in a row that a screen reader takes
 * as one element.
 */
import styled from 'styled-components/native';
import type { OrderCard } from '@/app/member/profile/orderRecords';
import { i18nService } from '@/core/i18n/i18nService';
import { Spacing } from '@/ui/theme/spacing';
import { Detail, Remark } from './bodyParts';
import { CardBrand } from './CardBrand';

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.Three}px;
`;

/**
 * Takes the width that the mark leaves, or all of it without a mark.
 */
const Column = styled.View`
  flex: 1;
`;

export function PaymentCard({ paymentCard }: { paymentCard: OrderCard }) {
  const { t } = i18nService.useTranslation();
  // The default keeps "undefined" out of the expiry. Without a month the whole expiry is left out.
  const { brand, creditCardNumber, expirationMonth, expirationYear = '' } = paymentCard;
  return (
    <Row accessible>
      <CardBrand brand={brand} />
      <Column>
        <Detail>{creditCardNumber}</Detail>
        {expirationMonth ? (
          <Remark>{`${t('orderDetails.expires')} ${expirationMonth}/${expirationYear}`}</Remark>
        ) : null}
      </Column>
    </Row>
  );
}
