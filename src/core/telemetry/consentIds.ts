import { type BuildSetting, environmentConfig } from '@/core/configuration/environmentConfig';

function consentId(key: BuildSetting): string {
  return environmentConfig.getVariable(key) ?? '';
}

export const DOMEIN_IDENTIFIER_IOS_PROD_ID = consentId('ONETRUST_IOS_ID');
export const DOMEIN_IDENTIFIER_IOS_TEST_ID = `${DOMEIN_IDENTIFIER_IOS_PROD_ID}-test`;
export const DOMEIN_IDENTIFIER_ANDROID_PROD_ID = consentId('ONETRUST_ANDROID_ID');
export const DOMEIN_IDENTIFIER_ANDROID_TEST_ID = `${DOMEIN_IDENTIFIER_ANDROID_PROD_ID}-test`;

export const TEALIUM_SDK_ID = consentId('TEALIUM_SDK_ID');
export const FIREBASE_SDK_ID = consentId('FIREBASE_SDK_ID');
export const FULLSTORY_SDK_ID = consentId('FULLSTORY_SDK_ID');
export const FIREBASE_PERFORMANCE_SDK_ID = consentId('FIREBASE_PERFORMANCE_SDK_ID');
export const QUALTRICS_SDK_ID = consentId('QUALTRICS_SDK_ID');
