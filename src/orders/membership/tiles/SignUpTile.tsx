/*
 * Presents the benefits of a membership and offers two pages to open: the terms, and the one for
 * signing up. Both links are built from the member's market code, and only the sign-up press is
 * tracked.
 */
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getAuralisLink, getTermsAndConditionsLink } from '@/app/member/links';
import { getMarketCode } from '@/app/member/profile/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { trackTilePress } from '@/orders/events';
import { LinkText } from '@/orders/linkParts';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { openPage } from '@/ui/leaveApp/openPage';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { withSingleTap } from '@/ui/touch/withSingleTap';

const Panel = styled.View`
  row-gap: 8px;
  padding: ${({ theme }) => theme.spacer}px;
  background-color: ${colors.selago};
`;

const Title = styled(Text).attrs({ role: 'heading', size: 'preLarge' })`
  text-align: center;
`;

const Benefits = styled(SmallBodyText).attrs({ weight: 'regular' })`
  text-align: center;
`;

const Terms = styled(InlineButton).attrs({ role: 'link', hitSlopSize: 8 })`
  align-self: center;
  margin-bottom: 4px;
`;

/** Invites a member without an Auralis membership to sign up for one. */
export function SignUpTile() {
  const { t } = i18nService.useTranslation();
  const market = useSelector(getMarketCode);

  const signUp = () => {
    // Without a market code the press does nothing, and it is not tracked either, so an event is
    // reported only when a page is about to be opened.
    if (!market) return;
    trackTilePress('non-auralis');
    openPage(getAuralisLink(market));
  };

  // The spaces and line breaks between the benefits are written inside strings, because JSX drops
  // whitespace that contains a line break. The result is one sentence, then two further lines that
  // each begin after a `\n`.
  return (
    <Panel>
      <Title>{t('auralis.nonAuralisUser.setUpAuralis')}</Title>
      <Benefits>
        {`${t('auralis.nonAuralisUser.get')} `}
        <SmallBodyText>{t('auralis.nonAuralisUser.rewards')}</SmallBodyText>
        {` ${t('common.and')} `}
        <SmallBodyText>{t('auralis.nonAuralisUser.freeShipping')}</SmallBodyText>
        {`\n${t('auralis.nonAuralisUser.delivery')}\n${t('auralis.nonAuralisUser.autoRenews')}`}
      </Benefits>
      <Terms onPress={() => openPage(getTermsAndConditionsLink(market))}>
        <LinkText>{t('auralis.nonAuralisUser.termsConditions')}</LinkText>
      </Terms>
      <GenericButton title={t('auralis.nonAuralisUser.signUp')} onPress={withSingleTap(signUp)} />
    </Panel>
  );
}
