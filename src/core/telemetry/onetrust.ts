import { isSwitchOn, settingText } from '@/core/configuration/environmentConfig';
import { isProd } from '@/core/configuration/isProd';
import { isAndroid, isIos } from '@/core/configuration/operatingSystem';
import { consent } from '@/platform/consent/consent';
import {
  DOMEIN_IDENTIFIER_ANDROID_PROD_ID,
  DOMEIN_IDENTIFIER_ANDROID_TEST_ID,
  DOMEIN_IDENTIFIER_IOS_PROD_ID,
  DOMEIN_IDENTIFIER_IOS_TEST_ID,
  FIREBASE_PERFORMANCE_SDK_ID,
  FIREBASE_SDK_ID,
  FULLSTORY_SDK_ID,
  QUALTRICS_SDK_ID,
  TEALIUM_SDK_ID,
} from './consentIds';
import { fullStory } from './fullStory';
import { Logger } from './Logger';
import { performance } from './performance';
import { qualtrics } from './qualtrics';
import { tealium } from './tealium';

const CONSENTED = 1;

const isNonQaAutomationBuild = !isSwitchOn('QA_AUTOMATION_BUILD');

/** `analytics` passes itself to `tryInitialise`: it imports this file, so an import here would be circular. */
interface ConsentedAnalytics {
  enable(): void;
  disable(): void;
  setAnalyticsUserFromStorage(): Promise<void>;
}

interface ConsentedService {
  sdkId: string;
  enable(): void;
  disable(): void;
}

function consentedServices(analytics: ConsentedAnalytics): ConsentedService[] {
  return [
    {
      sdkId: TEALIUM_SDK_ID,
      enable() {
        tealium.initialize();
        tealium.enable();
      },
      disable: () => tealium.disable(),
    },
    {
      sdkId: FIREBASE_SDK_ID,
      enable: () => analytics.enable(),
      disable: () => analytics.disable(),
    },
    {
      sdkId: FULLSTORY_SDK_ID,
      enable() {
        fullStory.enable();
        analytics.setAnalyticsUserFromStorage();
      },
      disable: () => fullStory.disable(),
    },
    {
      sdkId: FIREBASE_PERFORMANCE_SDK_ID,
      enable: () => performance.enable(),
      disable: () => performance.disable(),
    },
    {
      sdkId: QUALTRICS_SDK_ID,
      enable: () => qualtrics.enable(),
      disable: () => qualtrics.disable(),
    },
  ];
}

class Onetrust {
  /** True if the phone allows tracking. Otherwise consent can't switch anything on. */
  private ATTStatus = false;

  tryInitialise(trackingAllowed: boolean, analytics: ConsentedAnalytics): void {
    this.ATTStatus = trackingAllowed;
    if (isNonQaAutomationBuild) this.initialize(analytics).catch(Logger.error);
  }

  async initialize(analytics: ConsentedAnalytics): Promise<void> {
    await consent.start({
      host: settingText('ONETRUST_HOST'),
      domainId: this.generateIDS(),
      language: 'en',
      showsBanner: this.showBanner(),
    });
    const services = consentedServices(analytics);
    for (const service of services) {
      consent
        .getStatus(service.sdkId)
        .then((status) => this.apply(service, status))
        .catch(Logger.log);
    }
    consent.allowBroadcasts(services.map(({ sdkId }) => sdkId));
    for (const service of services) {
      consent.listen(service.sdkId, (status) => this.apply(service, status));
    }
  }

  generateIDS(): string {
    if (isIos()) return isProd() ? DOMEIN_IDENTIFIER_IOS_PROD_ID : DOMEIN_IDENTIFIER_IOS_TEST_ID;
    return isProd() ? DOMEIN_IDENTIFIER_ANDROID_PROD_ID : DOMEIN_IDENTIFIER_ANDROID_TEST_ID;
  }

  showBanner(): boolean {
    return isAndroid();
  }

  showPreferenceCenterUI(): void {
    consent.showPreferenceCenter();
  }

  close(): void {
    consent.stopListening();
  }

  private apply(service: ConsentedService, status: number): void {
    if (status === CONSENTED && this.ATTStatus) service.enable();
    else service.disable();
  }
}

export const onetrust = new Onetrust();

export function useOnetrust(): typeof onetrust {
  return onetrust;
}
