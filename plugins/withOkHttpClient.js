const { withMainApplication } = require('expo/config-plugins');
const insertBelow = require('./insertBelow');

const choosing = `    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder()
        // Without pings, a connection whose network has gone silent would still take every request, and return no
        // response. The interval isn't shorter because on a slow connection a ping's reply waits behind the pictures:
        // with 10 seconds, half of the pictures broke off.
        .pingInterval(30, java.util.concurrent.TimeUnit.SECONDS)
        // Pings keep the phone's radio awake, also on idle connections. So these close after one minute, not five.
        .connectionPool(okhttp3.ConnectionPool(5, 1, java.util.concurrent.TimeUnit.MINUTES))
        .build()
    }`;

/** Sets the HTTP client for Android. React Native's own would also cache responses on disk, unencrypted. */
module.exports = function withOkHttpClient(config) {
  return withMainApplication(config, insertBelow(/super\.onCreate\(/, 'client', choosing));
};
