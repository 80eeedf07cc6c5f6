/*
 * Takes the member out of the app, to web pages about the programs or to a text message, and
 * reports each exit to analytics before the attempt to open it.
 */
import { getProgramGuidesLink, getProgramsLink } from '@/app/member/links';
import { withMembership } from '@/app/member/profile/withMembership';
import { settingText } from '@/core/configuration/environmentConfig';
import { isProd } from '@/core/configuration/isProd';
import { Market } from '@/core/configuration/Market';
import { isIos } from '@/core/configuration/operatingSystem';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { Alert } from '@/platform/alert/Alert';
import { links } from '@/platform/links/links';
import { openPage } from '@/ui/leaveApp/openPage';

/**
 * The address may be null; the event is sent all the same, with null as its destination.
 */
function leaveFor(address: string | null, event_name: string): void {
  tealium.trackEvent('exit_links', {
    event_name,
    destination_link: address,
    screen_name: 'Profile',
  });
  openPage(address);
}

/**
 * The default covers a member without a market, who gets the US page.
 */
export function openProgramGuides(market: string = Market.US): void {
  leaveFor(getProgramGuidesLink(market), 'program_guide_click');
}

export function openPrograms(market: string = Market.US): void {
  leaveFor(getProgramsLink(market), 'program_click');
}

function getSfmcPhoneNumber(): string {
  return settingText(isProd() ? 'MESSAGING_NUMBER' : 'TEST_MESSAGING_NUMBER');
}

/** Opens an empty text message to member support. */
export function onSendSMSMessage(): void {
  tealium.trackEvent(
    'CTA_Click',
    withMembership({
      target_location: 'sms',
      cta_text: 'message_us',
      cta_type: 'button',
      screen_name: 'account',
    }),
  );
  // iOS expects '&' before the body of an sms link, and other systems '?'. The promise rejects if
  // nothing can open the link, and the alert then tells the member.
  links
    .open(`sms:${getSfmcPhoneNumber()}${isIos() ? '&' : '?'}body=`)
    .catch(() => Alert.alert(i18nService.t('failure.fault.title')));
}
