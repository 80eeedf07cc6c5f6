import { expect, test } from './fixtures';

test.use({ viewport: { width: 844, height: 390 } });

test('on a phone held sideways the orders and a month of six weeks are in reach', async ({
  app,
}) => {
  await app.openSignedIn();
  await app.tab('Auralis').click();
  await app.press(/Manage Auralis/);
  await app.press('CHANGE DATE');
  await app.press('April 2026');
  await app.press('May 2026');
  await app.page.getByLabel('May 30, 2026').click();
  await app.press('Confirm');
  await app.element('CAL3').waitFor({ state: 'hidden' });
  await expect(app.element('CAL0')).toContainText('Saturday, May 30');
  await app.press('Cancel');

  await app.press('Back');
  await app.press(app.button(/Order #/).nth(2));
  await expect(app.heading('Order Details')).toBeVisible();
});

test('once the phone is turned upright, tabs, wheels, charts and collections fit again', async ({
  app,
  page,
}) => {
  await app.openSignedIn();
  await app.tab('Verdalo').click();
  await app.button('Scroll to next').first().waitFor();
  await page.setViewportSize({ width: 390, height: 844 });
  await app.press(app.button('Scroll to next').first());
  await expect(app.button(/collection. 2 of/)).toBeInViewport({ ratio: 1 });

  await app.tab('Today').click();
  await app.press(/^Meal tracking \d/);
  await app.press('Meal settings');
  await app.press(/ 6 Meals$/);
  await expect(page.getByRole('slider')).toBeInViewport({ ratio: 1 });
  await app.press('Save');
  await app.press('Back');
  await app.press('Back');

  await app.openWeightLog();
  const chart = page.getByRole('img', { name: /Weight/ }).first();
  await expect.poll(async () => (await chart.boundingBox())?.width).toBe(390);
});
