/*
 * Checks the remote configuration from the comparison of versions to the alerts that ask for an
 * update. `serve` replaces the answers of the service, and `start` plays one start of the app and
 * collects its alerts. The configuration object is shared by all tests here, so its fetch flag is
 * reset before each. A test runs as the testers' build unless it calls `buildForMembers`.
 */
import { fakeMember } from '@/app/member/fakeMember';
import { fakeBuildSettings } from '@/core/configuration/fakeBuildSettings';
import { mockStates, remoteConfigStates } from '@/core/configuration/states';
import { analytics } from '@/core/telemetry/analytics';
import { Alert } from '@/platform/alert/Alert';
import { deviceInfo } from '@/platform/device/device';
import { remoteConfigService } from '@/platform/remoteConfig/remoteConfigService';
import type { RemoteParameters } from '@/platform/remoteConfig/types';
import { recordedSdkCalls } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import { createRemoteConfigRecord } from './record';
import { remoteConfig } from './remoteConfig';
import { fetchRemoteConfigSaga } from './sagas';
import { getRemoteConfigStates, getRemoteConfigVariables } from './selectors';
import { getPermissionToUseFeature, versionCompare } from './versions';

beforeEach(() => {
  // Left at true, it could keep a members' build from asking the service, and the counted loads
  // would depend on the order of the tests.
  remoteConfig.wasFetched = false;
  jest.spyOn(console, 'error').mockImplementation();
});

function buildForMembers() {
  fakeBuildSettings({ LINK_ENV: 'https://shop.kelvora.example' });
}

/** Makes the service return these parameters, or fail with this error. */
function serve(parameters: RemoteParameters | Error) {
  const isDown = parameters instanceof Error;
  jest.spyOn(remoteConfigService, 'getAll').mockReturnValue(isDown ? {} : parameters);
  const load = jest.spyOn(remoteConfigService, 'load');
  // Returns the spy, so that a test can count the loads or make just one of them fail.
  return isDown ? load.mockRejectedValue(parameters) : load.mockResolvedValue();
}

// Parts compare as numbers, not as text: 1.2.9 is below 1.10 because 2 is less than 10. If all
// shared parts are equal, the longer version is the higher one, so 1.2.0 is above 1.2.
test.each([
  ['1.11.3', '1.9.0', 1],
  ['1.11.3', '1.11.3', 0],
  ['1.2.9', '1.10', -1],
  ['1.2.0', '1.2', 1],
  ['1.2', '1.2.0', -1],
])('version %s against %s: %i', (a, b, outcome) => {
  expect(versionCompare(a, b)).toBe(outcome);
});

// A minimum of "1" or "1.11" leaves the feature off for 1.11.3, while "0" turns it on.
test.each([
  { isOn: true, minimums: [undefined, '', '1.11.3', '1.10.9', '0', '0.99.99'] },
  { isOn: false, minimums: ['1.11.4', '1.12.0', '2', '1', '1.11', '1.11.', 'off'] },
])('version 1.11.3 has a feature: $isOn, from $minimums', ({ isOn, minimums }) => {
  jest.replaceProperty(deviceInfo, 'version', '1.11.3');
  // Comparing the filtered list with the full one makes a failure show which minimums went wrong.
  expect(minimums.filter((minimum) => getPermissionToUseFeature(minimum) === isOn)).toEqual(
    minimums,
  );
});

test('what the service leaves out or empty has a sensible value', () => {
  const ratings = { minimum_rate_launch_times: 10, time_spent_on_app: 10 };
  const expected = { ratings, states: mockStates, newFeaturePopup: null, allowCancelOrder: false };
  expect(createRemoteConfigRecord({})).toMatchObject({
    ...expected,
    buildNumber: '0',
    updateNotes: [],
    createAccountLink: '',
    showTee: true,
  });
  // `update_notes` is missing on purpose: an empty string there throws.
  const empty = { ratings: '', states: '', new_feature_message: '', ff_cancel_order_case: 'TRUE' };
  expect(createRemoteConfigRecord(empty)).toMatchObject(expected);
});

// Each of these texts is valid JSON, so parsing succeeds and only the check of the shape can turn
// it down.
test.each(['null', '{}', '"soon"', '[1, 2]'])(
  'a parameter that holds %s counts as left out, and the others stay',
  (json) => {
    const wrong = { update_notes: json, ratings: json, states: json, new_feature_message: json };
    const others = { ff_cancel_order_case: 'true' };
    expect(createRemoteConfigRecord({ ...wrong, ...others })).toEqual(
      createRemoteConfigRecord(others),
    );
  },
);

test('a failed fetch leaves the earlier configuration where a later sign-in finds it', async () => {
  const setupTracking = jest.spyOn(analytics, 'trySetupATT').mockImplementation();
  const { store, run } = fakeMember();
  const states = [{ label: 'TX', value: 'Texas' }];
  serve({ states: JSON.stringify(states), ff_cancel_order_case: 'true' });
  await run(fetchRemoteConfigSaga).toPromise();
  expect(getRemoteConfigStates(store.getState())).toEqual(states);
  // Taken now, because the failures below remove the record from the store.
  const record = getRemoteConfigVariables(store.getState());

  // The first failure comes from an answer that arrives but can't be parsed, the second from the
  // load itself. The first also carries an empty list of states, which must not replace the good
  // one.
  for (const failure of [{ update_notes: '', states: '[]' }, new Error('offline')]) {
    serve(failure);
    await run(fetchRemoteConfigSaga).toPromise();
    expect(store.getState().environment).toMatchObject({
      isLoading: false,
      remoteConfig: undefined,
      error: expect.any(Error),
    });
  }
  expect(remoteConfigStates).toEqual(states);
  expect(await remoteConfig.getRemoteConfigFromStorage()).toEqual(record);
  // Three runs, but only the successful one sets up tracking.
  expect(setupTracking).toHaveBeenCalledTimes(1);
});

// Of three calls the first fails. The members' build asks again on the second and skips the third,
// which makes 2 loads; the testers' build asks on each call, which makes 3.
test.each([
  { build: 'members', loads: 2 },
  { build: 'testers', loads: 3 },
])(
  "the $build' app asks the service $loads times, of which one fails",
  async ({ build, loads }) => {
    if (build === 'members') buildForMembers();
    const load = serve({}).mockRejectedValueOnce(new Error('offline'));
    await expect(remoteConfig.fetchFromRemoteConfig()).rejects.toThrow('offline');
    await remoteConfig.fetchFromRemoteConfig();
    await remoteConfig.fetchFromRemoteConfig();
    expect(load).toHaveBeenCalledTimes(loads);
  },
);

const AVAILABLE = 'Update Available';
const REQUIRED = 'Update Required';

/** Returns the alerts that the update check shows at one start of the app. */
async function start(updateType: string | undefined) {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  serve(updateType === undefined ? {} : { update_type: updateType });
  remoteConfig.checkVersion();
  // `checkVersion` isn't awaited, so a timer lets the pending promises settle before the alerts
  // are read.
  await new Promise((resolve) => setTimeout(resolve));
  const shown = alert.mock.calls.map(([title, , buttons = [], options = {}]) => {
    return { title, buttons, options };
  });
  // Spying again on a method returns the same spy, so without this the next start would report
  // these alerts too.
  alert.mockClear();
  return shown;
}

test('an optional update is offered once, and once more after a pause', async () => {
  buildForMembers();
  const titles: (string | undefined)[] = [];
  // A start where the type is left out doesn't count as a pause: the fourth start still shows
  // nothing. The empty type at the fifth does, and the sixth offers the update again.
  for (const type of ['optional', 'optional', undefined, 'optional', '', 'optional']) {
    const [offer] = await start(type);
    titles.push(offer?.title);
    // Closes the offer as a member would, if there was one.
    offer?.options.onDismiss?.();
  }
  expect(titles).toEqual([AVAILABLE, undefined, undefined, undefined, undefined, AVAILABLE]);
});

test('there is no way around a forced update', async () => {
  buildForMembers();
  const [demand] = await start('forced');
  expect(demand).toMatchObject({ title: REQUIRED, options: { cancelable: false } });

  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {
    // The alert has to come first: Android wouldn't show it once the store is about to open.
    expect(recordedSdkCalls('links')).toEqual([]);
  });
  demand?.options.onDismiss?.();
  demand?.buttons[0]?.onPress?.();
  // One alert follows the dismissal and one the press of the button, so the demand is on screen
  // again in both cases.
  expect(alert.mock.calls.map(([title]) => title)).toEqual([REQUIRED, REQUIRED]);
  expect(recordedSdkCalls('links').at(-1)?.values).toEqual([
    expect.stringContaining('/app/kelvora'),
  ]);
});

test('testers are never asked to update', async () => {
  // The starts run one after the other because they share the spy on the alert.
  expect([...(await start('forced')), ...(await start('optional'))]).toEqual([]);
});
