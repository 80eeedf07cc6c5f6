import type { BuildInfo } from './types';

/** A browser always loads the newest build. */
export const buildInfo: BuildInfo = { getBuildTime: async () => new Date() };
