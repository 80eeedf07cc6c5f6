/*
 * Draws a close button and, beside it, the title as a heading. `OrderSheet` puts it on top of its
 * steps, and `QAScreen` shows it above a single step, so both look alike and can be found by the
 * same test ids.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { RowTitle } from './stepParts';

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.Four}px;
  padding: ${Spacing.Four}px ${Spacing.Four}px ${Spacing.Two}px;
`;

const ids = testIDs.reportProblem;

/**
 * Leaves the closing to `onClose`, because a sheet and a full screen close in different ways.
 */
export function SheetHeader({ title, onClose }: { title: string; onClose: () => void }) {
  const { t } = i18nService.useTranslation();
  return (
    <Row>
      <IconButton
        accessibilityLabel={t('common.close')}
        onPress={onClose}
        {...accessibilityProdOrQA({ testId: ids.crossCloseButton })}
      >
        <Icon useMaterialIcon name="close" size={24} color={colors.darkGray} />
      </IconButton>
      <RowTitle role="heading" {...accessibilityProdOrQA({ testId: ids.headerTitle })}>
        {title}
      </RowTitle>
    </Row>
  );
}
