import { memberFeature } from '@/app/member/feature';
import { sessionFeature } from '@/app/session/feature';
import { shellFeature } from '@/app/shell/feature';
import { uiFeature } from '@/ui/feature';

/** What the start-up and the sign-in need: one row for each `feature.ts`. */
export const startFeatures = [uiFeature, shellFeature, sessionFeature, memberFeature];
