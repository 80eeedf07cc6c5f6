import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { NewFeatureMessage } from '@/app/member/remoteConfig/record';
import { CountryCodeModal } from '@/app/session/CountryCodeModal';
import { NewFeaturePopup } from '@/app/shell/launch/NewFeaturePopup';
import { WhatsNew } from '@/app/shell/launch/WhatsNew';
import { INITIALIZATION } from '@/app/shell/startUp/actions';
import { followScreens } from '@/platform/browserHistory/browserHistory';
import type { AppLeaveMessageParams } from '@/ui/leaveApp/deepLinks';
import { LoadingScreen } from '@/ui/loading/LoadingScreen';
import { navigationService } from '@/ui/navigation/navigationService';
import { modalNavigationOptions } from '@/ui/navigation/stackOptions';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { AppLeaveMessage } from '@/ui/overlays/AppLeaveMessage';
import { AuthStackNavigator } from './AuthStackNavigator';
import { readLinkedRoute } from './linkedRoutes';
import { MainStackNavigator } from './MainStackNavigator';
import {
  authStackNavigationOptions,
  mainStackNavigationOptions,
  rootStackNavigationOptions,
} from './rootStackOptions';
import { useLinks } from './useLinks';

const { Navigator, Screen } = createStackNavigator<
  ParamListBase & {
    [structuredScreens.appLeaveMessage]: AppLeaveMessageParams;
    [structuredScreens.newFeaturePopup]: NewFeatureMessage;
  }
>();

const backTarget = {
  canGoBack: () => navigationService.getNavigationRef()?.canGoBack() ?? false,
  goBack: navigationService.goBack,
};

function useBrowserBack(): () => void {
  const [screens] = useState(() => followScreens(backTarget));
  useEffect(() => screens.stop, [screens]);
  return screens.screensChanged;
}

/** Starts the app's start-up workflow, once, as soon as there are navigators to lead somewhere. */
function StartUp() {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(INITIALIZATION.TRIGGER());
  }, [dispatch]);
  return null;
}

export function Navigation() {
  const { setNavigationRef } = useNavigation();
  const { isReady, launchLink } = useLinks();
  const screensChanged = useBrowserBack();
  if (!isReady) return null;

  const linkedRoute = launchLink === undefined ? undefined : readLinkedRoute(launchLink);
  return (
    <NavigationContainer
      ref={setNavigationRef}
      navigationInChildEnabled
      initialState={linkedRoute && { routes: [linkedRoute] }}
      onStateChange={screensChanged}
    >
      <Navigator screenOptions={rootStackNavigationOptions}>
        <Screen name={structuredScreens.loading} component={LoadingScreen} />
        <Screen
          name={structuredScreens.auth.root}
          component={AuthStackNavigator}
          options={authStackNavigationOptions}
        />
        <Screen
          name={structuredScreens.main.root}
          component={MainStackNavigator}
          options={mainStackNavigationOptions}
        />
        <Screen
          name={structuredScreens.countryCodeModal}
          component={CountryCodeModal}
          options={modalNavigationOptions}
        />
        <Screen
          name={structuredScreens.appLeaveMessage}
          component={AppLeaveMessage}
          options={modalNavigationOptions}
        />
        <Screen
          name={structuredScreens.whatsNew}
          component={WhatsNew}
          options={modalNavigationOptions}
        />
        <Screen
          name={structuredScreens.newFeaturePopup}
          component={NewFeaturePopup}
          options={modalNavigationOptions}
        />
      </Navigator>
      <StartUp />
    </NavigationContainer>
  );
}
