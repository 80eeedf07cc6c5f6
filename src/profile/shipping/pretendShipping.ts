/*
 * Sets up a store for tests that runs the profile feature's slices and workflows for Ana, with a
 * separate pretend server for the address verification, so that lookups are kept apart from the
 * requests to the shop.
 */
import { ana, pretendMember } from '@/app/member/pretendMember';
import type { Market } from '@/core/configuration/Market';
import { type PretendAnswer, pretendServer } from '@/core/http/pretendServer';
import type { Answers } from '@/core/store/pretendStore';
import { profileFeature } from '@/profile/feature';
import { melissaAPI } from '@/profile/shipping/verification/api';

interface Options {
  /**
   * Replaces Ana's own market, which the sagas read.
   */
  market?: `${Market}`;
  answers?: Answers;
  /** What the address verification answers. */
  lookUp?: PretendAnswer | Promise<PretendAnswer>;
}

/** For tests: Ana's store with the workflows of her addresses. */
export function pretendShipping({ market = 'US', answers, lookUp = 'no answer' }: Options) {
  const app = pretendMember({
    user: { ...ana, marketCode: market },
    slices: profileFeature.slices,
    workflows: profileFeature.listeners,
    answers,
  });
  return { ...app, lookUps: pretendServer([melissaAPI], () => lookUp) };
}
