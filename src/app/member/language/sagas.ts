import { call, put, select } from 'typed-redux-saga';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { Market } from '@/core/configuration/Market';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { ERROR_NETWORK } from '@/core/http/errors';
import { i18nService } from '@/core/i18n/i18nService';
import { Message } from '@/core/overlays/Message';
import { latest } from '@/core/store/listeners';
import { hasBody, request } from '@/core/store/request';
import { EDIT_USER_PREFERENCES, GET_USER_PREFERENCES } from './actions';
import { selectLanguageService } from './api';

export function* listenForSelectLanguage() {
  yield* latest(EDIT_USER_PREFERENCES.TRIGGER, editUserPreferencesSaga);
}

/** Texts first, so that no screen is drawn with the dates of one language among the words of the other. */
async function showLanguage(code: string): Promise<void> {
  const language = code.toLowerCase();
  await i18nService.changeLanguage(language);
  timeProcessing.language = language;
}

/** The last step of every sign-in. */
export function* getUserPreferencesSaga() {
  const { data } = yield* call(selectLanguageService.getUserPreferences);
  if (!data) {
    yield* call(Message.showAlert, ERROR_NETWORK);
    return;
  }
  // A member who never chose keeps the phone's language.
  if (!data.language) return;
  yield* call(showLanguage, data.language);
  yield* put(GET_USER_PREFERENCES.COMPLETED(data.language));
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
  yield* request(
    { COMPLETED: () => EDIT_USER_PREFERENCES.COMPLETED(language) },
    () => selectLanguageService.putUserPreferences(preferences),
    {
      succeeds: hasBody,
      banner: ERROR_NETWORK,
      *beforeCompleted() {
        yield* call(showLanguage, language);
      },
    },
  );
}
