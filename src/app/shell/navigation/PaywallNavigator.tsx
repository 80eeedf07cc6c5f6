/*
 * Wraps the paywall in a stack of its own, so that it gets a transparent header with a close
 * button although the main stack around it hides its headers.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { Paywall } from '@/profile/paywall/Paywall';
import { NavBarButton } from '@/ui/buttons/NavBarButton';
import type { StackScreen } from '@/ui/headers/backHeader';
import { createEnhancedStackComponent } from '@/ui/navigation/stackFactories';
import { boundedCard } from '@/ui/navigation/stackOptions';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { colors } from '@/ui/theme/colors';
import { withSingleTap } from '@/ui/touch/withSingleTap';

const { Navigator, Screen } = createEnhancedStackComponent();

/**
 * A function rather than an object, because the close button needs the screen's `navigation`.
 */
function paywallOptions({ navigation }: StackScreen): StackNavigationOptions {
  return {
    headerShown: true,
    headerMode: 'screen',
    headerTransparent: true,
    headerTitle: '',
    // This stack has one screen and nothing to go back to, so `goBack` passes to the parent
    // navigator, which closes the paywall as a whole.
    headerLeft: () => (
      <NavBarButton
        icon="Close"
        color={colors.white}
        accessibilityLabel={i18nService.t('common.close')}
        onPress={withSingleTap(() => navigation.goBack())}
      />
    ),
    cardStyle: boundedCard,
  };
}

export function PaywallNavigator() {
  return (
    <Navigator>
      <Screen
        name={structuredScreens.main.purchasePaywall.main}
        component={Paywall}
        options={paywallOptions}
      />
    </Navigator>
  );
}
