/** @jest-environment node */
import { spawnSync } from 'node:child_process';
import {
  cpSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { localBackEnds } from '../scripts/expo';

/** A project with the app's build configuration, whose only code prints the build settings. */
const folder = mkdtempSync(join(tmpdir(), 'kelvora-build-'));
const configurations = ['app.config.ts', 'metro.config.js', 'react-native.config.js'];
for (const part of [...configurations, 'package.json', 'src/assets/app']) {
  cpSync(part, join(folder, part), { recursive: true });
}
for (const part of ['node_modules', 'plugins']) symlinkSync(resolve(part), join(folder, part));
writeFileSync(join(folder, 'index.ts'), 'console.log(process.env.EXPO_PUBLIC_BUILD_SETTINGS)');
const given = ['TEALIUM_ACCOUNT=kelvora', 'BACKEND_ROOT=https://test.kelvora.com'];
writeFileSync(join(folder, '.env'), given.join('\n'));
writeFileSync(join(folder, '.env.production'), 'BACKEND_ROOT=https://api.kelvora.com');

afterAll(() => rmSync(folder, { recursive: true }));

function run(parameters: string[], settings: Record<string, string | undefined> = {}) {
  const env = { ...process.env, ...settings };
  return spawnSync(process.execPath, parameters, { cwd: folder, encoding: 'utf8', env });
}

function readConfig(settings: Record<string, string | undefined>) {
  const { stdout } = run(['node_modules/expo/bin/cli', 'config', '--json'], settings);
  return JSON.parse(stdout).extra;
}

test('an account that stands in the file .env brings its SDK into the build', () => {
  const read = "JSON.stringify(require('./react-native.config').dependencies)";
  const leftOut = JSON.parse(run(['--print', read]).stdout);
  expect(leftOut).toHaveProperty(['react-native-qualtrics']);
  expect(leftOut).not.toHaveProperty(['tealium-react-native']);
});

test('the release bundles ask the back ends of a store build, and end with what they lack', () => {
  const { stderr } = run(['--import', 'tsx', resolve('scripts/bundle.ts')]);
  expect(stderr).toMatch(/local values: .*SPLUNK_KEY.*\n.*a test build/);
  const scripts = join(folder, 'dist/release/_expo/static/js');
  const bundles = readdirSync(scripts, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(js|hbc)$/.test(file))
    .map((file) => readFileSync(join(scripts, file), 'latin1'));
  expect(bundles).toHaveLength(3);
  for (const bundle of bundles) {
    expect(bundle).toContain('https://api.kelvora.com/eapi');
    expect(bundle).not.toContain('localhost');
  }
});

const local = readConfig(localBackEnds);

test('what runs on this computer asks the local back ends, whatever stands in .env', () => {
  expect(local.settings.EAPI_ROOT).toBe(`${localBackEnds.BACKEND_ROOT}/eapi`);
});

const allGiven = Object.fromEntries(
  Object.keys(local.settings)
    .filter((name) => local.settings[name])
    .map((name) => [name, 'https://kelvora.com']),
);

test.each([
  { build: 'for the local back ends', settings: { BACKEND_ROOT: 'http://192.168.0.7:8090' } },
  { build: 'with all settings', settings: allGiven },
  {
    build: "with a slash at the shop's end",
    settings: { ...allGiven, LINK_ENV: 'https://kelvora.com/' },
  },
  {
    build: 'without two settings',
    settings: { ...allGiven, CATALOGUE_USER_ID: undefined, SPLUNK_KEY: '' },
    gaps: ['These settings are empty or have their local values: CATALOGUE_USER_ID, SPLUNK_KEY'],
  },
  {
    build: 'with bare accounts',
    settings: {
      ...allGiven,
      TEALIUM_ACCOUNT: 'kelvora',
      ONETRUST_HOST: 'consent.kelvora.com',
      QUALTRICS_BRAND_ID: 'kelvora',
    },
    gaps: [
      'These settings are empty or have their local values: ' +
        'TEALIUM_PROFILE, ONETRUST_IOS_ID, ONETRUST_ANDROID_ID, QUALTRICS_PROJECT_ID',
    ],
  },
  {
    build: 'for testers',
    settings: { ...allGiven, LINK_ENV: 'https://test.kelvora.com', QA_AUTOMATION_BUILD: 'TRUE' },
    gaps: [
      "This counts as a test build: LINK_ENV isn't PRODUCTION_LINK_ENV, QA_AUTOMATION_BUILD is on",
    ],
  },
])('what members would lack in a build $build', ({ settings, gaps = [] }) => {
  expect(readConfig({ EXPO_NO_DOTENV: '1', ...settings }).releaseGaps).toEqual(gaps);
});
