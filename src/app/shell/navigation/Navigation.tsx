import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { INITIALIZATION } from '@/app/shell/startUp/actions';
import { followScreens } from '@/platform/browserHistory/browserHistory';
import { navigationService } from '@/ui/navigation/navigationService';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { colors } from '@/ui/theme/colors';
import { MainPreload, RootStackNavigator } from './RootStackNavigator';
import { useLinks } from './useLinks';

const backTarget = {
  canGoBack: () => navigationService.getNavigationRef()?.canGoBack() ?? false,
  goBack: navigationService.goBack,
};

/** The white background shows while a screen's code loads, and where a signed-out member's screens no longer render. */
const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: colors.white },
};

function useBrowserBack(): () => void {
  const [screens] = useState(() => followScreens(backTarget));
  useEffect(() => screens.stop, [screens]);
  return screens.screensChanged;
}

/** Triggers the start-up saga, once. The saga opens a screen, so the navigators have to be mounted first. */
function StartUp() {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(INITIALIZATION.TRIGGER());
  }, [dispatch]);
  return null;
}

export function Navigation() {
  const { setNavigationRef } = useNavigation();
  const isReady = useLinks();
  const screensChanged = useBrowserBack();
  if (!isReady) return null;

  return (
    <NavigationContainer
      ref={setNavigationRef}
      theme={theme}
      navigationInChildEnabled
      onStateChange={screensChanged}
    >
      <RootStackNavigator />
      <MainPreload />
      <StartUp />
    </NavigationContainer>
  );
}
