/*
 * Keeps one flag that tells whether scrolling is locked. Locks aren't counted: after two locks a
 * single unlock sets it to false, and an unlock without a lock leaves it false.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

export const uiTypes = {
  LOCK_SCROLL: 'UI::LOCK_SCROLL',
  UNLOCK_SCROLL: 'UI::UNLOCK_SCROLL',
} as const;

export const uiActions = {
  lockScroll: createAction(uiTypes.LOCK_SCROLL),
  unlockScroll: createAction(uiTypes.UNLOCK_SCROLL),
};

export interface UiSlice {
  ui: { scrollLocked: boolean };
}

export const uiReducer = createReducer({ scrollLocked: false }, (builder) =>
  builder
    .addCase(uiActions.lockScroll, (state) => ({ ...state, scrollLocked: true }))
    .addCase(uiActions.unlockScroll, (state) => ({ ...state, scrollLocked: false })),
);
