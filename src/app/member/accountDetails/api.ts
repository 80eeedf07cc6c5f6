import type { CurrentUser } from '@/app/member/profile/accountRecords';
import { eAPI, verdaloAPI } from '@/core/http/clients';

class AccountDetailsAPI {
  /** Fields that are left out keep their value. */
  editAccountDetails = (account: Partial<CurrentUser>) => eAPI.put('/user', account);
}

export const accountDetailsAPI = new AccountDetailsAPI();

/** The recipe back end knows its members by their e-mail address. */
export function updateVerdaloUser({ emailAddress }: { emailAddress: string }) {
  return verdaloAPI.put('user', { email: emailAddress });
}
