import { memberSettingsFeature } from '@/app/member/settingsFeature';
import { homeFeature } from '@/home/feature';
import { measurementsFeature } from '@/home/measurements/feature';
import { ordersFeature } from '@/orders/feature';
import { profileFeature } from '@/profile/feature';
import { recipesFeature } from '@/recipes/feature';
import { bodyCompositionFeature } from '@/trackers/bodyComposition/feature';
import { entryFeature } from '@/trackers/entry/feature';
import { healthFeature } from '@/trackers/health/feature';
import { journalFeature } from '@/trackers/journal/feature';
import { mealFeature } from '@/trackers/meal/feature';
import { motionFeature } from '@/trackers/motion/feature';
import { waterFeature } from '@/trackers/water/feature';
import { weightFeature } from '@/trackers/weight/feature';

/** What only a member needs: one row for each `feature.ts`. */
export const signedInFeatures = [
  memberSettingsFeature,
  homeFeature,
  measurementsFeature,
  entryFeature,
  weightFeature,
  journalFeature,
  mealFeature,
  waterFeature,
  motionFeature,
  bodyCompositionFeature,
  healthFeature,
  recipesFeature,
  ordersFeature,
  profileFeature,
];
