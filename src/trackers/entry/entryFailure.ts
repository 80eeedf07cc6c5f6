import type { UnknownAction } from '@reduxjs/toolkit';
import { call, put } from 'typed-redux-saga';
import type { ApiError } from '@/core/http/API';
import { ERROR_NETWORK } from '@/core/http/errors';
import { TIMEOUT } from '@/core/http/timeout';
import { i18nService } from '@/core/i18n/i18nService';
import { Message } from '@/core/overlays/Message';

/** An entry's form waits this long after Save: it stays open with a failure that is known by then, else it closes. */
export const OUTCOME_WAIT_MS = 1500;

/** The form's clock starts a little before the request does. */
const MARGIN_MS = 100;

/** The messages of the errors that a slice keeps for the form. */
export const ENTRY_EXISTS = 'You already have an entry for this date.';
const SERVER_ERROR = 'Server error, try again later';

/**
 * Keeps why an entry wasn't saved, each time as a new error, so that the form can tell it from an older one.
 * A refused date is explained by the form; once the form has closed, the banner has to.
 */
export function* failEntry(
  failed: (error: Error) => UnknownAction,
  error: ApiError,
  /** Absent where no form is open. */
  sentAt?: number,
) {
  const isRefused = error !== TIMEOUT && error.response?.status === 400;
  if (!isRefused) {
    yield* put(failed(new Error(SERVER_ERROR)));
    yield* call(Message.showAlert, ERROR_NETWORK);
    return;
  }
  yield* put(failed(new Error(ENTRY_EXISTS)));
  if (sentAt !== undefined && Date.now() - sentAt > OUTCOME_WAIT_MS - MARGIN_MS) {
    yield* call(Message.showAlert, i18nService.t('trackers.hydration.alreadyHave'));
  }
}
