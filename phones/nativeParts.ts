import { createElement } from 'react';
import { AppState, NativeModules, Text } from 'react-native';

// Fakes for native modules, and for what else a phone does for the app outside of its JavaScript.

const keychain = new Map<string, { username: string; password: string }>();

Object.assign(NativeModules, {
  // Signed-in members are kept here. Nobody has enrolled a finger or a face.
  RNKeychainManager: {
    getGenericPasswordForOptions: async ({ service = '' }) => keychain.get(service) ?? false,
    async setGenericPasswordForOptions({ service = '' }, username: string, password: string) {
      keychain.set(service, { username, password });
      return { service };
    },
    resetGenericPasswordForOptions: async (options?: { service?: string }) =>
      keychain.delete(options?.service ?? ''),
    getSupportedBiometryType: async () => null,
  },
  // On an iPhone, the app stores its own device ID here.
  SettingsManager: { getConstants: () => ({ settings: {} }), setValues() {} },
  // Android asks here whether notifications may be shown, and steps be counted.
  PermissionsAndroid: {
    checkPermission: async () => false,
    requestPermission: async () => 'granted',
  },
  // Firebase's core module. Each Firebase service has its own module, which a test adds if it needs it.
  NativeRNFBTurboApp: {
    getConstants: () => ({
      NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
    }),
    eventsNotifyReady() {},
    eventsAddListener() {},
    addListener() {},
    removeListeners() {},
  },
  // Health Connect is there, and has allowed the app nothing.
  HealthConnect: { initialize: async () => true, getGrantedPermissions: async () => [] },
});

// The member has the app in front, unless a test has them leave it.
AppState.currentState = 'active';

// Requests leave through Node.js, which keeps no cookies.
NativeModules.Networking.clearCookies = (onCleared: () => void) => onCleared();

Object.assign(globalThis.expo.modules, {
  // Builds without a URL for updates have them switched off.
  ExpoUpdates: { isEnabled: false },
  // On Android, the step counter's package loads all sensors, and Expo has no mock for this one.
  ExpoLightSensor: {},
  // On an iPhone, the member has refused tracking.
  ExpoTrackingTransparency: {
    getPermissionsAsync: async () => ({ status: 'denied', granted: false }),
  },
});

// The app reads the build's version on import. It gets no settings from the build, as after an over-the-air update.
jest.mock('expo-application', () => ({
  ...jest.requireActual('expo-application'),
  nativeApplicationVersion: jest.requireActual('../app.config').default.version,
}));

// Requests leave through Node.js, and the phone is always connected.
jest.mock('axios', () => jest.requireActual('axios/dist/node/axios.cjs'));
jest.mock('@react-native-community/netinfo', () => ({
  configure() {},
  fetch: async () => ({ isConnected: true }),
}));
// The package's own mock keeps the values in memory.
jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
// Files are named, but neither written nor fetched.
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'file:///cache' },
  File: class {
    static async downloadFileAsync() {}
    readonly uri: string;
    constructor(folder: string, name: string) {
      this.uri = `${folder}/${name}`;
    }
    write() {}
  },
}));
// The app hasn't asked for access to Apple Health yet. The package calls native code on import, so all of it is mocked.
jest.mock('@kingstinct/react-native-healthkit', () => ({
  AuthorizationRequestStatus: { shouldRequest: 1, unnecessary: 2 },
  getRequestStatusForAuthorization: async () => 1,
}));
// In place of a web page, render its URL.
const mockWebView = ({ source }: { source: { uri: string } }) =>
  createElement(Text, null, source.uri);
jest.mock('react-native-webview', () => ({ WebView: mockWebView }));

// React reports errors here that no component has caught. A phone would show them in red.
globalThis.reportError = (error) => console.error(error);

// Don't let timers keep the test run alive: some of the app's wait for minutes.
const startTimer = globalThis.setTimeout;
Object.assign(globalThis, {
  setTimeout: (...timer: Parameters<typeof setTimeout>) => startTimer(...timer).unref(),
});
