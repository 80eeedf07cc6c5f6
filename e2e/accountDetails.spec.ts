/*
 * Changes a member's details in one journey: the form itself refuses a phone number, the back end
 * refuses an e-mail address, and a corrected save is then checked by signing in again. The edits
 * must survive both refusals, as each step builds on the fields filled before it.
 */
import { expect, test } from './fixtures';

test('name, e-mail address and phone number are changed, and the new address signs in', async ({
  app,
  backEnds,
  page,
}) => {
  const field = (title: string) => page.getByRole('textbox', { name: `${title} field` });
  const openForm = () => app.openFromAccount('profile-my-account');

  await app.openSignedIn();
  await openForm();
  await expect(field('Phone number')).toHaveValue('(212) 555-0123');
  await expect(app.button('Save changes')).toHaveCount(0);
  await field('First name').fill('Anabel');
  await expect(app.button('Cancel')).toHaveText('Cancel');

  await field('Phone number').press('End');
  // From the end, the cursor steps left over the 3, Backspace removes the 2, and the 9 takes its
  // place: 0123 becomes 0193. Formatting the number must not move the cursor to the end in
  // between.
  for (const key of ['ArrowLeft', 'Backspace', '9']) await page.keyboard.press(key);
  await expect(field('Phone number')).toHaveValue('(212) 555-0193');

  await app.press('Select your country code');
  await app.press(/Singapore/);
  await app.press('Save changes');
  // The ten digits of the American number are too many for Singapore, so no request may be sent.
  await expect(page.getByText('Should be 8 symbols').first()).toBeVisible();
  expect(await backEnds.requests('PUT user')).toEqual([]);

  // The country is already selected, so the form has to drop the typed +65 and the spaces, which
  // leaves 91234567.
  await field('Phone number').fill('+65 9123 4567');
  // Another member already has this e-mail address.
  await field('Email').fill('mei@example.com');
  await app.press('Save changes');
  await app.closeFailure();
  await expect(field('First name')).toHaveValue('Anabel');
  await expect(field('Phone number')).toHaveValue('91234567');

  await field('Email').fill('anabel@example.com');
  await app.press('Save changes');
  await expect(field('Email')).toHaveCount(0);

  await app.signOut();
  await app.fillLogin('anabel@example.com');
  await expect(page.getByText('Welcome Anabel')).toBeVisible();
  await openForm();
  await expect(app.button('Select your country code')).toContainText('+65');
  await expect(field('Phone number')).toHaveValue('9123 4567');
});
