const { clearSdkCalls } = require('@/platform/sdkCallRecorder/sdkCallRecorder');

// Each test starts without the recorded SDK calls and the stored data of the test before.
beforeEach(async () => {
  clearSdkCalls();
  if (!global.window) return;
  global.window.localStorage.clear();
  // Required here and not above, since a test may have mocked modules that `syncStorage` uses.
  await require('@/core/storage/syncStorage').syncStorage.init();
});

afterEach(() => jest.restoreAllMocks());

// React Navigation warns about two things that the app does on purpose: some screen parameters are functions, and the
// screen Today contains a tab of the same name.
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

// jsdom has the `<dialog>` element, but can neither open nor close it.
if (global.HTMLDialogElement) {
  HTMLDialogElement.prototype.showModal = function () {
    this.open = true;
    this.querySelector('button')?.focus();
  };
  HTMLDialogElement.prototype.close = function () {
    this.open = false;
  };
}

// jsdom has no animations.
if (global.Element) Element.prototype.animate ??= () => ({ play() {}, pause() {}, cancel() {} });
