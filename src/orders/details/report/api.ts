/*
 * Posts a missing-package claim. The order number is encoded to stay one path segment, and
 * `source` follows the spread so `missingCase` cannot replace it.
 */
import { eAPI } from '@/core/http/clients';
import type { Claim, MissingPackageDetails } from './actions';

class ReportProblemServiceImpl {
  reportMissingPackage = (
    orderNumber: string,
    missingCase: Claim & Partial<MissingPackageDetails>,
  ) =>
    eAPI.post(`user/order/${encodeURIComponent(orderNumber)}/case/missingOrder`, {
      ...missingCase,
      source: 'KELVORA_APP',
    });
}

export const reportProblemService = new ReportProblemServiceImpl();
