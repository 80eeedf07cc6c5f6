import { auralis } from './es/auralis';
import { cancelOrder } from './es/cancelOrder';
import { general } from './es/general';
import { initiateReturn } from './es/initiateReturn';
import { journey } from './es/journey';
import { orderDetails } from './es/orderDetails';
import { profile } from './es/profile';
import { reportProblem } from './es/reportProblem';
import { returnDetails } from './es/returnDetails';
import { trackers } from './es/trackers';
import { verdalo } from './es/verdalo';

/** Texts that are missing here show in English. */
export const es = {
  ...general,
  trackers,
  journey,
  verdalo,
  profile,
  auralis,
  orderDetails,
  cancelOrder,
  reportProblem,
  initiateReturn,
  returnDetails,
};
