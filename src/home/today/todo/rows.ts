import { firstOrderLinks } from '@/app/member/links';
import type { TranslationKey } from '@/core/i18n/TranslationKey';
import { qualtrics } from '@/core/telemetry/qualtrics';
import { MSWL_FEEDBACK_ID } from '@/core/telemetry/surveyIds';
import { openPage } from '@/ui/leaveApp/openPage';
import type { Navigate } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { testIDs } from '@/ui/testIDs/testIDs';
import type { RowName } from './rowFlags';

interface Row {
  title: TranslationKey;
  testId: string;
  /** What analytics events call it. */
  item: string;
  /**
   * The tools come as arguments because this table is built outside any component, where hooks
   * can't be called.
   */
  open: (tools: { navigate: Navigate; userId: string; auralisStatus: string }) => void;
  /** The row stays after a press, until its task is done or the member closes the row. */
  outlastsPress?: true;
  /** Analytics events report only a press, and without the screen's name. */
  isTerse?: true;
}

const ids = testIDs.todayBlock;
/**
 * Two rows lead here, and their parameters tell the screen whether to show the calendar or the
 * question on medication.
 */
const myJourney = structuredScreens.main.tabs.clientHome.journeyProfile.main;

/** All rows but the one for the health apps, which has a component of its own. */
export const rows: Record<Exclude<RowName, 'healthAppsCTA'>, Row> = {
  setHeightCTA: {
    title: 'trackers.weight.setHeight',
    testId: ids.setHeight,
    item: 'set_height',
    open: ({ navigate }) => navigate(screens.WeightLogSettings, { edit: false }),
  },
  coachCTA: {
    title: 'today.contactCoach',
    testId: ids.contactCoach,
    item: 'connect_to_coach',
    open: ({ navigate }) => navigate(screens.MyCoach),
    outlastsPress: true,
    isTerse: true,
  },
  orderCTA: {
    title: 'today.placeFirstOrder',
    testId: ids.placeFirstOrder,
    item: 'place_first_order',
    // The same link for all members, whatever their market.
    open: () => openPage(firstOrderLinks.US),
    outlastsPress: true,
    isTerse: true,
  },
  startDateCTA: {
    title: 'today.setupYourStartDate',
    testId: ids.setUpDateButton,
    item: 'set_plan_startdate',
    // The press leaves the flag down, so a member who returns without choosing a date finds the
    // row again.
    open: ({ navigate }) => navigate(myJourney, { showCalendar: true }),
    outlastsPress: true,
    isTerse: true,
  },
  planCTA: {
    title: 'journey.selectYourPlan',
    testId: ids.selectYourPlanButton,
    item: 'set_plan',
    open: ({ navigate }) => navigate(screens.MyPlan),
    outlastsPress: true,
    isTerse: true,
  },
  medicationCTA: {
    title: 'journey.areYouTaking',
    testId: ids.areYouTaking,
    item: 'mswl_selection',
    // Outlasts the press but isn't terse, so closing this row is reported as well.
    open: ({ navigate }) => navigate(myJourney, { showMedicationModal: true }),
    outlastsPress: true,
  },
  mswlCTA: {
    title: 'journey.tellUsMore',
    testId: ids.tellUsMoreButton,
    item: 'mswl_survey',
    // The press raises the flag before the survey opens, so the row doesn't come back even if the
    // survey is left unfinished.
    open: ({ userId, auralisStatus }) =>
      qualtrics.showFeedbackWebview(userId, auralisStatus, MSWL_FEEDBACK_ID),
  },
  healthCondtionsCTA: {
    title: 'today.addYourHealthConditions',
    testId: ids.addYourHC,
    item: 'health_conditions',
    open: ({ navigate }) => navigate(screens.HealthConditions),
  },
  setWeightCTA: {
    title: 'today.setStartingWeight',
    testId: ids.setWeight,
    item: 'set_weight',
    // Shares its screen with the height row; `fromCta` is the only difference between their
    // parameters.
    open: ({ navigate }) => navigate(screens.WeightLogSettings, { edit: false, fromCta: true }),
  },
  dietaryPreferencesCTA: {
    title: 'today.addYourDietaryPreferences',
    testId: ids.addYourDP,
    item: 'dietary_preferences',
    open: ({ navigate }) => navigate(screens.DietaryPreferences),
  },
  bodyMeasurementsCTA: {
    title: 'today.addYourBodyMeasurements',
    testId: ids.addYourBM,
    item: 'body_measurements',
    open: ({ navigate }) => navigate(screens.Measurements),
  },
  bodyCompositionCTA: {
    title: 'today.trackYourBodyComposition',
    testId: ids.addYourBC,
    item: 'body_composition',
    open: ({ navigate }) => navigate(screens.BodyComposition),
  },
};
