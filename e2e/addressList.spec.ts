/*
 * Takes one member's shipping addresses through a failed load, a change of default and three
 * deletions: one undone, one that fails and one that lasts. The steps share one page and one back
 * end and run in order. Each begins with the list that the step before has left, so none can be
 * moved or run alone. A deletion reaches the back end after a delay on the page's clock, and the
 * steps move that clock by 5000 ms to get past it.
 */
import { expect, test } from './fixtures';

test('a member moves her default address, deletes the other and takes that back', async ({
  app,
  backEnds,
  page,
}) => {
  const cards = app.element('shipping-address-card');
  const deletions = () => backEnds.requests('DELETE shippingAddress');
  const undo = app.button('Undo Address deleted');
  const [main, elm] = [/100 Main St/, /2400 Elm St/];

  async function deleteMainStreet() {
    await app.press(cards.filter({ hasText: main }));
    await app.press('Delete address');
    await expect(undo).toBeVisible();
    // With an array, toHaveText wants one match per card in this order, so Elm St must be the only
    // card left.
    await expect(cards).toHaveText([elm]);
  }

  await test.step('a list that did not load is tried again', async () => {
    await app.openSignedIn();
    await app.openTab('Profile');
    await backEnds.failOnce('GET shippingAddress');
    await app.press(app.element('profile-shipping'));
    await app.press('Try again');
    await expect(cards).toHaveText([/100 Main St.*Austin, TX, 78701.*Default shipping/, elm]);
  });

  await test.step('the default moves at the second attempt', async () => {
    await backEnds.failOnce('PUT default');
    await app.press('Set as default');
    await app.closeFailure();
    await expect(cards).toHaveText([main, elm]);

    await app.press('Set as default');
    await expect(page.getByText('Success! Your default address is updated').first()).toBeVisible();
    await expect(cards).toHaveText([/2400 Elm St.*Default shipping address/, main]);
  });

  await test.step('a deletion that is taken back never reaches the back end', async () => {
    await deleteMainStreet();
    await undo.click();
    await expect(cards).toHaveText([elm, main]);
    // Without this wait the empty list of requests would prove nothing, since a deletion still
    // pending has sent none either.
    await app.passTime(5000);
    expect(await deletions()).toEqual([]);
  });

  await test.step('one that fails brings the address back', async () => {
    await backEnds.failOnce('DELETE shippingAddress');
    await deleteMainStreet();
    await app.passTime(5000);
    await app.closeFailure();
    await expect(cards).toHaveText([elm, main]);
  });

  await test.step('the next one lasts', async () => {
    await deleteMainStreet();
    await app.passTime(5000);
    // Two requests: the failed one of the step before, and this one. Polling also keeps the
    // restart below from coming before the request.
    await expect.poll(deletions).toHaveLength(2);
    await app.open();
    await app.openFromAccount('profile-shipping');
    await expect(cards).toHaveText([elm]);
    await expect(app.button('Set as default')).toBeHidden();
  });
});
