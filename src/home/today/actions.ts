/*
 * Defines an action family with `TRIGGER` as its one declared stage.
 */
import { actionFamily, none } from '@/core/store/actionFamily';

export const FETCH_USER_EXTRA_DATA = actionFamily('Fetch User Extra Data', { TRIGGER: none });
