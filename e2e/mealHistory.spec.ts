/*
 * Checks the month's calendar of meals, its cards and the days opened from them, by adding,
 * changing, moving and deleting meals and then reading the marks. `History` takes the steps for
 * rows and editor from `Meals` and adds those of the calendar. Each test gets a new instance that
 * is already on the calendar. Most edits are made on a day's screen, and `back` returns to the
 * calendar, where `expectDay` compares cell and card.
 */
import { expect, test } from './fixtures';
import { Meals, NOT_SAVED } from './Meals';

// It is 12 March. Ana's goal is six meals a day. She logged all six on the 11th, four and a snack on the 10th, seven on
// the 9th, none on the 7th and two on the 6th.

const MARKS = {
  none: 'rgb(255, 255, 255)',
  partial: 'rgb(228, 247, 246)',
  complete: 'rgb(19, 119, 112)',
  extra: 'rgb(13, 84, 79)',
};

/** The month's calendar with its cards, and the day that is opened from them. Days are written "March 7". */
class History extends Meals {
  /**
   * Ends only when the card of 11 March is there, so that no test starts on a month that is still
   * loading.
   */
  async open() {
    await this.app.openSignedIn();
    await this.app.press(this.headerOnToday);
    await this.app.press(/View meal tracking history/);
    await this.card('Mar 11').waitFor();
  }

  /**
   * The names of all weekdays end in "day", so "Saturday, March 7, 2026" matches without the
   * caller knowing the weekday.
   */
  cell(day: string) {
    return this.app.button(new RegExp(`day, ${day}, 2026$`));
  }

  /** The card of a day: "Mar 7". */
  card(day: string) {
    // The comma after the day keeps "Mar 1" from matching "Mar 11, 2026", and the anchor leaves
    // out names that begin with a weekday.
    return this.app.button(new RegExp(`^${day}, 2026`));
  }

  openDay(day: string) {
    return this.app.press(this.cell(day));
  }

  back() {
    return this.app.press('Back');
  }

  async expectRows(rows: string[]) {
    await expect.poll(() => this.rowTexts()).toEqual(rows);
  }

  /** Without a `count`, expects that the day has no card. */
  async expectDay(day: string, mark: keyof typeof MARKS, count?: string) {
    // The browser reports a computed colour in the `rgb(…)` form, so `MARKS` has to be written
    // that way.
    await expect(this.cell(day)).toHaveCSS('background-color', MARKS[mark]);
    // Keeps three letters of the month: "March 7" becomes "Mar 7", and "February 26" becomes "Feb
    // 26".
    const card = this.card(day.replace(/^(\w{3})\w*/, '$1'));
    if (count) await expect(card).toContainText(`${count} Meals`);
    else await expect(card).toHaveCount(0);
  }
}

let history: History;

test.beforeEach(async ({ app }) => {
  history = new History(app);
  await history.open();
});

test('meals are added to a past day from its rows, and to another month from the button', async ({
  app,
}) => {
  await history.expectDay('March 7', 'none');
  await history.openDay('March 7');
  // One row for each meal of the goal, and dashes for the times, as there is no meal to count
  // from.
  await history.expectRows(Array(6).fill('--'));
  await expect(app.button('Delete all meals')).toBeHidden();

  // Logged at 10:00. One log with both kinds counts as two meals, and the other four follow 150 minutes apart.
  await history.log({ kinds: ['Zestlet', 'Verdalo™'], greens: 2, note: 'Brunch' });
  await history.expectRows([
    '10:00 AM Zestlet + Verdalo™ 2 Brunch',
    '12:30 PM',
    '3:00 PM',
    '5:30 PM',
    '8:00 PM',
  ]);
  await history.back();
  await history.expectDay('March 7', 'partial', '2/6');

  await app.press('February 2026');
  await history.expectDay('February 26', 'complete', '6/6');
  await app.press('Add Meal');
  await app.press(app.element('date-value'));
  // The calendar has a control of the same name, so this one is searched for only inside the
  // dialog.
  await app.page.getByRole('dialog').getByLabel('February 2026', { exact: true }).click();
  await app.page.getByRole('option', { name: 'Thursday, February 26, 2026' }).click();
  await app.press('Confirm');
  await history.fill({ kinds: ['Zestlet'] });
  await history.save();
  await history.expectDay('February 26', 'extra', '7/6');
});

test('a meal is changed, and another is moved to a day that had none', async ({ app }) => {
  await history.expectDay('March 10', 'partial', '4/6');
  await app.press(history.card('Mar 10'));
  // The snack of four o'clock becomes the fifth meal.
  await history.change(4, { kinds: ['Snack', 'Verdalo™'], greens: 3 });
  // `kinds` are the boxes to click, not the final choice: Snack was ticked, so clicking it clears
  // it and only Verdalo™ remains. The one open row follows at 4:00 PM + 2:30 = 6:30 PM.
  const untilNoon = ['7:00 AM Zestlet', '9:30 AM Zestlet + EAA', '12:00 PM Zestlet At my desk'];
  await history.expectRows([...untilNoon, '2:30 PM Zestlet', '4:00 PM Verdalo™ 3', '6:30 PM']);

  await app.press(history.rows.nth(4));
  await app.pickDate('Saturday, March 7, 2026');
  await history.save();
  // With the fifth meal gone, two rows are open again. They count from the last meal left: 2:30 PM
  // + 2:30 = 5:00 PM, then 7:30 PM.
  await history.expectRows([...untilNoon, '2:30 PM Zestlet', '5:00 PM', '7:30 PM']);
  await history.back();
  await history.expectDay('March 10', 'partial', '4/6');
  await history.expectDay('March 7', 'partial', '1/6');

  await history.openDay('March 7');
  // The moved meal keeps its time. The five open rows follow from it and run past midnight: 11:30
  // PM + 2:30 = 2:00 AM.
  await history.expectRows([
    '4:00 PM Verdalo™ 3',
    '6:30 PM',
    '9:00 PM',
    '11:30 PM',
    '2:00 AM',
    '4:30 AM',
  ]);
});

test('the marks follow as a meal and then the whole day are deleted', async ({ app }) => {
  await history.expectDay('March 9', 'extra', '7/6');
  await history.openDay('March 9');
  // Rows count from 0, so this is the seventh meal, the one beyond the goal.
  await history.delete(6);
  await expect(history.rows).toHaveCount(6);
  await expect(app.button('Track additional +')).toBeVisible();
  await history.back();
  await history.expectDay('March 9', 'complete', '6/6');

  await history.openDay('March 9');
  await app.press('Delete all meals');
  await app.press('Yes, delete all');
  await history.expectRows(Array(6).fill('--'));
  await history.back();
  await history.expectDay('March 9', 'none');
  // The day next to it must keep its meals, as only the opened day was to be emptied.
  await history.expectDay('March 8', 'complete', '6/6');
});

test('a day whose load fails neither shows nor deletes the day seen before', async ({
  app,
  backEnds,
}) => {
  // A full day is opened first, so that there are rows and a delete button which could linger when
  // the next day fails to load.
  await history.openDay('March 11');
  await expect(app.button('Delete all meals')).toBeVisible();
  await history.back();

  // Armed only now, because the load of 11 March could have used up the single failure.
  await backEnds.failOnce('GET meal-profile/dashboard');
  await history.openDay('March 6');
  await expect(app.button('Try again')).toBeVisible();
  await expect(history.rows).toHaveCount(0);
  await expect(app.button('Delete all meals')).toBeHidden();

  await app.press('Try again');
  // This has to empty 6 March, the day on the screen, and leave the six meals of 11 March alone.
  await app.press('Delete all meals');
  await app.press('Yes, delete all');
  await history.expectRows(Array(6).fill('--'));
  await history.back();
  await history.expectDay('March 6', 'none');
  await history.expectDay('March 11', 'complete', '6/6');
});

test('what the back end refuses is told on the screen in front, and the day stays as it was', async ({
  app,
  backEnds,
}) => {
  await backEnds.fail('POST /logs');
  // Meets both deletions below, that of one meal and that of the whole day, which are told in
  // different words.
  await backEnds.fail('DELETE meal-daily');

  await app.press('Add Meal');
  await history.fill({ kinds: ['Zestlet'] });
  await history.save();
  await expect(app.text(NOT_SAVED)).toBeVisible();

  await history.openDay('March 6');
  await history.delete(0);
  await expect(app.text(NOT_SAVED)).toBeVisible();

  await app.press('Delete all meals');
  await app.press('Yes, delete all');
  await expect(app.text('Service is not avaliable. Please try again later.')).toBeVisible();
  // Both meals are still there, and the open rows still count from the second: 9:30 AM + 2:30 =
  // 12:00 PM.
  await history.expectRows([
    '7:00 AM Zestlet',
    '9:30 AM Zestlet + EAA',
    '12:00 PM',
    '2:30 PM',
    '5:00 PM',
    '7:30 PM',
  ]);
});
