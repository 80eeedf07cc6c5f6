import type { UnknownAction } from '@reduxjs/toolkit';
import { call, put, race, type SagaGenerator, take } from 'typed-redux-saga';
import type { ApiError, ApiResult } from '@/core/http/API';
import { Message } from '@/core/overlays/Message';

type Stage<Payload> = ((payload: Payload) => UnknownAction) | (() => UnknownAction);

/** An action family, or one with a stage adapted to the answer, as by `unwrapping`. */
export interface Stages<Data> {
  STARTED?: () => UnknownAction;
  COMPLETED: Stage<Data>;
  /** Without an error where the back end accepted the request but its answer doesn't do. */
  FAILED?: Stage<ApiError | undefined>;
}

/** For a family whose COMPLETED carries what stands inside the answer's `{data: …}`. */
export function unwrapping<Data>(family: Stages<Data>): Stages<{ data: Data }> {
  return { ...family, COMPLETED: ({ data }: { data: Data }) => family.COMPLETED(data) };
}

/** What an answer has to be like, beyond being no error. */
export type Condition = (answer: { data: unknown }) => boolean;

export interface RequestOptions<Data> {
  /** Unless given, it is enough that the back end accepts the request: most answers are read against a shape. */
  succeeds?: Condition;
  /** Shown after FAILED. */
  banner?: string;
  /** What has to be done before COMPLETED tells the screens. */
  beforeCompleted?: (data: Data) => SagaGenerator<unknown> | Generator;
}

export type Outcome<Data> =
  | { succeeded: true; data: Data; error?: undefined }
  | { succeeded: false; data?: undefined; error: ApiError | undefined };

/** The road of every request: STARTED, the question to the back end, and COMPLETED or FAILED. */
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

/** A load that is given up at the first of these actions, after which its answer would fill the wrong place. */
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

/** Says whether the read has succeeded. An answer that a change has overtaken would undo it, and is asked for anew. */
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
