import type { Locator } from '@playwright/test';
import {
  HEALTH_APP_KEY,
  type HealthAppState,
  type ScriptedSamples,
} from '../src/platform/healthData/scriptedHealthApp';
import type { MemberApp } from './MemberApp';

/** Android asks for the step counter first, and then for Google Fit. */
type Question = 'Apple Health' | 'Physical activity' | 'Google Fit';

/** The simulated health app: Apple Health on iPhone, Google Fit on Android. Its state survives a reload of the page. */
export class HealthApp {
  constructor(private readonly app: MemberApp) {}

  /**
   * Replaces all samples. Works before the sign-in, too. Times are local; values are steps, kilograms, metres, and body
   * fat as a fraction: `{ steps: { '2026-03-12T08:00': 5200 }, height: { '2026-01-05': 1.7 } }`
   */
  hold(samples: ScriptedSamples) {
    return this.set({ samples });
  }

  /** Makes a change that members make outside the app, such as `{ access: 'granted' }` in the phone's settings. */
  async set(change: Partial<HealthAppState>) {
    const { page } = this.app;
    if (page.url() === 'about:blank') await this.app.open();
    // Write to its storage directly: before the sign-in, the app hasn't loaded the health app's code yet.
    await page.evaluate(
      ({ key, values }) => {
        const held = JSON.parse(localStorage.getItem(key) ?? '{}');
        localStorage.setItem(key, JSON.stringify({ ...held, ...values }));
      },
      { key: HEALTH_APP_KEY, values: change },
    );
  }

  walk(steps: number) {
    return this.app.page.evaluate((count) => globalThis.healthApp.walk(count), steps);
  }

  question(name: Question): Locator {
    return this.app.page.getByRole('alertdialog', { name, exact: true });
  }

  /** Only the question for physical activity has "Don't ask again". */
  answer(question: Question, name: 'Allow' | "Don't allow" | "Don't ask again") {
    return this.question(question).getByRole('button', { name, exact: true }).click();
  }
}
