import { act, fireEvent } from '@testing-library/react';

/** For tests: a clock that begins each of them at this moment, "2026-03-12T10:00", and stands until time passes. */
export function fakeClock(now?: string) {
  beforeEach(() => {
    jest.useFakeTimers({ now: now ? new Date(now) : undefined });
  });
  afterEach(() => {
    // The tap guard is one for the whole app: left closed, it would swallow the next test's first tap.
    act(() => jest.runOnlyPendingTimers());
    jest.useRealTimers();
  });
}

/** Lets time go by: if not told otherwise, enough for the tap guard to open and for the back end to answer. */
export const pass = (ms = 1000) => act(() => jest.advanceTimersByTimeAsync(ms));

export async function press(element: Element) {
  fireEvent.click(element);
  await pass();
}
