/*
 * Hides the splash screen without making the caller wait for it.
 */
import { Logger } from '@/core/telemetry/Logger';
import { splashScreen } from '@/platform/splashScreen/splashScreen';

export function hideSplashScreen(): void {
  // A failure is only logged, since no caller receives the promise and a rejection would otherwise
  // go unhandled.
  splashScreen.hide().catch(Logger.log);
}
