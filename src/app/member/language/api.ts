import type { ApiResult } from '@/core/http/API';
import { eAPI } from '@/core/http/clients';

interface Preferences {
  customerId: string | undefined;
  /** In capitals: "ES". */
  language: string;
  market: string;
  /** The moment of the change, in UTC. */
  lastModifiedTimestamp: string;
}

class SelectLanguageServiceImpl {
  getUserPreferences = (): Promise<ApiResult<Partial<Preferences>>> => eAPI.get('user/preferences');

  putUserPreferences = (preferences: Preferences): Promise<ApiResult> =>
    eAPI.put('user/preferences', preferences);
}

export const selectLanguageService = new SelectLanguageServiceImpl();
