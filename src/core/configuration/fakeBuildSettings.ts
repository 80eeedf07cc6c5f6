import { readBuildSetting } from '@/platform/buildSettings/buildSettings';
import { type BuildSetting, environmentConfig } from './environmentConfig';

/** For tests: until this one ends, the build has these settings in place of its own. */
export function fakeBuildSettings(settings: Partial<Record<BuildSetting, string>>): void {
  jest
    .spyOn(environmentConfig, 'getVariable')
    .mockImplementation((key) => (key in settings ? settings[key] : readBuildSetting(key)));
}
