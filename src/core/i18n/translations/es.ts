import { auralis } from '@/core/i18n/translations/es/auralis';
import { cancelOrder } from '@/core/i18n/translations/es/cancelOrder';
import { general } from '@/core/i18n/translations/es/general';
import { initiateReturn } from '@/core/i18n/translations/es/initiateReturn';
import { journey } from '@/core/i18n/translations/es/journey';
import { orderDetails } from '@/core/i18n/translations/es/orderDetails';
import { profile } from '@/core/i18n/translations/es/profile';
import { reportProblem } from '@/core/i18n/translations/es/reportProblem';
import { returnDetails } from '@/core/i18n/translations/es/returnDetails';
import { trackers } from '@/core/i18n/translations/es/trackers';
import { verdalo } from '@/core/i18n/translations/es/verdalo';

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
