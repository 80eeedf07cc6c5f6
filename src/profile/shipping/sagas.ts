import { call, delay, put, type SagaGenerator, select } from 'typed-redux-saga';
import { getExistingCurrentUser } from '@/app/member/profile/selectors';
import { awaitedAtSignOut, waitForUndo } from '@/app/session/signOut/pendingDeletions';
import { ERROR_REQUEST, isMaintenanceError } from '@/core/http/errors';
import { goneIsDeleted } from '@/core/http/goneIsDeleted';
import { Message } from '@/core/overlays/Message';
import { every, inTurn, latest } from '@/core/store/listeners';
import { request } from '@/core/store/request';
import { Logger } from '@/core/telemetry/Logger';
import { announcements } from '@/platform/announcements/announcements';
import {
  getMelissaAddress,
  LOOK_UP_FAILED,
  shouldShowRecommendations,
} from '@/profile/shipping/verification/suggestion';
import { phoneFormatters } from '@/ui/format/phoneFormatters';
import { navigationService } from '@/ui/navigation/navigationService';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import {
  ADD_SHIPPING_ADDRESS,
  DELETE_SHIPPING_ADDRESS,
  EDIT_SHIPPING_ADDRESS,
  GET_SHIPPING_ADDRESSES,
  SET_AS_DEFAULT_ADDRESS,
  UNDO_DELETE_SHIPPING_ADDRESS,
} from './actions';
import { shippingAPI } from './api';
import { enteredAddress } from './enteredAddress';
import type { Address, ListedAddress, ShippingFormValues } from './records';
import {
  getHasShippingListFailed,
  getIsShippingListLoading,
  getisUpdateBlocked,
  getShippingAddresses,
} from './selectors';
import { watchForm } from './watchForm';

/** The list has lost the address by the time the form begins to uncover it. */
const CLOSE_FORM_MS = 100;
/** An address comes back when the notice above it has slid away. */
const RESTORE_MS = 500;

export function* listenForShippingAddresses() {
  yield* latest(GET_SHIPPING_ADDRESSES.TRIGGER, getShippingAddressesSaga);
  // In turn, or a slow change would undo the next one.
  yield* inTurn(SET_AS_DEFAULT_ADDRESS.TRIGGER, setAsDefaultAddressSaga);
  yield* latest(ADD_SHIPPING_ADDRESS.TRIGGER, addShippingAddress);
  yield* latest(EDIT_SHIPPING_ADDRESS.TRIGGER, editShippingAddress);
  yield* every(DELETE_SHIPPING_ADDRESS.TRIGGER, awaitedAtSignOut(deleteShippinAddress));
}

function* getShippingAddressesSaga({
  payload: { banner } = {},
}: ReturnType<typeof GET_SHIPPING_ADDRESSES.TRIGGER>) {
  if (yield* select(getisUpdateBlocked)) return;
  yield* request(GET_SHIPPING_ADDRESSES, shippingAPI.getShippingAddresses, { banner });
}

function* setAsDefaultAddressSaga({ payload }: ReturnType<typeof SET_AS_DEFAULT_ADDRESS.TRIGGER>) {
  const { marketCode } = yield* select(getExistingCurrentUser);
  const { succeeded, error } = yield* request(
    {
      ...SET_AS_DEFAULT_ADDRESS,
      COMPLETED: () => SET_AS_DEFAULT_ADDRESS.CONFIRMATION(payload),
    },
    () => shippingAPI.setAsDefaultShippingAddress(payload, marketCode),
  );
  if (!succeeded) Logger.log(error);
  // Also after a failure: it may be only the answer that was lost.
  yield* put(GET_SHIPPING_ADDRESSES.TRIGGER());
  if (succeeded) announcements.announce('Success! Your default address is updated');
}

/** Only what the verification knows is saved. Where it writes the address differently, the member chooses. */
function* verifyAndSave(
  values: ShippingFormValues,
  save: (address: Address) => SagaGenerator<boolean>,
  announcementAfterChoice?: string,
) {
  const form = watchForm();
  const { marketCode } = yield* select(getExistingCurrentUser);
  const manual = enteredAddress(values, marketCode);
  const auto = yield* call(getMelissaAddress, manual);
  if (!auto) return Logger.error(new Error(LOOK_UP_FAILED));

  const hasChoice = shouldShowRecommendations(manual, auto);
  // Under a link the question waits for the form to return.
  if (hasChoice && !(yield* call(form.comesForward))) return;
  const address = hasChoice ? yield* call(askMember, manual, auto) : auto;
  if (!address) return;

  const isSaved = yield* save(address);
  // The list loads as the form uncovers it, which was too early for this answer.
  if (!form.isForemost()) yield* put(GET_SHIPPING_ADDRESSES.TRIGGER());
  if (!isSaved) return;
  if (hasChoice && announcementAfterChoice) announcements.announce(announcementAfterChoice);
  form.close();
}

function askMember(manual: Address, auto: Address) {
  const { addressSuggestion } = structuredScreens.main;
  return navigationService.navigateWithScreenResult(addressSuggestion, { manual, auto });
}

/** An empty field may come back as none. */
const isSameAddress = (one: Address, other: Address) =>
  (['firstName', 'lastName', 'addressLine1', 'addressLine2'] as const).every(
    (field) => (one[field] || '') === (other[field] || ''),
  );

/** Where only the answer is lost the list tells: a second attempt would add the address twice. */
function* sendNewAddress(address: Address) {
  const known = (yield* select(getShippingAddresses))?.map(({ addressId }) => addressId);
  const hasArrived = (other: ListedAddress) =>
    !known?.includes(other.addressId) && isSameAddress(other, address);

  // A broken connection has kept the list from telling of the attempt before this one. It may also lack an address
  // that was saved all right: a housemate's, which must not be written over.
  if (yield* select(getHasShippingListFailed)) {
    const { data: listed } = yield* call(shippingAPI.getShippingAddresses);
    const arrived = listed?.find(hasArrived);
    if (arrived) return yield* changeAddress(address, arrived.addressId);
  }
  const { error } = yield* call(shippingAPI.addShippingAddress, address);
  if (!error) return true;
  const { data: listed } = yield* request(GET_SHIPPING_ADDRESSES, shippingAPI.getShippingAddresses);
  if (listed?.some(hasArrived)) return true;
  // Maintenance has a message of its own.
  if (!isMaintenanceError(error)) yield* call(Message.showAlert, ERROR_REQUEST);
  return false;
}

function* changeAddress(address: Address, addressId: string) {
  return !(yield* call(shippingAPI.editShippingAddress, address, addressId)).error;
}

function* addShippingAddress({ payload }: ReturnType<typeof ADD_SHIPPING_ADDRESS.TRIGGER>) {
  yield* put(ADD_SHIPPING_ADDRESS.STARTED());
  yield* call(verifyAndSave, payload, sendNewAddress);
  yield* put(ADD_SHIPPING_ADDRESS.CONFIRMATION());
}

function* editShippingAddress({
  payload: { data, addressId },
}: ReturnType<typeof EDIT_SHIPPING_ADDRESS.TRIGGER>) {
  function* save(address: Address) {
    if (!(yield* changeAddress(address, addressId))) return false;
    const phoneFormNumber = phoneFormatters.getPhoneNationalNumber(address.phoneNumber);
    yield* put(EDIT_SHIPPING_ADDRESS.CONFIRMATION({ ...address, addressId, phoneFormNumber }));
    return true;
  }
  yield* put(EDIT_SHIPPING_ADDRESS.STARTED());
  yield* call(verifyAndSave, data, save, 'Shipping address changed successfully.');
  yield* put(EDIT_SHIPPING_ADDRESS.COMPLETED());
}

function* deleteShippinAddress({ payload }: ReturnType<typeof DELETE_SHIPPING_ADDRESS.TRIGGER>) {
  const snapshot = yield* select(getShippingAddresses);
  const isSecondPress = snapshot?.every(({ addressId }) => addressId !== payload);
  if (isSecondPress && (yield* select(getisUpdateBlocked))) return;

  const form = watchForm();
  yield* put(DELETE_SHIPPING_ADDRESS.STARTED(payload));
  const shortened = yield* select(getShippingAddresses);
  yield* delay(CLOSE_FORM_MS);
  form.close();

  const isUndone = yield* call(waitForUndo, UNDO_DELETE_SHIPPING_ADDRESS.STARTED);
  yield* isUndone ? call(restore, snapshot, shortened) : call(sendDeletion, payload, snapshot);
}

function* restore(snapshot?: ListedAddress[], shortened?: ListedAddress[]) {
  yield* delay(RESTORE_MS);
  // After a new default, a load or another deletion the snapshot is behind the times.
  const isOutdated =
    (yield* select(getIsShippingListLoading)) ||
    (yield* select(getShippingAddresses)) !== shortened;
  yield* put(UNDO_DELETE_SHIPPING_ADDRESS.COMPLETED(snapshot));
  if (isOutdated) yield* put(GET_SHIPPING_ADDRESSES.TRIGGER());
}

function* sendDeletion(addressId: string, snapshot?: ListedAddress[]) {
  const { succeeded, error } = yield* request(
    {
      COMPLETED: () => DELETE_SHIPPING_ADDRESS.CONFIRMATION(addressId),
      FAILED: () => DELETE_SHIPPING_ADDRESS.FAILED(snapshot),
    },
    () => shippingAPI.deleteShippingAddress(addressId).then(goneIsDeleted),
  );
  if (!succeeded) Logger.log(error);
  // Only the answer may be lost, the member may have left the list, or a new default waits for its reload.
  const isOutdated =
    !succeeded || !(yield* select(getisUpdateBlocked)) || (yield* select(getIsShippingListLoading));
  yield* put(DELETE_SHIPPING_ADDRESS.COMPLETED());
  if (isOutdated) yield* put(GET_SHIPPING_ADDRESSES.TRIGGER());
}
