/*
 * Adds and edits shipping addresses for members in three markets, and opens a dropdown on a small
 * screen. Saving a new address takes two steps: a look-up suggests a corrected address, and only
 * choosing a suggestion sends the request that stores it. The tests let requests fail along the
 * way and check that the form still holds what was typed, so that the same save can be tried
 * again.
 */
import { expect, test } from './fixtures';
import type { MemberApp } from './MemberApp';

async function openAddresses(app: MemberApp, email?: string) {
  await app.openSignedIn(email);
  await app.openFromAccount('profile-shipping');
}

const field = (app: MemberApp, title: string) =>
  app.page.getByRole('textbox', { name: `${title} field` });

async function fill(app: MemberApp, texts: Record<string, string>) {
  for (const [title, text] of Object.entries(texts)) await field(app, title).fill(text);
}

async function choose(app: MemberApp, dropdown: string, entry: string) {
  await app.press(dropdown);
  // Unlike `app.button`, this also matches a part of the name, so it finds entries with further
  // text around it. As buttons outside the list may match too, the last one in the page is taken.
  await app.page.getByRole('button', { name: entry }).last().click();
}

/**
 * Starts from the open form and needs a look-up that succeeds, as otherwise there is no suggestion
 * to press. After a failed save, the whole sequence has to run again.
 */
async function saveAsSuggested(app: MemberApp) {
  await app.press('Save changes');
  await app.press(app.element('use-selected-container'));
  await app.press('Use selected');
}

const name = { 'First name': 'Kim', 'Last name': 'Park' };

test('an address in Alabama is corrected, and outlasts a failed look-up and a failed save', async ({
  app,
  backEnds,
  page,
}) => {
  await openAddresses(app);
  await app.press('Add new address');
  await fill(app, name);
  await app.press('Save changes');
  await expect(page.getByText('Address line 1 is required').first()).toBeVisible();

  await field(app, 'Address line 1').fill('600 dexter avenue');
  // Enter moves on to the next field instead of sending the form.
  await field(app, 'Address line 2').press('Enter');
  await expect(field(app, 'City')).toBeFocused();
  // The suggestion changes two things that the card must show at the end: 36100 becomes 36104, and
  // "dexter avenue" becomes "Dexter Ave".
  await fill(app, { City: 'Montgomery', 'ZIP code': '36100', 'Phone number': '3345550142' });
  await choose(app, 'State', 'Alabama');
  await expect(page.getByText(/use tax on Alabama/)).toBeVisible();
  await page.getByRole('checkbox', { name: 'Set as default shipping address' }).click();

  await backEnds.failOnce('GET doGlobalAddress');
  await app.press('Save changes');
  await app.closeFailure();
  // Closing the message gives the focus back to the button that led to it, so a member who uses a
  // keyboard or a screen reader doesn't lose her place.
  await expect(app.button('Save changes')).toBeFocused();
  await backEnds.failOnce('POST user/shippingAddress');
  await saveAsSuggested(app);
  await app.closeFailure();
  // The suggestion was already chosen when the save failed, yet the form must show the member's
  // own text, not the corrected one.
  await expect(field(app, 'Address line 1')).toHaveValue('600 dexter avenue');

  await saveAsSuggested(app);
  await expect(field(app, 'First name')).toHaveCount(0);
  await expect(page.getByLabel(/^Default shipping address.*600 Dexter Ave.*36104/)).toBeVisible();
  // The last request is the one that went through. It carries the state both by name and by
  // abbreviation, and the phone number with its country code: 3345550142 is sent as 1 (334)
  // 555-0142.
  expect((await backEnds.requests('POST user/shippingAddress')).at(-1)?.body).toMatchObject({
    providence: 'Alabama',
    stateProvince: 'AL',
    phoneNumber: '1 (334) 555-0142',
  });
});

test('an address in Singapore gets its postal code corrected', async ({ app, backEnds, page }) => {
  await openAddresses(app, 'mei@example.com');
  await app.press('Add new address');
  await expect(field(app, 'Country')).toHaveValue('Singapore');
  await expect(field(app, 'City')).toHaveCount(0);
  // The suggestion turns 238000 into 238290, and "orchard rd" into "Orchard Road".
  await fill(app, { ...name, 'Address line 1': '290 orchard rd', 'ZIP code': '238000' });
  await fill(app, { 'Phone number': '81234567' });

  await backEnds.failOnce('POST user/shippingAddress');
  await saveAsSuggested(app);
  await app.closeFailure();
  await expect(field(app, 'ZIP code')).toHaveValue('238000');

  await saveAsSuggested(app);
  await expect(page.getByLabel(/290 Orchard Road.*238290.*65 8123 4567/)).toBeVisible();
});

test('an address in Hong Kong gets its district corrected, and opens with it', async ({
  app,
  backEnds,
  page,
}) => {
  // The form asks for the districts when it opens, so the failure must be in place before that.
  await backEnds.failOnce('GET districts');
  await openAddresses(app, 'yan@example.com');
  await app.press('Add new address');
  await app.closeFailure();
  await fill(app, { ...name, 'Address line 1': '20 nathan rd', 'Phone number': '61234567' });
  await expect(field(app, 'ZIP code')).toHaveCount(0);

  // The other fields were filled while the districts were missing. Loading them now must not clear
  // those fields, or the save below would be refused.
  await app.press('Try again');
  await choose(app, 'District', 'Eastern');
  await saveAsSuggested(app);
  await expect(field(app, 'First name')).toHaveCount(0);

  await app.press(page.getByLabel(/^Address button.*20 Nathan Road/));
  // "Eastern" was chosen, but the suggestion brought the district YT. The reopened form must show
  // the stored district, not the one first chosen.
  await expect(app.element('shipping-district')).toContainText('YT');
});

test('unsaved changes are asked about, and an edit is saved after a failure', async ({
  app,
  backEnds,
  page,
}) => {
  await openAddresses(app);
  const card = (street: string) => page.getByLabel(new RegExp(`^Address button.*${street}`));
  const street = field(app, 'Address line 1');
  const question = app.heading('Changes Not Saved');

  await app.press(card('2400 Elm St'));
  await expect(app.element('shipping-state').last()).toContainText('TX');
  await expect(app.button('Save changes')).toHaveCount(0);
  // Nothing has changed, so the form closes without the question.
  await app.press('Cancel');
  await expect(street).toHaveCount(0);

  await app.press(card('2400 Elm St'));
  await street.fill('2500 Elm St');
  // Going back in the browser must raise the same question as the form's own "Cancel" does further
  // down.
  await page.goBack();
  await expect(question).toBeVisible();
  // The form and the question in front of it both have a "Cancel" button. The question's comes
  // last in the page, and pressing it returns to the form with the edit intact.
  await app.press(app.button('Cancel').last());
  await expect(question).toHaveCount(0);
  await expect(street).toHaveValue('2500 Elm St');
  await app.press('Cancel');
  await app.press('Yes, Go Back');
  await expect(street).toHaveCount(0);
  // Neither keeping nor discarding the edit may send anything.
  expect(await backEnds.requests('PUT user/shippingAddress')).toEqual([]);

  await app.press(card('2400 Elm St'));
  await street.fill('2600 Elm St');
  await backEnds.failOnce('PUT user/shippingAddress');
  await app.press('Save changes');
  await app.closeFailure();
  await expect(street).toHaveValue('2600 Elm St');

  await page.getByRole('checkbox').click();
  await app.press('Save changes');
  await expect(street).toHaveCount(0);
  await expect(page.getByLabel(/^Default shipping address.*2600 Elm St/)).toBeVisible();
  // The edit's request names the new default too, but the default needs a request of its own.
  expect(await backEnds.requests('PUT default')).toHaveLength(1);
});

test('on a small phone a dropdown opens in sight, at the chosen entry', async ({ app, page }) => {
  // The size is set before the app opens, so that its first layout already fits the small screen.
  await page.setViewportSize({ width: 320, height: 568 });
  await openAddresses(app);
  await app.press(page.getByLabel(/^Address button.*2400 Elm St/));

  await app.press(app.element('shipping-state').last());
  // Texas is the chosen entry, and Utah follows it closely in the alphabet. Without any scrolling
  // by the test, Utah can be in view only if the list opens at Texas instead of at its top. A
  // ratio of 1 demands that no part of the entry is cut off.
  await expect(app.button(/Utah$/)).toBeInViewport({ ratio: 1 });
  await app.press(app.button(/Utah$/));
  await expect(app.element('shipping-state').last()).toContainText('UT');
});
