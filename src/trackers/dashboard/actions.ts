import { createAction } from '@reduxjs/toolkit';

/** The member is back from an absence in which she may have taken up another phone. */
export const RETURN_TO_APP = createAction('[Return To App]');
