const withAppAttributes = require('./withAppAttributes');

/** On a phone in Arabic or Hebrew, Android would mirror the screens of an app that speaks English and Spanish. */
module.exports = function withoutRtl(config) {
  return withAppAttributes(config, { 'android:supportsRtl': 'false' });
};
