import type { Locator } from '@playwright/test';
import type { MemberApp } from './MemberApp';

/** What the form says of a day that has an entry already, and of a save that failed. */
export const TAKEN = 'You already have an entry for this date.';
export const FAILED = 'Server error, try again later';

/** The form in which a member adds or changes an entry of one tracker. */
export class EntryForm {
  constructor(
    private readonly app: MemberApp,
    /** The label of the value's field, such as "Weight:". */
    private readonly label: string,
  ) {}

  get value(): Locator {
    return this.app.page.getByRole('textbox', { name: this.label });
  }

  get note(): Locator {
    return this.app.page.getByRole('textbox', { name: /^Notes?:$/ });
  }

  /** Replaces the value by typing. Clicks the field first, because it moves the cursor when it gets the focus. */
  async retype(value: string) {
    await this.value.click();
    for (const _ of await this.value.inputValue()) await this.value.press('Backspace');
    await this.value.pressSequentially(value);
  }

  /** Opens a new entry, fills it in and presses Save. */
  async enter(value: string, day?: string) {
    await this.app.press(/^(Log weight|Add new entry)$/i);
    if (day) await this.app.pickDate(day);
    await this.value.fill(value);
    await this.app.press('Save');
  }

  /** Enters a value and waits until it is saved. */
  async log(value: string, day?: string) {
    await this.enter(value, day);
    await this.value.waitFor({ state: 'hidden' });
  }
}
