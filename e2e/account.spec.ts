/*
 * Follows members through the Account tab: the balances, the ways to reach the coach, the rows
 * that lead to other screens or pages, and signing out. Links that the app hands to the phone are
 * read back with `handedTo('links')`, a list that grows during a test in the order of the presses,
 * so every press on a link affects the later comparisons. Answers of the back end are replaced
 * before the app is opened or the button is pressed that asks for them.
 */
import { expect, test } from './fixtures';
import type { MemberApp } from './MemberApp';

/**
 * The same on both phones, unlike the link of "Message us", whose body follows `&` on the iPhone
 * and `?` on Android.
 */
const CALL = 'tel:+12125550199';
const MAIL = 'mailto:carla.reyes@example.com';

async function openAccount(app: MemberApp, email?: string) {
  // This adds a script that runs as a page loads, so it would come too late once the app is open.
  await app.keepPagesClosed();
  await app.openSignedIn(email);
  await app.openTab('Profile');
}

test('on an iPhone a member finds her balances, reaches her coach and opens every row', async ({
  app,
  page,
}) => {
  await openAccount(app);
  await expect(app.element('profile-client-name')).toHaveText('Hi, Ana Lee!');
  await expect(app.element('profile-rewards-balance-value')).toHaveText('$25.50');
  await expect(app.element('profile-bonapoint-value')).toHaveText('$12.50');
  await app.scrollTo(app.element('profile-logout'), app.element('profile-my-account'));

  await app.press(app.element('profile-my-coach-Phone'));
  // Backing out must hand over nothing: the list below begins with the call made from the coach's
  // own screen.
  await app.press('Cancel');
  await app.press(app.element('profile-my-coach'));
  await expect(app.element('my-coach-name')).toHaveText('Carla Reyes');
  for (const way of ['Call', 'Text']) {
    await app.press(app.element('my-coach-phone'));
    await app.press(way);
  }
  await app.press(app.element('my-coach-email'));
  // Comparing the whole list also catches a link that is handed over twice or in the wrong order.
  await expect.poll(() => app.handedTo('links')).toEqual([CALL, 'sms:+12125550199', MAIL]);
  await app.press('Back');

  for (const [id, name] of [
    ['profile-my-account', 'Edit account details'],
    ['profile-payment', 'Payment methods'],
    ['profile-shipping', 'Shipping addresses'],
    ['profile-order-history', 'Orders'],
    ['profile-top-settings', 'Settings'],
  ] as const) {
    await app.press(app.element(id));
    // A string matches any part of a heading's name here, so several headings could fit, and an
    // assertion on more than one element fails.
    const title = page.getByRole('heading', { name }).first();
    await expect(title).toBeVisible();
    await app.press(page.getByRole('button', { name: /^(Back|Close|Cancel)$/ }));
    // The next row can be pressed only when this screen has gone.
    await expect(title).toBeHidden();
  }

  await app.press(/^Message us/);
  await expect
    .poll(async () => (await app.handedTo('links')).at(-1))
    .toBe('sms:+12125550101&body=');
});

test.describe('on Android', () => {
  test.use({ phone: 'android' });

  test('a new member reaches the coach although the first loads fail', async ({
    app,
    backEnds,
    page,
  }) => {
    // Two failures, because "Try again" has to show up twice: on the coach's screen, and then in
    // the Account tab, where pressing it brings the links.
    await backEnds.fail('GET user/coach', { times: 2 });
    await backEnds.fail('GET credits');
    await app.openSignedIn('new@example.com');
    await app.press('Contact your Coach');
    await expect(app.button('Try again')).toBeVisible();
    await app.press('Back');

    await app.openTab('Profile');
    await app.press('Try again');
    await app.press(page.getByRole('link', { name: 'dial, phone number +1 (212) 555-0199' }));
    await app.press(page.getByRole('link', { name: /^send email/ }));
    await expect(app.element('profile-bonapoint-value')).toHaveText('–');
    for (const row of ['Payment methods', 'Shipping addresses', 'Order history'])
      await expect(app.button(row)).toBeDisabled();

    await app.press(/^Message us/);
    await expect.poll(() => app.handedTo('links')).toEqual([CALL, MAIL, 'sms:+12125550101?body=']);
  });
});

test('a member in Singapore without a coach is led to the pages of her market, and signs out while the back end is down', async ({
  app,
  backEnds,
}) => {
  // With status 200, this replaces the answer instead of refusing it. The coach has an ID but no
  // name or contact, and the app then offers "Find a Coach".
  await backEnds.fail('GET user/coach', { status: 200, body: { coachId: '5' } });
  await openAccount(app, 'mei@example.com');
  await expect(app.element('profile-rewards-balance-value')).toHaveText('S$0.00');
  await expect(app.element('profile-bonapoint-value')).toHaveCount(0);

  for (const row of [/Find a Coach/, 'Program Guides', /Plans$/, 'Help & Support'])
    await app.press(row);
  // A dot stands for any one character, so `sg.en` also matches "sg/en".
  const pages = [/sg.en.find-a-coach$/, /sg.help.program-guides$/, /sg.weight-loss/, /help.*sg$/];
  await expect
    .poll(() => app.handedTo('links'))
    .toEqual(pages.map((page) => expect.stringMatching(page)));

  await backEnds.fail('POST revoke');
  await app.press(/^Log out of/);
  // Signing out must not depend on the back end. Although the request is refused, the login form
  // appears, the tokens leave the phone's storage, and the request isn't repeated.
  await expect(app.element('login-email-input')).toBeVisible();
  expect(await app.stored('LOGGED_IN')).toEqual([]);
  expect(await backEnds.requests('POST revoke')).toHaveLength(1);
});
