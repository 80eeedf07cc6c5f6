/*
 * Declares the Redux actions for loading the member's units and for changing them, where a failure
 * is reported without a payload.
 */
import { actionFamily, none, payload } from '@/core/store/actionFamily';
import type { ChangedUnits, TrackerUser } from './api';

export const GET_UNITS_SETTINGS = actionFamily('Get Units Settings', {
  TRIGGER: none,
  COMPLETED: payload<TrackerUser>(),
});

export const EDIT_UNITS_SETTINGS = actionFamily('Edit Units Settings', {
  /** True for imperial. */
  TRIGGER: payload<boolean>(),
  STARTED: none,
  COMPLETED: payload<ChangedUnits>(),
  FAILED: none,
});
