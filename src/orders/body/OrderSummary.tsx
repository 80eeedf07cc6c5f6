/*
 * Renders the rows that `summaryRows` made, in the order given, without calculating anything. The
 * name of a row selects its label, its test ID and whether it gets the look of a total. It is also
 * the React key, so a name may occur only once in `rows`.
 */
import { i18nService } from '@/core/i18n/i18nService';
import { currencyFormatters } from '@/ui/format/currencyFormatters';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { AmountRow, BlockTitle, FilledBlock } from './bodyParts';
import type { SummaryRow, SummaryRowName } from './summaryRows';

/**
 * The `Record` type demands an ID for each row name, so a new name won't compile until it is added
 * here. The three taxes share one ID.
 */
const rowIDs: Record<SummaryRowName, string> = {
  subtotal: testIDs.auralisOrderSubtotal,
  discount: testIDs.auralisOrderDiscounts,
  appliedRewards: testIDs.auralisOrderAppliedRewards,
  deliveryCharge: testIDs.auralisOrderDeliveryCharge,
  gst: testIDs.auralisOrderEstimatedTax,
  estimatedTax: testIDs.auralisOrderEstimatedTax,
  tax: testIDs.auralisOrderEstimatedTax,
  appliedBonapoints: testIDs.auralisOrderAppliedBonapoints,
  total: testIDs.auralisOrderTotal,
};

export function OrderSummary({ rows, currency }: { rows: SummaryRow[]; currency?: string }) {
  const { t } = i18nService.useTranslation();
  // Only the word "free" is translated. An amount of 0 goes to the currency formatter like other
  // numbers.
  return (
    <FilledBlock {...accessibilityProdOrQA({ testId: testIDs.auralisOrderSummary })}>
      <BlockTitle>{t('orderDetails.summary.orderSummary')}</BlockTitle>
      {rows.map(([name, amount]) => (
        <AmountRow
          key={name}
          label={t(`orderDetails.summary.${name}`)}
          isTotal={name === 'total'}
          {...accessibilityProdOrQA({ testId: rowIDs[name] }, { accessible: true })}
        >
          {amount === 'free'
            ? t('common.free')
            : currencyFormatters.formatCurrency(amount, currency)}
        </AmountRow>
      ))}
    </FilledBlock>
  );
}
