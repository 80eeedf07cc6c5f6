import * as Updates from 'expo-updates';
import type { BuildInfo } from './types';

export const buildInfo: BuildInfo = {
  // After an update this is the update's time. The SDK offers newer packages only, so the comparison still holds.
  getBuildTime: async () => Updates.createdAt ?? new Date(),
};
