/*
 * Defines two Redux actions without a payload: dispatching one is a bare signal.
 */
import { createAction } from '@reduxjs/toolkit';

export const TRY_SHOW_WHATS_NEW = createAction('[Try show whats new]');
export const TRY_SHOW_NEW_FEATURE_POPUP = createAction('[Try Show New Feature Popup]');
