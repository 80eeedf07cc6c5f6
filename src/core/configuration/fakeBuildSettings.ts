import { readBuildSetting } from '@/platform/buildSettings/buildSettings';
import { type BuildSetting, environmentConfig } from './environmentConfig';

/** For tests: replaces these build settings until the test ends. */
export function fakeBuildSettings(settings: Partial<Record<BuildSetting, string>>): void {
  jest
    .spyOn(environmentConfig, 'getVariable')
    .mockImplementation((key) => (key in settings ? settings[key] : readBuildSetting(key)));
}
