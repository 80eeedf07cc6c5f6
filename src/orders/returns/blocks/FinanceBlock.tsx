/*
 * Lays out the amounts of a refund that arrives already calculated: they are formatted and placed
 * here, but nothing is added up. The subtotal and total rows are always there, while the rows
 * between them and the section on rewards depend on whether their amount is defined. The amounts
 * are all shown in `refund.currency`.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { Card } from '@/orders/returns/blocks/refund/Card';
import { FINANCE_TEXTS, RefundRow, RefundTitle } from '@/orders/returns/blocks/refund/refundParts';
import type { Refund } from '@/orders/returns/blocks/refund/refunds';
import { currencyFormatters } from '@/ui/format/currencyFormatters';
import { testIDs } from '@/ui/testIDs/testIDs';
import { Spacing } from '@/ui/theme/spacing';
import { Panel, PanelSection, Paragraph, Rule } from './blockParts';

const ids = testIDs.orderReturn;

const FinancePanel = styled(Panel)`
  margin-bottom: ${Spacing.Six}px;
`;

/** The money of a return: what is refunded, which rewards are lost, and the card that is credited. */
export function FinanceBlock({ refund }: { refund: Refund }) {
  const { t } = i18nService.useTranslation();
  // A missing amount becomes an empty text, so the subtotal and total rows keep their labels
  // without a figure. Zero is formatted like other amounts.
  const money = (amount?: number) =>
    amount === undefined ? '' : currencyFormatters.formatCurrency(amount, refund.currency);
  // Compares with `undefined` instead of testing for truth: a tax of 0 still gets its row, while a
  // missing one gives `false`, which React renders as nothing.
  const optionalRow = (amount: number | undefined, id: string, label: string, remark?: string) =>
    amount !== undefined && (
      <RefundRow label={label} remark={remark} amount={money(amount)} amountId={id} />
    );
  // `taxedIn` is matched both as a currency code and as a country code. Either picks the `gst`
  // label; other values, and a missing one, pick `tax`.
  const tax = refund.taxedIn === 'SGD' || refund.taxedIn === 'SG' ? 'gst' : 'tax';

  // The second rule belongs to the rewards, so that one rule stands between neighbouring sections
  // with or without them.
  return (
    <FinancePanel>
      <PanelSection>
        <RefundTitle of="refund" />
        <RefundRow
          label={t(`${FINANCE_TEXTS}.subtotal`, { count: refund.itemCount })}
          amount={money(refund.subtotal)}
          amountId={ids.returnRefundSubtotal}
        />
        {optionalRow(
          refund.discount,
          ids.returnRewardsAndPromotions,
          t(`${FINANCE_TEXTS}.promotions`),
        )}
        {optionalRow(refund.tax, ids.returnRefundTax, t(`${FINANCE_TEXTS}.${tax}`))}
        {optionalRow(refund.labelCost, ids.returnRefundShippingLabel, t(`${FINANCE_TEXTS}.label`))}
        {optionalRow(
          refund.deliveryCost,
          ids.returnRefundDeliveryCharge,
          t('orderDetails.summary.deliveryCharge'),
        )}
        {optionalRow(
          refund.creditsAmount,
          ids.returnRefundCreditsAmount,
          t(`${FINANCE_TEXTS}.bonapoints`),
          t(`${FINANCE_TEXTS}.sentCoach`),
        )}
        <RefundRow
          label={t(`${FINANCE_TEXTS}.totalEstimated`)}
          amount={money(refund.total)}
          amountId={ids.returnRefundTotal}
          isTotal
        />
      </PanelSection>
      <Rule />
      {refund.rewards !== undefined && (
        <>
          <PanelSection>
            <RefundTitle of="rewards" />
            <Paragraph>{t(`${FINANCE_TEXTS}.earnedRewards`)}</Paragraph>
            <RefundRow
              label={t(`${FINANCE_TEXTS}.fromTheseItems`)}
              amount={money(refund.rewards)}
              amountId={ids.rewardsTotal}
            />
          </PanelSection>
          <Rule />
        </>
      )}
      <Card
        brand={refund.cardTypeName}
        cardNumber={refund.cardNumber}
        padsShortNumber={refund.padsCardNumber}
      />
    </FinancePanel>
  );
}
