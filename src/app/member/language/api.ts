import { eAPI } from '@/core/http/clients';
import { optional, record, text } from '@/core/http/shapes';

interface Preferences {
  customerId: string | undefined;
  /** In capitals: "ES". */
  language: string;
  market: string;
  /** The moment of the change, in UTC. */
  lastModifiedTimestamp: string;
}

/** A member who never chose has no language. */
const storedPreferences = record({ language: optional(text) });

class SelectLanguageServiceImpl {
  getUserPreferences = () => eAPI.reading(storedPreferences).get('user/preferences');

  putUserPreferences = (preferences: Preferences) => eAPI.put('user/preferences', preferences);
}

export const selectLanguageService = new SelectLanguageServiceImpl();
