import type { Action, Dispatch, UnknownAction } from '@reduxjs/toolkit';
import { call, type SagaGenerator } from 'typed-redux-saga';
import type { ApiError, ApiResult } from '@/core/http/API';
import { TIMEOUT } from '@/core/http/timeout';
import { Message } from '@/core/overlays/Message';
import { request, type Stages } from '@/core/store/request';

/** Why an entry wasn't saved. */
export type Refusal = 'alreadyHave' | 'serverError';

export interface SaveOutcome {
  /** Absent when the entry was saved. */
  refusal?: Refusal;
  /** True if a banner has told the member already. */
  isAnnounced?: boolean;
}

export interface SaveTrigger extends Action {
  /** Absent if no form waits for the outcome, as for a sample from a health app. */
  meta?: { onOutcome: (outcome: SaveOutcome) => void };
}

export type Reload = () => SagaGenerator<unknown> | Generator;

interface SaveOptions {
  /**
   * Also called after a typed entry was refused: the back end may have processed this request or the one before; only
   * the response was lost.
   */
  reload: Reload;
  /** Shown if the save fails, but not for a taken date: the form explains that. */
  banner?: string;
}

/** Dispatches the trigger of a `saveEntry` worker, and resolves with the outcome of this save. */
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
  // Reload only after COMPLETED. That stores the edit as it was sent, with the app's own conversion to the other unit,
  // which would otherwise replace the back end's exact value.
  if (succeeded) yield* call(reload);
  const refusal = succeeded ? undefined : refusalOf(error);
  const isAnnounced = refusal === 'serverError' && banner !== undefined;
  if (isAnnounced) yield* call(Message.showAlert, banner);
  meta?.onOutcome({ refusal, isAnnounced });
  // Don't reload for a health app's sample: while its day has a typed entry, it is refused again at each import.
  if (refusal && meta) yield* call(reload);
}

function refusalOf(error: ApiError | undefined): Refusal {
  return error !== TIMEOUT && error?.response?.status === 400 ? 'alreadyHave' : 'serverError';
}
