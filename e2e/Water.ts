import { expect, type Locator } from '@playwright/test';
import { EntryForm } from './EntryForm';
import type { MemberApp } from './MemberApp';

/** The water tile that is in front, on Today or on the tracker's screen. */
export class Water {
  constructor(private readonly app: MemberApp) {}

  /** Hides by itself. To expect that it isn't there, use `count()`: `toBeHidden` would wait until it has gone. */
  get banner(): Locator {
    return this.app.text('Nice job, you hit your hydration goal today!');
  }

  /** Waits for the figures over the wave, such as "24 oz, 40 oz remaining, 38% of goal". */
  async shows(figures: string) {
    const panel = this.app.button('Edit total water:').locator('../../..');
    const read = async () => {
      // Skip the pencil icon, which is a character of the icon font.
      const lines = (await panel.innerText()).split('\n').filter((line) => /\w/.test(line));
      const [amount, unit, ...rest] = lines;
      return [`${amount} ${unit}`, ...rest].join(', ');
    };
    await expect.poll(read).toBe(figures);
  }

  /** Presses these buttons one after another, without waiting for a response. */
  async drink(...amounts: string[]) {
    for (const amount of amounts) await this.app.button(amount).click();
  }

  drinkOther(amount: string) {
    return this.app.fillSheet('Other', 'Add custom amount:', amount, 'Add');
  }

  setTotal(total: string) {
    return this.app.fillSheet('Edit total water:', 'Edit total water:', total);
  }

  writeNote(text: string) {
    return this.app.fillSheet(/^(\+ Add a note|Edit)$/, 'Note', text);
  }

  async openTracker() {
    await this.app.press('Hydration tracking');
    await this.app.text('Drinking water helps to...').waitFor();
  }

  /** Opens the history from Today, and returns the form of its entries. */
  async openHistory(): Promise<EntryForm> {
    await this.openTracker();
    await this.app.press(this.app.page.getByRole('link', { name: 'View Hydration history' }));
    await this.app.button('Add new entry').waitFor();
    return new EntryForm(this.app, 'Water:');
  }
}
