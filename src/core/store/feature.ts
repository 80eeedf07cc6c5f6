import type { Reducer } from '@reduxjs/toolkit';

/** Reducers by their names in the store. */
export type Slices<State> = { [Name in keyof State]: Reducer<State[Name]> };

/**
 * What a feature adds to the store, exported by its `feature.ts`. `State` is the state that its selectors read, so that
 * a slice under another name doesn't compile.
 */
export interface Feature<State = Record<never, never>> {
  slices: Slices<State>;
  listeners: (() => Generator)[];
}
