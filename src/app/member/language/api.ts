import { eAPI } from '@/core/http/clients';
import { optional, orNothingYet, record, type Shape, text } from '@/core/http/shapes';
import { Language } from '@/core/i18n/Language';

interface Preferences {
  customerId: string | undefined;
  /** In capitals: "ES". */
  language: string;
  market: string;
  /** The moment of the change, in UTC. */
  lastModifiedTimestamp: string;
}

const spoken: string[] = Object.values(Language);

/** Reads "ES" from "ES" or "ES_US". A language that the app doesn't speak counts as never chosen. */
const spokenLanguage: Shape<string | undefined> = (value, place) => {
  const code = optional(text)(value, place)?.slice(0, 2);
  return code && spoken.includes(code.toLowerCase()) ? code : undefined;
};

/** A member who never chose has no language. */
const storedPreferences = orNothingYet(record({ language: spokenLanguage }));

class SelectLanguageServiceImpl {
  getUserPreferences = () => eAPI.reading(storedPreferences).get('user/preferences');

  putUserPreferences = (preferences: Preferences) => eAPI.put('user/preferences', preferences);
}

export const selectLanguageService = new SelectLanguageServiceImpl();
