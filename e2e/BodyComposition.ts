import type { Locator } from '@playwright/test';
import { BodyLog } from './BodyLog';
import { EntryForm } from './EntryForm';

type Part = 'BMI' | 'Body fat %' | 'Lean mass';

/** The body composition's tile and screens, whichever is in front. */
export class BodyComposition extends BodyLog {
  /** The part's box on My Journey. Its name is like "Lean mass: 121.1 lbs". */
  box(part: Part): Locator {
    return this.app.page.getByRole('link', { name: `${part}: ` });
  }

  /** The words under the bands in which the current value lies. */
  get bands(): Locator {
    return this.app.text(/^(low|normal|high)$/);
  }

  /** Opens the part's page from Today, and returns the form of its entries. */
  async open(part: Part): Promise<EntryForm> {
    await this.app.openMyJourney();
    await this.app.press(this.box(part));
    return this.form(part);
  }

  form(part: Part): EntryForm {
    return new EntryForm(this.app, `${part}:`);
  }

  async openHistory() {
    await this.app.press(this.app.text('View all'));
    await this.app.button('Add new entry').waitFor();
  }
}
