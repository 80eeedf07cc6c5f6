import { recordSdkCall } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import type { Surveys } from './types';

const SERVICE = 'surveys';

/** For browsers: initialises without an error, and finds that no member qualifies for a survey. */
export const surveys: Surveys = {
  initialize(brandId, projectId, externalReference, onFinished) {
    recordSdkCall(SERVICE, 'initialize', brandId, projectId, externalReference);
    onFinished({});
  },
  evaluate(interceptId, onResult) {
    recordSdkCall(SERVICE, 'evaluate', interceptId);
    onResult({ passed: false });
  },
  async display(interceptId) {
    recordSdkCall(SERVICE, 'display', interceptId);
  },
};
