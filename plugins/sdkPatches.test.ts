/** @jest-environment node */
import { execFileSync, spawnSync } from 'node:child_process';
import {
  cpSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { ExportedConfig, Mod } from 'expo/config-plugins';
import { PATCHED_MARK, patchSdks, sdkPatches } from './sdkPatches';
import withPatchedSdks from './withPatchedSdks';

describe('the patched SDKs', () => {
  let projectRoot: string;
  let packages: string;

  beforeEach(() => {
    projectRoot = mkdtempSync(join(tmpdir(), 'kelvora-sdks-'));
    packages = join(projectRoot, 'node_modules');
    for (const name of Object.keys(sdkPatches)) {
      for (const part of ['package.json', 'android', 'ios', 'apple']) {
        const source = join('node_modules', name, part);
        if (existsSync(source)) cpSync(source, join(packages, name, part), { recursive: true });
      }
    }
    patchSdks(packages);
  });

  afterEach(() => rmSync(projectRoot, { recursive: true }));

  const read = (file: string) => readFileSync(join(packages, file), 'utf8');

  const buildLines = () =>
    readdirSync(packages, { recursive: true, encoding: 'utf8' })
      .filter((file) => /(android\/(build\.gradle|src\/main\/.*\.kt)|ios\/\w+\.[hm])$/.test(file))
      .flatMap((file) => read(file).split('\n'));

  test('hold nothing that Gradle 9, Kotlin 2.1 or Xcode refuses', () => {
    const lines = buildLines();
    const refused =
      /jcenter|destinationDir\b|to(Lower|Upper)Case|VERSION_11|[^.]currentActivity\?|RCT_NEW_ARCH_ENABLED|\bprintf\(@|\*\s?\w+ = .*\[NSNull null\]/;
    expect(lines.filter((line) => refused.test(line))).toEqual([]);
    expect(lines).toContainEqual(expect.stringContaining('javaCompileTask.destinationDirectory'));
  });

  test('stay as they are when they are patched again', () => {
    const paths = Object.entries(sdkPatches).flatMap(([name, { files }]) =>
      Object.keys(files).map((file) => join(name, file)),
    );
    const patched = paths.map(read);
    patchSdks(packages);
    expect(paths.map(read)).toEqual(patched);
  });

  test("open what lies behind a finger with that finger alone, not with the phone's PIN", () => {
    const [file = ''] = Object.keys(sdkPatches['react-native-keychain'].files);
    const source = read(join('react-native-keychain', file));
    expect(source.match(/KeyProperties\.AUTH_.*/g)).toEqual([
      'KeyProperties.AUTH_BIOMETRIC_STRONG',
    ]);
  });

  test('open the keychain once for the app, not at each start of its JavaScript', () => {
    expect(buildLines()).toContainEqual(
      expect.stringMatching(/companion object .* Context\.prefs/),
    );
  });

  test('answer a web page on an iPhone where it asks, on the main thread', () => {
    const source = read('react-native-webview/apple/RNCWebViewModule.mm');
    const answers = source.match(/.*setResult:.*/g);
    expect(answers).toEqual([expect.stringMatching(/^ +dispatch_async\(dispatch_get_main_queue/)]);
  });

  test("don't end Android's app for a screen that is gone", () => {
    const lines = buildLines();
    expect(lines).not.toContainEqual(expect.stringMatching(/^ +setupFabric\(/));
    expect(lines.filter((line) => line.includes('fragment.screen.container ==='))).toEqual([
      expect.stringContaining('== null && fragment.id == id'),
    ]);
  });

  test("keep an iPhone's pages below the clock, from their first frame on and while they are covered", () => {
    const [file = ''] = Object.keys(sdkPatches['react-native-safe-area-context'].files);
    const source = read(join('react-native-safe-area-context', file));
    const [, condition] =
      source.match(/\)updateStateIfNecessary\n\{\s+if \((.*)\) \{\s+return;/) ?? [];
    expect(condition?.split(' || ')).toEqual(['_providerView == nil', 'self.window == nil']);
    expect(source.match(/.*UpdateMode::.*/g)).toEqual([
      '      }, EventQueue::UpdateMode::unstable_Immediate);',
    ]);
  });

  test('stop Xcode once one of them was installed anew, and say what to do', async () => {
    const template = ['-xzOf', 'node_modules/expo/template.tgz', 'package/ios/Podfile'];
    const contents = execFileSync('tar', template, { encoding: 'utf8' });
    const { mods }: ExportedConfig = withPatchedSdks({ name: 'KELVORA', slug: 'kelvora' });
    const [changePodfile] = Object.values({ ...mods?.ios }) as Mod<{ contents: string }>[];
    const podfile = { path: 'Podfile', language: 'rb', contents } as const;
    const project = { modRequest: { projectRoot }, modResults: podfile };
    const changed = await changePodfile?.(project as never);
    const [, script = 'exit 2'] = changed?.modResults.contents.match(/<<~'SH'\n(.*?)\n +SH/s) ?? [];
    const xcodeProject = join(projectRoot, 'ios');
    mkdirSync(xcodeProject);
    const build = () => {
      const env = { ...process.env, PROJECT_DIR: xcodeProject };
      const { status, stdout } = spawnSync('sh', ['-c', script], { encoding: 'utf8', env });
      return { status, stdout };
    };
    expect(build()).toEqual({ status: 0, stdout: '' });

    rmSync(join(packages, 'react-native-webview', PATCHED_MARK));
    const advice = /^error: react-native-webview .* Run: npx expo prebuild\n$/;
    expect(build()).toEqual({ status: 1, stdout: expect.stringMatching(advice) });
  });

  test('stop the build at a version that nobody has looked at', () => {
    writeFileSync(join(packages, 'tealium-react-native/package.json'), '{"version":"3.0.0"}');
    expect(() => patchSdks(packages)).toThrow('tealium-react-native is at 3.0.0');
  });
});
