/*
 * Offers a button whose press depends on the address list in the store. With a default address it
 * opens the editor for it, with a list that lacks one it opens the form for a new address, and
 * with no list it requests the list again.
 */
import { useDispatch, useSelector } from 'react-redux';
import { ERROR_NETWORK } from '@/core/http/errors';
import { i18nService } from '@/core/i18n/i18nService';
import { trackMembershipPress } from '@/orders/events';
import { GET_SHIPPING_ADDRESSES } from '@/profile/shipping/actions';
import { getIsShippingListLoading, getShippingAddresses } from '@/profile/shipping/selectors';
import { screens } from '@/ui/navigation/screens';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { SmallBodyText } from '@/ui/text/textVariants';
import { EditButton } from './bodyParts';

/** The membership's orders go to the default address, so that is the one to edit. */
export function EditShippingButton({ isLocked }: { isLocked?: boolean }) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const addresses = useSelector(getShippingAddresses);
  const address = addresses?.find((each) => each.default);
  // A reload doesn't block the button while a default address is held. Only a load with nothing to
  // edit yet does.
  const isAwaited = useSelector(getIsShippingListLoading) && !address;

  // An empty list is truthy, so it leads to the form, not to another request.
  const edit = () => {
    // Sent before the choice below, so presses that only reload the list are tracked too.
    trackMembershipPress('Edit shipping address', 'edit_shipping_address_screen');
    if (address) navigate(screens.EditShipping, { addressId: address.addressId, address });
    else if (addresses) navigate(structuredScreens.main.addShippingAddress);
    else dispatch(GET_SHIPPING_ADDRESSES.TRIGGER({ banner: ERROR_NETWORK }));
  };

  return (
    <EditButton disabled={isLocked || isAwaited} onPress={edit}>
      <SmallBodyText color={isAwaited ? 'regentGray' : 'blueDenim'}>
        {t('orderDetails.editShippingAddress')}
      </SmallBodyText>
    </EditButton>
  );
}
