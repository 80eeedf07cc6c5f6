/*
 * Puts together the settings page of the weight tracker and requests the data that its rows need.
 * The effect only triggers the loads: the sagas bring the answers into the store, and the rows
 * read them there through selectors, not through props. The route's parameters decide how the goal
 * part opens.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { WEIGHT_TRACKER_FEEDBACK_ID } from '@/core/telemetry/surveyIds';
import { ManageIntegrationsBlock } from '@/trackers/health/ManageIntegrationsBlock';
import { FeedbackCard } from '@/trackers/settings/FeedbackCard';
import { SettingsPage } from '@/trackers/settings/settingsParts';
import { UnitsRow } from '@/trackers/settings/UnitsRow';
import { GET_WEIGHT_ENTRIES, GET_WEIGHT_GOAL, GET_WEIGHT_PROFILE } from '@/trackers/weight/actions';
import type { WeightLogSlice } from '@/trackers/weight/reducer';
import { getIsWeightGoalKnown, getIsWeightProfileKnown } from '@/trackers/weight/selectors';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { testIDs } from '@/ui/testIDs/testIDs';
import { GoalSettings } from './GoalSettings';
import { HeightSetting } from './HeightSetting';
import { StartingWeightSettings } from './StartingWeightSettings';
import type { WeightSettingsParams } from './WeightSettingsParams';

/**
 * Merges this screen into the shared list of parameters, which is what gives route.params its type
 * below.
 */
declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Weight Tracker Settings': WeightSettingsParams;
  }
}

export function WeightLogSettings({ route }: ScreenProps<'Weight Tracker Settings'>) {
  // Reads the state when the effect runs, without subscribing, so arriving data neither renders
  // this component nor repeats the effect.
  const { dispatch, getState } = useStore<WeightLogSlice>();
  const { edit, addGoalWithoutToggle, fromCta } = route.params;

  // My Journey and the weight log load these, but the member may have seen neither.
  useEffect(() => {
    // Supplies the first entry for the starting weight. Without a payload the load isn't silent,
    // so it runs with the network error banner.
    if (fromCta) dispatch(GET_WEIGHT_ENTRIES.TRIGGER());
    // Asks for isKnown because isLoading is true from the start, even before any request. A member
    // without a goal stays unknown, so the goal is requested again at each opening.
    if (!getIsWeightGoalKnown(getState())) dispatch(GET_WEIGHT_GOAL.TRIGGER());
    if (!getIsWeightProfileKnown(getState())) dispatch(GET_WEIGHT_PROFILE.TRIGGER());
  }, [dispatch, getState, fromCta]);

  return (
    <SettingsPage>
      <GoalSettings edit={edit} addGoalWithoutToggle={addGoalWithoutToggle} />
      <StartingWeightSettings />
      <HeightSetting />
      <UnitsRow tracker="weight" screenName="weight_settings" />
      <ManageIntegrationsBlock />
      <FeedbackCard
        surveyId={WEIGHT_TRACKER_FEEDBACK_ID}
        screenName="weight-settings"
        testID={testIDs.weightTracker.leaveFeedback}
      />
    </SettingsPage>
  );
}
