import { act, fireEvent } from '@testing-library/react';

/** For tests: fakes the clock. Each test starts at `now` ("2026-03-12T10:00"). Time moves only when advanced. */
export function fakeClock(now?: string) {
  beforeEach(() => {
    jest.useFakeTimers({ now: now ? new Date(now) : undefined });
  });
  afterEach(() => {
    // `withSingleTap` has one lock for the whole app: if it stayed locked, the next test's first tap would do nothing.
    act(() => jest.runOnlyPendingTimers());
    jest.useRealTimers();
  });
}

/** Advances the fake clock: by default, enough for the lock of `withSingleTap` to open and the back end to respond. */
export const pass = (ms = 1000) => act(() => jest.advanceTimersByTimeAsync(ms));

export async function press(element: Element) {
  fireEvent.click(element);
  await pass();
}
