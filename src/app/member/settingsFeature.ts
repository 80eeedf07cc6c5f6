/*
 * Bundles the member's settings into one feature for the store: account details, units, language
 * and journey profile. Actions reach the reducers under slices, which keep the state, and the
 * sagas under listeners, which do the work that follows from an action. The journey profile has
 * one reducer but three listeners.
 */
import {
  type EditAccountDetailsSlice,
  editAccountDetailsReducer,
} from '@/app/member/accountDetails/reducer';
import { listenForEditAccountDetails } from '@/app/member/accountDetails/sagas';
import {
  type JourneyProfileSlice,
  journeyProfileReducer,
} from '@/app/member/journeyProfile/reducer';
import {
  listenForDietaryPreferencesAndAvoidances,
  listenForMyPlanSaga,
  listenForMyWhy,
} from '@/app/member/journeyProfile/sagas';
import { type SelectLanguageSlice, selectLanguageReducer } from '@/app/member/language/reducer';
import { listenForSelectLanguage } from '@/app/member/language/sagas';
import { type UnitsSettingsSlice, unitsSettinsReducer } from '@/app/member/units/reducer';
import { listenForUnitsSettings } from '@/app/member/units/sagas';
import type { Feature } from '@/core/store/feature';

/**
 * The keys under slices must match these slice types, since selectors read the state by key, as in
 * state.selectLanguage.
 */
type State = EditAccountDetailsSlice &
  UnitsSettingsSlice &
  SelectLanguageSlice &
  JourneyProfileSlice;

export const memberSettingsFeature: Feature<State> = {
  slices: {
    editAccountDetails: editAccountDetailsReducer,
    unitsSettings: unitsSettinsReducer,
    selectLanguage: selectLanguageReducer,
    journeyProfile: journeyProfileReducer,
  },
  listeners: [
    listenForEditAccountDetails,
    listenForUnitsSettings,
    listenForSelectLanguage,
    listenForMyWhy,
    listenForDietaryPreferencesAndAvoidances,
    listenForMyPlanSaga,
  ],
};
