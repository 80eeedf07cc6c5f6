import { EntryForm } from './EntryForm';
import type { MemberApp } from './MemberApp';

/** The weight log, and the form of its entries, which My Journey opens too. */
export class Weight {
  readonly form: EntryForm;

  constructor(private readonly app: MemberApp) {
    this.form = new EntryForm(app, 'Weight:');
  }

  /** Opens the weight log from Today. */
  async openLog() {
    await this.app.openMyJourney();
    await this.app.page.getByText('Current weight').click();
    await this.app.button('Add new entry').waitFor();
  }

  /** The cards of the log from top to bottom, such as "195.8 lbs -4.6 lbs Mar 12, 2026". */
  entries(): Promise<string[]> {
    return this.app.page
      .getByTestId('weight-log-record')
      .evaluateAll((cards) =>
        cards.map((card) =>
          Array.from(
            card.querySelectorAll('[data-testid^="weight-entry"]'),
            ({ textContent }) => textContent,
          ).join(' '),
        ),
      );
  }
}
