import type { Locator } from '@playwright/test';
import type { MemberApp } from './MemberApp';

interface Tracker {
  /** Of the value field: "Weight:". */
  label: string;
  /** The buttons that open a new entry. */
  openedBy: string | RegExp;
}

/** The form in which a member adds or changes an entry of one tracker. */
export class EntryForm {
  constructor(
    private readonly app: MemberApp,
    private readonly tracker: Tracker,
  ) {}

  get value(): Locator {
    return this.app.page.getByRole('textbox', { name: this.tracker.label });
  }

  get note(): Locator {
    return this.app.page.getByRole('textbox', { name: /^Notes?:$/ });
  }

  /** In the calendar of the open form: "Thursday, March 5, 2026". */
  async pickDate(day: string) {
    const { app } = this;
    await app.press(app.element('date-value'));
    await app.page.getByRole('option', { name: day }).click();
    await app.press('Confirm');
    // As it goes it gives the focus back.
    await app.button('Confirm').waitFor({ state: 'hidden' });
  }

  /** In place of the value that stands there. The field first takes the focus, at which it moves the cursor. */
  async retype(value: string) {
    await this.value.click();
    for (const _ of await this.value.inputValue()) await this.value.press('Backspace');
    await this.value.pressSequentially(value);
  }

  /** Opens a new entry, fills it in and presses Save. */
  async enter(value: string, day?: string) {
    await this.app.press(this.tracker.openedBy);
    if (day) await this.pickDate(day);
    await this.value.fill(value);
    await this.app.press('Save');
  }

  /** Enters a value and waits until it is saved. */
  async log(value: string, day?: string) {
    await this.enter(value, day);
    await this.value.waitFor({ state: 'hidden' });
  }
}

export const WEIGHT: Tracker = { label: 'Weight:', openedBy: /^(Log weight|Add new entry)$/ };
export const WATER: Tracker = { label: 'Water:', openedBy: 'Add new entry' };
export const STEPS: Tracker = { label: 'Steps:', openedBy: 'Add new entry' };
