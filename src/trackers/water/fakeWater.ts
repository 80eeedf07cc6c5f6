import { fakeMember } from '@/app/member/fakeMember';
import { GET_UNITS_SETTINGS } from '@/app/member/units/actions';
import type { TrackerUser } from '@/app/member/units/api';
import type { Answers } from '@/core/store/fakeStore';
import type { Slices } from '@/core/store/feature';
import { getToday } from '@/trackers/entry/days';
import { formReducer } from '@/trackers/entry/formReducer';
import { ENABLE_DISABLE_WATER_TRACKER, GET_WATER_PROFILE } from './actions';
import type { WaterDailyLog, WaterDashboard } from './api';
import { waterFeature } from './feature';

/** A day with this total. Its log has the ID "w77" unless the total is 0. An ounce holds 30 mL here, for easy sums. */
export function waterDashboard(ounces: number, more: Partial<WaterDailyLog> = {}): WaterDashboard {
  return {
    goal_imperial: 64,
    goal_metric: 1892.7,
    daily_log: {
      id: ounces > 0 ? 'w77' : undefined,
      total_logged_imperial: ounces,
      total_logged_metric: ounces * 30,
      ...more,
    },
  };
}

interface Options<State> {
  /** Null if the member's units haven't been loaded. */
  isImperial?: boolean | null;
  isActive?: boolean | null;
  /** Today's dashboard, as if it had already loaded. */
  dashboard?: WaterDashboard;
  /** Slices of other features. */
  slices?: Slices<State>;
  answers?: Answers;
}

/** For tests: a member's store with the water tracker. */
export function fakeWater<State extends object>({
  isImperial = true,
  isActive = null,
  dashboard,
  slices,
  answers,
}: Options<State> = {}) {
  const app = fakeMember({
    slices: { form: formReducer, ...waterFeature.slices, ...slices },
    sagas: waterFeature.listeners,
    answers,
  });
  const { dispatch } = app.store;
  dispatch(ENABLE_DISABLE_WATER_TRACKER(isActive));
  if (isImperial !== null) {
    dispatch(GET_UNITS_SETTINGS.COMPLETED({ is_imperial: isImperial } as TrackerUser));
  }
  if (dashboard) dispatch(GET_WATER_PROFILE.COMPLETED({ data: dashboard, day: getToday() }));
  return app;
}
