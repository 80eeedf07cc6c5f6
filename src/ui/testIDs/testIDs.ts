/*
 * Joins the groups of identifiers into the one object that components and automation share. The
 * spreads are shallow and run in order, so of two equal top-level names the later one wins with
 * its whole branch; the members written after the spreads win over all groups. `testIDs.test.ts`
 * checks that nothing but `paymentMethod` is replaced that way. Most members are strings or trees
 * of strings, but `healthyHabitsLog` is a function to be called with a tracker's word.
 */
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { accountTestIDs } from '@/ui/testIDs/groups/accountTestIDs';
import { homeTestIDs } from '@/ui/testIDs/groups/homeTestIDs';
import { journalTestIDs } from '@/ui/testIDs/groups/journalTestIDs';
import { journeyTestIDs } from '@/ui/testIDs/groups/journeyTestIDs';
import { mealTestIDs } from '@/ui/testIDs/groups/mealTestIDs';
import { membershipTestIDs } from '@/ui/testIDs/groups/membershipTestIDs';
import { motionTestIDs } from '@/ui/testIDs/groups/motionTestIDs';
import { orderTestIDs } from '@/ui/testIDs/groups/orderTestIDs';
import { recipeTestIDs } from '@/ui/testIDs/groups/recipeTestIDs';
import { settingsTestIDs } from '@/ui/testIDs/groups/settingsTestIDs';
import { waterTestIDs } from '@/ui/testIDs/groups/waterTestIDs';
import { weightTestIDs } from '@/ui/testIDs/groups/weightTestIDs';
import { baseTestIDs } from './baseTestIDs';
import { bodyMeasurements } from './bodyMeasurements';
import { healthyHabitsLog } from './healthyHabitsLog';

/**
 * The route names come from the navigation's own table, so the keys of `tabBarButtons` follow when
 * a route is renamed. The labels don't: position and total are written out, and a fifth tab would
 * mean changing "of 4" in all four.
 */
const { clientHome, verdalo, orders, profile } = structuredScreens.main.tabs;

/** Keyed by route name. Screen readers may speak these, so they are written as labels. */
const tabBarButtons: Readonly<Record<string, string>> = {
  [clientHome.root]: 'Today, tab, 1 of 4',
  [verdalo.root]: 'Verdalo, tab, 2 of 4',
  [orders.root]: 'Auralis, tab, 3 of 4',
  [profile.root]: 'Profile, tab, 4 of 4',
};

/** What UI automation finds elements by. */
export const testIDs = {
  ...baseTestIDs,
  ...homeTestIDs,
  ...settingsTestIDs,
  ...accountTestIDs,
  ...weightTestIDs,
  ...waterTestIDs,
  ...mealTestIDs,
  ...motionTestIDs,
  ...journeyTestIDs,
  ...journalTestIDs,
  ...membershipTestIDs,
  ...orderTestIDs,
  ...recipeTestIDs,
  tabBarButtons,
  healthyHabitsLog,
  bodyMeasurements,
  skeletonLoader: 'skeleton-loader-block',
  radioButton: 'radio-button',
  headerBack: 'header-back',
  trackerSettingsButton: 'settings-button',
  additionalResourcesButton: 'additional-resources-button',
  betaIndicator: 'beta-indicator',
  leaveFeedback: 'leave-feedback-link',
  feedbackDescription: 'feedback-description',
  cancelledAuralisMembershipLink: 'cancel-auralis-membership-link',
} as const;
