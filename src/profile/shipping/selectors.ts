/*
 * Gives read access to the shipping part of the Redux state. Each selector takes a state that has
 * the `shipping` key, goes through getRootShippingState and returns one stored value. Nothing is
 * computed or cached here apart from one conversion to a boolean, so an object or array comes back
 * with the reference it has in the store.
 */
import type { ShippingSlice } from './reducer';

export const getRootShippingState = ({ shipping }: ShippingSlice) => shipping;

/** The default address comes first. Undefined until the list has loaded. */
export const getShippingAddresses = (state: ShippingSlice) =>
  getRootShippingState(state).list.shippingAddresses;
export const getIsShippingListLoading = (state: ShippingSlice) =>
  getRootShippingState(state).list.isLoading;
/**
 * Boolean() makes an unset flag read as false, so callers get true or false, never undefined.
 */
export const getHasShippingListFailed = (state: ShippingSlice) =>
  Boolean(getRootShippingState(state).list.hasFailed);
export const getisUpdateBlocked = (state: ShippingSlice) =>
  getRootShippingState(state).list.isUpdateBlocked;

export const getIsShowSetDefaultShippingAddressConfirmation = (state: ShippingSlice) =>
  getRootShippingState(state).setDefaultAddress.isShowConfirmation;
export const getIsAddShippingAddressLoading = (state: ShippingSlice) =>
  getRootShippingState(state).addAddress.isLoading;
export const getIsAddShippingAddressUnanswered = (state: ShippingSlice) =>
  getRootShippingState(state).addAddress.isUnanswered;
export const getIsShowAddShippingAddressConfirmation = (state: ShippingSlice) =>
  getRootShippingState(state).addAddress.isShowAddConfirmation;
export const getIsEditShippingAddressLoading = (state: ShippingSlice) =>
  getRootShippingState(state).editAddress.isLoading;
export const getisShowDeleteConfirmation = (state: ShippingSlice) =>
  getRootShippingState(state).deleteAddress.isShowDeleteConfirmation;
