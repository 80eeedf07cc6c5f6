/** @jest-environment node */
import { execFileSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { AndroidConfig, type ExportedConfig, type Mod } from 'expo/config-plugins';
import insertBelow from './insertBelow';
import { sdkPatches } from './sdkPatches';
import withImageOnlyCache from './withImageOnlyCache';
import withLatestDeepLink from './withLatestDeepLink';
import withMultiTouchCrashFix from './withMultiTouchCrashFix';
import withOkHttpClient from './withOkHttpClient';
import withoutPushReceiver from './withoutPushReceiver';
import withoutSplashExitListener from './withoutSplashExitListener';

describe('the settings of the builds', () => {
  type Tag = { $: Record<string, string> };
  const command = ['node_modules/expo/bin/cli', 'config', '--type', 'introspect', '--json'];
  const configWith = (settings: Record<string, string>) => {
    const env = { ...process.env, EXPO_NO_DOTENV: '1', ...settings };
    return JSON.parse(execFileSync(process.execPath, command, { encoding: 'utf8', env }));
  };
  const config = configWith({});
  const { manifest } = config._internal.modResults.android.manifest;
  const { infoPlist } = config._internal.modResults.ios;
  const androidTheme = AndroidConfig.Styles.getStylesGroupAsObject(
    config._internal.modResults.android.styles,
    AndroidConfig.Styles.getAppThemeGroup(),
  );

  test('Android makes no backup, mirrors no screens, and is asked only for what the app uses', () => {
    expect(manifest.application[0].$).toMatchObject({
      'android:allowBackup': 'false',
      'android:dataExtractionRules': '@xml/no_backup',
      'android:supportsRtl': 'false',
    });
    const permissions: Tag[] = manifest['uses-permission'];
    const asked = permissions.filter(({ $ }) => $['tools:node'] !== 'remove');
    // If there is already an android/ folder, the permissions come in another order, and some twice.
    expect(new Set(asked.map(({ $ }) => $['android:name']))).toEqual(
      new Set([
        'android.permission.INTERNET',
        'android.permission.POST_NOTIFICATIONS',
        'android.permission.USE_BIOMETRIC',
        'android.permission.ACTIVITY_RECOGNITION',
        'android.permission.health.READ_STEPS',
        'android.permission.health.READ_WEIGHT',
        'android.permission.health.READ_HEALTH_DATA_HISTORY',
      ]),
    );
  });

  test("dark mode doesn't blacken Android's window, which shows while the app starts anew", () => {
    expect(androidTheme).toHaveProperty(['android:windowBackground']);
  });

  test('Android breaks the lines of a text as React Native has measured them', () => {
    expect(androidTheme).toMatchObject({ 'android:useBoundsForWidth': 'false' });
  });

  test("Gradle's memory for classes exceeds the half gigabyte at which release builds stop", () => {
    const { gradleProperties } = config._internal.modResults.android;
    const memory = gradleProperties.find(({ key }: Tag['$']) => key === 'org.gradle.jvmargs');
    const [, megabytes] = memory.value.match(/MaxMetaspaceSize=(\d+)m/);
    expect(Number(megabytes)).toBeGreaterThan(512);
  });

  test('text that is being typed outlasts a keyboard that connects', () => {
    const { activity } = manifest.application[0];
    const main = activity.find(({ $ }: Tag) => $['android:name'] === '.MainActivity');
    const changes = main.$['android:configChanges'].split('|');
    expect(changes).toEqual(expect.arrayContaining(['keyboard', 'keyboardHidden', 'navigation']));
  });

  test('Health Connect shows the privacy policy without closing its question, as the app itself would', () => {
    const [{ activity, 'activity-alias': aliases }] = manifest.application;
    const rationale = 'androidx.health.ACTION_SHOW_PERMISSIONS_RATIONALE';
    const shown = activity.filter((one: object) => JSON.stringify(one).includes(rationale));
    expect(shown).toMatchObject([{ $: { 'android:name': '.PrivacyPolicyActivity' } }]);
    expect(shown[0].$).not.toHaveProperty(['android:launchMode']);
    expect(aliases).toMatchObject([{ $: { 'android:targetActivity': '.PrivacyPolicyActivity' } }]);
  });

  test('an iPhone says in both languages why the app asks for each permission', () => {
    const reasons = Object.keys(infoPlist).filter((key) => key.endsWith('UsageDescription'));
    const { en, es } = config.locales;
    expect(infoPlist).toMatchObject(en.ios);
    // Web pages ask for these two themselves. Without a reason, iOS would kill the app.
    expect(reasons).toEqual(
      expect.arrayContaining(['NSCameraUsageDescription', 'NSMicrophoneUsageDescription']),
    );
    expect(Object.keys(en.ios).sort()).toEqual(reasons.sort());
    expect(Object.keys(es.ios).sort()).toEqual(reasons);
  });

  test('an iPhone draws the app in a scene: iOS 27 ends those that have none', () => {
    expect(infoPlist.UIApplicationSceneManifest.UISceneConfigurations).toBeTruthy();
  });

  test('no SDK of React Native becomes a framework, which Xcode would refuse', () => {
    const { podfileProperties } = config._internal.modResults.ios;
    const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8'));
    const pods = Object.keys(dependencies).flatMap((name) =>
      readdirSync(join('node_modules', name))
        .filter((file) => file.endsWith('.podspec'))
        .map((file) => join('node_modules', name, file)),
    );
    const namesCore = /React-Core|install_modules_dependencies/;
    const unknown = pods.filter((pod) => !namesCore.test(readFileSync(pod, 'utf8')));
    expect(JSON.parse(podfileProperties['ios.forceStaticLinking']).sort()).toEqual(
      unknown.map((pod) => basename(pod, '.podspec')).sort(),
    );
  });

  test('an SDK that is patched for iPhones is compiled, also where Expo has it ready-made', () => {
    const readyMade = 'node_modules/expo-modules-autolinking/external-configs/ios';
    const patched = Object.entries(sdkPatches)
      .filter(([, { files }]) => Object.keys(files).some((file) => /^(ios|apple)\//.test(file)))
      .map(([name]) => name);
    const { buildFromSource } = JSON.parse(readFileSync('package.json', 'utf8')).expo.autolinking
      .ios;
    expect(buildFromSource).toEqual(patched.filter((name) => existsSync(join(readyMade, name))));
  });

  test('with its account, tag management comes to an iPhone with all of its pods', () => {
    const { ios } = configWith({ TEALIUM_ACCOUNT: 'kelvora' })._internal.modResults;
    const pods: { name: string }[] = JSON.parse(ios.podfileProperties['apple.extraPods']);
    const shipped = readdirSync('node_modules/tealium-react-native').filter((file) =>
      file.endsWith('.podspec'),
    );
    expect(pods.map(({ name }) => `${name}.podspec`).sort()).toEqual(shipped.sort());
  });

  test('web pages in the app may open the dialler, messages and mails', () => {
    const queried: { data: Tag[] }[] = manifest.queries[0].intent;
    const schemes = queried.flatMap(({ data }) => data.map(({ $ }) => $['android:scheme']));
    expect(new Set(schemes)).toEqual(new Set(['https', 'tel', 'sms', 'mailto']));
    expect(infoPlist.LSApplicationQueriesSchemes).toEqual(['tel', 'sms', 'mailto']);
  });
});

const app = { name: 'KELVORA', slug: 'kelvora' };

const androidFile = (name: string) => `android/app/src/main/java/com/helloworld/${name}`;

test.each([
  {
    promise: 'the activity keeps the newest link, and forgets one that was followed long ago',
    withLines: withLatestDeepLink,
    file: androidFile('MainActivity.kt'),
    steps: [
      'fun onNewIntent',
      'setIntent(',
      'fun onCreate',
      'intent.data = null',
      'super.onCreate(',
    ],
  },
  {
    promise: 'Android takes the launch screen away itself, as asked once it is there',
    withLines: withoutSplashExitListener,
    file: androidFile('MainActivity.kt'),
    steps: ['super.onCreate(', 'clearOnExitAnimationListener'],
  },
  {
    promise: "a second finger that Android's lists have lost sight of doesn't end the app",
    withLines: withMultiTouchCrashFix,
    file: androidFile('MainActivity.kt'),
    steps: ['class MainActivity', 'super.dispatchTouchEvent(', 'catch (lostFinger'],
  },
  {
    promise: "Android's requests have the app's own client before React Native starts",
    withLines: withOkHttpClient,
    file: androidFile('MainApplication.kt'),
    steps: ['setOkHttpClientFactory', 'loadReactNative('],
  },
  {
    promise: "an iPhone's web cache takes pictures alone before React Native starts",
    withLines: withImageOnlyCache,
    file: 'ios/HelloWorld/AppDelegate.swift',
    steps: ['= PictureCache(', 'ExpoReactNativeFactory('],
  },
])('$promise, however often the project is made', async ({ withLines, file, steps }) => {
  const { mods }: ExportedConfig = withLines({ ...app });
  const [change] = Object.values({ ...mods?.android, ...mods?.ios }) as Mod<{ contents: string }>[];
  const template = ['-xzOf', 'node_modules/expo/template.tgz', `package/${file}`];
  let contents = execFileSync('tar', template, { encoding: 'utf8' });
  for (const _time of ['first', 'second']) {
    const project = { modRequest: {}, modResults: { contents } } as never;
    contents = (await change?.(project))?.modResults.contents ?? '';
  }
  for (const step of steps) expect(contents.split(step)).toHaveLength(2);
  const asInFile = [...steps].sort((a, b) => contents.indexOf(a) - contents.indexOf(b));
  expect(asInFile).toEqual(steps);
});

test('lines that have changed take the place of the old ones in a project that is there already', () => {
  const project = { modResults: { contents: 'class App {\n}' } };
  for (const line of ['  old()', '  new()']) insertBelow(/class App/, 'call', line)(project);
  expect(project.modResults.contents.match(/\w+\(\)/g)).toEqual(['new()']);
});

test("Android hands no push message to the SDK's receivers, however often the project is made", async () => {
  const sdk = 'node_modules/@react-native-firebase/messaging/android/src/main/AndroidManifest.xml';
  const declared = readFileSync(sdk, 'utf8').matchAll(/<receiver\s+android:name="\.(\w+)"/g);
  const { mods }: ExportedConfig = withoutPushReceiver({ ...app });
  const application = { $: { 'android:name': '.MainApplication' }, receiver: [] };
  const manifest = { $: {}, application: [application] };
  const project = { modRequest: {}, modResults: { manifest } } as never;
  await mods?.android?.manifest?.(project);
  await mods?.android?.manifest?.(project);
  expect(application.receiver).toEqual(
    [...declared].map(([, name]) => ({
      $: { 'android:name': `io.invertase.firebase.messaging.${name}`, 'tools:node': 'remove' },
    })),
  );
});
