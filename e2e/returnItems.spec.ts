import { expect, test } from './fixtures';
import type { MemberApp } from './MemberApp';

const WITH_LABEL = '6100012323';
const LABEL_FAILS = '6100012321';
const ESTIMATE = 'POST return/estimation';

const box = (app: MemberApp, name: string) => app.page.getByRole('checkbox', { name });
const dialog = (app: MemberApp) => app.element('auth-modal');

async function startReturn(app: MemberApp, orderNumber: string) {
  await app.openSignedIn();
  await app.openOrder(orderNumber);
  await app.press('Start a return');
}

async function expectEstimate(app: MemberApp, items: string, total: string) {
  await expect(app.button(`Estimated refund ${items}`)).toBeVisible();
  await expect(app.page.getByText('Total Estimated Refund').locator('../..')).toContainText(total);
}

test.describe('on Android', () => {
  test.use({ phone: 'android' });

  test('the estimate follows the choice, with the back end failing in the middle', async ({
    app,
    page,
    backEnds,
  }) => {
    await startReturn(app, WITH_LABEL);
    await expect(app.button('Select items to continue')).toBeDisabled();
    await app.press(box(app, 'lemon bars'));
    await expectEstimate(app, '3 items', '$55.50');

    await app.press('Quantity of items, 3');
    await expect(page.getByRole('radio')).toHaveText(['1', '2', '3']);
    await page.getByRole('radio', { name: '1' }).click();
    await expectEstimate(app, '1 item', '$18.50');

    // The smaller quantity is kept through all of the following changes.
    await app.press('Select all');
    await expectEstimate(app, '4 items', '$73.50');
    await app.press('Clear all');
    await expect(app.button('Continue')).toBeHidden();
    await app.press('Select all');
    await app.press(box(app, 'cocoa shake'));
    await expect(app.button('Select all')).toBeVisible();
    await expectEstimate(app, '2 items', '$30.50');

    await backEnds.failOnce(ESTIMATE);
    await app.press('Continue');
    await app.closeFailure();
    await app.press('Continue');
    await expect(app.heading('2. Select a reason')).toBeVisible();
    expect((await backEnds.requests(ESTIMATE))[1]?.body).toEqual({
      returnEligibleForLabel: true,
      returnAuthLines: [
        { seqNumber: 1, qty: 1 },
        { seqNumber: 3, qty: 1 },
      ],
    });

    await app.press('Back button');
    await expectEstimate(app, '2 items', '$30.50');
  });
});

test('a return that was left and is begun anew shows nothing of the last one', async ({
  app,
  page,
  backEnds,
}) => {
  await startReturn(app, LABEL_FAILS);
  await app.press(box(app, 'lemon bars'));
  await app.press('Cancel button');
  await app.press('Keep working on this return');
  await expect(box(app, 'lemon bars')).toBeChecked();

  await app.press('Continue');
  await expect(dialog(app)).toContainText('unable to provide the prepaid label');
  await app.press('Cancel return');
  await expect(app.heading('1. Select items to return')).toBeHidden();

  await backEnds.failOnce('GET return/initiate');
  await app.press('Start a return');
  await app.closeFailure();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await app.press('Try again');
  await expect(box(app, 'lemon bars')).not.toBeChecked();
  await app.press(box(app, 'Shaker'));
  await expectEstimate(app, '1 item', '$12.00');
  await expect(dialog(app)).toBeHidden();
});
