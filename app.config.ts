import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import findReleaseGaps from './plugins/findReleaseGaps';

/** A feature can require a minimum version, and an over-the-air update reaches only the builds of its own version. */
const version = '1.11.3';

const backEnds = 'http://localhost:8090';

/** Each setting can be overridden by an environment variable of the build. These values are for the local back ends. */
const defaults: Record<string, string> = {
  PRODUCTION_LINK_ENV: 'https://shop.kelvora.example',
  LINK_ENV: `${backEnds}/shop`,
  GOOGLE_DATA_POLICY_LINK:
    'https://developers.google.com/terms/api-services-user-data-policy#additional_requirements_for_specific_api_scopes',
  SELLER_TAX_ACCOUNT: '000000000',
  // The numbers that "Message us" sends texts to: the first from the production build, the second from all others.
  MESSAGING_NUMBER: '+12125550100',
  TEST_MESSAGING_NUMBER: '+12125550101',
  // Client Support's number: as it is written, and as it is dialled.
  SUPPORT_PHONE_TEXT: '1-800-555-0199',
  SUPPORT_PHONE_NUMBER: '18005550199',
  // The sites of the carrier that takes returns.
  CARRIER_ROOT: 'https://carrier.example',
  CARRIER_STORES_ROOT: 'https://stores.carrier.example',
  CARRIER_TRACKING_ROOT: 'https://tracking.carrier.example',
  // The app's page in each store, which members open to update the app.
  APP_STORE_LINK: 'https://apps.apple.example/app/kelvora',
  PLAY_STORE_LINK: 'https://play.google.example/store/apps/details?id=com.corvanta.kelvora',
  EAPI_ROOT: `${backEnds}/eapi`,
  AUTHORIZATION: 'Basic local-app',
  GT_API_ROOT: `${backEnds}/recipes`,
  // The user of the recipe back end whose list holds every recipe.
  CATALOGUE_USER_ID: '1',
  HEALTHY_HABITS_ROOT: `${backEnds}/healthy-habits`,
  HEALTH_PROFILE_ROOT: `${backEnds}/health-profile`,
  LOG_COLLECTOR_ROOT: `${backEnds}/logs`,
  REMOTE_CONFIG_ROOT: `${backEnds}/remote-config`,
  ADDRESS_VERIFICATION_ROOT: `${backEnds}/address-verification`,
  ADDRESS_VERIFICATION_ID: 'local-verification-id',
  SPLUNK_KEY: 'local-collector-key',
  FF_ALLOW_SFMC: '',
  QA_AUTOMATION_BUILD: '',
  USE_QA_ACCESSIBILITY_IDS: '',
  // Accounts of outside services. Without its account a service stays off.
  TEALIUM_ACCOUNT: '',
  TEALIUM_PROFILE: '',
  ONETRUST_HOST: '',
  ONETRUST_IOS_ID: '',
  ONETRUST_ANDROID_ID: '',
  QUALTRICS_BRAND_ID: '',
  QUALTRICS_PROJECT_ID: '',
  FULLSTORY_ORG: '',
  // The version of Fullstory's SDK that the build uses, such as "1.60.0".
  FULLSTORY_VERSION: '',
  // The ID of each service in the consent service, which switches them on and off.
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

function readSetting(key: string, localValue: string): string {
  const root = process.env.BACKEND_ROOT ?? backEnds;
  const value = process.env[key] ?? localValue.replace(backEnds, root);
  // LINK_ENV is compared with PRODUCTION_LINK_ENV. If only one ended in a slash, this would count as a test build.
  return key.endsWith('LINK_ENV') ? value.replace(/\/$/, '') : value;
}

const settings = Object.fromEntries(
  Object.entries(defaults).map(([key, value]) => [key, readSetting(key, value)]),
);

// Metro inlines these settings into the JavaScript, so that an over-the-air update contains them.
process.env.EXPO_PUBLIC_BUILD_SETTINGS = JSON.stringify({ ...settings, APP_VERSION: version });

const googleFiles = { ios: 'GoogleService-Info.plist', android: 'google-services.json' };
// These paths are absolute because Gradle evaluates this file from within android/.
const missing = Object.values(googleFiles).filter((file) => !existsSync(join(__dirname, file)));
if (missing.length === 1) throw new Error(`Firebase also needs ${missing[0]}.`);
// Firebase's config plugins fail without these files.
const hasGoogleFiles = missing.length === 0;

const hasPush = hasGoogleFiles || settings.FF_ALLOW_SFMC === 'TRUE';

const openSans = 'node_modules/@expo-google-fonts/open-sans';
const regular = `${openSans}/400Regular/OpenSans_400Regular.ttf`;
const semiBold = `${openSans}/600SemiBold/OpenSans_600SemiBold.ttf`;
/** Only iOS needs this file: Android and browsers slant the regular font themselves. */
const italic = `${openSans}/400Regular_Italic/OpenSans_400Regular_Italic.ttf`;
const icons = 'src/assets/fonts/Kelvora.ttf';
const materialIcons =
  'node_modules/@expo-google-fonts/material-icons/400Regular/MaterialIcons_400Regular.ttf';

/**
 * iOS reads a font's name and weight from the file. Android takes them from here, and thickens a font whose weight is
 * far below that of its text.
 */
function androidFont(fontFamily: string, path: string, weight = 400) {
  return { fontFamily, fontDefinitions: [{ path, weight }] };
}

/** Maven repositories for the SDKs that have an account. Gradle searches only the repositories that the app names. */
const mavenRepositories = [
  settings.TEALIUM_ACCOUNT && 'https://maven.tealiumiq.com/android/releases/',
  settings.QUALTRICS_BRAND_ID && 'https://s3-us-west-2.amazonaws.com/si-mobile-sdks/android/',
  settings.FF_ALLOW_SFMC === 'TRUE' &&
    'https://salesforce-marketingcloud.github.io/MarketingCloudSDK-Android/repository',
].filter((address) => address);

/**
 * iOS kills an app that asks for a permission without giving a reason. The App Store also refuses an app that lacks the
 * reason where an SDK could ask, as some could for all photos. These languages are also those in which iOS shows its
 * own menus in the app.
 */
const permissionReasons = {
  en: {
    NSCameraUsageDescription:
      'You can then take the photo or film that a web page in the app asks for.',
    NSFaceIDUsageDescription: 'Sign in with a look instead of your password.',
    NSHealthShareUsageDescription:
      'Your steps, weight, height and body values then reach your trackers by themselves.',
    NSHealthUpdateUsageDescription:
      'This tells KELVORA that Apple Health is connected. It changes none of your health data.',
    NSMicrophoneUsageDescription: 'A film that you take for a web page then has its sound.',
    NSPhotoLibraryAddUsageDescription:
      'The pictures that you save here then appear among your photos.',
    NSPhotoLibraryUsageDescription: 'KELVORA only saves pictures that you choose to save.',
    NSUserTrackingUsageDescription:
      'This shows us which parts of the app help members, and which do not.',
  },
  es: {
    NSCameraUsageDescription:
      'Así puede tomar la foto o el video que le pida una página web en la aplicación.',
    NSFaceIDUsageDescription: 'Inicie sesión con una mirada en lugar de su contraseña.',
    NSHealthShareUsageDescription:
      'Así, sus pasos, peso, estatura y valores corporales llegan solos a sus registros.',
    NSHealthUpdateUsageDescription:
      'Así, KELVORA sabe que Apple Health está conectado. No cambia ninguno de sus datos de salud.',
    NSMicrophoneUsageDescription: 'Así, el video que grabe para una página web tiene sonido.',
    NSPhotoLibraryAddUsageDescription:
      'Así, las imágenes que guarde aquí aparecen entre sus fotos.',
    NSPhotoLibraryUsageDescription: 'KELVORA solo guarda las imágenes que usted elige guardar.',
    NSUserTrackingUsageDescription:
      'Así vemos qué partes de la aplicación ayudan a los miembros y cuáles no.',
  },
};

/**
 * Web pages in the app have such links. Before opening one, the web view asks the phone whether an app can handle it,
 * and for a scheme that isn't declared the phone says no.
 */
const linkedSchemes = ['tel', 'sms', 'mailto'];

/** Tag management has its Swift code in a second pod, which React Native's autolinking doesn't find. */
const tagManagementPods = ['tealium-react-native', 'tealium-react-native-swift'].map((name) => ({
  name,
  path: '../node_modules/tealium-react-native',
  modular_headers: true,
}));

const plugins: ExpoConfig['plugins'] = [
  [
    'expo-splash-screen',
    { image: './src/assets/app/splash.png', imageWidth: 240, backgroundColor: '#ffffff' },
  ],
  [
    'expo-font',
    {
      ios: { fonts: [regular, semiBold, italic, icons, materialIcons] },
      android: {
        fonts: [
          androidFont('OpenSans-Regular', regular),
          androidFont('OpenSans-SemiBold', semiBold, 600),
          androidFont('icomoon', icons),
          androidFont('Material Icons', materialIcons),
        ],
      },
    },
  ],
  'expo-tracking-transparency',
  ['@kingstinct/react-native-healthkit', { background: false }],
  './plugins/withPrivacyPolicy',
  // Only Android's step counter is used.
  ['expo-sensors', { motionPermission: false }],
  [
    'expo-build-properties',
    {
      android: {
        // Health Connect's SDK requires Android 8 or newer.
        minSdkVersion: 26,
        extraMavenRepos: mavenRepositories,
        manifestQueries: {
          intent: linkedSchemes.map((scheme) => ({ action: 'VIEW', data: { scheme } })),
        },
      },
      ios: {
        // Without scene support, iOS 27 kills an app that was built with Xcode 27 at launch.
        enableSceneSupport: true,
        useFrameworks: hasGoogleFiles ? 'static' : undefined,
        // Even with frameworks, React Native's modules must stay static libraries. Expo recognises them by their
        // dependency on "React-Core", but these two depend on "React".
        forceStaticLinking: ['RNSFMCSdk', 'react-native-onetrust-cmp'],
        extraPods: settings.TEALIUM_ACCOUNT ? tagManagementPods : [],
      },
    },
  ],
  './plugins/withPatchedSdks',
  './plugins/withReleaseGaps',
  './plugins/withGradleMemory',
  './plugins/withoutBackup',
  './plugins/withoutRtl',
  './plugins/withLatestDeepLink',
  './plugins/withOkHttpClient',
  './plugins/withConfigChanges',
  './plugins/withoutSplashExitListener',
  './plugins/withoutBoundsForWidth',
  './plugins/withMultiTouchCrashFix',
  './plugins/withImageOnlyCache',
];

if (hasGoogleFiles) {
  plugins.push(
    // Otherwise Swift Package Manager fetches Firebase's iOS libraries, which doesn't work with static frameworks.
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    '@react-native-firebase/crashlytics',
    ['@react-native-firebase/messaging', { android: { notificationIcon: 'notification_icon' } }],
    './plugins/withNotificationIcon',
    '@react-native-firebase/perf',
    './plugins/withoutPushReceiver',
  );
}

if (settings.FULLSTORY_ORG) {
  const account = { org: settings.FULLSTORY_ORG, version: settings.FULLSTORY_VERSION };
  plugins.push(['@fullstory/react-native', { ...account, recordOnStart: false }]);
}

const config: ExpoConfig = {
  name: 'KELVORA',
  slug: 'kelvora',
  scheme: 'kelvora',
  version,
  orientation: 'portrait',
  locales: { en: { ios: permissionReasons.en }, es: { ios: permissionReasons.es } },
  platforms: ['ios', 'android', 'web'],
  icon: './src/assets/app/icon.png',
  ios: {
    bundleIdentifier: 'com.corvanta.kelvora',
    buildNumber: '1',
    userInterfaceStyle: 'light',
    googleServicesFile: hasGoogleFiles ? googleFiles.ios : undefined,
    // Without this entitlement, iOS gives no push token. Signing for the App Store turns the value into "production".
    entitlements: hasPush ? { 'aps-environment': 'development' } : undefined,
    infoPlist: {
      LSApplicationQueriesSchemes: linkedSchemes,
      // Lets `StatusBarRoot` set the status bar's colour. React Native's own `StatusBar`, which needs `false` here, has
      // no effect in apps that Xcode 27 builds.
      UIViewControllerBasedStatusBarAppearance: true,
      ...permissionReasons.en,
    },
  },
  android: {
    package: 'com.corvanta.kelvora',
    versionCode: 1,
    // The window's background, which shows while the app restarts by itself. In dark mode it would otherwise be black.
    backgroundColor: '#ffffff',
    googleServicesFile: hasGoogleFiles ? googleFiles.android : undefined,
    adaptiveIcon: {
      foregroundImage: './src/assets/app/adaptive-icon.png',
      backgroundColor: '#116963',
    },
    permissions: [
      'android.permission.POST_NOTIFICATIONS',
      'android.permission.USE_BIOMETRIC',
      'android.permission.ACTIVITY_RECOGNITION',
      'android.permission.health.READ_STEPS',
      'android.permission.health.READ_WEIGHT',
      'android.permission.health.READ_HEALTH_DATA_HISTORY',
    ],
    // Expo's template and the SDKs ask for these; the app needs none of them.
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.VIBRATE',
      'android.permission.ACCESS_WIFI_STATE',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
      'com.google.android.gms.permission.AD_ID',
    ],
  },
  // The app checks for updates itself (`checkForUpdatesSaga`). The SDK does so after a failed start, since a faulty
  // update may crash the app before that check. An update that the certificate's owner didn't sign never runs.
  updates: process.env.UPDATES_URL
    ? {
        url: process.env.UPDATES_URL,
        checkAutomatically: 'ON_ERROR_RECOVERY',
        codeSigningCertificate: './updates-certificate.pem',
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      }
    : { enabled: false },
  runtimeVersion: { policy: 'appVersion' },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/app/favicon.png' },
  plugins,
  // Without an explicit root, Expo treats src/app as a folder of routes.
  extra: {
    settings,
    releaseGaps: findReleaseGaps(settings, defaults),
    router: { root: 'no-routes' },
  },
};

export default config;
