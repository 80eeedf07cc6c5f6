/*
 * Sets up the home tabs as a navigator with the app's own tab bar, which receives the navigator's
 * state and navigation.
 */
import { JourneyProfile } from '@/home/journeyProfile/JourneyProfile';
import { insideErrorBoundary } from '@/ui/failure/ErrorBoundary';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { createPersistentTabs } from '@/ui/tabs/createPersistentTabs';
import { MainContent } from './MainContent';
import { TabBar } from './TabBar';

/**
 * Created once, outside the component: a new navigator type on each render would make React
 * unmount both tabs and lose their state.
 */
const { Navigator, Screen } = createPersistentTabs();
const { main, journeyProfile } = structuredScreens.main.tabs.clientHome;

/** Both tabs are rendered at once: the first one reads what the second one loads. */
export function TodayTopTabNavigator() {
  return (
    <Navigator tabBar={TabBar} screenLayout={insideErrorBoundary}>
      <Screen name={main} component={MainContent} />
      <Screen name={journeyProfile.main} component={JourneyProfile} />
    </Navigator>
  );
}
