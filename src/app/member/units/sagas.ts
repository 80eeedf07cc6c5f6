import { put } from 'typed-redux-saga';
import { GET_USER_PROFILE } from '@/app/member/journeyProfile/actions';
import { inTurn, latest } from '@/core/store/listeners';
import { request, unwrapping } from '@/core/store/request';
import { EDIT_UNITS_SETTINGS, GET_UNITS_SETTINGS } from './actions';
import { unitsSettingsService } from './api';

export function* listenForUnitsSettings() {
  yield* latest(GET_UNITS_SETTINGS.TRIGGER, getUnitsSettingsSaga);
  yield* inTurn(EDIT_UNITS_SETTINGS.TRIGGER, editUnitsSettingsSaga);
}

function* getUnitsSettingsSaga() {
  yield* request(unwrapping(GET_UNITS_SETTINGS), unitsSettingsService.getUserProfile);
}

/** The app goes by what the back end has stored, not by what it was sent. */
function* editUnitsSettingsSaga({ payload }: ReturnType<typeof EDIT_UNITS_SETTINGS.TRIGGER>) {
  const { succeeded } = yield* request(unwrapping(EDIT_UNITS_SETTINGS), () =>
    unitsSettingsService.updateUserProfile(payload),
  );
  if (!succeeded) yield* put(GET_USER_PROFILE.TRIGGER());
}
