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
  mealDetailsNavigationOptions,
  newMealEntryNavigationOptions,
} from '@/trackers/meal/editor/editorNavigationOptions';
import {
  weightLogNavigationOptions,
  weightLogSettingsNavigationOptions,
} from '@/trackers/weight/weightNavigationOptions';
import { modalNavigationOptions } from '@/ui/navigation/stackOptions';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { webViewNavigationOptions } from '@/ui/screen/webViewNavigationOptions';
import { route } from './route';

const { main } = structuredScreens;
const { clientHome } = main.tabs;

/** The screens that open above the tabs, one row each; every feature brings its own. */
export const mainRoutes = [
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
  route(
    clientHome.mealTracker.newMealEntry,
    () => import('@/trackers/meal/editor/MealDetails'),
    'MealDetails',
    { options: newMealEntryNavigationOptions },
  ),
  route(
    clientHome.mealTracker.details,
    () => import('@/trackers/meal/editor/MealDetails'),
    'MealDetails',
    { options: mealDetailsNavigationOptions },
  ),
];
