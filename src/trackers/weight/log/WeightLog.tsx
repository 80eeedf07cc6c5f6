import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import { useUnitsAtEachVisit } from '@/app/member/units/knownUnits';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { HABIT_WEIGHT_NAME } from '@/trackers/entry/vocabulary';
import { AddEntryButton } from '@/trackers/history/AddEntryButton';
import { PeriodBar } from '@/trackers/periods/PeriodBar';
import { weightPeriods } from '@/trackers/weight/chart/weightPeriods';
import { useEntryActions } from '@/trackers/weight/entry/useEntryActions';
import { getWeightGraphEntriesLoading } from '@/trackers/weight/graphSelectors';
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
import { AnimatedPopUp } from '@/ui/overlays/AnimatedPopUp';
import { Page } from '@/ui/screen/pages';
import { useGoalMessage } from './useGoalMessage';
import { useGoalPrompt } from './useGoalPrompt';
import { useLogLoads } from './useLogLoads';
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
  const entryCount = useSelector(getWeightEntriesSortedData).length;
  const isEntryDeleted = useSelector(getDeleteEntryIsShowConfirmation);

  const isGraphLoading = useSelector(getWeightGraphEntriesLoading);
  const isChanging = useSelector(getIsEntryChanging);
  const isReloading = useSelector(getWeightEntriesLoading) || isChanging;
  // Keep what My Journey or an earlier load has fetched: hiding it during a reload would cause a layout shift.
  const isContentShown = useSelector(getAreWeightEntriesKnown) || !isReloading;

  const [startingWeightIsOn] = useStartingWeightChoice();
  const goalPrompt = useGoalPrompt();
  const goalMessage = useGoalMessage();
  const { openNewWeightEntry, openEntryDetails } = useEntryActions(goalMessage.congratulate);
  const tooltips = useTooltips();
  const { showTooltip, clearTooltips } = tooltips;

  const { load, loadCurrentMonth } = useLogLoads();
  const refresh = () => {
    goalMessage.restore();
    loadCurrentMonth();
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
