import type { ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useSelector } from 'react-redux';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { lazyScreen, screenLayout } from '@/ui/navigation/lazyScreen';
import { modalNavigationOptions } from '@/ui/navigation/stackOptions';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import type { BottomConfirmationParams } from '@/ui/overlays/BottomConfirmation';
import { webViewNavigationOptions } from '@/ui/screen/webViewNavigationOptions';
import { ClientTabNavigator } from './ClientTabNavigator';

const { tabs, bottomConfirmation, webView } = structuredScreens.main;
const { Navigator, Screen } = createStackNavigator<
  ParamListBase & { [bottomConfirmation]: BottomConfirmationParams }
>();

const BottomConfirmation = lazyScreen(
  () => import('@/ui/overlays/BottomConfirmation'),
  'BottomConfirmation',
);
const WebView = lazyScreen(() => import('@/ui/screen/WebView'), 'WebView');

/** The signed-in app: the tabs, and the screens that open above them. Each feature brings its own lines. */
export function MainStackNavigator() {
  // A phone still draws this stack for a moment while it slides away after the sign-out.
  const isSignedIn = useSelector(getCurrentUser) !== undefined;
  if (!isSignedIn) return null;
  return (
    <Navigator
      screenOptions={{ headerShown: false, animation: 'default' }}
      screenLayout={screenLayout}
    >
      <Screen name={tabs.root} component={ClientTabNavigator} />
      <Screen
        name={bottomConfirmation}
        component={BottomConfirmation}
        options={modalNavigationOptions}
      />
      <Screen name={webView} component={WebView} options={webViewNavigationOptions} />
    </Navigator>
  );
}
