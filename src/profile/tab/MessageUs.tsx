/*
 * Draws a tappable row with an icon, three translated texts and a chevron, and leaves it to the
 * parent's `onPress` what a tap does. Its own styles take colors and spacing from imported
 * constants, not from the theme.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { Icon } from '@/ui/icons/Icon';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { CaptionText, SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { spacers } from '@/ui/theme/spacing';
import { Touchable } from '@/ui/touch/Touchable';

const MessageUsWrapper = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  column-gap: ${spacers.medium}px;
  padding: ${spacers.medium}px;
  border-top-width: 1px;
  border-color: ${colors.underline};
  background-color: ${colors.selago};
`;

/**
 * Overrides the centering of the row for this icon: it stays at the top, beside the first text,
 * while the chevron remains in the middle.
 */
const MessageIcon = styled(Icon)`
  align-self: flex-start;
`;

/**
 * Takes the width left between icon and chevron, so long translations wrap instead of pushing the
 * chevron out of the row.
 */
const MessageUsDescriptionContainer = styled.View`
  flex: 1;
  row-gap: ${spacers.xSmall}px;
`;

export function MessageUs({ onPress }: { onPress: () => void }) {
  const { t } = i18nService.useTranslation();
  return (
    <MessageUsWrapper
      role="button"
      onPress={onPress}
      {...accessibilityProdOrQA({ testId: '', accessible: false })}
    >
      <MessageIcon name="Message" size={20} color={colors.blueDenim} />
      <MessageUsDescriptionContainer>
        <SmallBodyText color="darkGray">{t('profile.tiles.messageUs')}</SmallBodyText>
        <SmallBodyText weight="regular" color="darkGray">
          {t('profile.tiles.getQuickAnswer')}
        </SmallBodyText>
        <CaptionText weight="regular" color="textGray">
          {t('profile.tiles.youWillBeNavigationAway')}
        </CaptionText>
      </MessageUsDescriptionContainer>
      <Icon name="Chevron-Right" color={colors.slategray} />
    </MessageUsWrapper>
  );
}
