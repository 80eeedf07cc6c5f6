import { call, delay, race, select, take } from 'typed-redux-saga';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { getIsImperial } from '@/app/member/units/selectors';
import type { ApiError } from '@/core/http/API';
import { TIMEOUT } from '@/core/http/timeout';
import { latest } from '@/core/store/listeners';
import { isAccepted, request, type Stages, unwrapping } from '@/core/store/request';
import { navigationService } from '@/ui/navigation/navigationService';
import {
  CREATE_WATER_LOG,
  CREATE_WATER_PROFILE,
  type DatedDashboard,
  DELETE_WATER_LOG,
  EDIT_WATER_DAILY_NOTE,
  EDIT_WATER_LOG,
  EDIT_WATER_PROFILE,
  ENABLE_DISABLE_WATER_TRACKER,
  GET_WATER_PROFILE,
} from './actions';
import { type WaterDashboard, waterProfileApi } from './api';
import { getToday } from './days';
import { setWaterIsActiveToStorage, setWaterProfileCreated } from './deviceFlags';
import { getWaterGoalByRegion } from './waterObject';

const SETTINGS_CLOSING_MS = 200;

const dashboardChanges = [
  CREATE_WATER_LOG,
  EDIT_WATER_LOG,
  DELETE_WATER_LOG,
  EDIT_WATER_DAILY_NOTE,
  EDIT_WATER_PROFILE,
].map(({ COMPLETED }) => COMPLETED.type);

export function* listenForWaterTracker() {
  yield* latest(ENABLE_DISABLE_WATER_TRACKER, enableDisableWaterTrackerSaga);
  yield* latest(CREATE_WATER_PROFILE, createWaterProfileSaga);
  yield* latest(GET_WATER_PROFILE.TRIGGER, getWaterProfileSaga);
  yield* latest(EDIT_WATER_PROFILE.TRIGGER, editWaterProfileSaga);
}

/** The settings have closed themselves; this leaves the tracker's screen beneath them. */
function* enableDisableWaterTrackerSaga({
  payload,
}: ReturnType<typeof ENABLE_DISABLE_WATER_TRACKER>) {
  yield* call(setWaterIsActiveToStorage, payload);
  yield* delay(SETTINGS_CLOSING_MS);
  yield* call(() => navigationService.goBack());
}

/** Runs at every start: the back end refuses a second profile, and then the first one is loaded. */
export function* createWaterProfileSaga() {
  const isImperial = yield* select(getIsImperial);
  const goal = getWaterGoalByRegion(isImperial, yield* select(getCurrentUser));
  const { error } = yield* call(waterProfileApi.createWaterProfile, isImperial, goal);
  if (!error) yield* call(setWaterProfileCreated, true);
  yield* call(getWaterProfileSaga);
}

/** Says whether the dashboard has come. An answer that a change has overtaken would undo it, and is asked for anew. */
export function* getWaterProfileSaga() {
  while (true) {
    const { outcome } = yield* race({
      outcome: call(readDashboard),
      overtaken: take(dashboardChanges),
    });
    if (outcome) return outcome.succeeded;
  }
}

/** For a request that is answered with the dashboard: of the day on which it leaves, even if midnight passes meanwhile. */
export function ofToday(family: Stages<DatedDashboard>): Stages<{ data: WaterDashboard }> {
  const day = getToday();
  return {
    ...family,
    COMPLETED: ({ data }: { data: WaterDashboard }) => family.COMPLETED({ data, day }),
  };
}

function* readDashboard() {
  const outcome = yield* request(ofToday(GET_WATER_PROFILE), waterProfileApi.getWaterProfile, {
    succeeds: isAccepted,
    *beforeCompleted() {
      yield* call(setWaterProfileCreated, true);
    },
  });
  if (isProfileInactive(outcome.error)) {
    yield* call(setWaterIsActiveToStorage, false);
    yield* call(setWaterProfileCreated, false);
  }
  return outcome;
}

/** Wherever in its refusal the back end says so. */
function isProfileInactive(error: ApiError | undefined): boolean {
  const body = error === TIMEOUT ? undefined : error?.response?.data;
  return JSON.stringify(body ?? '').includes('Please activate Water Profile');
}

function* editWaterProfileSaga({ payload }: ReturnType<typeof EDIT_WATER_PROFILE.TRIGGER>) {
  const fields = { goal: payload.goal, is_imperial: payload.isImperial };
  yield* request(unwrapping(EDIT_WATER_PROFILE), () => waterProfileApi.editWaterProfile(fields), {
    succeeds: isAccepted,
  });
}
