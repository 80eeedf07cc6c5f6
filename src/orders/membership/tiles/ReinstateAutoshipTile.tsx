/*
 * Tells a member whose membership is cancelled that it can be renewed. A press on the tile or on
 * its renew button runs the same handler, which reports the press and navigates to the screen for
 * cancelled memberships. The link beside the button instead opens a page chosen by the member's
 * market.
 */
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getAuralisLink } from '@/app/member/links';
import { getMarketCode } from '@/app/member/profile/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { trackTilePress } from '@/orders/events';
import type { Origin } from '@/orders/membership/screenParams';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { OutlinedButton } from '@/ui/buttons/OutlinedButton';
import { openPage } from '@/ui/leaveApp/openPage';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { Pressable } from '@/ui/touch/Pressable';

/** Can't be focused itself: screen readers and keyboards use the buttons inside it. */
const TileWrapper = styled(Pressable).attrs({ accessible: false, tabIndex: -1 })`
  flex-direction: row;
  column-gap: 12px;
  margin: 0 ${({ theme }) => theme.spacer}px;
  padding: 12px;
  border-radius: ${Radius.s}px;
  background-color: ${colors.selago};
`;

/**
 * Has a width but no height: a row stretches its children by default, so the strip grows with the
 * texts beside it.
 */
const Decorator = styled.View`
  width: 4px;
  border-radius: ${Radius.xs}px;
  background-color: ${colors.blueDenim};
`;

const TextWrapper = styled.View`
  flex: 1;
  row-gap: 4px;
`;

/**
 * The row runs from right to left, so the renew button, first in the markup, stands at the right
 * edge and the link to its left. If they don't both fit, the link wraps to the line below.
 */
const Buttons = styled.View`
  flex-direction: row-reverse;
  flex-wrap: wrap;
  align-items: center;
  row-gap: 12px;
  column-gap: 16px;
  margin-top: 8px;
`;

const RenewButton = styled(OutlinedButton)`
  border-color: ${colors.blueDenim};
  background-color: ${colors.white};
`;

const ids = testIDs.home;

export function ReinstateAutoshipTile({ parentScreen }: Origin) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const market = useSelector(getMarketCode);

  // Shared by the tile and its button, so that both report the same event and send the same
  // parameters. `parentScreen` serves both calls: as data for the event, and as the place to which
  // the back button returns.
  const renew = () => {
    trackTilePress('canceled', parentScreen);
    navigate(screens.CancelledAuralis, { scrollTop: true, parentScreen });
  };

  return (
    <TileWrapper onPress={renew} {...unspokenTestProps(ids.reinstateAutoshipTile)}>
      <Decorator />
      <TextWrapper>
        <Text role="heading" {...unspokenTestProps(ids.reinstateTileHeader)}>
          {t('auralis.canceledAuralis.auralisIsCanceled')}
        </Text>
        <SmallBodyText weight="regular" {...unspokenTestProps(ids.reinstteTileBodyText)}>
          {t('auralis.canceledAuralis.getAccess')}
        </SmallBodyText>
        <Buttons>
          <RenewButton onPress={renew} {...unspokenTestProps(ids.renewAuralisButton)}>
            <SmallBodyText color="blueDenim">
              {t('auralis.canceledAuralis.renewAuralis')}
            </SmallBodyText>
          </RenewButton>
          <InlineButton
            role="link"
            hitSlopSize={8}
            onPress={() => openPage(getAuralisLink(market))}
            {...unspokenTestProps(ids.reinstateLearnMore)}
          >
            <SmallBodyText color="blueDenim">{t('links.learnMore')}</SmallBodyText>
          </InlineButton>
        </Buttons>
      </TextWrapper>
    </TileWrapper>
  );
}
