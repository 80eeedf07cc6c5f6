/*
 * Opens each popup above a small stack of empty screens and taps twice on one of its ways out. It
 * then checks the screen on which the member lands and the version left in storage, which tells a
 * final close from a passing one.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { fakeApp } from '@/app/session/fakeApp';
import { fakeClock, pass } from '@/ui/fakeClock';
import { navigationService } from '@/ui/navigation/navigationService';
import { innerStack, renderScreens } from '@/ui/navigation/renderScreens';
import { NewFeaturePopup } from './NewFeaturePopup';
import { getNewFeaturePopupVersionFromStorage } from './newFeatureSagas';
import { WhatsNew } from './WhatsNew';

fakeClock();

const Empty = () => null;
/**
 * Weight Log is opened above the root, so a second tap that closed one screen too many would land
 * on Client Tabbar Root.
 */
const Main = innerStack({ 'Client Tabbar Root': Empty, 'Weight Log': Empty, Units: Empty });

const message = {
  title: 'Meal reminders',
  description: 'Up to six times a day',
  buttonName: 'Show me',
  redirectScreens: ['Units'],
  appVersion: '2.9.0',
};

const press = {
  'the close button': () => screen.getByRole('button', { name: 'Close' }),
  'its own button': () => screen.getByText('Show me'),
  'the backdrop': () => screen.getByTestId('popup-backdrop'),
  'Got it': () => screen.getByText('Got it'),
};

test.each([
  { popup: 'New Feature Popup', way: 'the close button', closed: '2.9.0', lands: 'Weight Log' },
  { popup: 'New Feature Popup', way: 'its own button', closed: '2.9.0', lands: 'Units' },
  { popup: 'New Feature Popup', way: 'the backdrop', closed: null, lands: 'Weight Log' },
  { popup: 'Whats New', way: 'Got it', closed: null, lands: 'Weight Log' },
] as const)('$popup after two taps on $way', async ({ popup, way, closed, lands }) => {
  // Removes the version stored by an earlier case, since two of the cases expect null.
  window.localStorage.clear();
  const { store } = fakeApp();
  const screens = { Main, 'Whats New': WhatsNew, 'New Feature Popup': NewFeaturePopup };
  const navigation = renderScreens(screens, store);
  act(() => navigationService.navigate('Weight Log'));
  // The message is passed to both popups; WhatsNew takes no parameters and ignores it.
  act(() => navigationService.open(popup, message));
  expect(document.activeElement).not.toBe(document.body);
  // A tap just after the popup has opened doesn't close it: it was meant for what the popup now covers.
  act(() => screen.queryByTestId('popup-backdrop')?.click());
  // Lets the time go by in which the backdrop ignores taps.
  await pass();
  const element = press[way]();
  // The element is looked up once and tapped twice, because the first tap may already have removed
  // it from the page.
  fireEvent.click(element);
  fireEvent.click(element);
  expect(navigation.getCurrentRoute()?.name).toBe(lands);
  expect(await getNewFeaturePopupVersionFromStorage()).toBe(closed);
});
