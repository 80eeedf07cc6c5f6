/*
 * Renders the home tab's stack around Today. The QA automation switch is read at each render and
 * adds a second route to the same component; when it is off, the navigator skips the false child.
 */
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { Today } from '@/home/today/Today';
import { createEnhancedStackComponent } from '@/ui/navigation/stackFactories';
import { structuredScreens } from '@/ui/navigation/structuredScreens';

const { Navigator, Screen } = createEnhancedStackComponent();
const { main, journeyProfile } = structuredScreens.main.tabs.clientHome;

export function HomeStackNavigator() {
  return (
    <Navigator>
      <Screen name={main} component={Today} />
      {isSwitchOn('QA_AUTOMATION_BUILD') && <Screen name={journeyProfile.main} component={Today} />}
    </Navigator>
  );
}
