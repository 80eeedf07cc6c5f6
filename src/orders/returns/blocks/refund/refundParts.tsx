import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { AmountRow } from '@/orders/body/bodyParts';
import { PanelTitle, readAsOne } from '@/orders/returns/blocks/blockParts';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Spacing } from '@/ui/theme/spacing';

export const FINANCE_TEXTS = 'initiateReturn.returnSummary.finance';

const titles = {
  refund: [
    `${FINANCE_TEXTS}.estimated`,
    `${FINANCE_TEXTS}.estimatedHeaderAccessibility`,
    testIDs.orderReturn.returnRefundEstimatedHeader,
  ],
  rewards: [
    `${FINANCE_TEXTS}.rewards`,
    `${FINANCE_TEXTS}.rewardsHeaderAccessibility`,
    testIDs.orderReturn.returnRewardsHeader,
  ],
  card: [
    'returnDetails.card.paymentMethod',
    'returnDetails.card.headerAccessibility',
    testIDs.orderReturn.returnPaymentMethodHeader,
  ],
} as const;

const SpacedTitle = styled(PanelTitle)`
  margin-bottom: ${Spacing.Two}px;
`;

export function RefundTitle({ of }: { of: keyof typeof titles }) {
  const { t } = i18nService.useTranslation();
  const [text, spoken, testId] = titles[of];
  return (
    <SpacedTitle {...accessibilityProdOrQA({ testId }, { accessibilityLabel: t(spoken) })}>
      {t(text)}
    </SpacedTitle>
  );
}

const Row = styled(AmountRow)`
  margin-top: ${({ isTotal }) => (isTotal ? Spacing.Two : 0)}px;
`;

interface RefundRowProps {
  label: string;
  remark?: string;
  amount: string;
  amountId: string;
  isTotal?: boolean;
}

export function RefundRow({ amount, ...row }: RefundRowProps) {
  return (
    <Row {...row} {...readAsOne(row.amountId)}>
      {amount}
    </Row>
  );
}
