import type { UnknownAction } from '@reduxjs/toolkit';

/** The store calls a thunk instead of passing it to the reducers. */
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
  /** Adds the slices and listeners that only a member needs. Fails when a browser can't fetch their chunk. */
  joinSignedInFeatures?: () => Promise<void>;
}

let access: StoreAccess | undefined;

/** Called by `app/shell` with the store that it has created, so that `core` and the features needn't import it. */
export function connectStore(store: StoreAccess): void {
  access = store;
}

/** For services outside screens and sagas, such as the sign-out. */
export const storeAccess: Required<StoreAccess> = {
  dispatch: ((action: never) => access?.dispatch(action)) as Dispatch,
  getState: () => access?.getState(),
  joinSignedInFeatures: async () => access?.joinSignedInFeatures?.(),
};
