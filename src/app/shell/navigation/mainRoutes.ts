/*
 * Builds the rows by passing a declared screen name, a loader and the name of the loader's export
 * to `route`, which turns them into a lazily loaded component with its settings. The screen
 * modules are named only inside the loader functions, so evaluating this list doesn't import them,
 * while the options are imported at once because a row needs them when it is built. The compiler
 * ties each row together: the export must exist in the loaded module, and the component and its
 * options must accept the parameters declared for the name. Rows may share a module, as the three
 * habit trackers do.
 */
import { orderHistoryNavigationOptions } from '@/orders/history/orderHistoryNavigationOptions';
import { orderReturnNavigationOptions } from '@/orders/returns/details/orderReturnNavigationOptions';
import { editAccountDetailsNavigationOptions } from '@/profile/account/editAccountDetailsNavigationOptions';
import { notificationsNavigationOptions } from '@/profile/notifications/notificationsNavigationOptions';
import { measuresNavigationOptions } from '@/profile/settings/settingsNavigationOptions';
import { addShippingAddressNavigationOptions } from '@/profile/shipping/form/formNavigationOptions';
import { myCoachNavigationOptions } from '@/profile/tab/coach/myCoachNavigationOptions';
import { bodyCompositionNavigationOptions } from '@/trackers/bodyComposition/screen/bodyCompositionNavigationOptions';
import { bodyCompositionSettingsNavigationOptions } from '@/trackers/bodyComposition/settings/bodyCompositionSettingsNavigationOptions';
import {
  entryDetailsNavigationOptions,
  newEntryNavigationOptions,
} from '@/trackers/entry/entryNavigationOptions';
import { appsAndDevicesNavigationOptions } from '@/trackers/health/appsAndDevices/appsAndDevicesNavigationOptions';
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
  mealHistoryEntryDetailsNavigationOptions,
  mealHistoryNavigationOptions,
} from '@/trackers/meal/history/historyNavigationOptions';
import { mealSettingsNavigationOptions } from '@/trackers/meal/settings/mealSettingsNavigationOptions';
import {
  mealTrackerNavigationOptions,
  resourcesScreenNavigationOptions,
} from '@/trackers/meal/tracker/trackerNavigationOptions';
import {
  motionEntriesNavigationOptions,
  motionSettingsNavigationOptions,
  motionTrackerNavigationOptions,
} from '@/trackers/motion/motionNavigationOptions';
import {
  waterEntriesNavigationOptions,
  waterSettingsNavigationOptions,
  waterTrackerNavigationOptions,
} from '@/trackers/water/waterNavigationOptions';
import {
  weightLogNavigationOptions,
  weightLogSettingsNavigationOptions,
} from '@/trackers/weight/weightNavigationOptions';
import { modalNavigationOptions } from '@/ui/navigation/stackOptions';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { webViewNavigationOptions } from '@/ui/screen/webViewNavigationOptions';
import { route } from './route';

/**
 * The names come from the shared tree of screens, so a row registers exactly the string that
 * callers navigate to. The tree's depth has no effect here: `main.webView` and
 * `main.tabs.profile.settings.root` become neighbours in one flat list. A branch that has screens
 * below it keeps its own name under `root`, so a row for such a branch must pass
 * `main.search.root`, for example, and not the branch object. Rows that take
 * `modalNavigationOptions` pass a plain object, and `route` reads its `presentation` to decide how
 * the component is loaded.
 */
const { main } = structuredScreens;
/**
 * A shortcut for the branch that most tracker rows take their names from. The place of a name in
 * this branch doesn't tell which folder its screen is in: `clientHome.newEntry` and
 * `clientHome.entryDetails` sit at the top of it but load the water history screens, while weight
 * and motion have entry names of their own. Two names may also load the same component:
 * `newMealEntry` and `details` both load `MealDetails` and differ in their options, so a change to
 * that component affects both rows.
 */
const { clientHome } = main.tabs;

/** The screens that open above the tabs, one row each. */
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
    () => import('@/trackers/journal/history/JournalEntries'),
    'JournalEntries',
    { options: journalEntriesNavigationOptions },
  ),
  route(
    clientHome.journalFilters,
    () => import('@/trackers/journal/history/JournalFiltersScreen'),
    'JournalFiltersScreen',
    { options: journalFiltersNavigationOptions },
  ),
  route(
    clientHome.journalSort,
    () => import('@/trackers/journal/history/JournalSortScreen'),
    'JournalSortScreen',
    { options: journalSortNavigationOptions },
  ),
  route(
    clientHome.mealTracker.root,
    () => import('@/trackers/meal/tracker/EnableMealTracker'),
    'EnableMealTracker',
    { options: mealTrackerNavigationOptions },
  ),
  route(
    clientHome.mealTracker.resourcesScreen,
    () => import('@/trackers/meal/tracker/ResourcesScreen'),
    'ResourcesScreen',
    { options: resourcesScreenNavigationOptions },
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
  route(
    clientHome.mealTracker.mealHistory,
    () => import('@/trackers/meal/history/MealHistory'),
    'MealHistory',
    { options: mealHistoryNavigationOptions },
  ),
  route(
    clientHome.mealTracker.mealHistoryEntryDetails,
    () => import('@/trackers/meal/history/MealHistoryEntryDetails'),
    'MealHistoryEntryDetails',
    { options: mealHistoryEntryDetailsNavigationOptions },
  ),
  route(
    clientHome.mealTracker.mealSettings,
    () => import('@/trackers/meal/settings/MealSettings'),
    'MealSettings',
    { options: mealSettingsNavigationOptions },
  ),
  route(
    clientHome.waterTracker.waterEntries,
    () => import('@/trackers/water/history/WaterEntries'),
    'WaterEntries',
    { options: waterEntriesNavigationOptions },
  ),
  route(clientHome.newEntry, () => import('@/trackers/water/history/NewEntry'), 'NewEntry', {
    options: newEntryNavigationOptions,
  }),
  route(
    clientHome.entryDetails,
    () => import('@/trackers/water/history/EntryDetails'),
    'EntryDetails',
    { options: entryDetailsNavigationOptions },
  ),
  route(
    clientHome.waterTracker.root,
    () => import('@/trackers/water/tracker/EnableWaterTracker'),
    'EnableWaterTracker',
    { options: waterTrackerNavigationOptions },
  ),
  route(
    main.waterSettings,
    () => import('@/trackers/water/settings/WaterSettings'),
    'WaterSettings',
    { options: waterSettingsNavigationOptions },
  ),
  route(
    clientHome.motionTracker.root,
    () => import('@/trackers/motion/tracker/EnableMotionTracker'),
    'EnableMotionTracker',
    { options: motionTrackerNavigationOptions },
  ),
  route(
    clientHome.motionTracker.motionSettings,
    () => import('@/trackers/motion/settings/MotionSettings'),
    'MotionSettings',
    { options: motionSettingsNavigationOptions },
  ),
  route(
    clientHome.motionTracker.motionEntries,
    () => import('@/trackers/motion/history/MotionEntries'),
    'MotionEntries',
    { options: motionEntriesNavigationOptions },
  ),
  route(
    clientHome.motionTracker.motionEntryDetails,
    () => import('@/trackers/motion/history/MotionEntryDetails'),
    'MotionEntryDetails',
    { options: entryDetailsNavigationOptions },
  ),
  route(
    clientHome.motionTracker.motionNewEntry,
    () => import('@/trackers/motion/history/NewMotionEntry'),
    'NewMotionEntry',
    { options: newEntryNavigationOptions },
  ),
  route(
    clientHome.journeyProfile.bodyComposition,
    () => import('@/trackers/bodyComposition/screen/BodyComposition'),
    'BodyComposition',
    { options: bodyCompositionNavigationOptions },
  ),
  route(
    clientHome.journeyProfile.bodyCompositionSettings,
    () => import('@/trackers/bodyComposition/settings/BodyCompositionSetting'),
    'BodyCompositionSetting',
    { options: bodyCompositionSettingsNavigationOptions },
  ),
  route(
    clientHome.journeyProfile.bodyCompositionHistory,
    () => import('@/trackers/bodyComposition/history/BodyCompositionHistory'),
    'BodyCompositionHistory',
  ),
  route(
    clientHome.journeyProfile.bodyCompositionEntry,
    () => import('@/trackers/bodyComposition/entry/BodyCompositionEntry'),
    'BodyCompositionEntry',
  ),
  route(
    clientHome.journeyProfile.measurements,
    () => import('@/home/measurements/Measurements'),
    'Measurements',
  ),
  route(
    clientHome.journeyProfile.howToMeasure,
    () => import('@/home/measurements/HowToMeasure'),
    'HowToMeasure',
  ),
  route(
    clientHome.journeyProfile.measurementsHistory,
    () => import('@/home/measurements/MeasurementsHistory'),
    'MeasurementsHistory',
  ),
  route(
    clientHome.journeyProfile.measurementsEntry,
    () => import('@/home/measurements/MeasurementsEntry'),
    'MeasurementsEntry',
  ),
  route(
    clientHome.journeyProfile.myPlan,
    () => import('@/home/journeyProfile/plan/MyPlan'),
    'MyPlan',
  ),
  route(
    clientHome.journeyProfile.healthConditions,
    () => import('@/home/journeyProfile/choices/HealthConditions'),
    'HealthConditions',
  ),
  route(
    main.dietaryPreferences,
    () => import('@/home/journeyProfile/choices/DietaryPreferences'),
    'DietaryPreferences',
  ),
  route(
    clientHome.mindTracker.root,
    () => import('@/home/journeyProfile/habits/habitScreens'),
    'MindTracker',
  ),
  route(
    clientHome.sleepTracker.root,
    () => import('@/home/journeyProfile/habits/habitScreens'),
    'SleepTracker',
  ),
  route(
    clientHome.surroundingsTracker.root,
    () => import('@/home/journeyProfile/habits/habitScreens'),
    'SurroundingsTracker',
  ),
  route(
    main.medicationModal,
    () => import('@/home/journeyProfile/medication/MedicationModal'),
    'MedicationModal',
    { options: modalNavigationOptions },
  ),
  route(
    clientHome.journeyProfile.teeDetails,
    () => import('@/home/journeyProfile/tee/TeeDetails'),
    'TeeDetails',
  ),
  route(
    clientHome.journeyProfile.teeActivityLevel,
    () => import('@/home/journeyProfile/tee/TeeActivityLevel'),
    'TeeActivityLevel',
  ),
  route(
    clientHome.journeyProfile.teeResult,
    () => import('@/home/journeyProfile/tee/TeeResult'),
    'TeeResult',
  ),
  route(main.tabs.profile.settings.root, () => import('@/profile/settings/Settings'), 'Settings'),
  route(main.selectLanguage, () => import('@/profile/settings/SelectLanguage'), 'SelectLanguage', {
    options: modalNavigationOptions,
  }),
  route(main.measures, () => import('@/profile/settings/MeasuresChange'), 'MeasuresChange', {
    options: measuresNavigationOptions,
  }),
  route(
    main.tabs.profile.appsAndDevices,
    () => import('@/trackers/health/appsAndDevices/AppsAndDevices'),
    'AppsAndDevices',
    { options: appsAndDevicesNavigationOptions },
  ),
  route(
    main.tabs.profile.notifications,
    () => import('@/profile/notifications/NotificationsScreen'),
    'NotificationsScreen',
    { options: notificationsNavigationOptions },
  ),
  route(main.myCoach, () => import('@/profile/tab/coach/MyCoach'), 'MyCoach', {
    options: myCoachNavigationOptions,
  }),
  route(main.purchasePaywall.root, () => import('./PaywallNavigator'), 'PaywallNavigator'),
  route(
    main.addressSuggestion,
    () => import('@/profile/shipping/suggestions/AddressSuggestions'),
    'AddressSuggestions',
    { options: modalNavigationOptions },
  ),
  route(
    main.editAccountDetails,
    () => import('@/profile/account/EditAccountDetails'),
    'EditAccountDetails',
    { options: editAccountDetailsNavigationOptions },
  ),
  route(
    main.addShippingAddress,
    () => import('@/profile/shipping/form/AddShippingAddressScreen'),
    'AddShippingAddressScreen',
    { options: addShippingAddressNavigationOptions },
  ),
  route(main.editShipping.root, () => import('./EditShippingNavigator'), 'EditShippingNavigator', {
    options: { gestureEnabled: false },
  }),
  route(
    main.changeDateConfirmation,
    () => import('@/orders/membership/nextDate/ChangeDateConfirmation'),
    'ChangeDateConfirmation',
    { options: modalNavigationOptions },
  ),
  route(
    main.reusable.orderHistory.root,
    () => import('@/orders/history/OrderHistoryTabs'),
    'OrderHistoryTabs',
    { options: orderHistoryNavigationOptions },
  ),
  route(main.history, () => import('@/orders/history/OrderHistory'), 'OrderHistory'),
  route(
    main.tabs.qaAutomation.phoneNumber,
    () => import('@/orders/details/report/PhoneNumber'),
    'QAPhoneNumber',
  ),
  route(
    main.tabs.qaAutomation.refundRequest,
    () => import('@/orders/details/report/RefundRequest'),
    'QARefundRequest',
  ),
  route(
    main.tabs.qaAutomation.selectReason,
    () => import('@/orders/details/cancel/SelectReason'),
    'QASelectReason',
  ),
  route(
    main.tabs.qaAutomation.cancelRequested,
    () => import('@/orders/details/cancel/CancelRequested'),
    'QACancelRequested',
  ),
  route(main.orderDetails.root, () => import('./OrderDetailsNavigator'), 'OrderDetailsNavigator'),
  route(main.returns, () => import('@/orders/history/OrderReturns'), 'OrderReturns'),
  route(
    main.returnOrder.root,
    () => import('@/orders/returns/details/OrderReturn'),
    'OrderReturn',
    { options: orderReturnNavigationOptions },
  ),
  route(main.search.root, () => import('./RootSearchStackNavigator'), 'RootSearchStackNavigator'),
  route(main.recipeDetails.root, () => import('@/recipes/details/RecipeDetails'), 'RecipeDetails'),
];
