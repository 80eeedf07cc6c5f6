const { clearSdkCalls } = require('@/platform/sdkCallRecorder/sdkCallRecorder');

// Each test has a new phone.
beforeEach(async () => {
  clearSdkCalls();
  if (!global.window) return;
  global.window.localStorage.clear();
  // Read here, since a test may have replaced modules that it uses.
  await require('@/core/storage/syncStorage').syncStorage.init();
});

afterEach(() => jest.restoreAllMocks());

// The navigation warns of what the app does on purpose: parameters may be functions, and Today is a screen with a tab
// of its name.
const doneOnPurpose = /^(Non-serializable values were found|Found screens with the same name)/;
const { warn } = console;
console.warn = (...values) => {
  if (!doneOnPurpose.test(values[0])) warn(...values);
};

global.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

// jsdom has the element, but can neither open nor close it.
if (global.HTMLDialogElement) {
  HTMLDialogElement.prototype.showModal = function () {
    this.open = true;
    this.querySelector('button')?.focus();
  };
  HTMLDialogElement.prototype.close = function () {
    this.open = false;
  };
}

// Nothing moves in jsdom.
if (global.Element) Element.prototype.animate ??= () => ({ play() {}, pause() {}, cancel() {} });
