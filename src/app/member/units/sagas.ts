import { call, put } from 'typed-redux-saga';
import { latest } from '@/core/store/listeners';
import { EDIT_UNITS_SETTINGS, GET_UNITS_SETTINGS } from './actions';
import { unitsSettingsService } from './api';

export function* listenForUnitsSettings() {
  yield* latest(GET_UNITS_SETTINGS.TRIGGER, getUnitsSettingsSaga);
  yield* latest(EDIT_UNITS_SETTINGS.TRIGGER, editUnitsSettingsSaga);
}

function* getUnitsSettingsSaga() {
  const { data } = yield* call(unitsSettingsService.getUserProfile);
  if (data) yield* put(GET_UNITS_SETTINGS.COMPLETED(data.data));
}

/** The app goes by what the back end has stored, not by what it was sent. */
function* editUnitsSettingsSaga({ payload }: ReturnType<typeof EDIT_UNITS_SETTINGS.TRIGGER>) {
  const { data } = yield* call(unitsSettingsService.updateUserProfile, payload);
  if (data) yield* put(EDIT_UNITS_SETTINGS.COMPLETED(data.data));
}
