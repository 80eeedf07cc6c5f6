/** The value of each parameter, always as a string. */
export type RemoteParameters = Record<string, string>;

interface LoadOptions {
  /** For parameters that the service doesn't have. */
  defaults: RemoteParameters;
  /** Bypasses the cache, however recent the last response is. */
  skipCache: boolean;
}

export interface RemoteConfigService {
  /** Fetches the parameters and puts them into force; rejects when the service can't be reached. */
  load(options: LoadOptions): Promise<void>;
  /** Returns the parameters that are in force now. */
  getAll(): RemoteParameters;
}
