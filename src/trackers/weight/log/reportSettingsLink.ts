import { withMembership } from '@/app/member/profile/withMembership';
import { tealium } from '@/core/telemetry/tealium';
import { HABIT_WEIGHT_NAME } from '@/trackers/entry/vocabulary';

/** For the weight log's two links to its settings: the invitation to set a goal, and the gear in the header. */
export function reportSettingsLink(
  link: 'set_weight' | 'weight_settings',
  action: 'click' | 'dismiss',
) {
  tealium.trackEvent(
    'CTA_Click',
    withMembership({
      habit: HABIT_WEIGHT_NAME,
      cta_text: link,
      cta_type: 'button',
      target_location: 'weight_settings',
      action,
    }),
  );
}
