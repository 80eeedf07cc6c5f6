import { actionFamily, none, payload } from '@/core/store/actionFamily';

/** What the member has touched in the form. The rest keeps its value, which another device may have changed. */
export interface AccountDetails {
  firstName?: string;
  lastName?: string;
  emailAddress?: string;
  /** The chosen country, with its calling code: "+1". It and the number are one field, and come together. */
  phonePrefix?: { phonePrefix: string };
  phoneNumber?: string;
}

const outcome = { STARTED: none, COMPLETED: none, FAILED: none };

export const EDIT_ACCOUNT_DETAILS = actionFamily('Edit Account Details', {
  TRIGGER: payload<AccountDetails>(),
  ...outcome,
});

export const EDIT_BIRTH_DATE = actionFamily('Edit Birth Date', {
  /** "1985-04-12" */
  TRIGGER: payload<{ birthDate: string }>(),
  ...outcome,
});

export const EDIT_GENDER = actionFamily('Edit Gender', {
  /** As `getSexType` gives it. */
  TRIGGER: payload<{ gender: string }>(),
  ...outcome,
});
