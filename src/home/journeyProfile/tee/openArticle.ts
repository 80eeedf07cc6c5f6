import { withMembership } from '@/app/member/profile/withMembership';
import { Logger } from '@/core/telemetry/Logger';
import { tealium } from '@/core/telemetry/tealium';
import { links } from '@/platform/links/links';

/** Opens an article of the help centre, and reports the link that led there. */
export function openArticle(address: string, link: { screen_name: string; cta_text: string }) {
  tealium.trackEvent(
    'CTA_Click',
    withMembership({ ...link, cta_type: 'link', target_location: address }),
  );
  links.open(address).catch(Logger.error);
}
