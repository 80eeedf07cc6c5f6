import { withMembership } from '@/app/member/profile/withMembership';
import { tealium } from '@/core/telemetry/tealium';
import { HABIT_WEIGHT_NAME } from '@/trackers/entry/vocabulary';

/** The weight log leads to its settings by the invitation to set a goal and by the gear above. */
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
