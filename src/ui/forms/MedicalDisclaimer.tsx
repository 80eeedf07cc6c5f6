/*
 * Shows an icon and one sentence with a recommended daily-style amount of fluid, in ounces or
 * liters, joined from translated fragments. It holds no state: the unit system and the short or
 * long ending come from the props.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

interface MedicalDisclaimerProps {
  /** The member's unit system. */
  isImperial: boolean;
  /** The short form for the home screen's tile. */
  isHomePage?: boolean;
}

const Row = styled.View`
  flex-direction: row;
  margin: 16px 14px 0 0;
`;

/**
 * Shrinking lets a long translation wrap beside the icon instead of running past the edge of the
 * row.
 */
const Note = styled(Text).attrs({
  weight: 'regular',
  size: 'xSmall',
  lineHeight: 'xlSmall',
  color: 'darkOrange',
})`
  flex-shrink: 1;
  margin-left: 10px;
`;

export function MedicalDisclaimer({ isImperial, isHomePage = false }: MedicalDisclaimerProps) {
  const { t } = i18nService.useTranslation();
  // The fragments are joined in this fixed order with single spaces. The two amounts are the same
  // quantity, since 64 US fluid ounces are about 1.89 liters, so change both together. A caller
  // that hides the disclaimer at the recommended amount, as `EditModal` does with
  // `disclaimerValue`, passes that amount separately.
  const text = [
    t('trackers.hydration.weRecommend'),
    isImperial ? `64 ${t('trackers.hydration.ounces')}` : `1.89 ${t('trackers.hydration.liters')}`,
    t('trackers.hydration.talkWith'),
    t(isHomePage ? 'trackers.hydration.prov' : 'trackers.hydration.provider'),
  ].join(' ');
  return (
    <Row>
      <Icon name="InfoBold" size={14} color={colors.darkOrange} accessible={false} />
      <Note {...accessibilityProdOrQA({ testId: testIDs.waterTracker.medicalDisclaimer })}>
        {text}
      </Note>
    </Row>
  );
}
