import { expect, type Locator } from '@playwright/test';
import { EntryForm } from './EntryForm';
import type { MemberApp } from './MemberApp';

/** The motion tile that is in front, on Today or on the tracker's screen, and the tracker's settings. */
export class Steps {
  constructor(private readonly app: MemberApp) {}

  /** Hides by itself. To expect that it isn't there, use `count()`: `toBeHidden` would wait until it has gone. */
  get banner(): Locator {
    return this.app.text('Nice job! You hit your step goal!');
  }

  /** Waits for the figures around the bar, such as "1,500 /4,000 steps 37% of goal". */
  async shows(figures: string) {
    const amountRow = this.app.text(/^\/[\d,]+ steps?$/).locator('..');
    const percentRow = amountRow.locator('xpath=following-sibling::*[2]');
    const read = async () => {
      const lines = (await amountRow.or(percentRow).allInnerTexts()).join('\n').split('\n');
      // Skip the pencil icon, which is a character of the icon font.
      return lines.filter((line) => /\w/.test(line)).join(' ');
    };
    await expect.poll(read).toBe(figures);
  }

  /** Waits for the day's goals from top to bottom, such as "[x] Walk". */
  async showsGoals(...goals: string[]) {
    const read = () =>
      this.app.page
        .getByRole('checkbox')
        .evaluateAll((boxes) =>
          boxes.map((box) => `[${box.ariaChecked === 'true' ? 'x' : ' '}] ${box.ariaLabel}`),
        );
    await expect.poll(read).toEqual(goals);
  }

  tick(goal: string) {
    return this.app.page.getByRole('checkbox', { name: goal, exact: true }).click();
  }

  setTotal(total: string) {
    return this.app.fillSheet('Edit steps', 'Steps', total);
  }

  setStepGoal(goal: string) {
    return this.app.fillSheet(/^Step Goal/, 'Step Goal', goal);
  }

  addGoal(text: string) {
    return this.app.fillSheet('Add a daily motion goal', 'Daily motion goal', text);
  }

  changeGoal(goal: string, text: string) {
    return this.app.fillSheet(`Edit goal: ${goal}`, 'Daily motion goal', text);
  }

  async deleteGoal(goal: string) {
    await this.app.press(`Delete goal: ${goal}`);
    // After a deletion, the app's single-tap lock holds for this long.
    await this.app.page.clock.fastForward(2000);
  }

  async openTracker() {
    await this.app.press(/Motion tracking/);
    await this.app.text('NEAT: Daily physical activity').waitFor();
  }

  /** Opens the history from Today, and returns the form of its entries. */
  async openHistory(): Promise<EntryForm> {
    await this.openTracker();
    await this.app.press(this.app.page.getByRole('link', { name: 'View Motion history' }));
    await this.chart.waitFor();
    return new EntryForm(this.app, 'Steps:');
  }

  /** The history's chart. */
  get chart(): Locator {
    return this.app.page.getByRole('img', { name: /^Steps, Step Goal/ });
  }

  async openSettings() {
    await this.app.press(this.app.page.getByRole('link', { name: 'Motion settings' }));
    await this.app.text('Step Goal').waitFor();
  }

  async closeSettings() {
    await this.app.press('Close');
    await this.app.text('Step Goal').waitFor({ state: 'hidden' });
  }
}
