const styleRules = require('jsdom/lib/jsdom/living/helpers/style-rules');
const { default: BrowserEnvironment } = require('jest-environment-jsdom');
require('./jest.worker');

// Whenever it computes a style, jsdom 20 matches every rule against every ancestor again. Tests that find buttons by
// role spent most of their time on that. This caches an element's matching rules until the document changes.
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
