/*
 * Shows a note with three links: one to the address from `getLinkEnv`, one to the market's terms
 * and one to a section on that same page. The sentence is put together from translated pieces,
 * with the links nested as text so that it wraps as one paragraph.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getLinkEnv, getTermsAndConditionsLink } from '@/app/member/links';
import { getMarketCode } from '@/app/member/profile/selectors';
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { i18nService } from '@/core/i18n/i18nService';
import { openPage } from '@/ui/leaveApp/openPage';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { CaptionText } from '@/ui/text/textVariants';

const Disclaimer = styled(CaptionText).attrs({ weight: 'regular', color: 'charcoal' })`
  margin-top: ${({ theme }) => theme.spacer}px;
  line-height: 18px;
`;

const BoldText = styled(CaptionText)`
  line-height: 18px;
`;

/**
 * Built on `BoldText` for its line height, so that a link doesn't change the spacing of its line.
 */
const LinkText = styled(BoldText).attrs({ role: 'link', weight: 'regular', color: 'blueDenim' })``;

const ids = testIDs.settings.language;

/**
 * The address may be null; the link still shows, but a press on it opens nothing.
 */
function Link({ text, address, testId }: { text: string; address: string | null; testId: string }) {
  const link = (
    <LinkText onPress={() => openPage(address)} {...accessibilityProdOrQA({ testId })}>
      {text}
    </LinkText>
  );
  // Automation can't find a text that is nested in another one.
  return isSwitchOn('QA_AUTOMATION_BUILD') ? <View>{link}</View> : link;
}

/** Says that the English texts are the definitive ones. It is in English in every language. */
export function TranslationDisclaimer() {
  const { t } = i18nService.useTranslation();
  // Null when there is no market. The `terms &&` below then passes the null on; without it, the
  // third link would open "null#tcos".
  const terms = getTermsAndConditionsLink(useSelector(getMarketCode));
  // The spaces between the pieces are written out, because JSX drops line breaks between elements.
  // Outside QA automation builds the paragraph is one element for a screen reader.
  return (
    <Disclaimer accessible={!isSwitchOn('QA_AUTOMATION_BUILD')}>
      <BoldText>{t('profile.tiles.settings.language.disclaimer')}</BoldText>
      {` ${t('profile.tiles.settings.language.translations')} `}
      <Link
        text={t('profile.tiles.settings.language.kelvora')}
        address={getLinkEnv()}
        testId={ids.settingsKelvoraLink}
      />
      {`${t('profile.tiles.settings.language.including')} `}
      <Link
        text={t('profile.tiles.settings.language.legalNotices')}
        address={terms}
        testId={ids.settingsLegalNoticesLink}
      />
      {` ${t('profile.tiles.settings.language.and')} `}
      <Link
        text={t('profile.tiles.settings.language.terms')}
        address={terms && `${terms}#tcos`}
        testId={ids.settingsTermsConditionsLink}
      />
      {t('profile.tiles.settings.language.definiteVersion')}
    </Disclaimer>
  );
}
