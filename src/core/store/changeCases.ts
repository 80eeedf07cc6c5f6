import type { ActionReducerMapBuilder, Draft, PayloadAction } from '@reduxjs/toolkit';

interface ChangeStages<Change> {
  TRIGGER: { type: string; match: (action: unknown) => action is PayloadAction<Change> };
  COMPLETED: { type: string };
  FAILED?: { type: string };
}

/**
 * Optimistic updates for changes that are sent one after the other: the slice holds the pending ones, so that screens
 * can show the last one at once. `keep` stores each when it is saved: a reload may be slow or fail.
 */
export function changeCases<State, Change>(
  builder: ActionReducerMapBuilder<State>,
  { TRIGGER, COMPLETED, FAILED }: ChangeStages<NoInfer<Change>>,
  findRequested: (state: Draft<State>) => Change[],
  keep?: (state: Draft<State>, saved: Change) => void,
): void {
  builder
    .addCase(TRIGGER.type, (state, { payload }: PayloadAction<Change>) => {
      findRequested(state).push(payload);
    })
    .addCase(COMPLETED.type, (state) => {
      const saved = findRequested(state).shift();
      if (saved !== undefined) keep?.(state, saved);
    });
  if (FAILED) {
    builder.addCase(FAILED.type, (state) => {
      findRequested(state).shift();
    });
  }
}
