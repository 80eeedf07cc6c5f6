import { appStorage } from '@/core/storage/appStorage';
import { appState } from '@/platform/appState/appState';
import { productAnalytics } from '@/platform/productAnalytics/productAnalytics';
import { trackingPermission } from '@/platform/trackingPermission/trackingPermission';
import { fullStory } from './fullStory';
import { Logger } from './Logger';
import { onetrust } from './onetrust';
import { performance } from './performance';
import { qualtrics } from './qualtrics';
import { tealium } from './tealium';

export const SESSION_TIMEOUT_DURATION = 1_800_000;
export const ANALYTICS_EVENTS = { SCREEN_SESSION_DURATION: 'SCREEN_SESSION_DURATION' } as const;

interface AnalyticsUser {
  userId?: string | number;
}

type EventParameters = Record<string, unknown>;

class Analytics {
  static readonly ANALYTICS_USER_STORAGE_KEY = 'ANALYTICS_USER_STORAGE_KEY';

  private wasAnalyticsEnabled = false;

  constructor() {
    productAnalytics.setSessionTimeout(SESSION_TIMEOUT_DURATION).catch(Logger.log);
  }

  /** The phone asks for tracking permission only while the app is active. */
  trySetupATT(): void {
    appState.onActive(() => this.setupATT());
    if (appState.isActive()) this.setupATT();
  }

  async setupATT(): Promise<void> {
    if (this.wasAnalyticsEnabled) return;
    // Set before the member answers: the phone's prompt makes the app inactive, and when the app is active again, this
    // method is called again.
    this.wasAnalyticsEnabled = true;
    try {
      const known = await trackingPermission.getStatus();
      const status = known === 'not-determined' ? await trackingPermission.request() : known;
      const isAllowed = status === 'authorized' || status === 'unavailable';
      if (isAllowed) this.enableAnalytics();
      onetrust.tryInitialise(isAllowed, this);
    } catch (failure) {
      this.wasAnalyticsEnabled = false;
      Logger.error(failure);
    }
  }

  enableAnalytics(): void {
    this.enable();
    tealium.initialize();
    fullStory.enable();
    performance.enable();
    qualtrics.enable();
  }

  setCurrentUser(user: AnalyticsUser | null | undefined, fromStorage = false): void {
    const userId = user?.userId;
    if (!userId) return;
    fullStory.identify({ userId });
    if (!fromStorage) {
      appStorage
        .setItem(Analytics.ANALYTICS_USER_STORAGE_KEY, JSON.stringify({ userId }))
        .catch(Logger.error);
    }
    productAnalytics.setUserId(JSON.stringify(userId)).catch(Logger.log);
  }

  /** Logs a failure instead of rejecting: the app can start without knowing the user for analytics. */
  async setAnalyticsUserFromStorage(): Promise<void> {
    try {
      const text = await appStorage.getItem(Analytics.ANALYTICS_USER_STORAGE_KEY);
      if (text) this.setCurrentUser(JSON.parse(text), true);
    } catch (failure) {
      Logger.error(failure);
    }
  }

  logEvent({ event, params }: { event: string; params?: EventParameters }): void {
    productAnalytics.logEvent(event, params).catch(Logger.log);
  }

  logScreen(params: EventParameters): void {
    productAnalytics.logScreen(params).catch(Logger.log);
  }

  logScreenSessionDuration(params: { screenName: string; sessionDuration: number }): void {
    const { screenName, sessionDuration } = params;
    if (sessionDuration >= SESSION_TIMEOUT_DURATION) return;
    this.logEvent({
      event: ANALYTICS_EVENTS.SCREEN_SESSION_DURATION,
      params: { screenName, sessionDuration },
    });
  }

  logSearch(term: string): void {
    productAnalytics.logSearch(term).catch(Logger.log);
  }

  enable(): void {
    productAnalytics.setCollectionEnabled(true).catch(Logger.log);
  }

  disable(): void {
    productAnalytics.setCollectionEnabled(false).catch(Logger.log);
  }
}

export const analytics = new Analytics();
