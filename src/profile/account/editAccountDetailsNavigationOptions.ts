import { formHeader } from '@/profile/forms/formHeader';

const title = 'profile.tiles.accountDetails.editAccountDetails';

export const editAccountDetailsNavigationOptions = () => formHeader({ title });

/** Set once the member has typed something that leaving the form would lose. */
export const changedAccountDetailsNavigationOptions = () =>
  formHeader({ title, withCancelText: true });
