/*
 * Tests the Account tab from the outside: rows are pressed and texts read, while the server, the
 * clock and the opening of links are faked. `open` renders the tab with the real profile sagas on
 * a fake store and lets the first requests finish; each test then changes the user or the answers
 * to get its case. Expectations are about what a member would notice, namely the screen, the text
 * or the opened address, and about what analytics and logs receive.
 */
import { act, screen } from '@testing-library/react';
import { ana, fakeMember } from '@/app/member/fakeMember';
import type { AuralisSummary, CurrentUser } from '@/app/member/profile/accountRecords';
import { FETCH_AURALIS_DETAILS, FETCH_CURRENT_USER } from '@/app/member/profile/actions';
import type { FakeResponse } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { crashlytics } from '@/core/telemetry/crashlytics';
import { Logger } from '@/core/telemetry/Logger';
import { trackedEvents, trackedNames } from '@/core/telemetry/trackedEvents';
import { Alert } from '@/platform/alert/Alert';
import { links } from '@/platform/links/links';
import { profileFeature } from '@/profile/feature';
import { MyCoach } from '@/profile/tab/coach/MyCoach';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { pageText } from '@/ui/renderedControls';
import { COLUMNS, defaultFace, ROWS } from './defaultFace';
import { Profile } from './Profile';

const GET_COACH = 'GET /user/coach';
const GET_CREDITS = 'GET user/US/credits';
/**
 * A complete coach record. The coach tests spread it and change one field, or leave it out to get
 * a record that names nobody.
 */
const carla = {
  coachId: '12',
  firstName: 'Carla',
  lastName: 'Reyes',
  phoneNumber: '2125550199',
  emailAddress: 'carla@kelvora.example',
};
/**
 * Route names that the menu can lead to. `open` registers an empty screen for each, so a
 * navigation can be checked without rendering the real screen.
 */
const targets = ['Settings', 'Edit Account Details', 'PaymentMethods', 'Shipping', 'Order History'];

let openLink: jest.SpyInstance;

// Time moves only when a test lets it pass, so the 30 seconds of a request without an answer cost
// no real time.
fakeClock();
// By default, links open successfully and Logger.error is silent. Tests of a failing link replace
// the first with a rejection.
beforeEach(() => {
  openLink = jest.spyOn(links, 'open').mockResolvedValue();
  jest.spyOn(Logger, 'error').mockImplementation();
});

/**
 * Overrides are spread last, so a test's own user fields and answers win over the defaults: a
 * member of the fake server with a kit, a named coach and an empty credits answer.
 */
async function open(user: Partial<CurrentUser> = {}, answers: Answers = {}) {
  const { store } = fakeMember({
    user: { ...ana, hasPurchasedKit: true, ...user },
    sagas: profileFeature.listeners,
    answers: { [GET_COACH]: { data: carla }, [GET_CREDITS]: { data: {} }, ...answers },
  });
  const others = Object.fromEntries(targets.map((name) => [name, () => null]));
  const navigation = renderScreens({ Profile, 'My Coach': MyCoach, ...others }, store);
  await pass();
  // `shown` is a function because the route must be read after the press, not when the tab is
  // opened.
  return { store, navigation, shown: () => navigation.getCurrentRoute()?.name };
}

const textOf = (id: string) => screen.queryByTestId(id)?.textContent;
const pressRow = (id: string) => press(screen.getByTestId(id));
/**
 * Each recorded call is a list of arguments; flattening them leaves a plain list of addresses in
 * the order they were opened.
 */
const opened = () => openLink.mock.calls.flat();

// The last two cases separate the sources of the currency: without a membership, the market SG
// wins over the summary's USD; with one, the summary's HKD wins over the market.
test.each<[Partial<CurrentUser>, AuralisSummary, string]>([
  [{ rewardsBalance: 1212.5 }, { autoshipStatus: 'ACTIVE_AUTOSHIP' }, '$1,212.50'],
  [{ rewardsBalance: -3 }, { autoshipStatus: 'ACTIVE_AUTOSHIP' }, '-$3.00'],
  [{ marketCode: 'SG' }, { autoshipStatus: 'NON_AUTOSHIP', currency: 'USD' }, 'S$0.00'],
  [{ marketCode: 'SG' }, { autoshipStatus: 'ACTIVE_AUTOSHIP', currency: 'HKD' }, 'HK$0.00'],
])('the rewards of %j with the membership %j read %s', async (user, summary, text) => {
  const { store } = await open(user);
  // Puts the membership straight into the store, so these cases depend on the header's choice of
  // currency and not on a server answer.
  act(() => void store.dispatch(FETCH_AURALIS_DETAILS.COMPLETED(summary)));
  expect(textOf('profile-rewards-balance-value')).toBe(text);
});

// An answer with success: false counts as a real zero, while an error code or a failed request
// gives the dash. With no answer yet, the text is empty.
test.each([
  { answer: { data: { success: true, totalBalance: 12.5 } }, text: '$12.50' },
  { answer: { data: { success: false, totalBalance: 12.5 } }, text: '$0.00' },
  { answer: { data: { errorCode: 500 } }, text: '–' },
  { answer: { data: { success: true, totalBalance: 0 } }, text: '$0.00' },
  { answer: { status: 503 }, text: '–' },
  { answer: 'no answer' as const, text: '' },
])('Bonapoints read $text after $answer, also once the account is reloaded', async (row) => {
  const { store } = await open({}, { [GET_CREDITS]: row.answer });
  // A reloaded account replaces the user record, which doesn't contain the Bonapoints balance from
  // the separate credits request. The balance must survive that.
  act(() => void store.dispatch(FETCH_CURRENT_USER.COMPLETED(ana)));
  expect(textOf('profile-bonapoint-value')).toBe(row.text);
  // Long enough for the unanswered request to time out. Its empty text then becomes the dash, and
  // the other rows must read as before.
  await pass(30_000);
  expect(textOf('profile-bonapoint-value')).toBe(row.text || '–');
});

test('Bonapoints that did not load are asked for at the next visit', async () => {
  let answer: FakeResponse = 'no connection';
  // The answer is a function, so it is evaluated at each request: the first visit gets no
  // connection, the second the balance assigned below.
  const { navigation } = await open({}, { [GET_CREDITS]: () => answer });
  answer = { data: { success: true, totalBalance: 12.5 } };
  await pressRow('profile-settings');
  act(() => navigation.goBack());
  await pass();
  expect(textOf('profile-bonapoint-value')).toBe('$12.50');
});

// The fourth value lists the analytics events. Order History expects none, but like the others it
// must leave a breadcrumb in the crash log.
test.each([
  ['profile-top-settings', 'Settings', 'Top settings', ['top_settings_dashboard_click']],
  ['profile-my-coach', 'My Coach', 'My Coach', ['my_coach_dashboard_click']],
  ['profile-my-account', 'Edit Account Details', 'My Account', ['my_account_dashboard_click']],
  ['profile-payment', 'PaymentMethods', 'Payment', ['payment_dashboard_click']],
  ['profile-shipping', 'Shipping', 'Shipping', ['shipping_dashboard_click']],
  ['profile-order-history', 'Order History', 'Order History', []],
  ['profile-settings', 'Settings', 'Settings', ['settings_dashboard_click']],
])('%s opens "%s"', async (id, target, breadcrumb, names) => {
  const log = jest.spyOn(crashlytics, 'log');
  const { shown } = await open();
  await pressRow(id);
  expect(shown()).toBe(target);
  expect(log).toHaveBeenCalledWith(`${breadcrumb} was pressed`);
  expect(trackedEvents()).toEqual(
    names.map((name) => [name, { event_name: name, menu_type: 'dashboard', screen_name: 'Home' }]),
  );
});

test('without a kit only the account details open', async () => {
  const { shown } = await open({ hasPurchasedKit: false });
  for (const id of ['profile-payment', 'profile-shipping', 'profile-order-history'])
    await pressRow(id);
  expect([shown(), trackedNames()]).toEqual(['Profile', []]);
  // The same kind of press does work on an enabled row, which shows that the rows above stayed
  // closed because they are disabled.
  await pressRow('profile-my-account');
  expect(shown()).toBe('Edit Account Details');
});

// The last case has no market: guides and plans fall back to the US pages, while help opens
// nothing and the extras for the US stay hidden.
test.each([
  { marketCode: 'US', guide: /program-guides-US$/, plans: '', help: ['us'] },
  { marketCode: 'HK', guide: /Information-Sheets$/, plans: '/hk', help: ['hk'] },
  { marketCode: 'SG', guide: /sg\/help\/program-guides$/, plans: '/sg', help: ['sg'] },
  { marketCode: undefined, guide: /program-guides-US$/, plans: '', help: [] },
] as const)('the pages of the market $marketCode', async ({ marketCode, guide, plans, help }) => {
  await open({ marketCode });
  for (const id of ['profile-program-guide', 'profile-plans', 'profile-help-support'])
    await pressRow(id);
  expect(opened()).toEqual([
    expect.stringMatching(guide),
    `https://shop.kelvora.example${plans}/weight-loss-products-programs`,
    ...help.map((section) => `https://help.kelvora.example/${section}`),
  ]);
  // The order matters as well as the names. The help event is expected in all four cases, even
  // where no help page opens.
  expect(trackedNames()).toEqual([
    'exit_links',
    'program_guides_dashboard_click',
    'exit_links',
    'help_dashboard_click',
  ]);
  const extras = [screen.queryByText('Message us'), screen.queryByText('Bonapoints')];
  expect(extras.filter(Boolean)).toHaveLength(marketCode === 'US' ? 2 : 0);
});

test('a phone that cannot send texts says so', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  // Stands for a device without an app for sms links. The '&' in the address below is the iOS
  // form.
  openLink.mockRejectedValue(new Error('No app for it'));
  await open();
  await press(screen.getByText('Message us'));
  expect(opened()).toEqual(['sms:+12125550101&body=']);
  expect(alert).toHaveBeenCalledWith('Something went wrong');
});

describe('the coach', () => {
  // The first two records mean that there is no coach, so a press leads to the shop's page. The
  // third has a coach without a name: the tile makes the same offer, but the press opens My Coach.
  test.each([
    { data: { ...carla, coachId: 5 }, to: 'Profile' },
    { data: { errorCode: 'NO_COACH' }, to: 'Profile' },
    { data: { coachId: '12' }, to: 'My Coach' },
  ])('$data is nobody to name, and a press leads to "$to"', async ({ data, to }) => {
    const { shown } = await open({}, { [GET_COACH]: { data } });
    // The contact pills are the links on this tab, so an empty list means that none was drawn.
    expect(screen.queryAllByRole('link')).toEqual([]);
    await press(screen.getByText('Find a Coach'));
    expect(shown()).toBe(to);
    const shopPage = expect.stringMatching(/us\/en\/find-a-coach$/);
    expect(opened()).toEqual(to === 'Profile' ? [shopPage] : []);
    expect(pageText()).not.toContain('undefined');
  });

  // The account itself says that there is no coach. The coach request fails here, so the press
  // can't depend on its record.
  test('one who has none is offered to find one without waiting for the record', async () => {
    await open({ coachId: '5' }, { [GET_COACH]: { status: 503 } });
    await press(screen.getByText('Find a Coach'));
    expect(opened()).toEqual([expect.stringMatching(/find-a-coach$/)]);
  });

  // Covers both places that show the number, the pill on the tile and the row on the My Coach
  // page. Neither may offer a call or open a link.
  test('a number that cannot be read is shown as it is and calls nobody', async () => {
    const chooseAction = jest.spyOn(links, 'chooseAction');
    await open({}, { [GET_COACH]: { data: { ...carla, phoneNumber: 'ask me' } } });
    await press(screen.getByRole('link', { name: 'dial, phone number ask me' }));
    await pressRow('profile-my-coach');
    await pressRow('my-coach-phone');
    expect(textOf('my-coach-phone')).toContain('ask me');
    expect([chooseAction.mock.calls, opened()]).toEqual([[], []]);
  });

  // The tab loads the coach once and My Coach loads it again on opening. A count of 2 proves that
  // the failing reload took place before the name was read.
  test('the last record stays when a reload fails', async () => {
    let loads = 0;
    await open({}, { [GET_COACH]: () => (++loads === 1 ? { data: carla } : { status: 503 }) });
    await pressRow('profile-my-coach');
    expect([loads, textOf('my-coach-name')]).toEqual([2, 'Carla Reyes']);
    expect(screen.queryByText('Try again')).toBeNull();
  });

  test('a phone without a mail app leaves the address out of the reports', async () => {
    // The rejection carries the e-mail address in its message, as a real one may. Reporting it
    // would put the address into the logs.
    openLink.mockRejectedValue(new Error(`Unable to open mailto:${carla.emailAddress}`));
    await open();
    await pressRow('profile-my-coach-Email');
    expect(opened()).toEqual([`mailto:${carla.emailAddress}`]);
    expect(Logger.error).not.toHaveBeenCalled();
  });
});

// There are 6 columns × 4 rows × 4 turns = 96 faces. The highest index, 95, gives face 23, which
// is column 5, row 3, turned by 3 × 90 = 270 degrees.
test('the faces of many members take in the whole sheet, in every turn, and nothing beside it', () => {
  // 2000 keys make about 21 for each face, enough for all 96 to turn up. The keys are fixed, so
  // the result is the same at each run.
  const faces = Array.from({ length: 2000 }, (_, index) => defaultFace(`m${index}@example.com`));
  expect(new Set(faces.map((face) => JSON.stringify(face))).size).toBe(96);
  expect(faces.filter(({ column, row }) => column >= COLUMNS || row >= ROWS)).toEqual([]);
});
