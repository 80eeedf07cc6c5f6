import { optionalSdk } from '@/platform/optionalSdk/optionalSdk';
import type { JourneyRecorder } from './types';

const fullStory = optionalSdk('The journey recorder', 'FullStory', () => {
  const sdk: typeof import('@fullstory/react-native') = require('@fullstory/react-native');
  return sdk.default;
});

export const journeyRecorder: JourneyRecorder = {
  start() {
    fullStory()?.restart();
  },
  stop() {
    fullStory()?.shutdown();
  },
  identify(userId) {
    fullStory()?.identify(userId);
  },
  event(name, properties) {
    fullStory()?.event(name, properties);
  },
  log(line) {
    const sdk = fullStory();
    sdk?.log(sdk.LogLevel.Log, line);
  },
};
