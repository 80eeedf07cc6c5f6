const { default: BrowserEnvironment } = require('jest-environment-jsdom');

// With nothing left to do, a worker still spends half a second clearing its memory, which Jest reports as a leak.
process.once('beforeExit', () => process.exit());

module.exports = BrowserEnvironment;
