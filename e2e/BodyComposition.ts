import { expect, type Locator } from '@playwright/test';
import { EntryForm } from './EntryForm';
import type { MemberApp } from './MemberApp';

type Part = 'BMI' | 'Body fat %' | 'Lean mass';

/** The body composition's tile and screens, whichever is in front. */
export class BodyComposition {
  constructor(private readonly app: MemberApp) {}

  text(text: string | RegExp): Locator {
    return this.app.page.getByText(text, { exact: true }).filter({ visible: true });
  }

  /** On My Journey. It is called "Lean mass: 121.1 lbs". */
  box(part: Part): Locator {
    return this.app.page.getByRole('link', { name: `${part}: ` });
  }

  /** Of a part's page or of its history. Each is called "33%, March 11, 2026". */
  get rows(): Locator {
    return this.app.button(/, \w+ \d+, \d{4}$/);
  }

  /** The words under the bands in which the current value lies. */
  get bands(): Locator {
    return this.text(/^(low|normal|high)$/);
  }

  /** Opens the part's page from Today, and gives the form of its entries. */
  async open(part: Part): Promise<EntryForm> {
    await this.app.openMyJourney();
    await this.app.press(this.box(part));
    return this.form(part);
  }

  form(part: Part): EntryForm {
    return new EntryForm(this.app, { label: `${part}:`, openedBy: /^Add new entry$/i });
  }

  async openHistory() {
    await this.app.press(this.text('View all'));
    await this.app.button('Add new entry').waitFor();
  }

  /** Waits until the list begins with these rows. */
  async lists(...rows: string[]) {
    const read = () => this.rows.evaluateAll((all) => all.map(({ ariaLabel }) => ariaLabel));
    await expect.poll(async () => (await read()).slice(0, rows.length)).toEqual(rows);
  }

  async pullToReload() {
    const { mouse } = this.app.page;
    await this.rows.first().hover();
    await mouse.down();
    await mouse.move(195, 400, { steps: 4 });
    await mouse.up();
  }

  /** Scrolls down the history until this row has come. */
  async scrollTo(row: string | RegExp) {
    await expect(async () => {
      await this.app.element('body-log-list').evaluate((list) => list.scrollBy(0, 600));
      await expect(this.app.button(row)).toBeInViewport({ timeout: 200 });
    }).toPass({ intervals: [0] });
  }
}
