import { expect, type Locator } from '@playwright/test';
import type { MemberApp } from './MemberApp';

/** The entries of one body value, such as lean mass or the waist, on whichever screen is in front. */
export class BodyLog {
  constructor(protected readonly app: MemberApp) {}

  /** The entries on a part's page or in its history. Their names are like "33%, March 11, 2026". */
  get rows(): Locator {
    return this.app.button(/, \w+ \d+, \d{4}$/);
  }

  /** Waits until the list begins with these rows. */
  async lists(...rows: string[]) {
    const read = () => this.rows.evaluateAll((all) => all.map(({ ariaLabel }) => ariaLabel));
    await expect.poll(async () => (await read()).slice(0, rows.length)).toEqual(rows);
  }

  /** Scrolls down the history until this row is in view. */
  scrollTo(row: string) {
    return this.app.scrollTo(this.app.button(row), this.app.element('body-log-list'));
  }

  scrollToTop(): Promise<void> {
    return this.app.element('body-log-list').evaluate((list) => list.scrollTo(0, 0));
  }
}
