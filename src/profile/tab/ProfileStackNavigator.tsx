import { createEnhancedStackComponent } from '@/ui/navigation/stackFactories';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { ProfileScreen } from './ProfileScreen';

const { Navigator, Screen } = createEnhancedStackComponent();

export function ProfileStackNavigator() {
  return (
    <Navigator>
      <Screen name={structuredScreens.main.tabs.profile.main} component={ProfileScreen} />
    </Navigator>
  );
}
