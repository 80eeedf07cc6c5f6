import type { ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { LoadingScreen } from '@/ui/loading/LoadingScreen';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { AuthStackNavigator, authStackNavigationOptions } from './AuthStackNavigator';
import { drawnForMemberOnly } from './memberGuard';
import { rootRouter } from './rootRouter';
import { memberRoutes, publicRoutes } from './rootRoutes';
import { mainStackNavigationOptions, rootStackNavigationOptions } from './rootStackOptions';

const { loading, auth, main } = structuredScreens;
const { Navigator, Screen, Group } = createStackNavigator<ParamListBase>();

const MainStackNavigator = lazyScreen(() => import('./MainStackNavigator'), 'MainStackNavigator');

/**
 * Loads the code of the signed-in navigators as soon as the member is in the store, while the sign-in is still
 * finishing. Otherwise the signed-in app would begin with an empty frame.
 */
export function MainPreload() {
  const hasMember = useSelector(getCurrentUser) !== undefined;
  useEffect(() => {
    if (hasMember) MainStackNavigator.preload();
  }, [hasMember]);
  return null;
}

/** The first route shows until the start-up saga knows whether a member is signed in. */
export function RootStackNavigator() {
  return (
    <Navigator screenOptions={rootStackNavigationOptions} UNSTABLE_router={rootRouter}>
      <Screen name={loading} component={LoadingScreen} />
      <Screen
        name={auth.root}
        component={AuthStackNavigator}
        options={authStackNavigationOptions}
      />
      {publicRoutes.map((route) => (
        <Screen key={route.name} {...route} />
      ))}
      <Group screenLayout={drawnForMemberOnly}>
        <Screen
          name={main.root}
          component={MainStackNavigator}
          options={mainStackNavigationOptions}
        />
        {memberRoutes.map((route) => (
          <Screen key={route.name} {...route} />
        ))}
      </Group>
    </Navigator>
  );
}
