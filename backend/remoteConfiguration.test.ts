/** @jest-environment node */
import { readBuildSetting } from '@/platform/buildSettings/buildSettings';
import config from '../app.config';
import { remoteConfigurationOperations } from './remoteConfiguration';

// Fails when the app's version is raised but the journal's value is not. The router is asked
// directly, so no server needs to run.
test('the journal begins with the very version that phones and the browser give', async () => {
  const answer = await remoteConfigurationOperations().request('/');
  const { ff_journaling: gate } = await answer.json();
  expect({ phones: config.version, browser: readBuildSetting('APP_VERSION') }).toEqual({
    phones: gate,
    browser: gate,
  });
});
