import type { UnknownAction } from '@reduxjs/toolkit';
import { call, put, race, type SagaGenerator, take } from 'typed-redux-saga';
import type { ApiError, ApiResult } from '@/core/http/API';
import { Message } from '@/core/overlays/Message';

type Stage<Payload> = ((payload: Payload) => UnknownAction) | (() => UnknownAction);

/** An action family, or one with a stage adapted to the response, for example by `unwrapping`. */
export interface Stages<Data> {
  STARTED?: () => UnknownAction;
  COMPLETED: Stage<Data>;
  /** Gets no error if the back end accepted the request but `succeeds` returned false. */
  FAILED?: Stage<ApiError | undefined>;
}

/** For a family whose COMPLETED carries only the content of the response's `{data: …}`. */
export function unwrapping<Data>(family: Stages<Data>): Stages<{ data: Data }> {
  return { ...family, COMPLETED: ({ data }: { data: Data }) => family.COMPLETED(data) };
}

/** Decides whether a response without an error counts as a success. */
export type Condition = (answer: { data: unknown }) => boolean;

export interface RequestOptions<Data> {
  /** Without it, any response without an error is a success: most have already been checked against a shape. */
  succeeds?: Condition;
  /** Shown after FAILED. */
  banner?: string;
  /** What has to be done before COMPLETED tells the screens. */
  beforeCompleted?: (data: Data) => SagaGenerator<unknown> | Generator;
}

export type Outcome<Data> =
  | { succeeded: true; data: Data; error?: undefined }
  | { succeeded: false; data?: undefined; error: ApiError | undefined };

/** Sends a request and dispatches its stages: first STARTED, and at the end COMPLETED or FAILED. */
export function* request<Data>(
  { STARTED, COMPLETED, FAILED }: Stages<NoInfer<Data>>,
  ask: () => Promise<ApiResult<Data>>,
  { succeeds = () => true, banner, beforeCompleted }: RequestOptions<NoInfer<Data>> = {},
): SagaGenerator<Outcome<Data>> {
  if (STARTED) yield* put(STARTED());
  const result = yield* call(ask);
  if (result.error === undefined && succeeds(result)) {
    if (beforeCompleted) yield* call(beforeCompleted, result.data);
    yield* put(COMPLETED(result.data));
    return { succeeded: true, data: result.data };
  }
  if (FAILED) yield* put(FAILED(result.error));
  if (banner) yield* call(Message.showAlert, banner);
  return { succeeded: false, error: result.error };
}

/** Abandons a load at the first of the `endings`: after it, the response would be stored in the wrong place. */
export function* loadUntil<Data>(
  endings: { type: string }[],
  stages: Stages<NoInfer<Data>>,
  ask: () => Promise<ApiResult<Data>>,
  options?: RequestOptions<NoInfer<Data>>,
) {
  yield* race({
    loaded: request(stages, ask, options),
    overtaken: take(endings.map(({ type }) => type)),
  });
}

/**
 * Returns whether the read has succeeded. Refetches if one of the `changes` comes before the response, which may be
 * stale then and would undo the change.
 */
export function* readAfterChanges(
  read: () => SagaGenerator<Outcome<unknown>>,
  changes: { type: string }[],
) {
  while (true) {
    const { outcome } = yield* race({
      outcome: call(read),
      overtaken: take(changes.map(({ type }) => type)),
    });
    if (outcome) return outcome.succeeded;
  }
}
