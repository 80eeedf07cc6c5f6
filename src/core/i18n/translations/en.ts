import { auralis } from './en/auralis';
import { bodyComposition } from './en/bodyComposition';
import { cancelOrder } from './en/cancelOrder';
import { general } from './en/general';
import { initiateReturn } from './en/initiateReturn';
import { journey } from './en/journey';
import { orderDetails } from './en/orderDetails';
import { profile } from './en/profile';
import { reportProblem } from './en/reportProblem';
import { returnDetails } from './en/returnDetails';
import { trackers } from './en/trackers';
import { verdalo } from './en/verdalo';

export const en = {
  ...general,
  trackers,
  journey,
  bodyComposition,
  verdalo,
  profile,
  auralis,
  orderDetails,
  cancelOrder,
  reportProblem,
  initiateReturn,
  returnDetails,
} as const;
