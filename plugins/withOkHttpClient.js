const { withMainApplication } = require('expo/config-plugins');
const insertBelow = require('./insertBelow');

const choosing = `    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder()
        // A connection whose network has fallen silent would go on taking every request, and bring no answer.
        // Not sooner: on a slow one the answer to a ping waits behind the pictures, and with 10 seconds half of them broke off.
        .pingInterval(30, java.util.concurrent.TimeUnit.SECONDS)
        // The pings go on at rest and keep the phone's radio awake: so a connection rests for one minute, not for five.
        .connectionPool(okhttp3.ConnectionPool(5, 1, java.util.concurrent.TimeUnit.MINUTES))
        .build()
    }`;

/** Sends Android's requests. React Native's own client would also keep every answer on the phone's disk, in clear. */
module.exports = function withOkHttpClient(config) {
  return withMainApplication(config, insertBelow(/super\.onCreate\(/, 'client', choosing));
};
