/*
 * Checks that nothing a member has to read or tap lies under the status bar or the home indicator.
 * Each test sets the insets before it opens the app, then measures the box of one element against
 * the window of 852 pixels. What stands at the top must begin at 59 or lower, and what stands at
 * the bottom must end at 818 or higher up.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const CLOCK = 59;
const HOME_BAR = 34;
const WINDOW = 852;

test.use({ viewport: { width: 393, height: WINDOW } });

/** Gives the page an iPhone's safe area, with insets for the status bar (the clock) and the home indicator. */
async function giveNotch(page: Page) {
  // The insets are set over the DevTools protocol, which Playwright offers for Chromium alone.
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setSafeAreaInsetsOverride', {
    insets: { top: CLOCK, bottom: HOME_BAR },
  });
}

test('the word that an e-mail was sent stands below the clock', async ({ app, page }) => {
  await giveNotch(page);
  await app.open();
  await app.press(app.element('login-forgot-password-button'));
  await page.getByRole('dialog').getByRole('textbox').fill('ana@example.com');
  await page.getByRole('dialog').getByRole('button', { name: 'Reset password' }).click();
  const notice = page.getByText('Reset email sent');
  expect((await app.boxOf(notice)).y).toBeGreaterThan(CLOCK);
});

test('an address form ends above the bar that leads home', async ({ app, page }) => {
  await giveNotch(page);
  await app.openSignedIn();
  await app.openFromAccount('profile-shipping');
  await app.press('Add new address');
  await page.getByRole('textbox', { name: 'First name field' }).fill('Kim');
  const save = app.button('Save changes');
  await app.rest(save);
  // Scrolls the button as far down as its container lets it rest, which is the position where the
  // home indicator could cover it.
  await save.evaluate((button) => button.scrollIntoView({ block: 'end' }));
  const { y, height } = await app.boxOf(save);
  expect(y + height).toBeLessThanOrEqual(WINDOW - HOME_BAR);
});

test('the recipes scroll below the clock', async ({ app, page }) => {
  await giveNotch(page);
  await app.openSignedIn();
  await app.openTab('Verdalo');
  // Exactly the inset, so the list neither slips under the clock nor leaves a gap below it.
  expect((await app.boxOf(app.element('explore-list'))).y).toBe(CLOCK);
});

test('the question before the app is left ends above the bar that leads home', async ({
  app,
  page,
}) => {
  await giveNotch(page);
  await app.openSignedIn();
  await app.openTab('Auralis');
  await app.press(/Manage Auralis/);
  await app.press('Edit Auralis Contents');
  const { y, height } = await app.boxOf(app.button('Leave App'));
  expect(y + height).toBeLessThanOrEqual(WINDOW - HOME_BAR);
});
