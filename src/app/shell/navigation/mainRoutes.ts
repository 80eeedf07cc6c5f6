import type { ParamListBase } from '@react-navigation/native';
import type { createStackNavigator } from '@react-navigation/stack';
import type { ComponentProps, ComponentType } from 'react';
import {
  entryDetailsNavigationOptions,
  newEntryNavigationOptions,
} from '@/trackers/entry/entryNavigationOptions';
import {
  journalEntriesNavigationOptions,
  journalFiltersNavigationOptions,
  journalSortNavigationOptions,
  newJournalEntryNavigationOptions,
} from '@/trackers/journal/journalNavigationOptions';
import {
  weightLogNavigationOptions,
  weightLogSettingsNavigationOptions,
} from '@/trackers/weight/weightNavigationOptions';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import { modalNavigationOptions } from '@/ui/navigation/stackOptions';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { webViewNavigationOptions } from '@/ui/screen/webViewNavigationOptions';

type ScreenProps = ComponentProps<ReturnType<typeof createStackNavigator<ParamListBase>>['Screen']>;

interface Route extends Pick<ScreenProps, 'name' | 'options' | 'initialParams'> {
  component: ComponentType<object>;
}

/** A screen that opens above the tabs. */
function route<Name extends string>(
  name: string,
  load: () => Promise<Record<Name, ComponentType<never>>>,
  component: Name,
  settings?: Pick<ScreenProps, 'options' | 'initialParams'>,
): Route {
  return { name, component: lazyScreen(load, component), ...settings };
}

const { main } = structuredScreens;
const { clientHome } = main.tabs;

/** One row a screen; each feature brings its own. */
export const mainRoutes: Route[] = [
  route(main.unitsSettings, () => import('@/profile/settings/UnitsSettings'), 'UnitsSettings', {
    options: modalNavigationOptions,
  }),
  route(
    main.bottomConfirmation,
    () => import('@/ui/overlays/BottomConfirmation'),
    'BottomConfirmation',
    { options: modalNavigationOptions },
  ),
  route(main.webView, () => import('@/ui/screen/WebView'), 'WebView', {
    options: webViewNavigationOptions,
  }),
  route(clientHome.weightLog.root, () => import('@/trackers/weight/log/WeightLog'), 'WeightLog', {
    options: weightLogNavigationOptions,
    initialParams: {},
  }),
  route(
    clientHome.weightLogSettings,
    () => import('@/trackers/weight/settings/WeightLogSettings'),
    'WeightLogSettings',
    { options: weightLogSettingsNavigationOptions },
  ),
  route(
    clientHome.weightDetails,
    () => import('@/trackers/weight/entry/WeightDetails'),
    'WeightDetails',
    { options: entryDetailsNavigationOptions },
  ),
  route(
    clientHome.newWeightEntry,
    () => import('@/trackers/weight/entry/NewWeightEntry'),
    'NewWeightEntry',
    { options: newEntryNavigationOptions },
  ),
  route(
    clientHome.journalTracker.newJournalEntry,
    () => import('@/trackers/journal/JournalDetails'),
    'JournalDetails',
    { options: newJournalEntryNavigationOptions },
  ),
  route(
    clientHome.journalEntries,
    () => import('@/trackers/journal/JournalEntries'),
    'JournalEntries',
    { options: journalEntriesNavigationOptions },
  ),
  route(
    clientHome.journalFilters,
    () => import('@/trackers/journal/JournalFiltersScreen'),
    'JournalFiltersScreen',
    { options: journalFiltersNavigationOptions },
  ),
  route(
    clientHome.journalSort,
    () => import('@/trackers/journal/JournalSortScreen'),
    'JournalSortScreen',
    { options: journalSortNavigationOptions },
  ),
];
