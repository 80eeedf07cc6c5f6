import { crashReporter } from '@/platform/crashReporter/crashReporter';
import { globalErrorHandler } from '@/platform/globalErrorHandler/globalErrorHandler';
import { type StackFrame, stackFrames } from './stackFrames';
import { toText } from './texts';
import { hideSecrets } from './withoutSecrets';

interface ReportedError {
  message?: string;
  stack?: string | StackFrame[];
}

/** How long a fatal error may wait for its report to be stored before it ends the app. */
const LAST_REPORT_MS = 2000;

function reportsAreKept(): Promise<void> {
  return new Promise((resolve) => {
    crashReporter.flush().then(resolve, () => resolve());
    setTimeout(resolve, LAST_REPORT_MS);
  });
}

class Crashlytics {
  readonly logError = (value: unknown): void => {
    const report = new Error(hideSecrets(toText(value)));
    // The stack of the original error, not of this line.
    if (value instanceof Error && value.stack) report.stack = hideSecrets(value.stack);
    crashReporter.recordError(report);
  };

  parseErrorStack(error?: ReportedError | null): string {
    if (!error?.stack) return 'No error provided';
    const frames = typeof error.stack === 'string' ? stackFrames(error.stack) : error.stack;
    return [
      `Error message: ${error.message}`,
      ' Function names:',
      ...frames.map((frame) => ` -${frame.methodName}`),
    ].join('\n');
  }

  createErrorBoundaryAsync<Argument>(
    operation: (argument: Argument) => Promise<unknown>,
  ): (argument: Argument) => Promise<void> {
    return async (argument) => {
      try {
        await operation(argument);
      } catch (failure) {
        this.logError(failure);
      }
    };
  }

  readonly setUserId = this.createErrorBoundaryAsync((id: string | number) =>
    crashReporter.setUserId(String(id)),
  );

  clearUserId(): void {
    this.setUserId('');
  }

  setAttributes(attributes: Record<string, string>): void {
    crashReporter.setAttributes(attributes).catch(this.logError);
  }

  log(line: string): void {
    crashReporter.log(hideSecrets(line));
  }

  setupGlobalErrorHandler(): void {
    const previousHandler = globalErrorHandler.get();
    globalErrorHandler.set((thrown, isFatal) => {
      const error = thrown instanceof Error ? thrown : new Error(toText(thrown));
      try {
        // If the error ends the app, the phone's own crash report contains this message too.
        error.message = hideSecrets(this.parseErrorStack(thrown ? error : undefined));
        this.logError(error);
      } finally {
        // After a fatal error, the previous handler ends the app at once: a report that isn't stored yet would be lost.
        if (isFatal) reportsAreKept().then(() => previousHandler(error, isFatal));
        else previousHandler(error, isFatal);
      }
    });
  }
}

export const crashlytics = new Crashlytics();

export function useCrashlytics(): typeof crashlytics {
  return crashlytics;
}
