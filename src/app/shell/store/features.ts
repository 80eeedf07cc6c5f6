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

/** One row for each `feature.ts`. */
export const features = [
  uiFeature,
  shellFeature,
  sessionFeature,
  memberFeature,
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
] as const;
