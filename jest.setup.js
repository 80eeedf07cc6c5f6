const { forgetCalls } = require('@/platform/callLog/callLog');

// Each test has a new phone.
beforeEach(() => {
  global.window?.localStorage?.clear();
  forgetCalls();
});

afterEach(() => jest.restoreAllMocks());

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
