import { call, delay, put, type SagaGenerator, select } from 'typed-redux-saga';
import { getExistingCurrentUser } from '@/app/member/profile/selectors';
import { awaitedAtSignOut, waitForUndo } from '@/app/session/signOut/pendingDeletions';
import type { ApiError } from '@/core/http/API';
import { ERROR_REQUEST, isMaintenanceError } from '@/core/http/errors';
import { treatNotFoundAsDeleted } from '@/core/http/treatNotFoundAsDeleted';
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
import { mayBeAdded } from './mayBeAdded';
import type { Address, ListedAddress, ShippingFormValues } from './records';
import {
  getHasShippingListFailed,
  getIsAddShippingAddressUnanswered,
  getIsShippingListLoading,
  getisUpdateBlocked,
  getShippingAddresses,
} from './selectors';
import { watchForm } from './watchForm';

/** Gives the list time to remove the address before the closing form uncovers it. */
const CLOSE_FORM_MS = 100;
/** Delays the return of an address until the undo notice above it has slid away. */
const RESTORE_MS = 500;

export function* listenForShippingAddresses() {
  yield* latest(GET_SHIPPING_ADDRESSES.TRIGGER, getShippingAddressesSaga);
  // One at a time, or a slow change could undo the next one.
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
  // Refetch after a failure too. The back end may have processed the request; only the response was lost.
  yield* put(GET_SHIPPING_ADDRESSES.TRIGGER());
  if (succeeded) announcements.announce('Success! Your default address is updated');
}

/**
 * Saves an address only if the verification service knows it. If the service writes it differently, the member chooses.
 */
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
  // If a deep link covers the form, wait until the form is on top again before asking.
  if (hasChoice && !(yield* call(form.comesForward))) return;
  const address = hasChoice ? yield* call(askMember, manual, auto) : auto;
  if (!address) return;

  const isSaved = yield* save(address);
  // Refetch if the form is no longer on top: the list may have loaded before this response.
  if (!form.isForemost()) yield* put(GET_SHIPPING_ADDRESSES.TRIGGER());
  if (!isSaved) return;
  if (hasChoice && announcementAfterChoice) announcements.announce(announcementAfterChoice);
  form.close();
}

function askMember(manual: Address, auto: Address) {
  const { addressSuggestion } = structuredScreens.main;
  return navigationService.navigateWithScreenResult(addressSuggestion, { manual, auto });
}

/** Two addresses are the same if these fields are equal. The list may leave out empty fields. */
const TELLING_FIELDS = [
  'firstName',
  'lastName',
  'addressLine1',
  'addressLine2',
  'city',
  'stateProvince',
  'districtCounty',
  'postalCode',
  'phoneNumber',
] as const;

const isSameAddress = (one: Address, other: Address) =>
  TELLING_FIELDS.every((field) => (one[field] || '') === (other[field] || ''));

function* findInList(address: Address) {
  const { error } = yield* request(GET_SHIPPING_ADDRESSES, shippingAPI.getShippingAddresses);
  // Search the list in the store: unlike the response, it lacks an address that the member is deleting.
  const addresses = yield* select(getShippingAddresses);
  const listed = error ? undefined : addresses?.find((other) => isSameAddress(other, address));
  if (!listed) return { isListed: false, error };
  yield* put(ADD_SHIPPING_ADDRESS.SAVED());
  // The back end may have failed between saving the address and making it the default.
  if (address.default && !listed.default) {
    yield* put(SET_AS_DEFAULT_ADDRESS.TRIGGER(listed.addressId));
  }
  return { isListed: true };
}

/**
 * After a failed attempt, the back end may have processed the request; only the response was lost. So look for the
 * address in the list, at once or before the next attempt, which could add it twice.
 */
function* sendNewAddress(address: Address) {
  const isInDoubt = yield* select(getIsAddShippingAddressUnanswered);
  // After a failed load the list on screen may lack a saved address, and the member may enter it again.
  if (isInDoubt || (yield* select(getHasShippingListFailed))) {
    const { isListed, error } = yield* call(findInList, address);
    if (isListed) return true;
    if (error && isInDoubt) return yield* call(askToTryAgain, error);
  }
  const { error } = yield* request(
    { COMPLETED: ADD_SHIPPING_ADDRESS.SAVED, FAILED: ADD_SHIPPING_ADDRESS.FAILED },
    () => shippingAPI.addShippingAddress(address),
  );
  if (!error) return true;
  const found = mayBeAdded(error) ? yield* call(findInList, address) : undefined;
  return found?.isListed || (yield* call(askToTryAgain, found?.error ?? error));
}

function* askToTryAgain(error: ApiError) {
  // Maintenance has a message of its own.
  if (!isMaintenanceError(error)) yield* call(Message.showAlert, ERROR_REQUEST);
  return false;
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
    const { error } = yield* call(shippingAPI.editShippingAddress, address, addressId);
    if (error) return false;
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
  // After a new default, a load or another deletion the snapshot is stale.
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
    () => shippingAPI.deleteShippingAddress(addressId).then(treatNotFoundAsDeleted),
  );
  if (!succeeded) Logger.log(error);
  // Refetch after a failure, when perhaps only the response was lost. Refetch also if the member has left the list, or
  // if a new default address still waits for its reload.
  const isOutdated =
    !succeeded || !(yield* select(getisUpdateBlocked)) || (yield* select(getIsShippingListLoading));
  yield* put(DELETE_SHIPPING_ADDRESS.COMPLETED());
  if (isOutdated) yield* put(GET_SHIPPING_ADDRESSES.TRIGGER());
}
