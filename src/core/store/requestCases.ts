import type { ActionReducerMapBuilder, Draft, PayloadAction } from '@reduxjs/toolkit';

/** The state of one kind of request. A success doesn't clear the `error` of an earlier failure. */
export interface RequestState<Failure = unknown> {
  isLoading: boolean;
  error?: Failure;
  /** About the last request only, unlike `error`. */
  hasFailed?: true;
}

interface Stage<Payload> {
  type: string;
  match: (action: unknown) => action is PayloadAction<Payload>;
}

interface RequestStages<Result> {
  STARTED: Stage<unknown>;
  COMPLETED: Stage<Result>;
  FAILED: Stage<unknown>;
}

/** Adds the reducer cases that all requests have in common; `keep` stores the result. */
export function requestCases<State, Request extends RequestState, Result>(
  builder: ActionReducerMapBuilder<State>,
  { STARTED, COMPLETED, FAILED }: RequestStages<Result>,
  find: (state: Draft<State>) => Request,
  keep?: (request: Request, result: Result, state: Draft<State>) => void,
): void {
  builder
    .addCase(STARTED.type, (state) => {
      const request = find(state);
      request.isLoading = true;
      delete request.hasFailed;
    })
    .addCase(COMPLETED.type, (state, { payload }: PayloadAction<Result>) => {
      const request = find(state);
      request.isLoading = false;
      delete request.hasFailed;
      keep?.(request, payload, state);
    })
    .addCase(FAILED.type, (state, { payload }: PayloadAction<unknown>) => {
      const request = find(state);
      request.isLoading = false;
      request.error = payload;
      request.hasFailed = true;
    });
}
