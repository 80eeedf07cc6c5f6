import { followScreens } from './browserHistory';

/** Resolves after the next popstate event: the browser moves through its history asynchronously. */
const moved = () =>
  new Promise((resolve) =>
    window.addEventListener('popstate', () => setTimeout(resolve), { once: true }),
  );

test('Back goes back one screen as long as there is one, and the address stays', async () => {
  const address = window.location.href;
  let depth = 1;
  const change = (to: number) => {
    depth = to;
    screens.screensChanged();
  };
  const screens = followScreens({ canGoBack: () => depth > 1, goBack: () => change(depth - 1) });

  change(3);
  const entries = window.history.length;
  window.history.back();
  await moved();
  expect(depth).toBe(2);
  window.history.back();
  await moved();
  expect(depth).toBe(1);

  change(2);
  change(1);
  await moved();
  change(2);
  window.history.back();
  await moved();
  expect(depth).toBe(1);

  expect(window.location.href).toBe(address);
  expect(window.history.length).toBe(entries);
  screens.stop();
});

test('on the first screen nothing is left to go back to, after Forward or a reload either', async () => {
  let depth = 2;
  const goBack = jest.fn(() => {
    depth = 1;
  });
  const openApp = () => followScreens({ canGoBack: () => depth > 1, goBack });

  const screens = openApp();
  screens.screensChanged();
  window.history.back();
  await moved();
  window.history.forward();
  await moved();
  await moved();
  expect([goBack.mock.calls.length, window.history.state]).toEqual([1, null]);

  depth = 2;
  screens.screensChanged();
  screens.stop();
  depth = 1;
  const reloaded = openApp();
  reloaded.screensChanged();
  await moved();
  expect([goBack.mock.calls.length, window.history.state]).toEqual([1, null]);
  reloaded.stop();
});
