/*
 * Shows the amount that counts for rewards, the reward itself and the percentage behind it. The
 * figures come from the order as they are; nothing is calculated from the percentage here.
 */
import { i18nService } from '@/core/i18n/i18nService';
import { currencyFormatters } from '@/ui/format/currencyFormatters';
import { formatPercentage } from '@/ui/format/numbers';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { AmountRow, BlockTitle, Detail, OutlinedBlock, Remark } from './bodyParts';
import { GradientAmount } from './GradientAmount';
import type { OrderBody } from './orderBody';

/**
 * The breakdown can't be null here, so the caller has to check it first, as
 * `OrderDetailsComponent` does.
 */
interface RewardsProps {
  rewards: NonNullable<OrderBody['rewardsBreakdown']>;
  currency?: string;
  /** True if the order is still to be placed. */
  isEstimate: boolean;
}

export function Rewards({ rewards, currency, isEstimate }: RewardsProps) {
  const { t } = i18nService.useTranslation();
  const { formatCurrency } = currencyFormatters;
  // A missing amount is shown as zero. The percentage has no default and goes to its formatter as
  // it is.
  const { rewardsBasis = 0, rewardsEarned = 0, percentage } = rewards;
  // `isEstimate` changes the words only, not the amounts. The plus sign and the amount are joined
  // in one template, because `GradientAmount` takes a single string.
  return (
    <OutlinedBlock
      {...accessibilityProdOrQA({ testId: testIDs.auralisRewardsData }, { accessible: true })}
    >
      <BlockTitle>{t(`orderDetails.rewards.${isEstimate ? 'estRewards' : 'summary'}`)}</BlockTitle>
      <AmountRow label={t('orderDetails.rewards.eligible')}>
        <Detail {...accessibilityProdOrQA({ testId: testIDs.auralisOrderEligibleForRewards })}>
          {formatCurrency(rewardsBasis, currency)}
        </Detail>
      </AmountRow>
      <AmountRow label={t(`orderDetails.rewards.${isEstimate ? 'earning' : 'earned'}`)}>
        <GradientAmount>{`+${formatCurrency(rewardsEarned, currency)}`}</GradientAmount>
      </AmountRow>
      <Remark>
        {t('orderDetails.rewards.towardsNextOrder', { percentage: formatPercentage(percentage) })}
      </Remark>
    </OutlinedBlock>
  );
}
