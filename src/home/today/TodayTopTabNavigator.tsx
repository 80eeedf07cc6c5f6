import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { JourneyProfile } from '@/home/journeyProfile/JourneyProfile';
import { insideErrorBoundary } from '@/ui/failure/ErrorBoundary';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { topTabOptions } from '@/ui/tabs/topTabOptions';
import { screenWidth } from '@/ui/theme/screenMetrics';
import { MainContent } from './MainContent';
import { TabBar } from './TabBar';

const { Navigator, Screen } = createMaterialTopTabNavigator();
const { main, journeyProfile } = structuredScreens.main.tabs.clientHome;

// A known width draws both tabs at once: the first one reads what the second one loads.
const initialLayout = { width: screenWidth };

export function TodayTopTabNavigator() {
  return (
    <Navigator
      tabBar={({ state, navigation }) => <TabBar state={state} navigation={navigation} />}
      initialLayout={initialLayout}
      screenOptions={topTabOptions}
      screenLayout={insideErrorBoundary}
      // A browser takes being covered for a swipe, and the form above would lose the focus.
      keyboardDismissMode="none"
    >
      <Screen name={main} component={MainContent} />
      <Screen name={journeyProfile.main} component={JourneyProfile} />
    </Navigator>
  );
}
