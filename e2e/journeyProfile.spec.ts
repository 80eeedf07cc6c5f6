/*
 * Checks the cards on My Journey that keep a member's why and her answer about medication: the
 * first answers, later edits, refusals by the back end, the layout while loading, and Spanish.
 * Each test signs in, opens My Journey and works on its cards. A failure is armed before the press
 * that sends the request. What was saved is then looked for after a new start, and what was
 * refused is checked against the card's old text.
 */
import { expect, test } from './fixtures';

const QUESTION = 'Are you taking a prescribed weight loss medication?';
const WHY = 'To dance at my daughter’s wedding';

test('a new member tells her why and of her medication, and finds both at the next start', async ({
  app,
  backEnds,
  page,
}) => {
  await app.openSignedIn('new@example.com');
  await app.openMyJourney();
  await backEnds.fail('PUT startDate');
  await app.press('Add start date');
  await app.press(page.getByText('Confirm'));
  await app.closeFailure();
  await expect(app.button('Add start date')).toBeEnabled();

  await expect(page.getByText('What inspires you?')).toBeVisible();
  await app.press('Add my why');
  await expect(app.button('Save')).toBeDisabled();
  await page.getByRole('textbox', { name: 'My why' }).fill(WHY);
  // The count is that of the string itself: here 33, with the curly apostrophe as one character.
  await expect(page.getByText(`characters: ${WHY.length} / 128`)).toBeVisible();
  await app.press('Save');
  await expect(app.button('Edit')).toBeVisible();

  await app.press(QUESTION);
  // She has not answered yet, so three options are open. One that came preselected would drop out
  // of this count.
  await expect(page.getByRole('radio', { checked: false })).toHaveCount(3);
  await app.press(app.element('BSC1').getByRole('button', { name: 'Weight loss medication' }));
  // The question has a Close button too, so the text picks out the right dialog and Close is
  // searched only inside it.
  const information = page.getByRole('dialog').filter({ hasText: 'The newest class' });
  await app.press(information.getByRole('button', { name: 'Close' }));
  await expect(information).toBeHidden();
  await page.getByRole('radio', { name: 'Interested' }).click();
  await expect(page.getByRole('radio', { name: 'Interested' })).toBeChecked();
  await app.press('Close');
  await expect(page.getByRole('radiogroup')).toBeHidden();
  await expect(app.button('Weight loss medication Interested')).toBeVisible();

  await app.open();
  await app.openMyJourney();
  await expect(page.getByText(WHY)).toBeVisible();
  // Saving an empty text takes the why away, and the card offers to add one again.
  await app.fillSheet('Edit', 'My why', '');
  await expect(app.button('Add my why')).toBeEnabled();
  await app.press('Weight loss medication Interested');
  await expect(page.getByRole('radio', { name: 'Interested' })).toBeChecked();
});

test('the offer to add a why takes no more room than its placeholder', async ({ app }) => {
  // Set up before the sign-in, so that the request can't slip past. It isn't awaited here, because
  // the request comes only once the app is open.
  const why = app.hold('GET myWhy');
  await app.openSignedIn('new@example.com');
  await app.openMyJourney();
  const below = app.heading('Health details');
  // The heading beneath the card is the gauge: if the card changed its height when the placeholder
  // goes, this top edge would move and the exact comparison would fail.
  const { y } = await app.boxOf(below);

  await (await why).fallback();
  await expect(app.button('Add my why')).toBeVisible();
  expect((await app.boxOf(below)).y).toBe(y);
});

test('what the back end refuses leaves the cards as they were, and a why need not be typed again', async ({
  app,
  backEnds,
  page,
}) => {
  await app.openSignedIn();
  await app.openMyJourney();
  await backEnds.fail('PATCH user');
  await app.press('Weight loss medication No');
  await page.getByRole('radio', { name: 'Yes' }).click();
  await app.closeFailure();
  await app.press('Close');
  await expect(page.getByRole('radiogroup')).toBeHidden();
  await expect(app.button('Weight loss medication No')).toBeVisible();

  // Refuses only the first save, so the second one, made with the text the field has kept, goes
  // through.
  await backEnds.failOnce('PUT myWhy');
  await app.fillSheet('Edit', 'My why', WHY);
  await app.closeFailure();
  await expect(page.getByText('To run around with my kids again')).toBeVisible();
  await app.press('Edit');
  const field = page.getByRole('textbox', { name: 'My why' });
  await expect(field).toHaveValue(WHY);
  await app.press('Save');
  await expect(field).toBeHidden();
  await expect(page.getByText(WHY)).toBeVisible();
});

test('in Spanish her why and the habits are translated, the medication is not', async ({
  app,
  page,
}) => {
  await app.preferLanguage('es');
  await app.openSignedIn('new@example.com');
  await app.openMyJourney();
  await app.fillSheet('Agregar mi motivo', 'Mi motivo', 'Por mis hijos', 'Guardar');
  await expect(page.getByText('Por mis hijos')).toBeVisible();
  await expect(app.button(/^Seleccione su plan/)).toBeVisible();
  // The constant is the English wording, so finding it here shows that this card is not
  // translated.
  await expect(app.button(QUESTION)).toBeVisible();

  await app.press(app.element('sleep-tracker-tile'));
  await expect(app.heading('Sueño')).toBeVisible();
  await expect(page.getByText('Su salud y bienestar general')).toBeVisible();
});
