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
  await expect(app.element('CAL0')).toContainText('Saturday, May 30');
  await app.press('Cancel');

  await app.press('Back');
  await app.press(app.button(/Order #/).nth(2));
  await expect(app.heading('Order Details')).toBeVisible();
});
