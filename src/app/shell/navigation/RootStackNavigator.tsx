import { createStackNavigator } from '@react-navigation/stack';
import { LoadingScreen } from '@/ui/loading/LoadingScreen';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import { modalNavigationOptions } from '@/ui/navigation/stackOptions';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { AuthStackNavigator, authStackNavigationOptions } from './AuthStackNavigator';
import { mainStackNavigationOptions, rootStackNavigationOptions } from './rootStackOptions';

const { loading, auth, main, countryCodeModal, appLeaveMessage, whatsNew, newFeaturePopup } =
  structuredScreens;
const { Navigator, Screen } = createStackNavigator();

const MainStackNavigator = lazyScreen(() => import('./MainStackNavigator'), 'MainStackNavigator');
const CountryCodeModal = lazyScreen(
  () => import('@/app/session/CountryCodeModal'),
  'CountryCodeModal',
);
const AppLeaveMessage = lazyScreen(
  () => import('@/ui/overlays/AppLeaveMessage'),
  'AppLeaveMessage',
);
const WhatsNew = lazyScreen(() => import('@/app/shell/launch/WhatsNew'), 'WhatsNew');
const NewFeaturePopup = lazyScreen(
  () => import('@/app/shell/launch/NewFeaturePopup'),
  'NewFeaturePopup',
);

/** The first route shows until the start-up workflow knows whether a member is signed in. */
export function RootStackNavigator() {
  return (
    <Navigator screenOptions={rootStackNavigationOptions}>
      <Screen name={loading} component={LoadingScreen} />
      <Screen
        name={auth.root}
        component={AuthStackNavigator}
        options={authStackNavigationOptions}
      />
      <Screen
        name={main.root}
        component={MainStackNavigator}
        options={mainStackNavigationOptions}
      />
      <Screen
        name={countryCodeModal}
        component={CountryCodeModal}
        options={modalNavigationOptions}
      />
      <Screen name={appLeaveMessage} component={AppLeaveMessage} options={modalNavigationOptions} />
      <Screen name={whatsNew} component={WhatsNew} options={modalNavigationOptions} />
      <Screen name={newFeaturePopup} component={NewFeaturePopup} options={modalNavigationOptions} />
    </Navigator>
  );
}
