import { readBuildSetting } from '@/platform/buildSettings/buildSettings';
import { optionalSdk } from '@/platform/optionalSdk/optionalSdk';
import type { Surveys } from './types';

const qualtrics = optionalSdk('The survey service', 'RNQualtricsDigital', () => {
  if (!readBuildSetting('QUALTRICS_BRAND_ID')) throw new Error('QUALTRICS_BRAND_ID is not set.');
  const sdk: typeof import('react-native-qualtrics') = require('react-native-qualtrics');
  return sdk.default;
});

export const surveys: Surveys = {
  initialize(brandId, projectId, externalReference, onFinished) {
    const sdk = qualtrics();
    if (sdk) sdk.initializeProjectWithExtRefId(brandId, projectId, externalReference, onFinished);
    else onFinished({});
  },
  evaluate(interceptId, onResult) {
    const sdk = qualtrics();
    if (sdk) sdk.evaluateIntercept(interceptId, onResult);
    else onResult({ passed: false });
  },
  async display(interceptId) {
    try {
      await qualtrics()?.displayIntercept(interceptId);
    } catch {
      // The SDK rejects with a bare `false`, which explains nothing.
      throw new Error(`The survey ${interceptId} could not be shown.`);
    }
  },
};
