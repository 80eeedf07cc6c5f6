import { Pressable } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { ProfileSlice } from '@/app/member/profile/reducer';
import { withMembership } from '@/app/member/profile/withMembership';
import type { UnitsSettingsSlice } from '@/app/member/units/reducer';
import { getIsImperial, getUnitsOfMeasurement, getWeightUnit } from '@/app/member/units/selectors';
import { getDateFullISOStringWithTimezone } from '@/core/dates/dateTexts';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { crashlytics } from '@/core/telemetry/crashlytics';
import { tealium } from '@/core/telemetry/tealium';
import { getDaysSinceEntry } from '@/trackers/entry/entryDates';
import type { NewEntryParams } from '@/trackers/entry/entryParams';
import { sendEntry } from '@/trackers/entry/saveEntry';
import { HABIT_WEIGHT_NAME } from '@/trackers/entry/vocabulary';
import { useNewestHealthWeight } from '@/trackers/health/useNewestHealthWeight';
import { MissingBlock } from '@/trackers/tile/MissingBlock';
import { OutlinedTile, TileCover } from '@/trackers/tile/tileParts';
import {
  ADD_NEW_WEIGHT_ENTRY,
  CREATE_WEIGHT_PROFILE,
  GET_WEIGHT_ENTRIES,
  GET_WEIGHT_GRAPH_ENTRIES,
} from '@/trackers/weight/actions';
import { getWeightGraphEntriesLoading } from '@/trackers/weight/graphSelectors';
import type { WeightLogSlice } from '@/trackers/weight/reducer';
import {
  getIsWeightProfileKnown,
  getWeightEntriesLoading,
  getWeightEntriesSortedData,
  getWeightGoalLoading,
  getWeightLogState,
  getWeightProfileIsLoading,
} from '@/trackers/weight/selectors';
import { weightObject } from '@/trackers/weight/weightObject';
import { OutlinedButton } from '@/ui/buttons/OutlinedButton';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { useStartingWeightChoice } from './useStartingWeightChoice';
import { WeightLost } from './WeightLost';
import { WeightTileGraphsBlock } from './WeightTileGraphsBlock';
import { getRoundedValue, getWeightLost } from './weightProgress';

const TILE_HEIGHT = 210;

type State = WeightLogSlice & UnitsSettingsSlice & ProfileSlice;

const getIsTileLoading = (state: WeightLogSlice) =>
  getWeightProfileIsLoading(state) ||
  getWeightGraphEntriesLoading(state) ||
  getWeightEntriesLoading(state) ||
  getWeightGoalLoading(state);

/** The entries bring the weight, the graph the healthy range, and the profile the starting weight. */
function getIsTileKnown(state: WeightLogSlice): boolean {
  const { weightEntries, weightGraphEntries, weightProfile } = getWeightLogState(state);
  return weightEntries.isKnown && weightGraphEntries.isKnown && weightProfile.isKnown;
}

/** What all events of the tile say. */
function getEventBase(state: State) {
  return withMembership({
    habit: HABIT_WEIGHT_NAME,
    habit_goal: weightObject(getUnitsOfMeasurement(state)).getGoal(state),
  });
}

/** Since the first entry, in the member's unit; less than 0 after a loss. */
function getProgress(state: State): number {
  const lost = getWeightLost(state, false) ?? 0;
  return lost > 0 ? -getRoundedValue(lost) : getRoundedValue(lost);
}

/** The weight on the My Journey tab. It loads nothing itself, except to try again. */
export function WeightTrackerTile() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  // The entry screen keeps the functions below while the member may change the units: they ask the store as they run.
  const { getState } = useStore<State>();
  const isLoading = useSelector(getIsTileLoading);
  const isKnown = useSelector(getIsTileKnown);
  const [startingWeightIsOn] = useStartingWeightChoice();
  useNewestHealthWeight();

  const openWeightLog = () => {
    const state = getState();
    crashlytics.log('Weight Log was pressed');
    tealium.trackEvent('habit_tracker_card', {
      ...getEventBase(state),
      screen_name: 'journey_profile',
      progress: getProgress(state),
      unit: getWeightUnit(state),
    });
    navigate(screens.WeightLog, { isClickedByTile: true });
  };

  const handleNewEntry: NewEntryParams['handleNewEntry'] = ({ date, value, notes }) => {
    const state = getState();
    tealium.trackEvent('save_new_entry', {
      ...getEventBase(state),
      days_since_entry: getDaysSinceEntry(getWeightEntriesSortedData(state)),
      entry_date: getDateFullISOStringWithTimezone(new Date(date)),
      screen_name: 'journey_profile',
      unit: getIsImperial(state) ? 'lbs' : 'kilos',
      weight_value: Number(value),
    });
    return sendEntry(
      dispatch,
      ADD_NEW_WEIGHT_ENTRY.TRIGGER({ date, value, notes, source: 'manual' }),
    );
  };

  const handleNewEntryCancel: NewEntryParams['handleNewEntryCancel'] = ({ date, value }) => {
    const state = getState();
    tealium.trackEvent('abandon_new_entry', {
      ...getEventBase(state),
      event_name: 'abandon_new_entry',
      screen_name: screens.NewEntry,
      days_since_entry: getDaysSinceEntry(getWeightEntriesSortedData(state)),
      entry_date: timeProcessing.format(date, 'YYYY-MM-DD hh:mm:ss'),
      weight_value: value,
      unit: getWeightUnit(state),
    });
  };

  const openNewEntry = () => {
    const { detailsObject } = weightObject(getUnitsOfMeasurement(getState()));
    navigate(screens.NewWeightEntry, {
      handleNewEntry,
      handleNewEntryCancel,
      details: detailsObject,
    });
  };

  const retry = () => {
    dispatch(GET_WEIGHT_ENTRIES.TRIGGER());
    dispatch(GET_WEIGHT_GRAPH_ENTRIES.TRIGGER());
    if (!getIsWeightProfileKnown(getState())) dispatch(CREATE_WEIGHT_PROFILE());
  };

  if (!isKnown) {
    return (
      <MissingBlock
        title={t('trackers.weight.currentWeight')}
        height={TILE_HEIGHT}
        hasFailed={!isLoading}
        onRetry={retry}
      />
    );
  }
  return (
    <OutlinedTile
      onPress={openWeightLog}
      {...accessibilityProdOrQA({
        testId: testIDs.weightTracker.trackerTile.container,
        accessible: false,
      })}
    >
      <Pressable role="link" onPress={openWeightLog}>
        <WeightTileGraphsBlock />
        <WeightLost startingWeightIsOn={startingWeightIsOn} />
      </Pressable>
      <OutlinedButton onPress={withSingleTap(openNewEntry)}>
        <SmallBodyText weight="medium">{` ${t('trackers.weight.logWeight')}`}</SmallBodyText>
      </OutlinedButton>
      {isLoading && <TileCover />}
    </OutlinedTile>
  );
}
