/*
 * Follows members in and out: by password and by biometry, with refused accounts, a forgotten
 * password, a second browser tab and a browser without storage. The tests look at the screen, and
 * several also at the stored LOGGED_IN entry, which must be empty while nobody is signed in. Where
 * two sign-ins follow each other, the second starts from whatever the first one left behind.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { MemberApp } from './MemberApp';

/** Looks only in the form: the page has the same text elsewhere, for screen readers. */
const signInRefused = (page: Page) =>
  page.getByRole('form').getByText('Email or password is incorrect');

for (const phone of ['ios', 'android'] as const) {
  test.describe(phone, () => {
    test.use({ phone });

    test('a wrong and then the right password', async ({ app, page }) => {
      await app.open();
      // Measured before and after the refusal: the message must fit into room the form already
      // has, or everything beneath it would jump.
      const formHeight = () => page.getByRole('form').evaluate((form) => form.clientHeight);
      const heightWithoutMessage = await formHeight();
      await app.fillLogin('ana@example.com', 'Kelvora-2023');
      await expect(signInRefused(page)).toBeVisible();
      expect(await formHeight()).toBe(heightWithoutMessage);

      const show = await app.boxOf(app.button('Show'));
      // Eight pixels above the button's own box, to check that the area that takes the press is
      // larger than what is drawn.
      await page.mouse.click(show.x, show.y - 8);
      await expect(app.element('login-password-input')).toHaveAttribute('type', 'text');

      await app.fillLogin();
      await expect(app.tab('Today')).toBeVisible();
      await expect(page.getByText('Welcome Ana')).toBeVisible();
    });
  });
}

test('a locked account, and one without access, are told why they stay out', async ({
  app,
  page,
}) => {
  await app.open();
  // Both accounts are tried in the same open form, so the first pop-up must be gone, and the
  // button usable again, before the second e-mail is entered.
  for (const { email, notice } of [
    { email: 'locked@example.com', notice: 'Your account is locked' },
    { email: 'unassigned@example.com', notice: 'We couldn’t find your account' },
  ]) {
    await app.fillLogin(email);
    await expect(page.getByText(notice)).toBeVisible();
    await page.getByRole('button', { name: 'Close Pop-up' }).click();
    await expect(page.getByText(notice)).toBeHidden();
    // These accounts are turned away for another reason than the password, so the form must not
    // blame it.
    await expect(signInRefused(page)).toBeHidden();
    await expect(app.element('login-sign-in-button')).toBeEnabled();
    expect(await app.stored('LOGGED_IN')).toEqual([]);
  }
});

test.describe('a small phone in Spanish', () => {
  test.use({ viewport: { width: 320, height: 568 }, locale: 'es-US', biometry: 'FaceID' });

  test('both legal links show, and the upper one can be pressed', async ({ app, page }) => {
    await app.open();
    await expect(app.button('IDENTIFICACIÓN FACIAL')).toBeVisible();
    await expect(app.element('login-privacy-policy')).toBeInViewport({ ratio: 1 });
    await app.element('login-terms-and-conditions').click();
    await expect(page.getByRole('radio').first()).toBeVisible();
  });
});

test('a forgotten password is reset by e-mail', async ({ app, page, backEnds }) => {
  await app.open();
  // On blur, the field shows its error message, which must not move the link between press and release.
  await app.element('login-email-input').fill('ana');
  const opener = app.element('login-forgot-password-button');
  await app.rest(opener);
  // Pressed two pixels below the link's upper edge and held for 100 ms. If the link moved down by
  // more than that in the meantime, the release would miss it.
  await opener.click({ delay: 100, position: { x: 50, y: 2 } });
  const popUp = page.getByRole('dialog');
  // The pop-up uses the same test ids as the form behind it, so the search stays within the
  // dialog. The spaces around the address must be gone from what the back end receives.
  await popUp.getByTestId('login-email-input').fill(' ana@example.com ');
  await popUp.getByTestId('login-sign-in-button').click();
  await expect(page.getByText('Reset email sent')).toBeVisible();
  await expect(popUp).toBeHidden();
  expect(await backEnds.sent('POST user/forgotPassword')).toEqual([{ userId: 'ana@example.com' }]);
});

for (const { phone, biometry, button } of [
  { phone: 'ios', biometry: 'FaceID', button: 'FACE ID' },
  { phone: 'android', biometry: 'Fingerprint', button: 'FINGER RECOGNITION' },
] as const) {
  test.describe(biometry, () => {
    test.use({ phone, biometry });

    test('a member signs in without a password', async ({ app, page }) => {
      await app.signIn();
      // When Today first opens, the phone shows its biometric prompt, to enable this sign-in.
      await app.answerPhone('Recognised');
      await app.signOut();

      await page.getByRole('button', { name: button }).click();
      // A face or finger that isn't recognised leaves her at the login form with nothing stored,
      // and the same button must work on the next try.
      await app.answerPhone('Not recognised');
      await expect(app.element('login-email-input')).toBeVisible();
      expect(await app.stored('LOGGED_IN')).toEqual([]);

      await page.getByRole('button', { name: button }).click();
      await app.answerPhone('Recognised');
      await expect(page.getByText('Welcome Ana')).toBeVisible();
    });
  });
}

test('nothing of a member is left for the next one', async ({ app, backEnds, page }) => {
  const note = page.getByRole('textbox', { name: 'Entry' });
  await app.signIn();
  await expect(page.getByText('Welcome Ana')).toBeVisible();
  // The app keeps a note that it couldn't save.
  await backEnds.failOnce('POST journal');
  await app.press('+ New entry');
  await note.fill('For nobody else');
  await app.press('Save');
  await app.closeFailure();
  await app.signOut();
  expect(await app.stored('LOGGED_IN')).toEqual([]);

  await app.fillLogin('new@example.com');
  await expect(page.getByText('Noah!')).toBeVisible();
  // Today comes last because the new entry is made from there.
  for (const name of ['Profile', 'Auralis', 'Verdalo', 'Today'] as const) {
    await app.openTab(name);
    // Counts elements out of sight as well, which a check for visibility would pass over. The word
    // boundaries let a word such as "Analysis" through.
    await expect(page.getByText(/\bAna\b/)).toHaveCount(0);
  }
  await app.press('+ New entry');
  await expect(note).toBeEmpty();
});

test('two tabs of a browser sign out and in together', async ({ app, page, backEnds }) => {
  await app.openSignedIn();
  // A page of the same browser context shares its storage, so this one is signed in without a
  // login of its own.
  const other = new MemberApp(await page.context().newPage(), backEnds, 'ios', 'none');
  await other.open();
  await expect(other.text('Welcome Ana')).toBeVisible();

  await app.signOut();
  // Nothing is pressed in the second tab: it has to notice the sign-out by itself. The sign-in
  // then goes the other way, from the second tab to the first.
  await expect(other.element('login-email-input')).toBeVisible();
  await other.fillLogin('new@example.com');
  await expect(app.text(/Noah!/)).toBeVisible();
});

test('a browser that allows no storage lets a member in until the page is closed', async ({
  app,
  page,
}) => {
  // Must be set up before the app opens, as such a script runs ahead of the page's own.
  await page.addInitScript(() => {
    const refuse = () => {
      throw new DOMException('Access is denied for this document.', 'SecurityError');
    };
    for (const name of ['localStorage', 'sessionStorage']) {
      // The error comes from merely reading window.localStorage, before any method of it is
      // called, so code that guards only getItem or setItem would still fail.
      Object.defineProperty(window, name, { get: refuse });
    }
  });
  await app.signIn();
  await expect(app.text('Welcome Ana')).toBeVisible();
});
