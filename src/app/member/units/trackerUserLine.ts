import { waitingLine } from '@/core/store/listeners';

/**
 * For every change of the member's record on the tracker back end. Each sends the units along: at the same moment as a
 * change of units it could arrive later and take that back, and amounts would be read in the wrong ones.
 */
export const trackerUserLine = waitingLine();
