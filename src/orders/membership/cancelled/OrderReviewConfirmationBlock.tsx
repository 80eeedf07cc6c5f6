/*
 * Draws a bar with a reassuring line above a continue button, set off from the content by a border
 * at its top. It holds no state: the parent decides when it is shown and what the press does.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

const Frame = styled.View`
  gap: ${Spacing.Three}px;
  padding: ${Spacing.Three}px ${Spacing.Four}px ${Spacing.Four}px;
  border-top-width: 1px;
  border-top-color: ${colors.light20};
`;

const Reassurance = styled(SmallBodyText).attrs({ color: 'greenPea' })`
  text-align: center;
`;

const ids = testIDs.reinstateAuralis;

/**
 * `RenewAuralis` passes this as the footer, outside the scrolling part, so the button stays in
 * reach however long the order is.
 */
export function OrderReviewConfirmationBlock({ onContinuePress }: { onContinuePress: () => void }) {
  const { t } = i18nService.useTranslation();
  return (
    <Frame>
      <Reassurance {...unspokenTestProps(ids.reinstateMessage)}>
        {t('auralis.renewAuralis.canEdit')}
      </Reassurance>
      <GenericButton
        title={t('common.continue')}
        height={50}
        onPress={onContinuePress}
        {...unspokenTestProps(ids.continueReinstateButton)}
      />
    </Frame>
  );
}
