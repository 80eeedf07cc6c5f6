import type { ActionReducerMapBuilder, Draft, PayloadAction } from '@reduxjs/toolkit';

/** What a slice holds of one kind of request. A success leaves the error of an earlier failure. */
export interface RequestState<Failure = unknown> {
  isLoading: boolean;
  error?: Failure;
  /** Of the last request only. */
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

/** The cases that all requests have in common; `keep` stores what this one brought. */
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
