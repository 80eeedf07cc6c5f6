/*
 * Checks that the layout holds on low, narrow and turned windows. The tests start from a phone
 * held sideways, and some set another size before the app opens, or while it is open to see
 * whether it adapts. In view means in full: a ratio of 1 leaves no part of the element outside the
 * window.
 */
import { expect, test } from './fixtures';

test.use({ viewport: { width: 844, height: 390 } });

test('on a small phone held sideways the login form scrolls to its button', async ({
  app,
  page,
}) => {
  await page.setViewportSize({ width: 568, height: 320 });
  await app.open();
  const logIn = app.element('login-sign-in-button');
  await app.rest(logIn);
  // The wheel scrolls what lies under the pointer, so the pointer must first be over the form.
  await page.mouse.move(400, 200);
  await page.mouse.wheel(0, 1000);
  await expect(logIn).toBeInViewport({ ratio: 1 });
});

test('a small phone with its keyboard up shows how to close a pop-up of the sign-in', async ({
  app,
  page,
}) => {
  await page.setViewportSize({ width: 320, height: 280 });
  await app.open();
  await app.press(app.element('login-forgot-password-button'));
  await expect(app.button('Close Pop-up')).toBeInViewport({ ratio: 1 });
});

test('a sheet is as wide as a phone that is unfolded under it', async ({ app, page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await app.open();
  await app.press(app.element('login-terms-and-conditions'));
  const country = page.getByRole('radio').first();
  await country.waitFor();
  await page.setViewportSize({ width: 844, height: 844 });
  // The row was laid out for a window of 390, so it gets past 800 only if the open sheet follows
  // the new width.
  await expect.poll(async () => (await country.boundingBox())?.width).toBeGreaterThan(800);
});

test('a sheet that is higher than the window scrolls', async ({ app, page }) => {
  await page.setViewportSize({ width: 320, height: 300 });
  await app.openSignedIn();
  await app.openMyJourney();
  await app.press('Weight loss medication No');
  const sheet = page.getByRole('dialog');
  // Once the sheet rests, its Close button must be in sight before any scrolling, and its last
  // part after it.
  await app.rest(sheet);
  await expect(sheet.getByRole('button', { name: 'Close' })).toBeInViewport({ ratio: 1 });
  await page.mouse.move(160, 150);
  await page.mouse.wheel(0, 1000);
  await expect(sheet.getByText('Leave feedback')).toBeInViewport({ ratio: 1 });
});

test('on a phone held sideways the orders and a month of six weeks are in reach', async ({
  app,
}) => {
  await app.openSignedIn();
  await app.openTab('Auralis');
  await app.press(/Manage Auralis/);
  await app.press('CHANGE DATE');
  // May 2026 begins on a Friday, so with weeks from Sunday it takes six rows: 1–2, 3–9, 10–16,
  // 17–23, 24–30 and 31. May 30 is in the fifth.
  await app.press('April 2026');
  await app.press('May 2026');
  await app.page.getByLabel('May 30, 2026').click();
  await app.press('Confirm');
  await app.element('CAL3').waitFor({ state: 'hidden' });
  await expect(app.element('CAL0')).toContainText('Saturday, May 30');
  await app.press('Cancel');

  await app.press('Back');
  // Counted from zero, so this is the third order, further down the list.
  await app.press(app.button(/Order #/).nth(2));
  await expect(app.heading('Order Details')).toBeVisible();
});

test('once the phone is turned upright, tabs, wheels, charts and collections fit again', async ({
  app,
  page,
  weight,
}) => {
  await app.openSignedIn();
  await app.openTab('Verdalo');
  await app.button('Scroll to next').first().waitFor();
  // Turned only after the collections are laid out for the wide window. One press must then bring
  // the second one fully into the narrower view.
  await page.setViewportSize({ width: 390, height: 844 });
  await app.press(app.button('Scroll to next').first());
  await expect(app.button(/collection. 2 of/)).toBeInViewport({ ratio: 1 });

  await app.openTab('Today');
  await app.press(/^Meal tracking \d/);
  await app.press('Meal settings');
  await app.press(/ 6 Meals$/);
  await expect(page.getByRole('slider')).toBeInViewport({ ratio: 1 });
  await app.press('Save');
  await app.press('Back');
  await app.press('Back');

  await weight.openLog();
  const chart = page.getByRole('img', { name: /Weight/ }).first();
  // The exact width of the turned phone: the chart fills it from edge to edge.
  await expect.poll(async () => (await chart.boundingBox())?.width).toBe(390);
});
