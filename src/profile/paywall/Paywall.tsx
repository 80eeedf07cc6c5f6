import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { firstOrderLinks } from '@/app/member/links';
import { getMarketCode } from '@/app/member/profile/selectors';
import { ChefDrawing } from '@/assets/drawings/ChefDrawing';
import { Market } from '@/core/configuration/Market';
import { i18nService } from '@/core/i18n/i18nService';
import { openPage } from '@/ui/leaveApp/openPage';
import { useBaseViewSetup } from '@/ui/screen/useBaseViewSetup';
import { SmallBodyText, TextH1 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { gradients } from '@/ui/theme/gradients';
import { spacers } from '@/ui/theme/spacing';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { PurchaseKitCard } from './PurchaseKitCard';

const Picture = styled.View`
  aspect-ratio: 1;
`;

/** Darkens the light picture behind the white heading and the white icons of the status bar. */
const Shade = styled.View`
  position: absolute;
  width: 100%;
  height: 100%;
  justify-content: center;
  padding-top: 64px;
  background-color: ${colors.transparentBlack};
`;

const Heading = styled(TextH1)`
  text-align: center;
`;

const Below = styled.View`
  flex-grow: 1;
`;

const Card = styled(PurchaseKitCard)`
  margin-top: -64px;
`;

const Invitation = styled(SmallBodyText)`
  margin: ${spacers.large}px ${spacers.medium}px;
  text-align: center;
`;

const styles = StyleSheet.create({ content: { flexGrow: 1 } });

/** Invites a member without a kit to order one in the web shop. */
export function Paywall() {
  useBaseViewSetup({ statusBar: { darkHeader: true } });
  const { t } = i18nService.useTranslation();
  const market = useSelector(getMarketCode) ?? Market.US;
  const openShop = () => openPage(firstOrderLinks[market] ?? firstOrderLinks.US);

  return (
    <ScrollView bounces={false} overScrollMode="never" contentContainerStyle={styles.content}>
      <Picture>
        <ChefDrawing width="100%" height="100%" />
        <Shade>
          <Heading role="heading" color="white">
            {t('profile.tiles.orderHistory.startJourney')}
            {'\n'}
            {t('profile.tiles.orderHistory.toHealth')}
          </Heading>
        </Shade>
      </Picture>
      <Below>
        {/* Don't put the card inside the gradient: iOS would clip the part of the card that extends beyond it. */}
        <LinearGradient colors={gradients.primaryLong} style={StyleSheet.absoluteFill} />
        <Card onPress={withSingleTap(openShop)} />
        <Invitation color="white">{t('profile.tiles.orderHistory.getYourKit')}</Invitation>
      </Below>
    </ScrollView>
  );
}
