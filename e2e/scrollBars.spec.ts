import { findChromium } from '../scripts/chromium';
import { expect, test } from './fixtures';

// Playwright hides scroll bars by default, and those of a phone take no room.
test.use({
  launchOptions: { executablePath: findChromium(), ignoreDefaultArgs: ['--hide-scrollbars'] },
});

test("a computer's scroll bar leaves the figures beside a chart in sight", async ({
  app,
  steps,
}) => {
  await app.openSignedIn();
  await steps.openHistory();
  const figure = await app.boxOf(steps.chart.getByText('10,000'));
  const list = app.element('motionEntries-list');
  const barStart = await list.evaluate(({ clientWidth }) => clientWidth);
  expect(barStart).toBeLessThan(390);
  expect(figure.x + figure.width).toBeLessThanOrEqual(barStart);
});
