/**
 * The account that a setting belongs to, by the end of the setting's name. Without the account, the service stays off
 * and the setting isn't needed.
 */
const accounts = {
  TEALIUM_PROFILE: 'TEALIUM_ACCOUNT',
  ONETRUST_IOS_ID: 'ONETRUST_HOST',
  ONETRUST_ANDROID_ID: 'ONETRUST_HOST',
  _SDK_ID: 'ONETRUST_HOST',
  QUALTRICS_PROJECT_ID: 'QUALTRICS_BRAND_ID',
  _FEEDBACK_ID: 'QUALTRICS_BRAND_ID',
};

/**
 * Returns what a build for real back ends still lacks before members may have it. A URL that begins with "http:" is
 * that of a local back end.
 */
module.exports = function findReleaseGaps(settings, localValues) {
  const names = Object.keys(localValues);
  const isHttp = (address) => address.startsWith('http:');
  if (!names.some((name) => isHttp(localValues[name]) && !isHttp(settings[name]))) return [];

  const isNeeded = (name) => {
    const ending = Object.keys(accounts).find((each) => name.endsWith(each));
    return ending ? settings[accounts[ending]] : localValues[name];
  };
  const missing = names
    .filter((name) => ['', localValues[name]].includes(settings[name]) || isHttp(settings[name]))
    // Google's policy is the same for everybody.
    .filter((name) => isNeeded(name) && name !== 'GOOGLE_DATA_POLICY_LINK');

  const reasons = ['QA_AUTOMATION_BUILD', 'USE_QA_ACCESSIBILITY_IDS']
    .filter((name) => settings[name] === 'TRUE')
    .map((name) => `${name} is on`);
  if (settings.LINK_ENV !== settings.PRODUCTION_LINK_ENV) {
    reasons.unshift("LINK_ENV isn't PRODUCTION_LINK_ENV");
  }

  return [
    missing.length > 0 &&
      `These settings are empty or have their local values: ${missing.join(', ')}`,
    reasons.length > 0 && `This counts as a test build: ${reasons.join(', ')}`,
  ].filter(Boolean);
};
