import { createAction } from '@reduxjs/toolkit';

/** The member is back in the app after an absence. She may have used another phone meanwhile. */
export const RETURN_TO_APP = createAction('[Return To App]');
