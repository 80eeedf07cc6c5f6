/*
 * Edits one address and asks before unsaved changes are lost. `EditShipping` holds the form back
 * while a save from an earlier visit runs; `EditForm` then takes its starting values from the
 * store. Saving and deleting first set `mayLeave` and then dispatch, so the `beforeRemove`
 * listener lets the screen close without a question.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getMarketCode } from '@/app/member/profile/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import {
  DELETE_SHIPPING_ADDRESS,
  EDIT_SHIPPING_ADDRESS,
  SET_AS_DEFAULT_ADDRESS,
} from '@/profile/shipping/actions';
import type { ListedAddress, ShippingFormValues } from '@/profile/shipping/records';
import {
  getIsEditShippingAddressLoading,
  getShippingAddresses,
} from '@/profile/shipping/selectors';
import { LoadingPage } from '@/ui/loading/LoadingPage';
import { navigationService } from '@/ui/navigation/navigationService';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';
import { ShippingForm, type ShippingFormHandle } from './ShippingForm';

/**
 * The identifier finds the address in the store; `address` is the fallback if the list doesn't
 * have it.
 */
interface EditShippingParams {
  addressId: string;
  address: ListedAddress;
}

declare module '@/ui/navigation/ScreenParameters' {
  // Merges into the shared interface, which is how `ScreenProps` knows the parameters of this
  // screen.
  interface ScreenParameters {
    'Edit Shipping': EditShippingParams;
    'Edit Shipping Root': { screen: 'Edit Shipping'; params: EditShippingParams };
  }
}

function askBeforeLeaving(leave: () => void): void {
  const { t } = i18nService;
  navigationService.navigate(screens.BottomConfirmation, {
    title: t('profile.tiles.shippingAddresses.changesNotSaved'),
    content: t('profile.tiles.shippingAddresses.areYouSure'),
    cancelText: t('common.cancel'),
    confirmText: t('profile.tiles.shippingAddresses.goBack'),
    onCancel: navigationService.goBack,
    onConfirm: leave,
  });
}

function EditForm({ route }: ScreenProps<'Edit Shipping'>) {
  const { addressId } = route.params;
  const listed = useSelector(getShippingAddresses)?.find((each) => each.addressId === addressId);
  // Has no setter, so the starting address is fixed on mount, and later changes to the list don't
  // replace it under the member's hands. The listed entry comes first because the one in the route
  // can be older than the last save.
  const [address] = useState(listed ?? route.params.address);
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const market = useSelector(getMarketCode);
  const isLoading = useSelector(getIsEditShippingAddressLoading);
  const form = useRef<ShippingFormHandle>(null);
  /**
   * Suppresses the confirmation dialog for unsaved changes: after a save or a deletion, the saga closes this screen.
   */
  const mayLeave = useRef(false);

  // The listener reads refs, so it sees current values without being registered again. The
  // returned function removes it on unmount.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        // A reset, as at the end of a session, can't wait for the member's answer.
        const isReset = event.data.action.type === 'RESET';
        if (isReset || mayLeave.current || !form.current?.wasChanged) return;
        // While another screen is on top, this one is removed without a question.
        if (!navigation.isFocused()) return;
        event.preventDefault();
        askBeforeLeaving(() => {
          // Has to come before `goBack`, which fires `beforeRemove` again and would otherwise open
          // the dialog a second time.
          mayLeave.current = true;
          if (navigation.isFocused()) navigation.goBack();
        });
      }),
    [navigation],
  );

  const save = (data: ShippingFormValues) => {
    mayLeave.current = true;
    // Becoming the default is a separate request. An address that already is the default comes out
    // of the form with `default` undefined, so this isn't sent for it again.
    if (data.default) dispatch(SET_AS_DEFAULT_ADDRESS.TRIGGER(addressId));
    dispatch(EDIT_SHIPPING_ADDRESS.TRIGGER({ data, addressId }));
  };

  const remove = () => {
    mayLeave.current = true;
    dispatch(DELETE_SHIPPING_ADDRESS.TRIGGER(addressId));
  };

  return (
    <ShippingForm
      ref={form}
      market={market}
      address={address}
      isLoading={isLoading}
      onDone={save}
      onDelete={remove}
    />
  );
}

export function EditShipping(props: ScreenProps<'Edit Shipping'>) {
  const isSaving = useSelector(getIsEditShippingAddressLoading);
  // If the member has left the form during a save and opens it again, wait: it has to start with the saved address.
  const [isAwaited, setIsAwaited] = useState(isSaving);
  // Setting state while rendering makes React render again at once, before the children. The flag
  // starts as true only if a save is running on mount, and never returns to true, so a save begun
  // in this form doesn't swap it for the loading page.
  if (isAwaited && !isSaving) setIsAwaited(false);
  return isAwaited ? <LoadingPage loading /> : <EditForm {...props} />;
}
