import type { ExpoConfig } from 'expo/config';

const backEnds = process.env.BACKEND_ROOT ?? 'http://localhost:8090';

/** Every setting can be given in the environment of the build; these serve the local back ends. */
const defaults: Record<string, string> = {
  PRODUCTION_LINK_ENV: 'https://shop.kelvora.example',
  LINK_ENV: 'https://test-shop.kelvora.example',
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
  extra: { settings },
};

export default config;
