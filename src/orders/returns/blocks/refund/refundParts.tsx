import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { SpreadRow } from '@/orders/body/bodyParts';
import { Title } from '@/orders/returns/blocks/blockParts';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA, unspokenTestProps } from '@/ui/testIDs/testProps';
import { CaptionText, SmallBodyText } from '@/ui/text/textVariants';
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

const SpacedTitle = styled(Title)`
  margin-bottom: ${Spacing.Two}px;
`;

export function SectionTitle({ of }: { of: keyof typeof titles }) {
  const { t } = i18nService.useTranslation();
  const [text, spoken, testId] = titles[of];
  return (
    <SpacedTitle {...accessibilityProdOrQA({ testId }, { accessibilityLabel: t(spoken) })}>
      {t(text)}
    </SpacedTitle>
  );
}

const Row = styled(SpreadRow)<{ $isTotal: boolean }>`
  align-items: flex-start;
  margin-top: ${({ $isTotal }) => ($isTotal ? Spacing.Two : 0)}px;
`;

const Labels = styled.View`
  flex: 1;
`;

interface RefundRowProps {
  label: string;
  remark?: string;
  amount: string;
  amountId: string;
  isTotal?: boolean;
}

export function RefundRow({ label, remark, amount, amountId, isTotal = false }: RefundRowProps) {
  const weight = isTotal ? 'semiBold' : 'regular';
  return (
    <Row
      $isTotal={isTotal}
      {...accessibilityProdOrQA(
        { testId: `${amountId}-row`, accessible: false },
        { accessible: true },
      )}
    >
      <Labels>
        <SmallBodyText weight={weight}>{label}</SmallBodyText>
        {remark ? <CaptionText weight="regular">{remark}</CaptionText> : null}
      </Labels>
      <SmallBodyText weight={weight} {...unspokenTestProps(amountId)}>
        {amount}
      </SmallBodyText>
    </Row>
  );
}
