/*
 * Explains what TEE is in a half-height sheet, with a link to an article. The parent owns the
 * visibility, and the sheet only reports through onClose that it should go away.
 */
import styled from 'styled-components/native';
import { whatIsTeeArticle } from '@/app/member/linkAddresses';
import { i18nService } from '@/core/i18n/i18nService';
import { HalfSheet } from '@/home/journeyProfile/healthDetails/HalfSheet';
import { BlueText, SmallText } from '@/home/journeyProfile/journeyParts';
import { openArticle } from '@/home/journeyProfile/openArticle';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { withSingleTap } from '@/ui/touch/withSingleTap';

const LearnMoreButton = styled(InlineButton)`
  align-self: flex-end;
  margin-top: ${({ theme }) => theme.spacer}px;
`;

/**
 * Wrapped once for the module and not inside the component, so each render passes the same
 * function. Wrapping during render would make a new one each time, along with whatever the wrapper
 * remembers about earlier taps.
 */
const learnMore = withSingleTap(() =>
  openArticle(whatIsTeeArticle, { screen_name: 'tee_info_sheet', cta_text: 'learn_more' }),
);

export function TeeInfoModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { t } = i18nService.useTranslation();
  return (
    <HalfSheet visible={visible} title={t('journey.tee.whatIsTee')} onClose={onClose}>
      <SmallText>{t('journey.tee.whatIsTeeDefinition')}</SmallText>
      <LearnMoreButton role="link" onPress={learnMore}>
        <BlueText>{t('links.learnMore')}</BlueText>
      </LearnMoreButton>
    </HalfSheet>
  );
}
