import { BodyLog } from './BodyLog';
import { EntryForm } from './EntryForm';

/** The body measurements' list and the history of each part. */
export class Measurements extends BodyLog {
  /** Opens the part's history from Today, and returns the form of its entries. */
  async open(part: string): Promise<EntryForm> {
    await this.app.openMyJourney();
    await this.app.press(this.app.page.getByRole('link', { name: 'Body measurements' }));
    await this.app.press(new RegExp(`^${part}`));
    return this.form(part);
  }

  form(part: string): EntryForm {
    return new EntryForm(this.app, `${part}:`);
  }
}
