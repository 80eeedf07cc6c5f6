/*
 * Defines the action, without a payload, that sets off the start-up saga.
 */
import { createAction } from '@reduxjs/toolkit';

export const INITIALIZATION_ACTION_TYPE = 'Start App Initialization';

/**
 * The creator serves both sides: calling it makes the action to dispatch, and the listener takes
 * the creator itself to recognise that action.
 */
export const INITIALIZATION = { TRIGGER: createAction(INITIALIZATION_ACTION_TYPE) };
