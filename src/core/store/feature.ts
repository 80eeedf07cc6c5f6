import type { Reducer } from '@reduxjs/toolkit';

/** Reducers by their names in the store. */
export type Slices<State> = { [Name in keyof State]: Reducer<State[Name]> };

/**
 * What a feature adds to the store, as its `feature.ts` names it. `State` is what its selectors read, so that a slice
 * under another name doesn't compile.
 */
export interface Feature<State = Record<never, never>> {
  slices: Slices<State>;
  listeners: (() => Generator)[];
}

/** The state of a store that is made of these features. */
export type StateOf<Features> = Features extends readonly [Feature<infer State>, ...infer Others]
  ? State & StateOf<Others>
  : unknown;

export function slicesOf<Features extends readonly Feature[]>(
  features: Features,
): Slices<StateOf<Features>> {
  return Object.assign({}, ...features.map(({ slices }) => slices));
}
