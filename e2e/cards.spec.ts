/*
 * Takes a member's saved cards through a failed load, changes of the default and three deletions:
 * one undone, one that fails and one that lasts. The steps share the page and the back end, and
 * each builds on the default and the cards left by the one before. A deletion reaches the back end
 * after a delay on the page's clock, which passTime(5000) runs through.
 */
import { expect, test } from './fixtures';

const SET_AS_DEFAULT = 'Set as default payment method button';
const DELETE = 'Delete payment method button';

test('a member changes her default card and deletes another, while requests fail now and then', async ({
  app,
  page,
  backEnds,
}) => {
  const list = app.element('payment-methods-list');
  const cards = list.getByText(/ \*{4} /);
  const success = page.getByText('Success! Your default payment method is updated');
  const all = ['Visa **** 4242', 'Mastercard **** 4444', 'Amex **** 0005'];

  await test.step('the list loads at the second try', async () => {
    await backEnds.failOnce('GET user/payments');
    await app.openSignedIn();
    await app.openFromAccount('profile-payment');
    await app.closeFailure();
    await app.press('Try again');
    await expect(cards).toHaveText(all);
    // The position of the label tells whose it is: between Visa's details and Mastercard, it is
    // Visa's.
    await expect(list).toContainText(/Exp 04\/31.*\+12125550123Default payment method.*Mastercard/);
  });

  await test.step('another card becomes the default', async () => {
    await backEnds.failOnce('PUT user/payments');
    // The default card has no such button, so the first one belongs to Mastercard.
    await app.press(app.button(SET_AS_DEFAULT).first());
    await app.closeFailure();
    await expect(page.getByRole('progressbar')).toBeHidden();
    await expect(list).toContainText(/Default payment method.*Mastercard/);

    await app.press(app.button(SET_AS_DEFAULT).first());
    await expect(success).toBeVisible();
    await expect(list).toContainText(/Mastercard.*Default payment method.*Amex/);
    // Lets time pass, so that the next step can't take this success notice for its own.
    await app.passTime(3000);
  });

  await test.step('a deletion is taken back, while the notice of a new default shows', async () => {
    await app.press(app.button(DELETE).first());
    await expect(cards).toHaveText(all.slice(1));
    // A click fails if several elements match. Here Visa is out of the list and Mastercard is the
    // default, so Amex alone has the button.
    await app.button(SET_AS_DEFAULT).click();
    await expect(success).toBeVisible();
    // Pause the clock: on a slow computer, the notice might be gone before Undo is pressed.
    await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 500);
    await app.button('Undo Card deleted').click();
    await page.clock.resume();
    await expect(cards).toHaveText(all);
    await app.passTime(5000);
    expect(await backEnds.requests('DELETE user/payments')).toEqual([]);
  });

  await test.step('a deletion that fails brings the card back', async () => {
    await backEnds.failOnce('DELETE user/payments');
    await app.press(app.button(DELETE).first());
    await expect(cards).toHaveText(all.slice(1));
    await app.passTime(5000);
    await app.closeFailure();
    await expect(cards).toHaveText(all);
  });

  await test.step('a deleted card is gone for good', async () => {
    await app.press(app.button(DELETE).first());
    await expect(cards).toHaveText(all.slice(1));
    // Set up before the clock moves, or the response could be missed. It is awaited before the app
    // is opened again, so that the new list can't be loaded too early.
    const deleted = page.waitForResponse((answer) => answer.request().method() === 'DELETE');
    await app.passTime(5000);
    await deleted;
    await app.open();
    await app.openFromAccount('profile-payment');
    await expect(cards).toHaveText(all.slice(1));
  });
});
