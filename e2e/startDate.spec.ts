import { expect, test } from './fixtures';

// Nine in the evening in New York, when the calendar of UTC shows the next day already.
test.use({ startTime: '2026-03-13T01:00:00Z' });

test('a member picks today as the start date late in the evening', async ({
  app,
  backEnds,
  page,
}) => {
  await app.signIn('new@example.com');
  await app.openMyJourney();
  await page.getByRole('button', { name: 'Add start date' }).click();
  await page.getByText('Confirm').click();

  await expect(page.getByRole('button', { name: 'Mar 12, 2026' })).toBeVisible();
  const [save] = await backEnds.requests('PUT user/journeyProfile/startDate');
  expect(save?.body).toEqual({ startDate: '2026-03-12' });
});
