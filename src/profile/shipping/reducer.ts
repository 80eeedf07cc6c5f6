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
  /** Counts as loading from a change of the default until the reload after it has ended. */
  list: RequestState & {
    /** The default first. Absent until it is loaded. */
    shippingAddresses?: ListedAddress[];
    /** While a deletion can be taken back, a load would bring the address back. */
    isUpdateBlocked: boolean;
    /** Deleted for the member, while the back end still lists them. */
    leavingIds: string[];
  };
  setDefaultAddress: { isShowConfirmation: boolean };
  addAddress: {
    isLoading: boolean;
    isShowAddConfirmation: boolean;
    /** An attempt had no answer, and may still turn up in the list. */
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
      // Not left to the reload, which may fail.
      for (const address of list.shippingAddresses ?? []) {
        address.default = address.addressId === payload;
      }
      list.shippingAddresses?.sort(defaultFirst);
    })
    .addCase(SET_AS_DEFAULT_ADDRESS.COMPLETED, ({ setDefaultAddress }) => {
      setDefaultAddress.isShowConfirmation = false;
    })
    .addCase(SET_AS_DEFAULT_ADDRESS.FAILED, ({ list }) => {
      // The reload that follows has to wait for a deletion.
      list.isLoading = list.isUpdateBlocked;
    })
    .addCase(ADD_SHIPPING_ADDRESS.STARTED, ({ addAddress }) => {
      addAddress.isLoading = true;
    })
    .addCase(ADD_SHIPPING_ADDRESS.SAVED, ({ addAddress }) => {
      addAddress.isUnanswered = false;
    })
    .addCase(ADD_SHIPPING_ADDRESS.FAILED, ({ addAddress }, { payload }) => {
      // A refusal tells nothing of the attempt before it.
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
      // Not left to the reload, which may fail. A new default has a request of its own.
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
      // Once more in the end: the failure of another deletion may have brought it back.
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
