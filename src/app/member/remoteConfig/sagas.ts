import { call, put, select } from 'typed-redux-saga';
import { setRemoteConfigStates } from '@/core/configuration/states';
import { analytics } from '@/core/telemetry/analytics';
import { Logger } from '@/core/telemetry/Logger';
import { FETCH_REMOTE_CONFIG } from './actions';
import { createRemoteConfigRecord } from './record';
import { remoteConfig } from './remoteConfig';
import { getRemoteConfigVariables } from './selectors';

/** Runs at start-up. Catches its errors, so that the start-up goes on. */
export function* fetchRemoteConfigSaga() {
  try {
    yield* put(FETCH_REMOTE_CONFIG.STARTED());
    yield* call(remoteConfig.fetchFromRemoteConfig);
    const record = createRemoteConfigRecord(remoteConfig.getAllParameters());
    setRemoteConfigStates(record.states);
    remoteConfig.setRemoteConfig(record);
    yield* put(FETCH_REMOTE_CONFIG.COMPLETED(record));
    analytics.trySetupATT();
  } catch (error) {
    yield* put(FETCH_REMOTE_CONFIG.ERROR(error));
    Logger.error(error);
  }
}

/**
 * Reads the stored copy if the Redux store has no configuration, as after a sign-out. A fetched configuration stays in
 * the Redux store: a phone without free space may have no copy of it.
 */
export function* restoreRemoteConfig() {
  if (yield* select(getRemoteConfigVariables)) return;
  // A corrupt copy counts as missing: with null, screens don't wait for the configuration.
  const read = () => remoteConfig.getRemoteConfigFromStorage().catch(Logger.error);
  yield* put(FETCH_REMOTE_CONFIG.COMPLETED((yield* call(read)) ?? null));
}
