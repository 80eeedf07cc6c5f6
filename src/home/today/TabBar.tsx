/*
 * Draws the two pills above the home tabs and reports each press to analytics before switching.
 * The navigator and the build without one share it: the first lets it navigate by route, the
 * second passes `onPress` and keeps the index itself.
 */
import { withMembership } from '@/app/member/profile/withMembership';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { PillTabBar } from '@/ui/tabs/PillTabBar';
import { testIDs } from '@/ui/testIDs/testIDs';

const { main, journeyProfile } = structuredScreens.main.tabs.clientHome;
const { todayTopTab, journeyTopTab } = testIDs.topTabBarButtons;

/** The routes. `place` and `text` are the names of each tab in analytics events. */
const tabs = [
  { route: main, place: 'today', text: 'today' },
  { route: journeyProfile.main, place: 'journey_profile', text: 'my_journey' },
] as const;

interface TabBarProps {
  /**
   * Only the index is required, so a plain `{ index }` fits as well as a navigator's state.
   */
  state: { index: number };
  navigation: { navigate: (name: (typeof tabs)[number]['route']) => void };
  /** Called instead of navigating to the tab. */
  onPress?: (index: number) => void;
}

export function TabBar({ state, navigation, onPress }: TabBarProps) {
  const { t } = i18nService.useTranslation();

  // Returns the press handler for one tab. With two tabs, the screen being left is taken to be the
  // other one: `open(1)` sends `screen_name` 'today' and `target_location` 'journey_profile'.
  const open = (index: 0 | 1) => () => {
    const { route, place, text } = tabs[index];
    tealium.trackEvent(
      'navigation_click',
      withMembership({
        screen_name: tabs[index === 0 ? 1 : 0].place,
        target_location: place,
        navigation_text: text,
        navigation_click_type: 'button',
      }),
    );
    if (onPress) onPress(index);
    else navigation.navigate(route);
  };

  return (
    <PillTabBar
      selected={state.index}
      tabs={[
        { title: t('today.today'), testID: todayTopTab, onPress: open(0) },
        { title: t('today.myJourney'), testID: journeyTopTab, onPress: open(1) },
      ]}
    />
  );
}
