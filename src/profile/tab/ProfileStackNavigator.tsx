import { createTabStack } from '@/ui/navigation/createTabStack';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { ProfileScreen } from './ProfileScreen';

const { profile } = structuredScreens.main.tabs;

export const ProfileStackNavigator = createTabStack(profile.root, [
  { name: profile.main, component: ProfileScreen },
]);
