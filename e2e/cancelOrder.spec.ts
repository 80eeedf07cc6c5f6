/*
 * Asks to cancel an order through a sheet that takes a reason, sends the request and shows how it
 * went. One test goes through a sheet closed early, a failure and a success. The other has its
 * request turned down in Spanish and ends at the support's phone link. What the back end recorded
 * is compared with what was chosen, to show which presses really sent something.
 */
import { expect, test } from './fixtures';
import type { MemberApp } from './MemberApp';

const CASE = 'POST case/cancelOrder';
const OPEN = 'Cancel order request';
const SEND = 'Request order cancelation';
const WENT_WRONG = 'Uh oh, something went wrong';

const reason = (app: MemberApp, name: string) => app.page.getByRole('radio', { name });
const opener = (app: MemberApp) => app.element('cancel-order-initial-button');

async function askToCancel(app: MemberApp) {
  await app.press(opener(app));
  await reason(app, 'Other').click();
  await app.press(SEND);
}

/** Closes the sheet with the cross, or with the last step's button. */
async function closeSheet(app: MemberApp, button = app.button('Close').last()) {
  await app.press(button);
  await expect(app.heading(OPEN)).toBeHidden();
}

test('a cancellation is asked for, after second thoughts and a back end that is down', async ({
  app,
  page,
  backEnds,
}) => {
  const loads = async () => (await backEnds.requests('GET user/order/6100012328')).length;
  await app.openSignedIn();
  await app.openOrder('6100012328');

  await app.press(opener(app));
  await reason(app, 'Leaving the KELVORA Program').click();
  await closeSheet(app);
  expect(await backEnds.requests(CASE)).toEqual([]);

  await backEnds.failOnce(CASE);
  await askToCancel(app);
  await app.closeFailure();
  await expect(app.heading(WENT_WRONG)).toBeVisible();
  await closeSheet(app);
  // The order has been loaded twice so far. The success at the end adds just one more load.
  expect(await loads()).toBe(2);

  // The reopened sheet has forgotten the earlier choice.
  await app.press(opener(app));
  await expect(app.button(SEND)).toBeDisabled();
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
  await reason(app, 'Other').click();
  await reason(app, 'Program is too expensive').click();
  await expect(page.getByRole('radio', { checked: true })).toHaveText('Program is too expensive');

  // The hold is set up before the press, so that it catches the request. Its promise is awaited
  // afterwards, and fallback() lets the request go on once the sheet has been seen waiting without
  // a Close button.
  const sent = app.hold(CASE);
  await app.press(SEND);
  await expect(app.button('Close')).toHaveCount(0);
  await (await sent).fallback();
  await expect(app.heading('Cancelation requested')).toBeVisible();
  // Escape must not close the sheet here, for Done still has to be found and pressed.
  await page.keyboard.press('Escape');
  await closeSheet(app, app.button('Done'));

  await expect(app.element('cancel-order-status-text')).toHaveText('Cancelation requested');
  await expect(opener(app)).toHaveCount(0);
  expect(await loads()).toBe(3);
  // Both sends are listed, the failed one too. The reason chosen before the sheet was first closed
  // is absent, as nothing was sent then.
  expect(await backEnds.sent(CASE)).toEqual([
    { source: 'KELVORA_APP', cancelReason: 'Other' },
    { source: 'KELVORA_APP', cancelReason: 'Program is too expensive' },
  ]);
});

test('an order that has left the house is refused, in Spanish, and the support is called', async ({
  app,
  page,
  backEnds,
}) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await app.preferLanguage('es');
  await app.openSignedIn();
  await app.openOrder('6100012327');
  await app.press(opener(app));
  // A ratio of 1 demands that the whole button fits on this small screen.
  await expect(app.button('Solicitar la cancelación del pedido').last()).toBeInViewport({
    ratio: 1,
  });
  await reason(app, 'El programa es demasiado caro').click();
  await app.press(app.button('Solicitar la cancelación del pedido').last());
  await app.press(page.getByRole('dialog').getByRole('button'));

  await expect(app.heading('Oh, algo salió mal')).toBeVisible();
  await page.getByRole('link', { name: /\d{3}/ }).click();
  expect(await app.handedTo('links')).toEqual([expect.stringMatching(/^tel:\+1\d{10}$/)]);
  // The reason was picked in Spanish but is sent in English.
  expect(await backEnds.requests(CASE)).toMatchObject([
    { body: { cancelReason: 'Program is too expensive' } },
  ]);
});
