import {
  Collectors,
  ConsentPolicy,
  ConsentStatus,
  Dispatchers,
  TealiumEnvironment,
} from 'tealium-react-native/common';
import { readBuildSetting } from '@/platform/buildSettings/buildSettings';
import { optionalSdk } from '@/platform/optionalSdk/optionalSdk';
import type { TagManagement } from './types';

const tealium = optionalSdk('Tag management', 'TealiumWrapper', () => {
  if (!readBuildSetting('TEALIUM_ACCOUNT')) throw new Error('TEALIUM_ACCOUNT is not set.');
  const sdk: typeof import('tealium-react-native') = require('tealium-react-native');
  return sdk.default;
});

export const tagManagement: TagManagement = {
  start(settings, onFinished) {
    const sdk = tealium();
    if (!sdk) return onFinished(false);
    sdk.initialize(
      {
        ...settings,
        environment: TealiumEnvironment[settings.environment],
        dispatchers: settings.dispatchers.map((name) => Dispatchers[name]),
        collectors: settings.collectors.map((name) => Collectors[name]),
        consentPolicy: ConsentPolicy[settings.consentPolicy],
      },
      onFinished,
    );
  },
  track(report) {
    tealium()?.track(report);
  },
  setConsentStatus(status) {
    tealium()?.setConsentStatus(ConsentStatus[status]);
  },
  addRemoteCommand(id, onCommand) {
    tealium()?.addRemoteCommand(id, onCommand);
  },
  removeRemoteCommand(id) {
    tealium()?.removeRemoteCommand(id);
  },
};
