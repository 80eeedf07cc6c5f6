/*
 * Decides which phone number a claim carries and whether it may leave. The form starts with the
 * number of the default address, which counts until the member types; from then on the typed text
 * is checked instead. `send` dispatches the claim for the saga to file.
 */
import { use, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getOrderDetails } from '@/app/member/profile/selectors';
import { OrderSheetContext } from '@/orders/details/sheets/orderSheetContext';
import type { Address } from '@/profile/shipping/records';
import { getShippingAddresses } from '@/profile/shipping/selectors';
import { unformatPhone } from '@/ui/format/texts';
import type { FormFieldHandle } from '@/ui/forms/FormTextInput';
import { validatePhone } from '@/ui/forms/validators';
import { useStateWithRef } from '@/ui/hooks/useStateWithRef';
import { type Claim, REPORT_MISSING_PACKAGE } from './actions';

/** Packages are reported in the United States only. */
const COUNTRY = 'US';
export const CALLING_CODE = '+1';
const NUMBER_LENGTH = 10;

/** US territories. The phone library assigns their numbers to countries of their own. */
const TERRITORIES = ['AS', 'GU', 'MP', 'PR', 'VI'];

/**
 * Gives an empty text without a default address, without a number, or for a country outside the
 * list: PR passes, CA doesn't.
 */
function knownNumber(addresses: Address[] = []): string {
  const home = addresses.find((address) => address.default);
  const isAbroad = ![COUNTRY, ...TERRITORIES].includes(home?.phoneFormCountry ?? COUNTRY);
  return isAbroad ? '' : (home?.phoneFormNumber ?? '');
}

function canBeCalled(text: string): boolean {
  const bare = unformatPhone(text);
  return bare.length === NUMBER_LENGTH && !validatePhone(bare, { phoneFormCountry: COUNTRY });
}

export type ClaimForm = ReturnType<typeof useClaimForm>;

/** Holds the phone number that a step asks for, and sends the claim. */
export function useClaimForm() {
  const dispatch = useDispatch();
  const { setShowLoadingIndicator } = use(OrderSheetContext);
  const order = useSelector(getOrderDetails);
  const addresses = useSelector(getShippingAddresses);
  // Read at the first render only; later changes to the addresses don't replace it.
  const [initialNumber] = useState(() => knownNumber(addresses));
  // `undefined` means untouched, so no error shows yet; an emptied field is a typed text and does
  // show one.
  const [typed, setTyped, newest] = useStateWithRef<string | undefined>(undefined);
  const field = useRef<FormFieldHandle>(null);
  const isSent = useRef(false);

  // The initial number needs no check: the address book has validated it.
  const mayBeSent = (text?: string) =>
    text === undefined ? initialNumber !== '' : canBeCalled(text);
  const isValid = mayBeSent(typed);

  const send = ({ refundRequested }: Pick<Claim, 'refundRequested'>) => {
    if (!mayBeSent(newest.current)) return field.current?.focus();
    if (isSent.current || !order) return;
    // Set before the dispatch and not reset, so a second press sends nothing. A ref changes at
    // once, while state would wait for a render.
    isSent.current = true;
    setShowLoadingIndicator(true);
    const phoneNumber = `${CALLING_CODE} ${newest.current ?? initialNumber}`;
    const { orderNumber } = order;
    dispatch(REPORT_MISSING_PACKAGE.STARTED({ orderNumber, phoneNumber, refundRequested }));
  };

  return {
    field,
    initialNumber,
    setTyped,
    isValid,
    hasError: typed !== undefined && !isValid,
    send,
  };
}
