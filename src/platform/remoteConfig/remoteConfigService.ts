import { readBuildSetting } from '@/platform/buildSettings/buildSettings';
import { TIMEOUT_MS } from './timeout';
import type { RemoteConfigService, RemoteParameters } from './types';

let parameters: RemoteParameters = {};

export const remoteConfigService: RemoteConfigService = {
  async load({ defaults, skipCache }) {
    // `AbortSignal.timeout` is missing in Safari before 16, and an iPhone 7 can't be updated to that version.
    const request = new AbortController();
    setTimeout(() => request.abort(), TIMEOUT_MS);
    const response = await fetch(readBuildSetting('REMOTE_CONFIG_ROOT') ?? '', {
      cache: skipCache ? 'no-store' : 'default',
      signal: request.signal,
    }).catch(async (failure) => {
      // Requests fail when the page is left or reloaded. Without this delay, start-up would go on and render a screen
      // on the way out.
      await new Promise((resolve) => setTimeout(resolve));
      throw failure;
    });
    if (!response.ok) throw new Error(`Remote configuration was refused: ${response.status}`);
    parameters = { ...defaults, ...(await response.json()) };
  },
  getAll: () => parameters,
};
