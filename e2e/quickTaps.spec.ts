/*
 * Covers taps that arrive at awkward moments, faster than the page has redrawn. Playwright's
 * normal clicks wait until an element is ready, which would hide these cases, so the tests fire
 * the clicks from within the page or as bare events.
 */
import { expect, test } from './fixtures';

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

  // On a slow phone the second tap is next in line, ahead of whatever the first has put off.
  await kind.evaluate(async (checkbox: HTMLElement) => {
    checkbox.click();
    // Ten turns let waiting promise callbacks run, but no timer and no new task. Work that the
    // first click put off to a later task is therefore still undone when Save is tapped.
    for (let turn = 0; turn < 10; turn++) await Promise.resolve();
    document.querySelector<HTMLElement>('[aria-label="Save"]')?.click();
  });

  await expect(meals.rows.first()).toContainText('Zestlet');
});

test("a form's Close works before the form is drawn", async ({ app, page, weightForm }) => {
  await app.openSignedIn();
  await app.openWeightLog();
  await page.clock.fastForward(600);

  // The form waits for frames, and its header doesn't.
  const withFrames = await page.evaluateHandle(() => {
    const { requestAnimationFrame } = window;
    const held: FrameRequestCallback[] = [];
    // Frames are collected instead of run, so the form can't be drawn. `push` returns the new
    // length, which serves as the number that a frame request has to return.
    window.requestAnimationFrame = (callback) => held.push(callback);
    return () => {
      // The real function is put back first, so that a held callback which asks for another frame
      // gets one.
      window.requestAnimationFrame = requestAnimationFrame;
      for (const callback of held) requestAnimationFrame(callback);
    };
  });
  await app.button('Add new entry').dispatchEvent('click');
  await app.button('Save').waitFor();
  await expect(weightForm.value).toHaveCount(0);
  await page.clock.fastForward(600);
  await app.button('Close').dispatchEvent('click');
  await withFrames.evaluate((resume) => resume());

  await expect(app.button('Add new entry')).toBeVisible();
  await expect(app.button('Save')).toHaveCount(0);
});
