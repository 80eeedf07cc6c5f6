import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import { useUnitsAtEachVisit } from '@/app/member/units/knownUnits';
import { Range } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { HABIT_WEIGHT_NAME } from '@/trackers/entry/vocabulary';
import { AddEntryButton } from '@/trackers/history/AddEntryButton';
import { getAppleHealthIsActive } from '@/trackers/motion/selectors';
import { PeriodBar } from '@/trackers/periods/PeriodBar';
import {
  GET_WEIGHT_ENTRIES,
  GET_WEIGHT_GOAL,
  GET_WEIGHT_GRAPH_ENTRIES,
  GET_WEIGHT_PROFILE,
  GET_WEIGHT_RANGE_ENTRIES,
  SYNC_APPLE_HEALTH_WEIGHT_ENTRIES,
  UPDATE_WEIGHT_GRAPH_RANGE,
  UPDATE_WEIGHT_GRAPH_RANGE_TO_ZERO,
} from '@/trackers/weight/actions';
import { weightPeriods } from '@/trackers/weight/chart/weightPeriods';
import { useEntryActions } from '@/trackers/weight/entry/useEntryActions';
import {
  getWeightGraphEntriesLoading,
  getWeightGraphEntriesPeriod,
  getWeightGraphEntriesRange,
} from '@/trackers/weight/graphSelectors';
import { useStartingWeightChoice } from '@/trackers/weight/progress/useStartingWeightChoice';
import {
  getAreWeightEntriesKnown,
  getDeleteEntryIsShowConfirmation,
  getIsEntryChanging,
  getWeightEntriesLoading,
  getWeightEntriesSortedData,
} from '@/trackers/weight/selectors';
import { useTooltips } from '@/ui/charts/useTooltips';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { AnimatedPopUp } from '@/ui/overlays/AnimatedPopUp';
import { Page } from '@/ui/screen/pages';
import { afterPaint } from '@/ui/touch/afterPaint';
import { useGoalMessage } from './useGoalMessage';
import { useGoalPrompt } from './useGoalPrompt';
import { WeightEntryList } from './WeightEntryList';
import { WeightGoalPopup } from './WeightGoalPopup';
import { WeightLogHeader } from './WeightLogHeader';

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Weight Log': { isClickedByTile?: boolean } | undefined;
  }
}

/** The member's weight history. */
export function WeightLog({ route }: ScreenProps<'Weight Log'>) {
  useUnitsAtEachVisit();
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { addListener } = useNavigation(true);
  const isAppleHealthActive = useSelector(getAppleHealthIsActive);
  const entryCount = useSelector(getWeightEntriesSortedData).length;
  const isEntryDeleted = useSelector(getDeleteEntryIsShowConfirmation);

  const isGraphLoading = useSelector(getWeightGraphEntriesLoading);
  const isYearShown = useSelector(getWeightGraphEntriesRange) === Range.year;
  const isPastShown = useSelector(getWeightGraphEntriesPeriod) > 0;
  const isChanging = useSelector(getIsEntryChanging);
  const isReloading = useSelector(getWeightEntriesLoading) || isChanging;
  // What My Journey or an earlier load has brought stays: the page would jump if it went meanwhile.
  const isContentShown = useSelector(getAreWeightEntriesKnown) || !isReloading;

  const [startingWeightIsOn] = useStartingWeightChoice();
  const goalPrompt = useGoalPrompt();
  const goalMessage = useGoalMessage();
  const { openNewWeightEntry, openEntryDetails } = useEntryActions(goalMessage.congratulate);
  const tooltips = useTooltips();
  const { showTooltip, clearTooltips } = tooltips;

  const load = () => {
    if (isAppleHealthActive) {
      // The sync loads everything itself, once the phone's weights are uploaded.
      dispatch(SYNC_APPLE_HEALTH_WEIGHT_ENTRIES());
      return;
    }
    dispatch(GET_WEIGHT_PROFILE.TRIGGER());
    dispatch(GET_WEIGHT_GOAL.TRIGGER());
    dispatch(GET_WEIGHT_ENTRIES.TRIGGER());
    dispatch(GET_WEIGHT_GRAPH_ENTRIES.TRIGGER());
    dispatch(GET_WEIGHT_RANGE_ENTRIES.TRIGGER());
  };

  const refresh = () => {
    goalMessage.restore();
    // It empties the chart, which a reload of the current month would leave blank for a moment.
    if (!isAppleHealthActive && (isYearShown || isPastShown)) {
      dispatch(UPDATE_WEIGHT_GRAPH_RANGE(Range.month));
    }
    load();
  };

  const onOpen = useLatestHandler(() => {
    refresh();
    if (!route.params?.isClickedByTile) return;
    tealium.trackEvent(
      'habit_tracker_view',
      withMembership({
        habit: HABIT_WEIGHT_NAME,
        screen_name: 'journey_profile',
        entry_number: entryCount,
        enabled: true,
      }),
    );
  });
  useEffect(() => onOpen(), []);
  useEffect(() => {
    // A year's averages have to go: they would pass for the month's until a load succeeds.
    const showMonth = isYearShown
      ? UPDATE_WEIGHT_GRAPH_RANGE(Range.month)
      : UPDATE_WEIGHT_GRAPH_RANGE_TO_ZERO();
    // Not once it has slid away: by then My Journey has loaded the graph anew, for the period that it finds.
    const leave = () => afterPaint(() => dispatch(showMonth));
    return addListener('beforeRemove', leave).remove;
  }, [addListener, dispatch, isYearShown]);

  useEffect(() => {
    if (!isGraphLoading) showTooltip();
  }, [isGraphLoading, showTooltip]);

  return (
    <Page>
      <AnimatedPopUp
        notification={{ isShow: isEntryDeleted, title: t('trackers.weight.entryDeletedPopUp') }}
        durationTime={2000}
        appearanceTime={500}
      />
      <WeightGoalPopup isShow={goalPrompt.wasJustClosed} />
      {isContentShown && <PeriodBar periods={weightPeriods} onPress={clearTooltips} />}
      <WeightEntryList
        header={
          <WeightLogHeader
            isChartShown={isContentShown}
            tooltips={tooltips}
            goalMessage={goalMessage}
            goalPrompt={goalPrompt}
            startingWeightIsOn={startingWeightIsOn}
          />
        }
        isRefreshing={isGraphLoading || isChanging}
        onRefresh={refresh}
        onRetry={load}
        openEntry={openEntryDetails}
      />
      <AddEntryButton
        tracker="weight"
        title={t('trackers.weight.addNewEntry')}
        onPress={openNewWeightEntry}
      />
    </Page>
  );
}
