import { NativeModules } from 'react-native';
import type { Consent } from './types';

/**
 * The part of the SDK that we use. The SDK ships its sources instead of type declarations, and the compiler would check
 * them like our own code.
 */
interface OneTrust {
  startSDK(
    host: string,
    domainId: string,
    language: string,
    parameters: Record<string, string>,
    showsBanner: boolean,
  ): Promise<unknown>;
  getConsentStatusForSDKId(sdkId: string): Promise<number>;
  setBroadcastAllowedValues(sdkIds: string[]): void;
  listenForConsentChanges(sdkId: string, onChange: (sdkId: string, status: number) => void): void;
  stopListeningForConsentChanges(): void;
  showPreferenceCenterUI(parameters: Record<string, string>): void;
}

const oneTrust: OneTrust = require('react-native-onetrust-cmp').default;
const isAvailable = Boolean(NativeModules.OneTrust);

export const consent: Consent = {
  async start({ host, domainId, language, showsBanner }) {
    if (!isAvailable) throw new Error('The consent service is left out of this build.');
    if (!host) throw new Error('ONETRUST_HOST is not set.');
    await oneTrust.startSDK(host, domainId, language, {}, showsBanner);
  },
  getStatus: (sdkId) => oneTrust.getConsentStatusForSDKId(sdkId),
  allowBroadcasts(sdkIds) {
    oneTrust.setBroadcastAllowedValues(sdkIds);
  },
  listen(sdkId, onChange) {
    oneTrust.listenForConsentChanges(sdkId, (_sdkId, status) => onChange(status));
  },
  stopListening() {
    if (isAvailable) oneTrust.stopListeningForConsentChanges();
  },
  showPreferenceCenter() {
    if (isAvailable) oneTrust.showPreferenceCenterUI({});
  },
};
