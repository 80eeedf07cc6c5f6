/*
 * Runs lazy screens against a fake clock, so that delays, retries and frames pass only when a test
 * lets them. The load function that a test hands in decides whether the code comes late, never or
 * with an error. `open` renders the screen above another one and waits for the first attempt to
 * settle. The outcome is read from the text and the progress bar in the document.
 */
import { act, screen } from '@testing-library/react';
import type { FunctionComponent } from 'react';
import { Text } from 'react-native';
import { crashReporter } from '@/platform/crashReporter/crashReporter';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { lazyScreen } from './lazyScreen';
import { renderScreens } from './renderScreens';
import { modalNavigationOptions } from './stackOptions';

const Page = () => <Text>The page</Text>;
const Broken = () => {
  // The password field in the message lets the last test check that it is removed from the report.
  throw new Error('Cannot draw {"password":"hunter2"}');
};
const shows = (text: string) => screen.queryByText(text) !== null;

fakeClock();

beforeEach(() => {
  // React logs errors that a boundary catches. The stub keeps the expected ones out of the test
  // output.
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(crashReporter, 'recordError').mockImplementation();
});

async function open(load: () => Promise<{ Page: FunctionComponent }>) {
  // With `First` beneath it, the lazy screen isn't the first of its stack, so it gets a way back.
  const navigation = renderScreens({ First: () => null, Lazy: lazyScreen(load, 'Page') });
  await act(async () => navigation.navigate('Lazy'));
  return navigation;
}

const failingLoad = () => jest.fn().mockRejectedValue(new Error('Loading failed.'));

test('code that is slow to come shows the indicator, but not at once', async () => {
  await open(() => new Promise((resolve) => setTimeout(resolve, 1000, { Page })));
  await pass(299);
  expect(screen.queryByRole('progressbar')).toBeNull();
  await pass(1);
  expect(screen.queryByRole('progressbar')).not.toBeNull();
  await pass();
  expect(shows('The page')).toBe(true);
});

test('while the code of a sheet is slow to come, the page beneath stays in sight', async () => {
  const Sheet = lazyScreen(() => new Promise<{ Page: typeof Page }>(() => {}), 'Page');
  const navigation = renderScreens({
    First: Page,
    Sheet: { screen: Sheet, options: modalNavigationOptions },
  });
  await act(async () => navigation.navigate('Sheet'));
  await pass(300);

  let surface: HTMLElement | null = screen.getByRole('progressbar');
  // A transparent background computes to a value such as `rgba(0, 0, 0, 0)`, which ends in `, 0)`.
  const isClear = (element: HTMLElement) =>
    /, 0\)$/.test(getComputedStyle(element).backgroundColor);
  // Climbs to the nearest painted background. If the sheet painted its own, the climb would end
  // there, and its text wouldn't contain the page's.
  while (surface && isClear(surface)) surface = surface.parentElement;
  expect(surface?.textContent).toContain('The page');
});

test('a screen whose code was fetched ahead is there in the first frame', async () => {
  const Lazy = lazyScreen(async () => ({ Page }), 'Page');
  Lazy.preload();
  await pass();
  renderScreens({ Lazy });
  expect(shows('The page')).toBe(true);
});

test('on a card the content waits until that moves, but only a frame on the first of a stack', async () => {
  const Lazy = lazyScreen(async () => ({ Page }), 'Page', true);
  Lazy.preload();
  await pass();
  // Both share code that is already loaded, so only the wait for frames holds the content back.
  const navigation = renderScreens({ First: Lazy, Second: Lazy });
  expect(shows('The page')).toBe(false);
  await pass(20);
  expect(screen.getAllByText('The page')).toHaveLength(1);

  await act(async () => navigation.navigate('Second'));
  await pass(20);
  expect(screen.getAllByText('The page')).toHaveLength(1);
  await pass(100);
  expect(screen.getAllByText('The page')).toHaveLength(2);
});

test('code that keeps failing is given up after three tries, and the member can ask again', async () => {
  const load = failingLoad();
  await open(load);
  // The tries come at about 0, 1000 and 2000 ms. The remaining time would reveal a fourth.
  await pass(10_000);
  expect(load).toHaveBeenCalledTimes(3);

  load.mockResolvedValue({ Page });
  await press(screen.getByText('Try again'));
  expect(shows('The page')).toBe(true);
});

test('without a connection it says so and goes on trying, until the member leaves', async () => {
  jest.spyOn(window.navigator, 'onLine', 'get').mockReturnValue(false);
  const load = failingLoad();
  await open(load);
  await pass(10_000);
  expect(shows('No connection')).toBe(true);

  await press(screen.getByText('Go back'));
  // This drops the earlier calls but keeps the rejection. A retry timer may still fire after the
  // screen has gone; `load` then returns before it fetches anything.
  load.mockClear();
  await pass(10_000);
  expect(load).not.toHaveBeenCalled();
  expect(crashReporter.recordError).not.toHaveBeenCalled();
});

test('a screen that fails to draw is reported without secrets, and has a way back', async () => {
  const navigation = await open(async () => ({ Page: Broken }));

  const reports = jest.mocked(crashReporter.recordError).mock.calls.map(([{ stack }]) => stack);
  expect(reports).toEqual([expect.stringContaining('Cannot draw')]);
  expect(reports[0]).not.toContain('hunter2');

  await press(screen.getByText('Go back'));
  expect(navigation.getCurrentRoute()?.name).toBe('First');
});
