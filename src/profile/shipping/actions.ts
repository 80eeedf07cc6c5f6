import type { ApiError } from '@/core/http/API';
import { actionFamily, none, payload } from '@/core/store/actionFamily';
import type { ListedAddress, ShippingFormValues } from './records';

/** The list as it was before an address was removed from it. */
type Snapshot = ListedAddress[] | undefined;

export const GET_SHIPPING_ADDRESSES = actionFamily('Get Shipping Addresses', {
  /** The banner is shown after a failure. */
  TRIGGER: payload<{ banner?: string } | undefined>(),
  STARTED: none,
  COMPLETED: payload<ListedAddress[]>(),
  FAILED: none,
});

export const SET_AS_DEFAULT_ADDRESS = actionFamily('Set As Default Address', {
  TRIGGER: payload<ListedAddress['addressId']>(),
  STARTED: none,
  CONFIRMATION: payload<ListedAddress['addressId']>(),
  COMPLETED: none,
  FAILED: none,
});

/** CONFIRMATION ends every run, whether or not the address was saved. */
export const ADD_SHIPPING_ADDRESS = actionFamily('Add Shipping Address', {
  TRIGGER: payload<ShippingFormValues>(),
  STARTED: none,
  /** The back end has accepted the address, or its list contains it. */
  SAVED: none,
  FAILED: payload<ApiError | undefined>(),
  CONFIRMATION: none,
  COMPLETED: none,
});

/** COMPLETED ends every run, whether or not the address was saved. */
export const EDIT_SHIPPING_ADDRESS = actionFamily('Edit Shipping Address', {
  TRIGGER: payload<{ data: ShippingFormValues; addressId: ListedAddress['addressId'] }>(),
  STARTED: none,
  /** The back end has saved it. */
  CONFIRMATION: payload<ListedAddress>(),
  COMPLETED: none,
});

export const DELETE_SHIPPING_ADDRESS = actionFamily('Delete Shipping Address', {
  TRIGGER: payload<ListedAddress['addressId']>(),
  STARTED: payload<ListedAddress['addressId']>(),
  /** The back end has deleted it. */
  CONFIRMATION: payload<ListedAddress['addressId']>(),
  COMPLETED: none,
  FAILED: payload<Snapshot>(),
});

export const UNDO_DELETE_SHIPPING_ADDRESS = actionFamily('Undo Delete Shipping Address', {
  STARTED: none,
  COMPLETED: payload<Snapshot>(),
});
