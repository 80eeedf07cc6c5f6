import { notificationsNavigationOptions } from '@/profile/notifications/notificationsNavigationOptions';
import { createTabStack } from '@/ui/navigation/createTabStack';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { route } from './route';

const { profile } = structuredScreens.main.tabs;

export const ProfileStackNavigator = createTabStack(profile.root, [
  route(profile.main, () => import('@/profile/tab/Profile'), 'Profile'),
  route(
    profile.notifications,
    () => import('@/profile/notifications/NotificationsScreen'),
    'NotificationsScreen',
    { options: notificationsNavigationOptions },
  ),
]);
