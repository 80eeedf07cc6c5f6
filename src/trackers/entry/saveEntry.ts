import type { Action, Dispatch, UnknownAction } from '@reduxjs/toolkit';
import { call, type SagaGenerator } from 'typed-redux-saga';
import type { ApiError, ApiResult } from '@/core/http/API';
import { TIMEOUT } from '@/core/http/timeout';
import { Message } from '@/core/overlays/Message';
import { request, type Stages } from '@/core/store/request';

/** Why an entry stands in the form and not in the tracker. */
export type Refusal = 'alreadyHave' | 'serverError';

export interface SaveOutcome {
  /** Absent when the entry was saved. */
  refusal?: Refusal;
  /** A banner has told the member already. */
  isAnnounced?: boolean;
}

export interface SaveTrigger extends Action {
  /** Absent where nobody waits, as for a sample of the health app. */
  meta?: { onOutcome: (outcome: SaveOutcome) => void };
}

export type Reload = () => SagaGenerator<unknown> | Generator;

interface SaveOptions {
  /** After the refusal of a typed entry too: it may have arrived all the same, at this try or the one before. */
  reload: Reload;
  /** A taken date is for the form to explain, and gets none. */
  banner?: string;
}

/** Dispatches the trigger of a `saveEntry` worker, and settles with what became of this very entry. */
export function sendEntry(dispatch: Dispatch, trigger: UnknownAction): Promise<SaveOutcome> {
  return new Promise((onOutcome) => dispatch({ ...trigger, meta: { onOutcome } }));
}

/** Adds or changes an entry. Listen with `every` or `inTurn`: a cancelled worker would leave its form waiting. */
export function* saveEntry<Data>(
  { meta }: SaveTrigger,
  stages: Stages<NoInfer<Data>>,
  ask: () => Promise<ApiResult<Data>>,
  { reload, banner }: SaveOptions,
) {
  const { succeeded, error } = yield* request(stages, ask);
  // After COMPLETED, which keeps the change as it was sent: the back end's entry is exact in both units.
  if (succeeded) yield* call(reload);
  const refusal = succeeded ? undefined : refusalOf(error);
  const isAnnounced = refusal === 'serverError' && banner !== undefined;
  if (isAnnounced) yield* call(Message.showAlert, banner);
  meta?.onOutcome({ refusal, isAnnounced });
  // Not for a sample, which is refused anew at each start while a typed entry holds its day.
  if (refusal && meta) yield* call(reload);
}

function refusalOf(error: ApiError | undefined): Refusal {
  return error !== TIMEOUT && error?.response?.status === 400 ? 'alreadyHave' : 'serverError';
}
