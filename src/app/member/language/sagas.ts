import { call, put, select } from 'typed-redux-saga';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { Market } from '@/core/configuration/Market';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { ERROR_NETWORK } from '@/core/http/errors';
import { i18nService, phoneLanguage } from '@/core/i18n/i18nService';
import { Message } from '@/core/overlays/Message';
import { inTurn } from '@/core/store/listeners';
import { request } from '@/core/store/request';
import { EDIT_USER_PREFERENCES, GET_USER_PREFERENCES } from './actions';
import { selectLanguageService } from './api';

export function* listenForSelectLanguage() {
  yield* inTurn(EDIT_USER_PREFERENCES.TRIGGER, editUserPreferencesSaga);
}

/** Sets the language of dates first, because `changeLanguage` re-renders the screens. */
async function showLanguage(code: string): Promise<void> {
  const language = code.toLowerCase();
  timeProcessing.language = language;
  await i18nService.changeLanguage(language);
}

/** Returns false if the member's language couldn't be loaded. */
function* showStoredLanguage() {
  const { data } = yield* call(selectLanguageService.getUserPreferences);
  // For a member who never chose, use the phone's language: the current one may be the choice of the last member on
  // this phone.
  if (data) yield* call(showLanguage, data.language || phoneLanguage());
  if (data?.language) yield* put(GET_USER_PREFERENCES.COMPLETED(data.language));
  return Boolean(data);
}

/** Runs at every sign-in, once the account has been loaded. */
export function* getUserPreferencesSaga() {
  if (!(yield* call(showStoredLanguage))) yield* call(Message.showAlert, ERROR_NETWORK);
}

function* editUserPreferencesSaga({
  payload: language,
}: ReturnType<typeof EDIT_USER_PREFERENCES.TRIGGER>) {
  const user = yield* select(getCurrentUser);
  const preferences = {
    customerId: user?.userId,
    language: language.toUpperCase(),
    market: user?.marketCode || Market.US,
    lastModifiedTimestamp: new Date().toISOString(),
  };
  const { succeeded } = yield* request(
    { ...EDIT_USER_PREFERENCES, COMPLETED: () => EDIT_USER_PREFERENCES.COMPLETED(language) },
    () => selectLanguageService.putUserPreferences(preferences),
    {
      banner: ERROR_NETWORK,
      *beforeCompleted() {
        yield* call(showLanguage, language);
      },
    },
  );
  // The back end may have processed the request; only the response was lost.
  if (!succeeded) yield* call(showStoredLanguage);
}
