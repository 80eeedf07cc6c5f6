/*
 * Checks how controls answer to presses and keys: a press beside an icon, a number typed in a
 * sheet, a box ticked with Space and a link followed with Enter. `boxOf` measures an element only
 * once it is at rest.
 */
import type { Locator } from '@playwright/test';
import { expect, test } from './fixtures';
import type { MemberApp } from './MemberApp';

async function boxOf(app: MemberApp, element: Locator) {
  await app.rest(element);
  const box = await element.boundingBox();
  if (!box) throw new Error('The element is not drawn.');
  return box;
}

test('a press just beside an icon counts, and a sheet stays where it is while a number is typed', async ({
  app,
  page,
}) => {
  await app.openSignedIn();
  await app.openWeightLog();
  const gear = await boxOf(app, app.button('Weight tracker settings'));
  await page.clock.fastForward(600);
  // 8 pixels left of the button's box and 6 below it, so the press lands outside what is drawn.
  await page.mouse.click(gear.x - 8, gear.y + gear.height + 6);

  await page.getByRole('switch', { name: 'Enable weight goal' }).click();
  await app.press(app.element('enter-goal-weight'));
  const field = page.getByRole('textbox');
  // "1" brings up the message and "181.4" removes it, and the field must not move by a pixel
  // between the two.
  await field.fill('1');
  await expect(page.getByText(/Invalid entry/)).toBeVisible();
  const { y } = await boxOf(app, field);
  await field.fill('181.4');
  await expect(page.getByText(/Invalid entry/)).toBeHidden();
  expect((await boxOf(app, field)).y).toBe(y);
});

test('the keyboard ticks a box and follows a link', async ({ app, page }) => {
  await app.openSignedIn();
  await page.getByRole('link', { name: 'All entries' }).press('Enter');
  await app.press(/Habits/);

  const habit = page.getByRole('checkbox', { name: 'Sleep' });
  await habit.press('Space');
  await expect(habit).toBeChecked();
});
