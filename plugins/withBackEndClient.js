const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { withMainApplication } = require('expo/config-plugins');
const withAndroidFile = require('./withAndroidFile');

const source = 'BackEndClient.java';

const start = 'loadReactNative(this)';

const addition = `com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory(BackEndClient())
    `;

/** Gives Android's requests a client that obeys the member once, and outlives a change of the network. */
module.exports = function withBackEndClient(config) {
  const file = readFileSync(join(__dirname, source));
  const withClient = withAndroidFile(config, `java/com/corvanta/kelvora/${source}`, file);
  return withMainApplication(withClient, (project) => {
    const { contents } = project.modResults;
    // An android/ folder that is there already has it.
    if (!contents.includes(addition)) {
      project.modResults.contents = contents.replace(start, addition + start);
    }
    return project;
  });
};
