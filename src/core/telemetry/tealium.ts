/*
 * Starts tag management once, hands it events, screen views and consent, and takes commands back
 * from it for Firebase. All callers share one instance, which remembers the latest consent because
 * the start finishes later, in a callback. Reports go out through `track`; what the tag
 * configuration returns goes through `forwardToFirebase` and `forward` to product analytics.
 */
import { useEffect } from 'react';
import { settingText } from '@/core/configuration/environmentConfig';
import { isProd } from '@/core/configuration/isProd';
import { productAnalytics } from '@/platform/productAnalytics/productAnalytics';
import { tagManagement } from '@/platform/tagManagement/tagManagement';
import type { ConsentStatus, DataLayer } from '@/platform/tagManagement/types';
import { Logger } from './Logger';

const FIREBASE_COMMAND = 'firebase-analytics';

interface FirebasePayload {
  firebase_event_name?: string;
  firebase_event_params?: Record<string, unknown>;
}

class Tealium {
  private wasTealiumEnabled = false;
  /**
   * The latest choice, kept so that the start callback can apply it. If nobody has chosen by then,
   * 'consented' is applied.
   */
  private consentStatus: ConsentStatus = 'consented';

  initialize(): void {
    // The flag is set before the start, not in its callback, so a second call while the service is
    // still starting does nothing.
    if (this.wasTealiumEnabled) return;
    this.wasTealiumEnabled = true;
    tagManagement.start(
      {
        account: settingText('TEALIUM_ACCOUNT'),
        profile: settingText('TEALIUM_PROFILE'),
        environment: isProd() ? 'prod' : 'dev',
        dispatchers: ['Collect', 'TagManagement', 'RemoteCommands'],
        collectors: ['AppData', 'DeviceData', 'Lifecycle', 'Connectivity'],
        consentPolicy: 'gdpr',
        useRemoteLibrarySettings: false,
        consentLoggingEnabled: false,
      },
      (hasStarted) => {
        if (!hasStarted) return;
        // The member may have refused consent while the service was starting.
        tagManagement.setConsentStatus(this.consentStatus);
        // Registered only after a successful start and after the consent status is set.
        tagManagement.addRemoteCommand(FIREBASE_COMMAND, forwardToFirebase);
      },
    );
  }

  trackEvent(eventName: string, dataLayer: DataLayer): void {
    tagManagement.track({ eventName, dataLayer, type: 'event' });
  }

  trackScreen(viewName: string, dataLayer: DataLayer): void {
    tagManagement.track({ viewName, dataLayer, type: 'view' });
  }

  enable(): void {
    this.setConsentStatus({ consentStatus: 'consented' });
  }

  disable(): void {
    this.setConsentStatus({ consentStatus: 'notConsented' });
  }

  setConsentStatus({ consentStatus }: { consentStatus: ConsentStatus }): void {
    this.consentStatus = consentStatus;
    tagManagement.setConsentStatus(consentStatus);
  }

  /**
   * Takes back only the Firebase command; consent and the started service stay as they are.
   */
  onClose(): void {
    tagManagement.removeRemoteCommand(FIREBASE_COMMAND);
  }
}

/** The tag configuration sends some events back to the app, which forwards them to Firebase. */
function forwardToFirebase({
  firebase_event_name: name,
  firebase_event_params: params = {},
}: FirebasePayload): void {
  // A command without an event name, or with an empty one, is dropped.
  if (!name) return;
  // The handler returns nothing to wait for, so a rejection has to be caught here.
  forward(name, params).catch(Logger.log);
}

/**
 * Two names have a method of their own and lose the name on the way: 'internal_search' with
 * `search_term` 'soup' becomes `logSearch('soup')`. Others, such as 'add_meal', keep both name and
 * parameters.
 */
function forward(name: string, params: Record<string, unknown>): Promise<void> {
  switch (name) {
    case 'navigation_click':
      return productAnalytics.logScreen(params);
    case 'internal_search':
      return productAnalytics.logSearch(String(params.search_term));
    default:
      return productAnalytics.logEvent(name, params);
  }
}

export const tealium = new Tealium();

export function useTealium(): typeof tealium {
  return tealium;
}

export enum TealiumAnalyticsAction {
  TRACK_SCREEN,
  TRACK_EVENT,
}

interface MountReport {
  type: TealiumAnalyticsAction;
  name: string;
  params: DataLayer;
}

/** Reports once, when the calling component mounts. */
export function useTealiumAnalytics({ type, name, params }: MountReport): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a later change of the report is not a new visit.
  useEffect(() => {
    if (type === TealiumAnalyticsAction.TRACK_SCREEN) tealium.trackScreen(name, params);
    else tealium.trackEvent(name, params);
  }, []);
}
