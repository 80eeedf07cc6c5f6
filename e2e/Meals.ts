import type { Locator } from '@playwright/test';
import type { MemberApp } from './MemberApp';

/** The message for a meal that the back end refuses. */
export const NOT_SAVED = 'There was an error saving your entry, please try again.';

const MINUTE_MS = 60_000;

interface Meal {
  /** The names in the editor, such as "Zestlet" or "Whey Protein". */
  kinds: string[];
  greens?: number;
  note?: string;
}

/** The meal tile and the editor that it opens, on whichever screen is in front. */
export class Meals {
  constructor(protected readonly app: MemberApp) {}

  /** The header of the tile on Today, which leads to the tracker. */
  get headerOnToday(): Locator {
    return this.app.button(/^Meal tracking \d/);
  }

  /** The header of the tile on the tracker's screen, which leads back. */
  get headerOnTracker(): Locator {
    return this.app.button(/\(today\)/);
  }

  /** From top to bottom: the logged meals, then those still to come. */
  get rows(): Locator {
    return this.app.button('Track meal');
  }

  /** The texts of the rows without their icons, such as "7:00 AM Zestlet + Snack". */
  async rowTexts(): Promise<string[]> {
    const texts = await this.rows.allInnerTexts();
    return texts.map((text) => text.replace(/[\s\p{Private_Use}]+/gu, ' ').trim());
  }

  /** Adds to what the open editor already contains. A kind that is already selected gets deselected. */
  async fill({ kinds, greens = 0, note }: Meal) {
    const { page } = this.app;
    for (const name of kinds) {
      await this.app.press(page.getByRole('checkbox', { name, exact: true }));
    }
    for (let count = 0; count < greens; count++) await this.app.button('Greens +1').click();
    if (note) await page.getByRole('textbox', { name: 'Notes' }).fill(note);
  }

  async save() {
    await this.app.press('Save');
    await this.app.button('Save').waitFor({ state: 'hidden' });
  }

  /**
   * Lets this many minutes pass, less the seconds since the last full minute. Otherwise the seconds that a journey
   * takes could add up to another minute.
   */
  async passMinutes(minutes: number) {
    const now = await this.app.page.evaluate(() => Date.now());
    await this.app.passTime(minutes * MINUTE_MS - (now % MINUTE_MS));
  }

  /** Logs a meal at the present time, from the last row. */
  async log(meal: Meal) {
    await this.app.press(this.rows.last());
    await this.fill(meal);
    await this.save();
  }

  /** Rows are counted from 0. */
  async change(row: number, meal: Meal) {
    await this.app.press(this.rows.nth(row));
    await this.fill(meal);
    await this.save();
  }

  async delete(row: number) {
    await this.app.press(this.rows.nth(row));
    await this.app.press('Delete meal');
  }
}
