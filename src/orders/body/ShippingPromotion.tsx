/*
 * Tells the member what a shipping promotion is worth, in a sentence made of three translated
 * pieces with the value and the brand's wordmark set between them.
 */
import { i18nService } from '@/core/i18n/i18nService';
import { currencyFormatters } from '@/ui/format/currencyFormatters';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { BrandWordmark } from '@/ui/text/BrandWordmark';
import { SmallBodyText } from '@/ui/text/textVariants';
import { Detail, OutlinedBlock } from './bodyParts';
import {
  FREE_PROMOTION_CODE_VALUE,
  getPromotionCodeValue,
  type PromotionCode,
} from './promotionCodes';

export function ShippingPromotion({ code, currency }: { code: PromotionCode; currency?: string }) {
  const { t } = i18nService.useTranslation();
  const value = getPromotionCodeValue(code);
  // One value stands for free shipping, and selects both the wording and the word shown in place
  // of an amount.
  const isFree = value === FREE_PROMOTION_CODE_VALUE;
  // The start of three translation keys: free shipping gives `shippingIsFree1` to
  // `shippingIsFree3`, a price `shipping1` to `shipping3`. All three pieces must exist for both.
  const words = `orderDetails.shippingBlock.${isFree ? 'shippingIsFree' : 'shipping'}` as const;
  return (
    <OutlinedBlock {...accessibilityProdOrQA({ testId: testIDs.auralisShippingBlockData })}>
      <Detail {...accessibilityProdOrQA({ testId: testIDs.auralisShipping }, { accessible: true })}>
        {t(`${words}1`)}{' '}
        <SmallBodyText color="darkGray">
          {isFree ? t('common.free') : currencyFormatters.formatCurrency(value, currency)}
        </SmallBodyText>{' '}
        {t(`${words}2`)} <BrandWordmark /> {t(`${words}3`)}
      </Detail>
    </OutlinedBlock>
  );
}
