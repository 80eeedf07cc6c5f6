import { useSelector } from 'react-redux';
import { i18nService } from '@/core/i18n/i18nService';
import { trackMembershipPress } from '@/orders/events';
import { getIsShippingListLoading, getShippingAddresses } from '@/profile/shipping/selectors';
import { screens } from '@/ui/navigation/screens';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { SmallBodyText } from '@/ui/text/textVariants';
import { EditButton } from './bodyParts';

/** The membership's orders go to the default address, so that is the one to edit. */
export function EditShippingButton({ isLocked }: { isLocked?: boolean }) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const address = useSelector(getShippingAddresses)?.find((each) => each.default);
  const isAwaited = useSelector(getIsShippingListLoading) && !address;

  const edit = () => {
    trackMembershipPress('Edit shipping address', 'edit_shipping_address_screen');
    if (address) navigate(screens.EditShipping, { addressId: address.addressId, address });
    else navigate(structuredScreens.main.addShippingAddress);
  };

  return (
    <EditButton disabled={isLocked || isAwaited} onPress={edit}>
      <SmallBodyText color={isAwaited ? 'regentGray' : 'blueDenim'}>
        {t('orderDetails.editShippingAddress')}
      </SmallBodyText>
    </EditButton>
  );
}
