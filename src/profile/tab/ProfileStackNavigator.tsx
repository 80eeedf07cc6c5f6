/*
 * Builds the profile tab's stack from two screens: the main one is imported together with this
 * module, while the notifications screen goes through lazyScreen, which gets a dynamic import and
 * the name of the export to use.
 */
import { notificationsNavigationOptions } from '@/profile/notifications/notificationsNavigationOptions';
import { createTabStack } from '@/ui/navigation/createTabStack';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { ProfileScreen } from './ProfileScreen';

const { profile } = structuredScreens.main.tabs;

export const ProfileStackNavigator = createTabStack(profile.root, [
  { name: profile.main, component: ProfileScreen },
  {
    name: profile.notifications,
    component: lazyScreen(
      () => import('@/profile/notifications/NotificationsScreen'),
      'NotificationsScreen',
    ),
    options: notificationsNavigationOptions,
  },
]);
