import type { ExpoConfig } from 'expo/config';

const backEnds = process.env.BACKEND_ROOT ?? 'http://localhost:8090';

/** Every setting can be given in the environment of the build; these serve the local back ends. */
const defaults: Record<string, string> = {
  PRODUCTION_LINK_ENV: 'https://shop.kelvora.example',
  LINK_ENV: 'https://test-shop.kelvora.example',
  SELLER_TAX_ACCOUNT: '000000000',
  EAPI_ROOT: `${backEnds}/eapi`,
  AUTHORIZATION: 'Basic local-app',
  GT_API_ROOT: `${backEnds}/recipes`,
  HEALTHY_HABITS_ROOT: `${backEnds}/healthy-habits`,
  HEALTH_PROFILE_ROOT: `${backEnds}/health-profile`,
  LOG_COLLECTOR_ROOT: `${backEnds}/logs`,
  REMOTE_CONFIG_ROOT: `${backEnds}/remote-config`,
  SPLUNK_KEY: 'local-collector-key',
  FF_ALLOW_SFMC: '',
  QA_AUTOMATION_BUILD: '',
  USE_QA_ACCESSIBILITY_IDS: '',
  isAlphaNavigationEnabled: '',
  // Accounts of outside services. Without its account a service stays off.
  TEALIUM_ACCOUNT: '',
  TEALIUM_PROFILE: '',
  ONETRUST_HOST: '',
  ONETRUST_IOS_ID: '',
  ONETRUST_ANDROID_ID: '',
  QUALTRICS_BRAND_ID: '',
  QUALTRICS_PROJECT_ID: '',
  // What the consent service calls each service that it switches.
  TEALIUM_SDK_ID: 'local-tag-management',
  FIREBASE_SDK_ID: 'local-product-analytics',
  FULLSTORY_SDK_ID: 'local-journey-recorder',
  FIREBASE_PERFORMANCE_SDK_ID: 'local-performance',
  QUALTRICS_SDK_ID: 'local-surveys',
  // The survey behind each feedback entry.
  SHARE_FEEDBACK_ID: 'local-share-feedback',
  WEIGHT_TRACKER_FEEDBACK_ID: 'local-weight-tracker-feedback',
  MEAL_TRACKER_FEEDBACK_ID: 'local-meal-tracker-feedback',
  WATER_TRACKER_FEEDBACK_ID: 'local-water-tracker-feedback',
  MOTION_TRACKER_FEEDBACK_ID: 'local-motion-tracker-feedback',
  MIND_TRACKER_FEEDBACK_ID: 'local-mind-tracker-feedback',
  SLEEP_TRACKER_FEEDBACK_ID: 'local-sleep-tracker-feedback',
  SURROUNDINGS_TRACKER_FEEDBACK_ID: 'local-surroundings-tracker-feedback',
  APP_INTEGRATIONS_FEEDBACK_ID: 'local-app-integrations-feedback',
  NOTIFICATIONS_FEEDBACK_ID: 'local-notifications-feedback',
  MSWL_FEEDBACK_ID: 'local-mswl-feedback',
};

const settings = Object.fromEntries(
  Object.entries(defaults).map(([key, value]) => [key, process.env[key] ?? value]),
);

const config: ExpoConfig = {
  name: 'KELVORA',
  slug: 'kelvora',
  scheme: 'kelvora',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  ios: { bundleIdentifier: 'com.corvanta.kelvora', buildNumber: '1' },
  android: { package: 'com.corvanta.kelvora', versionCode: 1 },
  web: { bundler: 'metro', output: 'single' },
  // Without a root of its own, Expo takes src/app for a folder of routes.
  extra: { settings, router: { root: 'no-routes' } },
};

export default config;
