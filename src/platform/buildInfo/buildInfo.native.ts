import * as Updates from 'expo-updates';
import type { BuildInfo } from './types';

export const buildInfo: BuildInfo = {
  // After an update this is the update's time. `checkForUpdatesSaga` can still compare with it, since the SDK offers
  // only newer packages.
  getBuildTime: async () => Updates.createdAt ?? new Date(),
};
