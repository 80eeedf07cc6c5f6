import { readBuildSetting } from '@/platform/buildSettings/buildSettings';
import { TIMEOUT_MS } from './timeout';
import type { RemoteConfigService, RemoteParameters } from './types';

let parameters: RemoteParameters = {};

export const remoteConfigService: RemoteConfigService = {
  async load({ defaults, isFresh }) {
    const response = await fetch(readBuildSetting('REMOTE_CONFIG_ROOT') ?? '', {
      cache: isFresh ? 'no-store' : 'default',
      signal: AbortSignal.timeout(TIMEOUT_MS),
    });
    if (!response.ok) throw new Error(`Remote configuration was refused: ${response.status}`);
    parameters = { ...defaults, ...(await response.json()) };
  },
  getAll: () => parameters,
};
