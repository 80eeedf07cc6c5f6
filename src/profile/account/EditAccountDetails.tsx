import { useDispatch, useSelector } from 'react-redux';
import { EDIT_ACCOUNT_DETAILS } from '@/app/member/accountDetails/actions';
import { getExistingCurrentUser } from '@/app/member/profile/selectors';
import { countryIndexOf } from '@/profile/countries';
import { phoneFormatters } from '@/ui/format/phoneFormatters';
import { AccountDetailsForm } from './AccountDetailsForm';
import { getIsEditAccountDetailsLoading } from './selectors';

export function EditAccountDetails() {
  const dispatch = useDispatch();
  const user = useSelector(getExistingCurrentUser);
  const isLoading = useSelector(getIsEditAccountDetailsLoading);
  const countryIndex = countryIndexOf(phoneFormatters.getPrefixCountry(user.phoneNumber));

  return (
    <AccountDetailsForm
      existingData={{ user, countryIndex }}
      market={user.marketCode}
      isLoading={isLoading}
      onDone={(values) => dispatch(EDIT_ACCOUNT_DETAILS.TRIGGER(values))}
    />
  );
}
