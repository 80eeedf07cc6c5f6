import { waitingLine } from '@/core/store/listeners';

/**
 * For every change of the member's record on the tracker back end. Whatever changes, the units go with it: sent beside
 * a change of units, it could arrive later and take that back, and amounts would be read in the wrong ones.
 */
export const trackerUserLine = waitingLine();
