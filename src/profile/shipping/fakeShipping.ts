/*
 * Builds a test store for a member of the given market, with the slices and listeners of the
 * profile feature, and a separate fake server for the address verification.
 */
import { ana, fakeMember } from '@/app/member/fakeMember';
import type { Market } from '@/core/configuration/Market';
import { type FakeResponse, fakeServer } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { profileFeature } from '@/profile/feature';
import { melissaAPI } from '@/profile/shipping/verification/api';

interface Options {
  market?: `${Market}`;
  answers?: Answers;
  /** The response of the address verification. */
  lookUp?: FakeResponse | Promise<FakeResponse>;
}

/** For tests: Ana's store with the sagas of her addresses. */
export function fakeShipping({ market = 'US', answers, lookUp = 'no answer' }: Options) {
  const app = fakeMember({
    user: { ...ana, marketCode: market },
    slices: profileFeature.slices,
    sagas: profileFeature.listeners,
    answers,
  });
  // The verification has its own client, so `answers` doesn't cover it. Each look-up gets the same
  // response.
  return { ...app, lookUps: fakeServer([melissaAPI], () => lookUp) };
}
