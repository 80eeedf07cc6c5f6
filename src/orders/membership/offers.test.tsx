/*
 * Renders the membership's offers with a fake store and checks three things: where their links
 * lead, what a press reports to tracking, and when the placeholder in the header gives way.
 * Opening links and screens is replaced by mocks where a press would leave the app, so the tests
 * read the calls instead.
 */
import { act, screen } from '@testing-library/react';
import { profileActions } from '@/app/member/profile/profileActions';
import { trackedData } from '@/core/telemetry/trackedEvents';
import { fakeOrders } from '@/orders/fakeOrders';
import { links } from '@/platform/links/links';
import { fakeClock, press } from '@/ui/fakeClock';
import { navigationService } from '@/ui/navigation/navigationService';
import { renderInFocus } from '@/ui/navigation/renderInFocus';
import { button } from '@/ui/renderedControls';
import { testIDs } from '@/ui/testIDs/testIDs';
import { CancelledAutoshipHeader } from './cancelled/CancelledAutoshipHeader';
import { RenewConfirmation } from './cancelled/RenewConfirmation';
import { HeaderTile } from './tiles/HeaderTile';
import { ReinstateAutoshipTile } from './tiles/ReinstateAutoshipTile';
import { SignUpTile } from './tiles/SignUpTile';

fakeClock();

const terms = 'http://localhost:8090/shop/us/en/terms-conditions';
/**
 * Shared by two rows of the table, since this offer has two links with different addresses.
 */
const renewal = <RenewConfirmation autoshipDate="2026-04-02" onAppear={() => {}} />;

test.each([
  { offer: <SignUpTile />, link: 'View Terms & Conditions', address: terms },
  {
    offer: <ReinstateAutoshipTile />,
    link: 'Learn more',
    address: 'http://localhost:8090/shop/us/en/kelvora-auralis',
  },
  { offer: <CancelledAutoshipHeader />, link: 'View Terms & Conditions', address: terms },
  {
    offer: renewal,
    link: 'cancel your KELVORA Auralis Membership',
    address: 'https://help.kelvora.example/us/cancel-auralis',
  },
  { offer: renewal, link: 'KELVORA Auralis Terms and Conditions.', address: terms },
])('"$link" opens $address', async ({ offer, link, address }) => {
  // Resolves to a promise, because `openShopPage` calls `catch` on the result.
  const opened = jest.spyOn(links, 'open').mockResolvedValue();
  renderInFocus(offer, fakeOrders().store);

  await press(screen.getByRole('link', { name: link }));
  // Compares the whole list of calls, so a second opening by the same press would fail as well.
  expect(opened.mock.calls).toEqual([[address]]);
});

test.each([
  {
    tile: <SignUpTile />,
    name: 'Sign up for Auralis Membership',
    report: { auralis_status: 'non-auralis', screen_name: 'Orders', auralis_state: 'non-auralis' },
  },
  {
    tile: <ReinstateAutoshipTile parentScreen="Home Main" />,
    name: 'Renew Auralis',
    report: { auralis_status: 'auralis', screen_name: 'Home', auralis_state: 'canceled' },
  },
])('"$name" is reported with the state of the membership', async ({ tile, name, report }) => {
  // Both ways out, a link and a screen, are replaced, so one test body serves either tile.
  jest.spyOn(links, 'open').mockResolvedValue();
  jest.spyOn(navigationService, 'open').mockImplementation();
  renderInFocus(tile, fakeOrders().store);

  await press(button(name));
  expect(trackedData('my_auralis_click')).toEqual([report]);
});

// Tells a failed summary from one without a status. After the failure the membership is unknown,
// so no invitation may appear; an answer that has a currency but no status does bring it. The
// placeholder has to go in both cases.
test.each([
  { summary: { status: 503 }, isInvited: false },
  { summary: { data: { currency: 'USD' } }, isInvited: true },
])('the place held for the membership is free after $summary', async ({ summary, isInvited }) => {
  const { store } = fakeOrders({ 'GET user/auralisSummary': summary });
  renderInFocus(<HeaderTile />, store);
  // Checked before the summary is requested, to prove that the place really was held.
  expect(screen.getByTestId(testIDs.skeletonLoader)).toBeTruthy();

  await act(() => store.dispatch(profileActions.fetchAuralisSummary()));
  expect(screen.queryByTestId(testIDs.skeletonLoader)).toBeNull();
  expect(screen.queryByText('Setting up Auralis pays off') !== null).toBe(isInvited);
});
