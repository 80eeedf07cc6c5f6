import { useDispatch, useSelector } from 'react-redux';
import { EDIT_ACCOUNT_DETAILS } from '@/app/member/accountDetails/actions';
import { getExistingCurrentUser } from '@/app/member/profile/selectors';
import { AccountDetailsForm } from './AccountDetailsForm';
import { getIsEditAccountDetailsLoading } from './selectors';

export function EditAccountDetails() {
  const dispatch = useDispatch();
  const user = useSelector(getExistingCurrentUser);
  const isLoading = useSelector(getIsEditAccountDetailsLoading);

  return (
    <AccountDetailsForm
      user={user}
      isLoading={isLoading}
      onDone={(values) => dispatch(EDIT_ACCOUNT_DETAILS.TRIGGER(values))}
    />
  );
}
