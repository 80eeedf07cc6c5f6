/*
 * Signals that an order sheet has unmounted; `fileCase` listens for it.
 */
import { actionFamily, none } from '@/core/store/actionFamily';

export const ORDER_SHEET = actionFamily('Order Sheet', { REMOVED: none });
