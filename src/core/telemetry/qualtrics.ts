import { isIos } from '@/core/configuration/operatingSystem';
import { surveys } from '@/platform/surveys/surveys';
import { Logger } from './Logger';
import { BRAND_ID, PROJECT_ID } from './surveyIds';

const START_TIMEOUT_MS = 20_000;
const INTERCEPT_DELAY_MS = 700;

class Qualtrics {
  private wasQualtricsEnabled = false;

  initialize(): Promise<void> {
    return new Promise((resolve, reject) => {
      setTimeout(() => reject(new Error('Qualtrics init timeout')), START_TIMEOUT_MS);
      surveys.initialize(BRAND_ID, PROJECT_ID, '', (results) => {
        const failure = Object.entries(results).findLast(([, result]) => !result.passed);
        if (!failure) return resolve();
        const [interceptId, { message }] = failure;
        reject(new Error(`${interceptId}: ${message}`));
      });
    });
  }

  /** The survey service gets neither the user ID nor the membership status. */
  showFeedbackWebview(_userId: unknown, _membershipStatus: unknown, interceptId: string): void {
    if (!this.wasQualtricsEnabled) return;
    // The intercept is evaluated even if `initialize` fails.
    if (isIos()) this.initialize().catch(() => undefined);
    setTimeout(() => {
      surveys.evaluate(interceptId, ({ passed }) => {
        if (passed) surveys.display(interceptId).catch(Logger.error);
      });
    }, INTERCEPT_DELAY_MS);
  }

  enable(): void {
    this.wasQualtricsEnabled = true;
  }

  disable(): void {
    this.wasQualtricsEnabled = false;
  }
}

export const qualtrics = new Qualtrics();
