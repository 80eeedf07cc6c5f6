global.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};
