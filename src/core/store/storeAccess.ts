import type { UnknownAction } from '@reduxjs/toolkit';

/** A command function: it runs instead of reaching the reducers. */
export type Thunk<Result = unknown> = (
  dispatch: Dispatch,
  getState: () => unknown,
  extra: unknown,
) => Result;

export interface Dispatch {
  <Result>(command: Thunk<Result>): Promise<Awaited<Result>>;
  (action: UnknownAction): unknown;
}

interface StoreAccess {
  dispatch: Dispatch;
  getState: () => unknown;
  /** Adds the slices and listeners that only a member needs. Fails when a browser can't fetch their code. */
  joinSignedInFeatures?: () => Promise<void>;
}

let access: StoreAccess | undefined;

/** The shell hands its store over when it is built, so that nothing below has to import it. */
export function connectStore(store: StoreAccess): void {
  access = store;
}

/** For services outside screens and sagas, such as the sign-out. */
export const storeAccess: Required<StoreAccess> = {
  dispatch: ((action: never) => access?.dispatch(action)) as Dispatch,
  getState: () => access?.getState(),
  joinSignedInFeatures: async () => access?.joinSignedInFeatures?.(),
};
