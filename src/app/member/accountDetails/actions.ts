import { actionFamily, none, payload } from '@/core/store/actionFamily';

/** Only the fields that the member has touched in the form: another device may have changed the others. */
export interface AccountDetails {
  firstName?: string;
  lastName?: string;
  emailAddress?: string;
  /** The chosen country, with its calling code: "+1". Comes with `phoneNumber`: the account has one field for both. */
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
  /** A value from `getSexType`, such as "FEMALE". */
  TRIGGER: payload<{ gender: string }>(),
  ...outcome,
});
