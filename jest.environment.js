const styleRules = require('jsdom/lib/jsdom/living/helpers/style-rules');
const { default: BrowserEnvironment } = require('jest-environment-jsdom');
require('./jest.worker');

// For each style it is asked, jsdom 20 tries every rule on every ancestor anew: most of the time of a test
// that finds its buttons by role. What matched an element is kept here until the document changes.
const findRules = styleRules.forEachMatchingSheetRuleOfElement;
const matched = new WeakMap();
styleRules.forEachMatchingSheetRuleOfElement = (element, handleRule) => {
  const version = element._ownerDocument._version;
  if (matched.get(element)?.version !== version || !element.isConnected) {
    const rules = [];
    findRules(element, (rule) => rules.push(rule));
    matched.set(element, { version, rules });
  }
  for (const rule of matched.get(element).rules) handleRule(rule);
};

module.exports = BrowserEnvironment;
