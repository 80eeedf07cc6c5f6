import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { Paragraph, readAsOne } from '@/orders/returns/blocks/blockParts';
import { getOrderStatusIcon } from '@/orders/status/orderStatuses';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Spacing } from '@/ui/theme/spacing';
import type { DisplayStatus } from './statusMapper';

const TEXTS = 'returnDetails.headerTile';

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.One}px;
`;

export function StatusIcon({ status }: { status: DisplayStatus }) {
  const { t } = i18nService.useTranslation();
  if (!status) return null;
  const { statusIcon, statusText } = testIDs.orderReturn;
  const name = t(`${TEXTS}.orderStatusName.${status}`);
  return (
    <Row {...readAsOne(statusText, t(`${TEXTS}.returnStatusAccessibility`, { status: name }))}>
      <Icon name={getOrderStatusIcon(status) ?? undefined} testID={statusIcon} />
      <Paragraph {...unspokenTestProps(statusText)}>{name}</Paragraph>
    </Row>
  );
}
