/*
 * Checks presses that are easily lost or misplaced: beside a small icon, right behind another tap,
 * and on a form that isn't drawn yet. Ordinary Playwright clicks wait for their target and aim at
 * its middle, which would hide such cases. The tests therefore click at raw coordinates or send
 * the clicks from within the page, and judge by the screen that follows.
 */
import { expect, test } from './fixtures';

test('a press just beside an icon counts, and a sheet stays where it is while a number is typed', async ({
  app,
  page,
  weight,
}) => {
  await app.openSignedIn();
  await weight.openLog();
  const gear = await app.boxOf(app.button('Weight tracker settings'));
  await page.clock.fastForward(600);
  // Eight pixels left of the button's box and six below it. With a box at x 300, y 20 and a height
  // of 24, the click lands at 292, 50.
  await page.mouse.click(gear.x - 8, gear.y + gear.height + 6);
  const back = await app.boxOf(app.button('Back'));
  await page.clock.fastForward(600);
  await page.mouse.click(back.x + back.width + 3, back.y + back.height + 3);
  // This button is on the log, so pressing it again also proves that the click beside Back led
  // there.
  await app.press('Weight tracker settings');

  await page.getByRole('switch', { name: 'Enable weight goal' }).click();
  await app.press(app.element('enter-goal-weight'));
  const field = page.getByRole('textbox');
  await field.fill('1');
  await expect(page.getByText(/Invalid entry/)).toBeVisible();
  // Measured while the error message is shown, and again below once it's gone. The field must be
  // at the same height both times, or it would jump under the typing finger.
  const { y } = await app.boxOf(field);
  await field.fill('181.4');
  await expect(page.getByText(/Invalid entry/)).toBeHidden();
  expect((await app.boxOf(field)).y).toBe(y);
});

test('Save takes a tap that waited behind the change which allows it', async ({
  app,
  meals,
  page,
}) => {
  await app.openSignedIn();
  await app.press(meals.rows.last());
  const kind = page.getByRole('checkbox', { name: 'Zestlet', exact: true });
  await kind.waitFor();
  await page.clock.fastForward(600);

  // On a slow phone, the second tap is handled right after the first, before any work that the first has deferred.
  await kind.evaluate(async (checkbox: HTMLElement) => {
    checkbox.click();
    // Awaiting settled promises lets microtasks run, but no timer or animation frame. What the
    // first click has put off to one of those is still undone when Save is clicked.
    for (let turn = 0; turn < 10; turn++) await Promise.resolve();
    document.querySelector<HTMLElement>('[aria-label="Save"]')?.click();
  });

  await expect(meals.rows.first()).toContainText('Zestlet');
});

test("a form's Close works before the form is drawn", async ({ app, page, weight }) => {
  await app.openSignedIn();
  await weight.openLog();
  await page.clock.fastForward(600);

  // Hold back the animation frames: the form waits for them before it renders, but its header doesn't.
  const withFrames = await page.evaluateHandle(() => {
    const { requestAnimationFrame } = window;
    const held: FrameRequestCallback[] = [];
    // `push` returns the new length of the list, which stands in for the request's number.
    window.requestAnimationFrame = (callback) => held.push(callback);
    return () => {
      // The real function comes back first, so that frames requested by the held callbacks run as
      // usual.
      window.requestAnimationFrame = requestAnimationFrame;
      for (const callback of held) requestAnimationFrame(callback);
    };
  });
  await app.button('Add new entry').dispatchEvent('click');
  await app.button('Save').waitFor();
  // Save belongs to the header and is there, while the form's field isn't: this is the moment the
  // test needs for Close.
  await expect(weight.form.value).toHaveCount(0);
  await page.clock.fastForward(600);
  await app.button('Close').dispatchEvent('click');
  // The held frames run after Close. They must not bring the form back, which the checks below
  // make sure of.
  await withFrames.evaluate((resume) => resume());

  await expect(app.button('Add new entry')).toBeVisible();
  await expect(app.button('Save')).toHaveCount(0);
});
