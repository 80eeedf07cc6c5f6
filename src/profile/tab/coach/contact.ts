import type { Coach } from '@/app/member/profile/accountRecords';
import { links } from '@/platform/links/links';
import { phoneFormatters } from '@/ui/format/phoneFormatters';
import { callOrSMSPopUp } from '@/ui/leaveApp/calls';

/** "+1 (212) 555-0199"; a number that can't be read stays as it is. */
export function phoneOf({ phoneNumber }: Coach): string | undefined {
  const formatted = phoneFormatters.formatPhone(phoneNumber);
  return formatted ? `+${formatted}` : phoneNumber;
}

export function callOrText({ phoneNumber }: Coach): void {
  const address = phoneFormatters.getPhoneUri(phoneNumber);
  if (address) callOrSMSPopUp(address);
}

/** Does nothing on a phone without a mail app. The error isn't reported, because it contains the e-mail address. */
export function writeTo({ emailAddress }: Coach): void {
  if (emailAddress) links.open(`mailto:${emailAddress}`).catch(() => undefined);
}
