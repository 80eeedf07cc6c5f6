import { recordCall } from '@/platform/callLog/callLog';
import type { Surveys } from './types';

const SERVICE = 'surveys';

/** Starts without complaint, and finds no member fit for a survey. */
export const surveys: Surveys = {
  initialize(brandId, projectId, externalReference, onFinished) {
    recordCall(SERVICE, 'initialize', brandId, projectId, externalReference);
    onFinished({});
  },
  evaluate(interceptId, onResult) {
    recordCall(SERVICE, 'evaluate', interceptId);
    onResult({ passed: false });
  },
  async display(interceptId) {
    recordCall(SERVICE, 'display', interceptId);
  },
};
