/*
 * Runs the workflows that add and edit an address against a fake shop and a fake verification
 * service, with real navigation and the real suggestion sheet, and checks which requests go out,
 * which screen ends on top and which banners appear. `openForm` starts the app with the form open,
 * its `add` presses save in the form's place, and its `outcome` sums up the result. Several tests
 * change their `answers` object between two attempts, and the fake shop uses the new answers from
 * the next request on.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react';
import { FETCH_REMOTE_CONFIG } from '@/app/member/remoteConfig/actions';
import { createRemoteConfigRecord } from '@/app/member/remoteConfig/record';
import { ERROR_REQUEST, MAINTENANCE_ERROR_CODE } from '@/core/http/errors';
import { type FakeResponse, late } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { announcements } from '@/platform/announcements/announcements';
import { crashReporter } from '@/platform/crashReporter/crashReporter';
import { GET_DISTRICTS } from '@/profile/shipping/districts/actions';
import { AddressSuggestions } from '@/profile/shipping/suggestions/AddressSuggestions';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { innerStack, renderScreens } from '@/ui/navigation/renderScreens';
import { button } from '@/ui/renderedControls';
import {
  ADD_SHIPPING_ADDRESS,
  DELETE_SHIPPING_ADDRESS,
  EDIT_SHIPPING_ADDRESS,
  GET_SHIPPING_ADDRESSES,
} from './actions';
import { fakeShipping } from './fakeShipping';
import type { ShippingFormValues } from './records';
import { getIsAddShippingAddressLoading, getShippingAddresses } from './selectors';

// Without fake time, the answers that come 3000 ms late below would hold up the tests for as long.
fakeClock();

/**
 * Keys for `answers`: the method and path of a request to the shop.
 */
const LIST = 'GET user/shippingAddress';
const ADDING = 'POST user/shippingAddress';

/**
 * The spaces around the name check the trimming: "Ana" is saved. The country is empty because the
 * member's market supplies it.
 */
const common = {
  firstName: ' Ana ',
  lastName: 'Lee',
  addressLine2: '',
  country: '',
  default: false,
};
/**
 * Each form has only the fields that its market shows: Singapore has no city or state, and Hong
 * Kong has a district but no postal code. `satisfies` checks the values and still keeps the three
 * keys, so that a market can index the object.
 */
const forms = {
  US: {
    ...common,
    addressLine1: '100 Main St',
    city: 'Austin',
    state: { label: 'TX', value: 'Texas' },
    zip: '78701',
    phonePrefix: { phonePrefix: '+1' },
    phoneNumber: '2015550123',
  },
  SG: {
    ...common,
    addressLine1: '12 Tiong Bahru Rd',
    zip: '163012',
    phonePrefix: { phonePrefix: '+65' },
    phoneNumber: '61234567',
  },
  HK: {
    ...common,
    addressLine1: '88 Hennessy Road',
    district: { code: 'EA', name: 'Eastern' },
    phonePrefix: { phonePrefix: '+852' },
    phoneNumber: '21234567',
  },
} satisfies Record<string, ShippingFormValues>;

/**
 * The verification's record for `forms.US`. It counts as a confirmation although `AddressLine2` is
 * filled: that line only repeats the town, state and postal code, so it is no second address line.
 */
const austin = {
  AddressLine1: '100 Main St',
  AddressLine2: 'Austin TX 78701',
  AddressLine3: '',
  PostalCode: '78701',
  AdministrativeArea: 'TX',
  Locality: 'Austin',
};
/**
 * The verification's response with one record. An empty `Records` means that the address is
 * unknown.
 */
const found = (record: object) => ({ data: { Records: [record] } });
/**
 * Only the capitals of the street differ from the entry, which is enough for the member to be
 * asked.
 */
const corrected = found({ ...austin, AddressLine1: '100 MAIN ST' });

/**
 * The list and the forms render nothing, since only their routes matter. The sheet is real because
 * the tests press its controls. The edit form has a stack of its own, so closing it must remove
 * the outer route.
 */
const Main = innerStack({
  List: () => null,
  Form: () => null,
  'Edit Shipping Root': innerStack({ 'Edit Shipping': () => null }),
  AddressSuggestion: AddressSuggestions,
});

/**
 * Leaves the form on top of the list. The remote config and the districts go straight into the
 * store, so that they add nothing to `requests`, which some tests compare as a whole.
 */
function openForm(options: Parameters<typeof fakeShipping>[0]) {
  const app = fakeShipping(options);
  app.store.dispatch(FETCH_REMOTE_CONFIG.COMPLETED(createRemoteConfigRecord({})));
  // The one district in the store: a suggestion that names it replaces the entered district, while
  // one that names "Nowhere" leaves the entered "Eastern".
  app.store.dispatch(GET_DISTRICTS([{ code: 'WC', name: 'Wan Chai' }]));
  // "Linked Order" lies outside `Main`, so it covers the whole inner stack, as a screen opened by
  // a deep link would.
  const navigation = renderScreens({ Main, 'Linked Order': () => null }, app.store);
  act(() => navigation.navigate('Form'));
  return {
    ...app,
    navigation,
    // May return before the workflow has ended: a late answer or an open suggestion sheet keeps it
    // waiting.
    async add(correction: Partial<ShippingFormValues> = {}) {
      const values = { ...forms[options.market ?? 'US'], ...correction };
      app.store.dispatch(ADD_SHIPPING_ADDRESS.TRIGGER(values));
      await pass();
    },
    // `saved` counts attempts, not successes: a save that the shop refuses is in it too. It would
    // also hold the body of a PUT that sets the default.
    outcome: () => ({
      screen: navigation.getCurrentRoute()?.name,
      saved: app.requests.filter(({ method }) => method !== 'GET').map(({ body }) => body),
      isLoading: getIsAddShippingAddressLoading(app.store.getState()),
    }),
  };
}

const pick = (name: RegExp) => press(screen.getByRole('radio', { name }));
const confirm = () => press(button('Use selected'));

test('an address that the verification confirms is saved at once; the service gets no token', async () => {
  const { add, outcome, lookUps } = openForm({ lookUp: found(austin) });
  await add();
  // The lookup gets the full name of the state, "Texas", and not its code.
  expect(lookUps[0]?.query).toEqual({
    id: expect.any(String),
    format: 'JSON',
    a1: '100 Main St',
    a2: '',
    loc: 'Austin',
    admarea: 'Texas',
    postal: '78701',
    ctry: 'US',
  });
  expect(lookUps[0]?.headers).not.toHaveProperty('Authorization');
  // The typed "2015550123" and its prefix "+1" give both phone formats, and the selected state
  // gives both "TX" and "Texas". `toEqual` also fails if the body has a further field with a
  // value.
  const address = {
    firstName: 'Ana',
    lastName: 'Lee',
    addressLine1: '100 Main St',
    addressLine2: '',
    city: 'Austin',
    country: 'US',
    default: false,
    districtCounty: '',
    postalCode: '78701',
    providence: 'Texas',
    stateProvince: 'TX',
    phoneNumber: '1 (201) 555-0123',
    phoneFormNumber: '+12015550123',
    phoneFormCountry: 'US',
  };
  expect(outcome()).toEqual({ screen: 'List', saved: [address], isLoading: false });
});

test('a confirmed address in Hong Kong is no correction for lack of a postal code', async () => {
  // Neither the form nor the record has a postal code. If that counted as a difference, the sheet
  // would open and nothing would be saved yet.
  const lookUp = found({ AddressLine1: '88 Hennessy Road', PostalCode: '' });
  const { add, outcome } = openForm({ market: 'HK', lookUp });
  await add();
  expect(outcome().saved).toMatchObject([{ city: 'Hong Kong', phoneNumber: '852 2123 4567' }]);
});

// These rows show what becomes of a record. "Apt 4" is kept as the second address line, but
// "Singapore 163001" is dropped because it only repeats the town with a postal code. A state may
// come as the code "NV" or the name "NEW YORK" and is saved as both code and name. In Hong Kong
// the city is fixed, and the locality becomes the district if it is known.
test.each([
  {
    market: 'US',
    record: {
      AddressLine2: 'Apt 4',
      AddressLine3: 'Reno',
      AdministrativeArea: 'NV',
      Locality: 'Reno',
    },
    saved: { addressLine2: 'Apt 4', city: 'Reno', providence: 'Nevada', stateProvince: 'NV' },
  },
  {
    market: 'US',
    record: { AdministrativeArea: 'NEW YORK', PostalCode: '10001' },
    saved: { providence: 'New York', stateProvince: 'NY', postalCode: '10001' },
  },
  {
    market: 'SG',
    record: { AddressLine2: 'Singapore 163001', Locality: 'Singapore' },
    saved: { addressLine2: '', city: 'Singapore', phoneFormCountry: 'SG' },
  },
  {
    market: 'HK',
    record: {
      AddressLine2: 'Flat B',
      AdministrativeArea: 'Hong Kong Island',
      Locality: 'Wan Chai',
    },
    saved: { addressLine2: 'Flat B', city: 'Hong Kong', districtCounty: 'Wan Chai' },
  },
  { market: 'HK', record: { Locality: 'Nowhere' }, saved: { districtCounty: 'Eastern' } },
] as const)('the suggestion in $market for $record', async ({ market, record, saved }) => {
  // No form has the street "1 Bay Rd", so the sheet opens in every row.
  const { add, outcome } = openForm({
    market,
    lookUp: found({ AddressLine1: '1 Bay Rd', ...record }),
  });
  await add();
  await pick(/Suggested/);
  await confirm();
  expect(outcome()).toMatchObject({
    screen: 'List',
    saved: [{ addressLine1: '1 Bay Rd', ...saved }],
  });
});

// The back key saves the selected address just as "Use selected" does. "Close" hands no address to
// the workflow, which then ends without a request and leaves the form open.
test.each([
  { way: 'Use selected', screen: 'List', saved: [{ addressLine1: '100 Main St' }] },
  { way: 'the back key', screen: 'List', saved: [{ addressLine1: '100 Main St' }] },
  { way: 'Close', screen: 'Form', saved: [] },
])('keeping what was entered, and leaving the sheet by $way', async ({ way, ...expected }) => {
  const { add, outcome } = openForm({ lookUp: corrected });
  await add();
  // The focus has to move to the sheet, or a screen reader would stay behind on what it covers.
  expect(document.activeElement?.textContent).toMatch(/^Verify your address/);
  // Nothing is selected yet, so this press must neither save nor close the sheet. The workflow
  // goes on waiting, hence `isLoading`.
  await confirm();
  expect(outcome()).toMatchObject({ screen: 'AddressSuggestion', isLoading: true });
  // Selects one and then the other, to show that the last choice counts.
  await pick(/Suggested/);
  await pick(/What you entered/);
  if (way === 'the back key') fireEvent.keyUp(document, { key: 'Escape' });
  else fireEvent.click(button(way));
  await pass();
  expect(outcome()).toMatchObject({ ...expected, isLoading: false });
});

test('the address pressed right before "Use selected" counts, although a busy phone has not drawn it', async () => {
  const { add, outcome } = openForm({ lookUp: corrected });
  await add();
  await pick(/What you entered/);
  // A single `act` around both clicks holds back the render between them. The second click
  // therefore meets a button drawn while "What you entered" was selected, and a handler that
  // relied on that render would save "100 Main St".
  act(() => {
    fireEvent.click(screen.getByRole('radio', { name: /Suggested/ }));
    fireEvent.click(button('Use selected'));
  });
  await pass();
  expect(outcome()).toMatchObject({ screen: 'List', saved: [{ addressLine1: '100 MAIN ST' }] });
});

// `sent` counts the saves that reach the shop: none unless the verification has confirmed the
// address. Without a `banner`, a row expects the general error message.
test.each<{ fault: string; lookUp: FakeResponse; sent: number; banner?: string }>([
  {
    fault: 'the address is unknown',
    lookUp: { data: { Records: [] } },
    sent: 0,
    banner: "We couldn't find this address. Please check each line.",
  },
  { fault: 'the verification is down', lookUp: { status: 503 }, sent: 0 },
  { fault: 'the save is refused', lookUp: found(austin), sent: 1 },
])('the form stays, and no report holds the address, when $fault', async (row) => {
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  const recorded = jest.spyOn(crashReporter, 'recordError');
  const crumbs = jest.spyOn(crashReporter, 'log');
  const answers = { [ADDING]: { status: 400 }, [LIST]: { data: [] } };
  const { add, outcome, banners } = openForm({ ...row, answers });
  await add();
  expect(outcome()).toMatchObject({ screen: 'Form', isLoading: false });
  expect(outcome().saved).toHaveLength(row.sent);
  expect(banners).toEqual([row.banner ?? expect.stringContaining(ERROR_REQUEST)]);
  const reports = recorded.mock.calls.map(([error]) => error.message);
  // Otherwise the search below would also succeed if nothing had been reported at all.
  expect(reports).not.toEqual([]);
  // The pattern holds pieces of the entry: its postal code, its town and part of its phone number.
  expect(JSON.stringify([reports, logged.mock.calls, crumbs.mock.calls])).not.toMatch(
    /78701|Austin|555/,
  );
});

/** Ana's address as the list returns it once it is saved: it is her default, and empty fields are missing. */
const arrived = {
  addressId: 'new',
  default: true,
  firstName: 'Ana',
  lastName: 'Lee',
  addressLine1: '100 Main St',
  city: 'Austin',
  stateProvince: 'TX',
  postalCode: '78701',
  phoneNumber: '12015550123',
};
/**
 * The same person and street in another town. It must not pass for the address being saved, as the
 * city and the postal code count in the comparison.
 */
const inWaco = { ...arrived, addressId: 'old', city: 'Waco', postalCode: '76701' };

const refusal = { errorCode: 12, errorDetails: 'No such street' };
const maintenance = { errorCode: MAINTENANCE_ERROR_CODE };

// After no connection, a 500 or a 504 the address may have been saved, so the workflow looks for
// it in the list and closes the form if it is there. A 400, maintenance or a refusal within a 200
// counts as not saved, so the form stays even if the list holds such an address. Maintenance adds
// no banner here, having a message of its own.
test.each<{ answer: FakeResponse; isListed: boolean; shown: string; banners?: string[] }>([
  { answer: 'no connection', isListed: true, shown: 'List' },
  { answer: { status: 500, data: refusal }, isListed: true, shown: 'List' },
  { answer: { status: 200, data: refusal }, isListed: true, shown: 'Form' },
  { answer: { status: 503, data: maintenance }, isListed: true, shown: 'Form', banners: [] },
  { answer: { status: 504 }, isListed: true, shown: 'List' },
  { answer: { status: 504 }, isListed: false, shown: 'Form' },
  { answer: { status: 400 }, isListed: true, shown: 'Form' },
  { answer: { status: 201 }, isListed: false, shown: 'List' },
])(
  'a save with $answer ends on the $shown (such an address is listed: $isListed)',
  // A member who follows "please try again" after the address was saved would have it twice.
  async ({ answer, isListed, shown, banners = shown === 'List' ? [] : [ERROR_REQUEST] }) => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    const listed = isListed ? [inWaco, arrived] : [inWaco];
    const answers = { [ADDING]: answer, [LIST]: { data: listed } };
    const app = openForm({ lookUp: found(austin), answers });
    await app.add();
    // `[{}]` means exactly one save with any body, because `toMatchObject` compares the length of
    // arrays.
    expect(app.outcome()).toMatchObject({ screen: shown, saved: [{}], isLoading: false });
    expect(app.banners).toEqual(banners);
  },
);

test('an address that is saved as the default, but listed without it by a failing shop, becomes the default', async () => {
  const answers: Answers = {
    [ADDING]: { status: 500 },
    [LIST]: { data: [inWaco, { ...arrived, default: false }] },
  };
  const { add, outcome, requests } = openForm({ lookUp: found(austin), answers });
  await add({ default: true });
  expect(outcome().screen).toBe('List');
  // The listed address counts as saved, so only its default flag is made up for, by a PUT. A
  // second POST could add the address twice.
  expect(requests.filter(({ method }) => method !== 'GET')).toMatchObject([
    { method: 'POST' },
    { method: 'PUT', path: 'user/shippingAddress/new/default' },
  ]);
});

test.each([
  { market: 'SG', record: { AddressLine1: '12 Tiong Bahru Rd', Locality: 'Singapore' } },
  { market: 'HK', record: { AddressLine1: '88 Hennessy Road' } },
] as const)('an address in $market is known again in the list', async ({ market, record }) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // Shared by the two answers below: the POST stores the address but still answers 504, and the
  // GET that follows returns it. The form closes only if the comparison copes with the fields that
  // these markets lack.
  const listed: object[] = [];
  const answers: Answers = {
    [ADDING]({ body }) {
      listed.push({ ...(body as object), addressId: 'new' });
      return { status: 504 };
    },
    [LIST]: () => ({ data: listed }),
  };
  const { add, outcome } = openForm({ market, lookUp: found(record), answers });
  await add();
  expect(outcome()).toMatchObject({ screen: 'List', saved: [{ country: market }] });
});

test.each<{
  /**
   * Completes the test's title: what has changed by the second press.
   */
  meanwhile: string;
  /** The response to the first attempt. */
  firstAnswer?: FakeResponse;
  /** The list during the first attempt. */
  firstList?: FakeResponse;
  /**
   * The list during the second attempt. By default it holds the address.
   */
  list?: FakeResponse;
  /**
   * What the member changes in the form before the second press.
   */
  correction?: Partial<ShippingFormValues>;
  isDeleted?: true;
  /**
   * The number of POSTs in both attempts together.
   */
  sent: number;
  /**
   * The screen after the second press, by default the list.
   */
  shown?: string;
}>([
  { meanwhile: 'the shop has saved it', sent: 1 },
  { meanwhile: 'the shop, which had failed, has saved it', firstAnswer: { status: 500 }, sent: 1 },
  {
    meanwhile: 'the list, which had failed, has the same street in another town',
    firstList: 'no connection',
    list: { data: [inWaco] },
    sent: 2,
  },
  { meanwhile: 'the list has failed', list: 'no connection', sent: 1, shown: 'Form' },
  {
    meanwhile: 'its phone number was corrected',
    correction: { phoneNumber: '2015550124' },
    sent: 2,
  },
  { meanwhile: 'the listed one is being deleted', isDeleted: true, sent: 2 },
])(
  'after an attempt in doubt, a second press has sent the address $sent times if $meanwhile',
  async ({ firstList = { data: [] }, list = { data: [arrived] }, shown = 'List', ...row }) => {
    const { firstAnswer = { status: 504 }, correction, isDeleted, sent } = row;
    jest.spyOn(console, 'error').mockImplementation(() => {});
    const answers: Answers = { [ADDING]: firstAnswer, [LIST]: firstList };
    const { add, outcome, store, requests, banners } = openForm({ lookUp: found(austin), answers });
    await add();
    expect(outcome()).toMatchObject({ screen: 'Form', isLoading: false });

    // From here on a POST would succeed. So `sent` stays at 1 only if the workflow finds the
    // address in the list, or can't load the list and dares not send while in doubt.
    Object.assign(answers, { [ADDING]: {}, [LIST]: list });
    // `STARTED` reaches the reducer, while the deletion's saga waits for `TRIGGER`, so no DELETE
    // goes out. The reducer now keeps this id out of each loaded list, the search finds nothing,
    // and the address is sent again.
    if (isDeleted) store.dispatch(DELETE_SHIPPING_ADDRESS.STARTED(arrived.addressId));
    await add(correction);
    expect(outcome()).toMatchObject({ screen: shown, isLoading: false });
    const writes = requests.filter(({ method }) => method !== 'GET');
    expect(writes.map(({ method }) => method)).toEqual(Array(sent).fill('POST'));
    // The first attempt shows one banner in each row. The second adds another only where the
    // member is left on the form.
    expect(banners).toEqual(Array(shown === 'List' ? 1 : 2).fill(ERROR_REQUEST));
  },
);

test('doubt about an address outlasts a refusal, and ends once the list holds it', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const answers: Answers = { [ADDING]: { status: 504 }, [LIST]: { data: [] } };
  const { add, navigation, outcome } = openForm({ lookUp: found(austin), answers });
  await add();
  answers[ADDING] = { status: 400 };
  await add();
  answers[LIST] = { data: [arrived] };
  await add();
  // Three presses, but two saves: the 504 raises the doubt, the 400 leaves it standing, and the
  // third press finds the address in the list and sends nothing.
  expect(outcome()).toMatchObject({ screen: 'List', saved: [{}, {}] });

  // Now the list can't be loaded. If the doubt still stood, the next press would stop at the
  // failed search. Ben's address is sent, so the doubt has ended.
  Object.assign(answers, { [ADDING]: {}, [LIST]: 'no connection' });
  act(() => navigation.navigate('Form'));
  await add({ firstName: 'Ben' });
  expect(outcome()).toMatchObject({ screen: 'List', saved: [{}, {}, { firstName: 'Ben' }] });
});

// After a failed load, the member may not see an address that is saved already, so the next
// attempt searches a fresh list first. If the address is there, at most its default flag is sent.
// If the list fails again, the address is sent all the same, because the first save was answered
// and leaves no doubt.
test.each<{ list: FakeResponse; isDefault: boolean; sent: string[] }>([
  { list: { data: [{ ...arrived, default: false }] }, isDefault: false, sent: [] },
  {
    list: { data: [inWaco, { ...arrived, default: false }] },
    isDefault: true,
    sent: ['PUT user/shippingAddress/new/default'],
  },
  { list: { data: [arrived] }, isDefault: true, sent: [] },
  { list: 'no connection', isDefault: false, sent: ['POST user/shippingAddress'] },
])(
  'an address that is typed again after the list has failed to load sends $sent, as default: $isDefault',
  async ({ list, isDefault, sent }) => {
    const answers: Answers = { [LIST]: 'no connection' };
    const { add, navigation, outcome, store, requests } = openForm({
      lookUp: found(austin),
      answers,
    });
    await add();
    // This load fails, and that failure alone makes the second attempt look before it sends.
    store.dispatch(GET_SHIPPING_ADDRESSES.TRIGGER());
    await pass();

    answers[LIST] = list;
    act(() => navigation.navigate('Form'));
    await add({ default: isDefault });
    expect(outcome()).toMatchObject({ screen: 'List', isLoading: false });
    const writes = requests.filter(({ method }) => method !== 'GET');
    expect(writes.map(({ method, path }) => `${method} ${path}`)).toEqual([
      'POST user/shippingAddress',
      ...sent,
    ]);
  },
);

test('a save that is answered after the form was closed reloads the list and closes nothing', async () => {
  const { add, navigation, outcome, requests } = openForm({
    lookUp: found(austin),
    answers: { [ADDING]: late(3000, { data: {} }) },
  });
  await add();
  // The member is back on the list before the save is answered. Closing the form now must not
  // remove the list as well.
  act(() => navigation.goBack());
  await pass(3000);
  expect(outcome().screen).toBe('List');
  // The GET comes from the workflow, since the list screen here renders nothing. It is needed
  // because the list may have loaded before the address was saved.
  expect(requests.map(({ method }) => method)).toEqual(['POST', 'GET']);
});

test.each([
  { form: 'of a new address', name: 'Form' },
  { form: 'in a stack of its own', name: 'Edit Shipping Root' },
])('a form $form that a link covers during the save closes beneath it', async ({ name }) => {
  const { add, navigation, outcome } = openForm({
    lookUp: found(austin),
    answers: { [ADDING]: late(3000, { data: {} }) },
  });
  // Puts the row's form in the place of the open one, so that the list stays directly beneath it.
  // Both rows run the adding workflow; only the form's place in the navigation differs.
  act(() => navigation.dispatch(StackActions.replace(name)));
  await add();
  act(() => navigation.navigate('Linked Order'));
  await pass(3000);
  // The linked screen must stay on top although the form beneath it has closed. Only the step back
  // shows that the form is gone.
  expect(outcome().screen).toBe('Linked Order');
  act(() => navigation.goBack());
  expect(outcome().screen).toBe('List');
});

// The sheet must not open over the linked screen. The workflow waits, still loading, and asks once
// the form is on top again. If the form is closed first, it ends without a save.
test.each([
  { next: 'returns to the form', screen: 'AddressSuggestion', isLoading: true },
  { next: 'closes the form, too', screen: 'List', isLoading: false },
])('a correction that comes under a link waits until the member $next', async (row) => {
  const { add, navigation, outcome } = openForm({ lookUp: late(3000, corrected) });
  await add();
  act(() => navigation.navigate('Linked Order'));
  await pass(3000);
  expect(outcome()).toMatchObject({ screen: 'Linked Order', isLoading: true });
  act(() => navigation.goBack());
  // This second step back leaves the form itself.
  if (row.screen === 'List') act(() => navigation.goBack());
  await pass(500);
  expect(outcome()).toEqual({ screen: row.screen, isLoading: row.isLoading, saved: [] });
});

test('an edited default is sent to its own path without the flag, and announced', async () => {
  const announce = jest.spyOn(announcements, 'announce');
  // The lookup has to differ from the entry: the success is announced only after the member has
  // chosen between two versions.
  const { store, requests, outcome } = openForm({ lookUp: corrected });
  // The form leaves `default` out for an address that is the default already. The body must then
  // lack the key rather than hold `false`.
  const data = { ...forms.US, default: undefined };
  // The slash in the id must be encoded as "%2F", or it would split the path into one more
  // segment.
  store.dispatch(EDIT_SHIPPING_ADDRESS.TRIGGER({ data, addressId: 'a/1' }));
  await pass();
  await pick(/Suggested/);
  await confirm();
  expect(requests).toMatchObject([{ method: 'PUT', path: 'user/shippingAddress/a%2F1' }]);
  expect(requests[0]?.body).not.toHaveProperty('default');
  expect(announce).toHaveBeenCalledWith('Shipping address changed successfully.');
  expect(outcome().screen).toBe('List');
});

test('an edited address is listed as it was saved, although the list fails to load again', async () => {
  const listed = { addressId: 'a1', addressLine1: '9 Old St', default: true };
  const answers: Answers = { [LIST]: { data: [listed] } };
  const { store } = openForm({ lookUp: found(austin), answers });
  // Loads the address first, because the confirmation of an edit updates a listed address and adds
  // none.
  store.dispatch(GET_SHIPPING_ADDRESSES.TRIGGER());
  await pass();
  // From here on no load succeeds, so the new street can only come from the confirmation of the
  // edit.
  answers[LIST] = 'no connection';
  const data = { ...forms.US, default: undefined };
  store.dispatch(EDIT_SHIPPING_ADDRESS.TRIGGER({ data, addressId: 'a1' }));
  await pass();
  store.dispatch(GET_SHIPPING_ADDRESSES.TRIGGER());
  await pass();
  // `default` is still true although the edit didn't carry it: the reducer keeps the value it
  // held. The phone number is in the list's format, "(201) 555-0123", and no longer in the
  // "+12015550123" of the request.
  expect(getShippingAddresses(store.getState())).toMatchObject([
    { ...listed, addressLine1: '100 Main St', phoneFormNumber: '(201) 555-0123' },
  ]);
});
