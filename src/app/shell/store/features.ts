import { memberFeature } from '@/app/member/feature';
import { sessionFeature } from '@/app/session/feature';
import { shellFeature } from '@/app/shell/feature';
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
import { uiFeature } from '@/ui/feature';

// One row for each `feature.ts`.

/** What the start-up and the sign-in need. */
export const startFeatures = [uiFeature, shellFeature, sessionFeature, memberFeature];

/** What only a member needs. A function, so that their modules aren't read before the first screen. */
export const signedInFeatures = () => [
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
