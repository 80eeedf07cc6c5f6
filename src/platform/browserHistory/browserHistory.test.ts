import { followScreens } from './browserHistory';

/** The browser moves through its history in its own time. */
const moved = () =>
  new Promise((resolve) =>
    window.addEventListener('popstate', () => setTimeout(resolve), { once: true }),
  );

test('Back goes back one screen as long as there is one, and the address stays', async () => {
  const address = window.location.href;
  const entriesBefore = window.history.length;
  let depth = 1;
  const change = (to: number) => {
    depth = to;
    screens.screensChanged();
  };
  const screens = followScreens({ canGoBack: () => depth > 1, goBack: () => change(depth - 1) });

  change(3);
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
  expect(window.history.length).toBe(entriesBefore + 1);
  screens.stop();
});
