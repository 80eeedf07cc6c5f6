const { readFileSync } = require('node:fs');
const { withMainApplication } = require('expo/config-plugins');
const insertBelow = require('./insertBelow');
const withAndroidFile = require('./withAndroidFile');

const using =
  '    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory(BackEndClient())';

/** Gives Android's requests a client that obeys the member once, and outlives a change of the network. */
module.exports = function withBackEndClient(config) {
  const file = 'java/com/corvanta/kelvora/BackEndClient.java';
  const source = readFileSync(require.resolve('./BackEndClient.java'));
  const withClient = withAndroidFile(config, file, source);
  return withMainApplication(withClient, insertBelow(/super\.onCreate\(/, 'client', using));
};
