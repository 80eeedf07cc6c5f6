import { fireEvent, screen, waitFor } from '@testing-library/react';
import { fakeBuildSettings } from '@/core/configuration/fakeBuildSettings';
import { crashlytics } from '@/core/telemetry/crashlytics';
import { Logger } from '@/core/telemetry/Logger';
import { tealium } from '@/core/telemetry/tealium';
import { links } from '@/platform/links/links';
import { callOrSMSPopUp, callPopUp } from './calls';
import { type AppLeaveMessageParams, deepLink, deepLinkPopUp } from './deepLinks';

/** The log entries, analytics events and opened URLs, in order. */
let steps: unknown[];

beforeEach(() => {
  steps = [];
  jest.spyOn(crashlytics, 'log').mockImplementation((line) => steps.push(line));
  jest.spyOn(tealium, 'trackEvent').mockImplementation((name, { event_name, ...properties }) => {
    expect(event_name).toBe(name);
    steps.push(properties);
  });
  jest.spyOn(links, 'open').mockImplementation(async (address) => {
    steps.push(`open ${address}`);
  });
});
afterEach(() => {
  window.sessionStorage.clear();
});

const call = { destination_url: 'tel:', answer: 'call', screen_name: 'My Coach' };
const text = { destination_url: 'sms:', answer: 'text', screen_name: 'My Coach' };

test.each([
  { phone: 'android', ask: callPopUp, choice: null, expected: ['Call - tel', 'open tel:+1212'] },
  {
    phone: 'android',
    ask: callOrSMSPopUp,
    choice: null,
    expected: ['Call - tel', call, 'open tel:+1212'],
  },
  { phone: 'ios', ask: callPopUp, choice: 'Call', expected: ['Call - tel', 'open tel:+1212'] },
  { phone: 'ios', ask: callPopUp, choice: 'Cancel', expected: [] },
  {
    phone: 'ios',
    ask: callOrSMSPopUp,
    choice: 'Call',
    expected: ['Call - tel', call, 'open tel:+1212'],
  },
  {
    phone: 'ios',
    ask: callOrSMSPopUp,
    choice: 'Text',
    expected: ['Text - sms', text, 'open sms:+1212'],
  },
  { phone: 'ios', ask: callOrSMSPopUp, choice: 'Cancel', expected: [] },
])('$ask.name on $phone, answered with $choice', async ({ phone, ask, choice, expected }) => {
  window.sessionStorage.setItem('operatingSystem', phone);
  const asked = ask('tel:+1212');
  if (choice) fireEvent.click(screen.getByText(choice));
  await asked;
  expect(steps).toEqual(expected);
  expect(screen.queryByRole('dialog')).toBeNull();
});

function openConfirmation(open: (navigation: Parameters<typeof deepLinkPopUp>[0]) => void) {
  const navigate = jest.fn<void, [string, AppLeaveMessageParams]>();
  open({ navigate });
  const [route, params] = navigate.mock.calls[0] ?? [];
  expect(route).toBe('AppLeaveMessage');
  return params;
}

test('a web page opens only for members who want to leave', async () => {
  const address = 'https://shop.example/orders?member=7';
  const message = openConfirmation((navigation) => deepLinkPopUp(navigation, address));
  const reported = { destination_url: 'https://shop.example/orders', screen_name: 'Home' };

  message?.onCancel();
  expect(steps).toEqual(['Stay Here - https://shop.example/orders', { ...reported, answer: 'no' }]);

  steps = [];
  const logged = jest.spyOn(Logger, 'error').mockImplementation();
  jest.mocked(links.open).mockImplementationOnce(async () => {
    throw new Error('no browser');
  });
  message?.onConfirm();
  expect(steps).toEqual([
    'Leave App - https://shop.example/orders',
    { ...reported, answer: 'yes' },
  ]);
  await waitFor(() => expect(logged).toHaveBeenCalledWith(new Error('no browser')));
});

test.each([
  { marketCode: 'US', absolute: false, address: 'https://shop.example/help' },
  { marketCode: 'HK', absolute: false, address: 'https://shop.example/HK/help' },
  { marketCode: 'HK', absolute: true, address: '/help' },
])('a page for $marketCode is at $address', ({ marketCode, absolute, address }) => {
  fakeBuildSettings({ LINK_ENV: 'https://shop.example' });
  const message = openConfirmation((navigation) =>
    deepLink(navigation, '/help', { marketCode }, absolute),
  );
  message?.onConfirm();
  expect(steps.at(-1)).toBe(`open ${address}`);
});
