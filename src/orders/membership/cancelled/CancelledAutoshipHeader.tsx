/*
 * Presents the offer to renew with a link to the terms, and starts the renewal by asking for a
 * day. The button only opens the day picker; the chosen day travels as `nextDate` to the renewal
 * screen, where the member looks the order over. No request is sent from here, and the only state
 * is whether the picker is open.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getTermsAndConditionsLink } from '@/app/member/links';
import { getMarketCode } from '@/app/member/profile/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { TextLink } from '@/orders/linkParts';
import { DayPicker } from '@/orders/membership/nextDate/DayPicker';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { openPage } from '@/ui/leaveApp/openPage';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { Spacing } from '@/ui/theme/spacing';
import { withSingleTap } from '@/ui/touch/withSingleTap';

const Column = styled.View`
  gap: ${Spacing.Four}px;
`;

const Heading = styled(Text).attrs({ role: 'heading', size: 'preLarge' })`
  text-align: center;
`;

/**
 * The maximum width wraps the text into a narrow column. `align-self` centres that column, as
 * `text-align` centres just the lines inside it.
 */
const Offer = styled(SmallBodyText).attrs({ weight: 'regular' })`
  align-self: center;
  max-width: 270px;
  text-align: center;
`;

const ids = testIDs.cancelledAuralisDetails;

/** Offers to renew the membership, and asks from which day. */
export function CancelledAutoshipHeader() {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const market = useSelector(getMarketCode);
  // Kept here and not in the picker, because the button outside the picker has to open it.
  const [isPicking, setIsPicking] = useState(false);

  // The line break and the space between the sentences are written into the strings, since JSX
  // drops white space that contains a line break. The space keeps the link apart from the words
  // before it.
  return (
    <Column>
      <Heading {...unspokenTestProps(ids.cancelledAuralisDetailsHeader)}>
        {t('auralis.canceledAuralis.membershipCanceled')}
      </Heading>
      <Offer {...unspokenTestProps(ids.cancelledAuralisDetailsTextBody)}>
        {`${t('auralis.canceledAuralis.accessToRewards')}\n`}
        {`${t('auralis.canceledAuralis.skipOrCancel')} `}
        <TextLink
          onPress={() => openPage(getTermsAndConditionsLink(market))}
          {...unspokenTestProps(ids.termsAndConditionsLink)}
        >
          {t('auralis.nonAuralisUser.termsConditions')}
        </TextLink>
      </Offer>
      <GenericButton
        title={t('auralis.canceledAuralis.renewAuralisMembership')}
        height={50}
        onPress={withSingleTap(() => setIsPicking(true))}
        {...unspokenTestProps(ids.renewAuralisButton)}
      />
      <DayPicker
        isVisible={isPicking}
        onChoose={(nextDate) => navigate(screens.RenewAuralis, { nextDate })}
        onClose={() => setIsPicking(false)}
      />
    </Column>
  );
}
