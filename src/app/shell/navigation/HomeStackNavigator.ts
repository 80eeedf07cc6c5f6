/*
 * Builds the home tab's stack around Today. For QA automation a second route shows the same
 * screen; the switch is read once, when the module loads.
 */
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { Today } from '@/home/today/Today';
import { createTabStack } from '@/ui/navigation/createTabStack';
import { structuredScreens } from '@/ui/navigation/structuredScreens';

const { root, main, journeyProfile } = structuredScreens.main.tabs.clientHome;

export const HomeStackNavigator = createTabStack(root, [
  { name: main, component: Today },
  ...(isSwitchOn('QA_AUTOMATION_BUILD') ? [{ name: journeyProfile.main, component: Today }] : []),
]);
