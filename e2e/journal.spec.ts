/*
 * Writes a note with two habits, then finds it in the list of all entries, first by a habit and
 * then in the opposite order. The steps share one list: the sort still works on what the filter
 * left.
 */
import { expect, test } from './fixtures';

test('a note with habits is found again by habit and by date', async ({ app, page }) => {
  await app.openSignedIn();
  await app.press('+ New entry');
  await page.getByRole('textbox', { name: 'Entry' }).fill('Dreamt of the sea.');
  await page.getByRole('checkbox', { name: 'Sleep' }).click();
  await page.getByRole('checkbox', { name: 'Mind' }).click();
  await app.press('Save');

  await app.press(page.getByRole('link', { name: 'All entries' }));
  // A locator is looked up afresh at each use, so this one follows the list through filter and
  // sort.
  const notes = page.getByRole('button', { name: /, 2026/ });
  await expect(notes.first()).toContainText('Dreamt of the sea.');

  await app.press(/Habits/);
  await page.getByRole('checkbox', { name: 'Sleep' }).click();
  await app.press('View results');
  await expect(notes).toHaveText([/^Mar 12/, /^Mar 11/, /^Feb 25/, /^Feb 11/]);

  await app.press(/Sort/);
  await page.getByRole('radio', { name: 'Date: Oldest to newest' }).click();
  await app.press('View results');
  await expect(notes).toHaveText([/^Feb 11/, /^Feb 25/, /^Mar 11/, /^Mar 12.*Dreamt of the sea/]);
});
