import { settingText } from '@/core/configuration/environmentConfig';

export const DOMEIN_IDENTIFIER_IOS_PROD_ID = settingText('ONETRUST_IOS_ID');
export const DOMEIN_IDENTIFIER_IOS_TEST_ID = `${DOMEIN_IDENTIFIER_IOS_PROD_ID}-test`;
export const DOMEIN_IDENTIFIER_ANDROID_PROD_ID = settingText('ONETRUST_ANDROID_ID');
export const DOMEIN_IDENTIFIER_ANDROID_TEST_ID = `${DOMEIN_IDENTIFIER_ANDROID_PROD_ID}-test`;

export const TEALIUM_SDK_ID = settingText('TEALIUM_SDK_ID');
export const FIREBASE_SDK_ID = settingText('FIREBASE_SDK_ID');
export const FULLSTORY_SDK_ID = settingText('FULLSTORY_SDK_ID');
export const FIREBASE_PERFORMANCE_SDK_ID = settingText('FIREBASE_PERFORMANCE_SDK_ID');
export const QUALTRICS_SDK_ID = settingText('QUALTRICS_SDK_ID');
