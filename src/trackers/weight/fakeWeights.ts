import { ana, fakeMember } from '@/app/member/fakeMember';
import { listenForMyPlanSaga } from '@/app/member/journeyProfile/sagas';
import type { CurrentUser } from '@/app/member/profile/accountRecords';
import { GET_UNITS_SETTINGS } from '@/app/member/units/actions';
import type { TrackerUser } from '@/app/member/units/api';
import type { Answers } from '@/core/store/fakeStore';
import { formReducer } from '@/trackers/entry/formReducer';
import { motionFeature } from '@/trackers/motion/feature';
import type { WeightEntry } from './api';
import { weightFeature } from './feature';
import { Gain, type WeightGoal } from './profileAPI';

/** An entry of that day: "2025-03-14". A kilogram weighs 2 pounds here, which keeps the sums easy. */
export function weightEntry(day: string, pounds: number, more: Partial<WeightEntry> = {}) {
  return {
    id: Number(day.replaceAll('-', '')),
    weight: { weightInPounds: pounds, weightInKilos: pounds / 2 },
    entryDateandTime: `${day}T08:05:00`,
    source: 'manual',
    bmi: 0,
    ...more,
  } satisfies WeightEntry;
}

export function weightGoal(pounds: number, achieved_date: string | null = null): WeightGoal {
  return {
    id: 1,
    type: Gain.loss,
    value_imperial: pounds * 16,
    value_metric: pounds * 453.6,
    achieved_date,
    adjusted_timestamp: '',
  };
}

interface Options {
  /** Null if the member's units haven't been loaded. */
  isImperial?: boolean | null;
  marketCode?: CurrentUser['marketCode'];
  answers?: Answers;
}

/** For tests: a member's store with the weight tracker. */
export function fakeWeights({ isImperial = true, marketCode = 'US', answers }: Options = {}) {
  const app = fakeMember({
    user: { ...ana, marketCode },
    slices: { form: formReducer, ...weightFeature.slices, ...motionFeature.slices },
    sagas: [...weightFeature.listeners, listenForMyPlanSaga],
    answers,
  });
  if (isImperial !== null) {
    app.store.dispatch(GET_UNITS_SETTINGS.COMPLETED({ is_imperial: isImperial } as TrackerUser));
  }
  return app;
}
