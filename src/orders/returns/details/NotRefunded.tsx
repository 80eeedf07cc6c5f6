import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { Panel, PanelSection, Paragraph } from '@/orders/returns/blocks/blockParts';
import { RefundTitle } from '@/orders/returns/blocks/refund/refundParts';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Spacing } from '@/ui/theme/spacing';

const LastPanel = styled(Panel)`
  margin-bottom: ${Spacing.Fifteen}px;
`;

export function NotRefunded() {
  const { t } = i18nService.useTranslation();
  const text = t('returnDetails.returnNotRefunded');
  return (
    <LastPanel>
      <PanelSection>
        <RefundTitle of="refund" />
        <Paragraph
          {...accessibilityProdOrQA(
            { testId: testIDs.orderReturn.returnRefundEstimatedText },
            { accessibilityLabel: `${t('returnDetails.notRefundedAccessebility')}: ${text}` },
          )}
        >
          {text}
        </Paragraph>
      </PanelSection>
    </LastPanel>
  );
}
