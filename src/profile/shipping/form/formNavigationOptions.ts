/*
 * Builds the header options for the add and edit screens from the translation keys of their
 * titles.
 */
import { formHeader } from '@/profile/forms/formHeader';

export const addShippingAddressNavigationOptions = () =>
  formHeader({ title: 'profile.tiles.shippingAddresses.newShippingAddress' });

export const editShippingAddressNavigationOptions = () =>
  formHeader({ title: 'profile.tiles.shippingAddresses.editShippingAddress' });
