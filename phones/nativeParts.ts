import { createElement } from 'react';
import { AppState, NativeModules, Text } from 'react-native';

// Stand-ins for what a phone does for the app outside of its JavaScript.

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
  // An iPhone keeps the app's own identifier of the device in it.
  SettingsManager: { getConstants: () => ({ settings: {} }), setValues() {} },
  // Android asks here whether notifications may be shown, and steps be counted.
  PermissionsAndroid: {
    checkPermission: async () => false,
    requestPermission: async () => 'granted',
  },
  // Firebase's own part. Each of its services has another, which a test brings along.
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
  // Builds without an address for updates have them switched off.
  ExpoUpdates: { isEnabled: false },
  // Android's step counter comes with all other sensors, and Expo has no stand-in for this one.
  ExpoLightSensor: {},
  // An iPhone's member is followed by nobody.
  ExpoTrackingTransparency: {
    getPermissionsAsync: async () => ({ status: 'denied', granted: false }),
  },
});

// The build's version, read when the app is loaded. No settings come with it, as after an update over the air.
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
// Its makers' own stand-in keeps the values in memory.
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
// Apple Health was never asked for access. Its package reaches the phone while it is read, so all of it is replaced.
jest.mock('@kingstinct/react-native-healthkit', () => ({
  AuthorizationRequestStatus: { shouldRequest: 1, unnecessary: 2 },
  getRequestStatusForAuthorization: async () => 1,
}));
// A web page is there if its address is.
const mockWebView = ({ source }: { source: { uri: string } }) =>
  createElement(Text, null, source.uri);
jest.mock('react-native-webview', () => ({ WebView: mockWebView }));

// React hands over what no component has caught; a phone would show it in red.
globalThis.reportError = (error) => console.error(error);

// Timers end with the app. Some of its own wait for minutes, and the run would wait with them.
const startTimer = globalThis.setTimeout;
Object.assign(globalThis, {
  setTimeout: (...timer: Parameters<typeof setTimeout>) => startTimer(...timer).unref(),
});
