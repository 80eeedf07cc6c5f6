import styled from 'styled-components/native';
import { getPrivacyPolicyLink, getTermsAndConditionsLink } from '@/app/member/links';
import { i18nService } from '@/core/i18n/i18nService';
import { openPage } from '@/ui/leaveApp/openPage';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { mediumFont } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { Link, TextWrapper } from './linkParts';

const LINK_REACH = 8;

/** If the links wrap, the gap keeps the lower one's hit slop from covering the upper one. */
const Links = styled(TextWrapper)`
  row-gap: ${LINK_REACH}px;
`;

type GetLink = typeof getPrivacyPolicyLink;

/** The legal pages. Each market has its own, so a member who isn't signed in chooses the country first. */
export function InfoBlock() {
  const { t } = i18nService.useTranslation();
  const { navigate, goBack } = useNavigation();

  const openFor = (getLink: GetLink) => () =>
    navigate(structuredScreens.countryCodeModal, {
      onConfirm: (marketCode: string) => {
        goBack();
        openPage(getLink(marketCode));
      },
      onCancel: goBack,
    });

  return (
    <Links>
      <Link
        text={t('links.termsConditions')}
        testID={testIDs.loginTermsAndConditions}
        hitSlopSize={LINK_REACH}
        onPress={openFor(getTermsAndConditionsLink)}
      />
      <SmallBodyText style={mediumFont}>{t('common.and')}</SmallBodyText>
      <Link
        text={t('links.privacyPolicy')}
        testID={testIDs.loginPrivacyPolicy}
        hitSlopSize={LINK_REACH}
        onPress={openFor(getPrivacyPolicyLink)}
      />
    </Links>
  );
}
