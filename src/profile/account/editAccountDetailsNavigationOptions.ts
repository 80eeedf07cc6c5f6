import { formHeader } from '@/profile/forms/formHeader';

const title = 'profile.tiles.accountDetails.editAccountDetails';

export const editAccountDetailsNavigationOptions = () => formHeader({ title });

/** Once there is typed text to lose. */
export const changedAccountDetailsNavigationOptions = () =>
  formHeader({ title, withCancelText: true });
