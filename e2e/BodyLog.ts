import { expect, type Locator } from '@playwright/test';
import type { MemberApp } from './MemberApp';

/** The entries of one measure of the body, on whichever screen is in front. */
export class BodyLog {
  constructor(protected readonly app: MemberApp) {}

  text(text: string | RegExp): Locator {
    return this.app.page.getByText(text, { exact: true }).filter({ visible: true });
  }

  /** Of a part's page or of its history. Each is called "33%, March 11, 2026". */
  get rows(): Locator {
    return this.app.button(/, \w+ \d+, \d{4}$/);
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
