import { auralis } from '@/core/i18n/translations/en/auralis';
import { bodyComposition } from '@/core/i18n/translations/en/bodyComposition';
import { cancelOrder } from '@/core/i18n/translations/en/cancelOrder';
import { general } from '@/core/i18n/translations/en/general';
import { initiateReturn } from '@/core/i18n/translations/en/initiateReturn';
import { journey } from '@/core/i18n/translations/en/journey';
import { orderDetails } from '@/core/i18n/translations/en/orderDetails';
import { profile } from '@/core/i18n/translations/en/profile';
import { reportProblem } from '@/core/i18n/translations/en/reportProblem';
import { returnDetails } from '@/core/i18n/translations/en/returnDetails';
import { trackers } from '@/core/i18n/translations/en/trackers';
import { verdalo } from '@/core/i18n/translations/en/verdalo';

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
