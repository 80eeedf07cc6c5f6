import { withMembership } from '@/app/member/profile/withMembership';
import { tealium } from '@/core/telemetry/tealium';
import { openPage } from '@/ui/leaveApp/openPage';

/** Opens an article of the help centre, and reports the link that led there. */
export function openArticle(address: string, link: { screen_name: string; cta_text: string }) {
  tealium.trackEvent(
    'CTA_Click',
    withMembership({ ...link, cta_type: 'link', target_location: address }),
  );
  openPage(address);
}
