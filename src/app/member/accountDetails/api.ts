import type { CurrentUser } from '@/app/member/profile/accountRecords';
import { eAPI } from '@/core/http/clients';
import { legacyVerdaloAPI } from '@/core/http/legacyClients';

class AccountDetailsAPI {
  /** Fields that are left out keep their value. */
  editAccountDetails = (account: Partial<CurrentUser>) => eAPI.put('/user', account);
}

export const accountDetailsAPI = new AccountDetailsAPI();

/** The recipe back end knows its members by their e-mail address. Nothing comes back after a failure. */
export function updateVerdaloUser({ emailAddress }: { emailAddress: string }) {
  return legacyVerdaloAPI.put('user', { email: emailAddress });
}
