import { isAndroid } from '@/core/configuration/operatingSystem';
import { crashlytics } from '@/core/telemetry/crashlytics';
import { tealium } from '@/core/telemetry/tealium';
import { links } from '@/platform/links/links';
import { screens } from '@/ui/navigation/screens';

/** Opens a "tel:" or "sms:" URL. Logs and analytics get only the URL's scheme, not the phone number. */
function leaveFor(action: 'Call' | 'Text', address: string, report?: () => void) {
  crashlytics.log(`${action} - ${address.split(':', 1)[0]}`);
  report?.();
  // A tablet without a dialler refuses; there is nothing to be done about it.
  links.open(address).catch(() => undefined);
}

function reportExit(destination_url: 'tel:' | 'sms:', answer: 'call' | 'text') {
  tealium.trackEvent('exit_popup', {
    event_name: 'exit_popup',
    destination_url,
    answer,
    screen_name: screens.MyCoach,
  });
}

/** Calls a "tel:" URL. Android's dialler asks for confirmation itself; on an iPhone the app asks. */
export async function callPopUp(phoneUri: string): Promise<void> {
  const choice = isAndroid() ? 'Call' : await links.chooseAction(['Call', 'Cancel']);
  if (choice === 'Call') leaveFor('Call', phoneUri);
}

/** Like `callPopUp`, for a coach: an iPhone also offers to send a text message. */
export async function callOrSMSPopUp(phoneUri: string): Promise<void> {
  const choice = isAndroid() ? 'Call' : await links.chooseAction(['Call', 'Text', 'Cancel']);
  if (choice === 'Call') leaveFor('Call', phoneUri, () => reportExit('tel:', 'call'));
  if (choice === 'Text') {
    const number = phoneUri.replace(/^tel:/, '');
    leaveFor('Text', `sms:${number}`, () => reportExit('sms:', 'text'));
  }
}
