import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { type RequestState, requestCases } from '@/core/store/requestCases';
import {
  ADD_SHIPPING_ADDRESS,
  DELETE_SHIPPING_ADDRESS,
  EDIT_SHIPPING_ADDRESS,
  GET_SHIPPING_ADDRESSES,
  SET_AS_DEFAULT_ADDRESS,
  UNDO_DELETE_SHIPPING_ADDRESS,
} from './actions';
import { mayBeAdded } from './mayBeAdded';
import type { ListedAddress } from './records';

interface ShippingState {
  /** `isLoading` also covers a change of the default address, until the reload after it has ended. */
  list: RequestState & {
    /** The default address comes first. Undefined until the list has loaded. */
    shippingAddresses?: ListedAddress[];
    /**
     * True during a deletion, or only until the member leaves the list if that is earlier. Meanwhile,
     * `GET_SHIPPING_ADDRESSES.TRIGGER` is ignored.
     */
    isUpdateBlocked: boolean;
    /** The addresses that the member has deleted, but that the back end may still list. */
    leavingIds: string[];
  };
  setDefaultAddress: { isShowConfirmation: boolean };
  addAddress: {
    isLoading: boolean;
    isShowAddConfirmation: boolean;
    /** True after a failed attempt that may have added the address all the same: it may still turn up in the list. */
    isUnanswered: boolean;
  };
  editAddress: { isLoading: boolean };
  deleteAddress: { isShowDeleteConfirmation: boolean };
}

export interface ShippingSlice {
  shipping: ShippingState;
}

const initialState: ShippingState = {
  list: { isLoading: false, isUpdateBlocked: false, leavingIds: [] },
  setDefaultAddress: { isShowConfirmation: false },
  addAddress: { isLoading: false, isShowAddConfirmation: false, isUnanswered: false },
  editAddress: { isLoading: false },
  deleteAddress: { isShowDeleteConfirmation: false },
};

const defaultFirst = (one: ListedAddress, other: ListedAddress) =>
  Number(other.default ?? false) - Number(one.default ?? false);

export const shippingReducer = createReducer(initialState, (builder) => {
  requestCases(
    builder,
    GET_SHIPPING_ADDRESSES,
    (state) => state.list,
    (list, addresses) => {
      list.shippingAddresses = addresses
        .filter(({ addressId }) => !list.leavingIds.includes(addressId))
        .sort(defaultFirst);
    },
  );

  builder
    .addCase(SET_AS_DEFAULT_ADDRESS.STARTED, ({ list }) => {
      list.isLoading = true;
    })
    .addCase(SET_AS_DEFAULT_ADDRESS.CONFIRMATION, ({ list, setDefaultAddress }, { payload }) => {
      setDefaultAddress.isShowConfirmation = true;
      // Don't leave this to the reload, which may fail.
      for (const address of list.shippingAddresses ?? []) {
        address.default = address.addressId === payload;
      }
      list.shippingAddresses?.sort(defaultFirst);
    })
    .addCase(SET_AS_DEFAULT_ADDRESS.COMPLETED, ({ setDefaultAddress }) => {
      setDefaultAddress.isShowConfirmation = false;
    })
    .addCase(SET_AS_DEFAULT_ADDRESS.FAILED, ({ list }) => {
      // A deletion may block the reload that follows. `isLoading` then stays true, so that the deletion's saga
      // reloads the list at its end.
      list.isLoading = list.isUpdateBlocked;
    })
    .addCase(ADD_SHIPPING_ADDRESS.STARTED, ({ addAddress }) => {
      addAddress.isLoading = true;
    })
    .addCase(ADD_SHIPPING_ADDRESS.SAVED, ({ addAddress }) => {
      addAddress.isUnanswered = false;
    })
    .addCase(ADD_SHIPPING_ADDRESS.FAILED, ({ addAddress }, { payload }) => {
      // Keep it true after a refusal, which doesn't tell whether an earlier attempt has added the address.
      addAddress.isUnanswered ||= mayBeAdded(payload);
    })
    .addCase(ADD_SHIPPING_ADDRESS.CONFIRMATION, ({ addAddress }) => {
      addAddress.isLoading = false;
      addAddress.isShowAddConfirmation = true;
    })
    .addCase(ADD_SHIPPING_ADDRESS.COMPLETED, ({ addAddress }) => {
      addAddress.isShowAddConfirmation = false;
    })
    .addCase(EDIT_SHIPPING_ADDRESS.STARTED, ({ editAddress }) => {
      editAddress.isLoading = true;
    })
    .addCase(EDIT_SHIPPING_ADDRESS.CONFIRMATION, ({ list }, { payload }) => {
      const held = list.shippingAddresses?.find(({ addressId }) => addressId === payload.addressId);
      // Don't leave this to the reload, which may fail. Keep `default`, which another request changes.
      if (held) Object.assign(held, payload, { default: held.default });
    })
    .addCase(EDIT_SHIPPING_ADDRESS.COMPLETED, ({ editAddress }) => {
      editAddress.isLoading = false;
    })
    .addCase(DELETE_SHIPPING_ADDRESS.STARTED, ({ list, deleteAddress }, { payload }) => {
      list.isUpdateBlocked = true;
      list.leavingIds.push(payload);
      deleteAddress.isShowDeleteConfirmation = true;
    })
    .addCase(DELETE_SHIPPING_ADDRESS.CONFIRMATION, ({ list }, { payload }) => {
      list.leavingIds = list.leavingIds.filter((addressId) => addressId !== payload);
    })
    .addMatcher(
      // Remove the address again on CONFIRMATION: another deletion may have failed and restored an older list.
      isAnyOf(DELETE_SHIPPING_ADDRESS.STARTED, DELETE_SHIPPING_ADDRESS.CONFIRMATION),
      ({ list }, { payload }) => {
        list.shippingAddresses = list.shippingAddresses?.filter(
          ({ addressId }) => addressId !== payload,
        );
      },
    )
    .addMatcher(
      isAnyOf(DELETE_SHIPPING_ADDRESS.COMPLETED, UNDO_DELETE_SHIPPING_ADDRESS.STARTED),
      ({ list, deleteAddress }) => {
        list.isUpdateBlocked = false;
        deleteAddress.isShowDeleteConfirmation = false;
      },
    )
    .addMatcher(
      isAnyOf(DELETE_SHIPPING_ADDRESS.FAILED, UNDO_DELETE_SHIPPING_ADDRESS.COMPLETED),
      ({ list }, { payload }) => {
        list.shippingAddresses = payload;
        list.leavingIds = [];
      },
    );
});
