import type { UnknownAction } from '@reduxjs/toolkit';
import { call } from 'typed-redux-saga';
import type { ApiError, ApiResult } from '@/core/http/API';
import { ERROR_NETWORK } from '@/core/http/errors';
import { treatNotFoundAsDeleted } from '@/core/http/treatNotFoundAsDeleted';
import { request } from '@/core/store/request';
import { leaveEntry } from './leaveEntry';
import type { Reload } from './saveEntry';

interface Removal<Id> {
  STARTED: ((id: Id) => UnknownAction) | (() => UnknownAction);
  COMPLETED: (id: Id) => UnknownAction;
  FAILED: (error: ApiError | undefined) => UnknownAction;
}

interface RemovalOptions {
  /** The screen with the entry's form. It closes once the entry is deleted. */
  screen: string;
  /** Also called after a failure: the back end may have processed the request; only the response was lost. */
  reload: Reload;
  /** For a tracker that does more than `reload` before COMPLETED. */
  beforeCompleted?: Reload;
}

export function* removeEntry<Id extends number | string>(
  { STARTED, COMPLETED, FAILED }: Removal<Id>,
  id: Id,
  ask: (id: Id) => Promise<ApiResult>,
  { screen, reload, beforeCompleted = reload }: RemovalOptions,
) {
  const { succeeded } = yield* request(
    { STARTED: () => STARTED(id), COMPLETED: () => COMPLETED(id), FAILED },
    () => ask(id).then(treatNotFoundAsDeleted),
    { banner: ERROR_NETWORK, beforeCompleted },
  );
  if (succeeded) yield* call(leaveEntry, screen, id);
  else yield* call(reload);
}
