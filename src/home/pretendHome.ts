/*
 * Prepares a store for tests by merging the caller's user fields and server answers over defaults,
 * then passing them to `pretendMember` with the weight slices and three listener sagas.
 */
import { listenForMyPlanSaga } from '@/app/member/journeyProfile/sagas';
import { ana, pretendMember } from '@/app/member/pretendMember';
import type { CurrentUser } from '@/app/member/profile/accountRecords';
import type { Answers } from '@/core/store/pretendStore';
import { listenForFetchUserExtraDataSaga } from '@/home/today/sagas';
import { listenForWeightEntries } from '@/trackers/weight/sagas';
import { weightSlices } from '@/trackers/weight/weightStore';

interface Options {
  user?: Partial<CurrentUser>;
  answers?: Answers;
}

/** For tests: a member's store with what the home screen needs. */
export function pretendHome({ user, answers }: Options = {}) {
  // The caller's values are spread last and win. The merge is shallow: passing an answer for 'GET
  // user/' replaces the whole default, including `is_imperial`.
  return pretendMember({
    user: { ...ana, ...user },
    slices: weightSlices,
    workflows: [listenForFetchUserExtraDataSaga, listenForMyPlanSaga, listenForWeightEntries],
    answers: {
      'GET weight-logs/': { data: { data: [] } },
      'GET user/': { data: { data: { is_imperial: true } } },
      ...answers,
    },
  });
}
