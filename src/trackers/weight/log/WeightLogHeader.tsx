import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { useTrackerMeasurements } from '@/app/member/units/hooks';
import { getIsImperial } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { SyncWithHealthAppsCTA } from '@/trackers/health/SyncWithHealthAppsCTA';
import { WeightChart } from '@/trackers/weight/chart/WeightChart';
import { weightPeriods } from '@/trackers/weight/chart/weightPeriods';
import {
  getWeightGraphEntriesDotData,
  getWeightGraphEntriesFilteredData,
  getWeightGraphEntriesLineDates,
  getWeightGraphEntriesRange,
  getWeightGraphHealthyRange,
} from '@/trackers/weight/graphSelectors';
import {
  getWeightGoal,
  getWeightGoalIsActive,
  getWeightRangeEntriesSortedData,
} from '@/trackers/weight/selectors';
import type { useTooltips } from '@/ui/charts/useTooltips';
import { TextH3 } from '@/ui/text/textVariants';
import { NetWeightLost } from './NetWeightLost';
import { SetGoalPrompt } from './SetGoalPrompt';
import { SuccessMessage } from './SuccessMessage';
import type { useGoalMessage } from './useGoalMessage';
import type { useGoalPrompt } from './useGoalPrompt';

const WeightEntriesText = styled(TextH3).attrs({ color: 'black', role: 'heading' })`
  margin: 24px 24px 0;
`;

interface WeightLogHeaderProps {
  isChartShown: boolean;
  tooltips: ReturnType<typeof useTooltips>;
  goalMessage: ReturnType<typeof useGoalMessage>;
  goalPrompt: ReturnType<typeof useGoalPrompt>;
  startingWeightIsOn: boolean;
}

/** What the weight log shows above its entries. */
export function WeightLogHeader({
  isChartShown,
  tooltips,
  goalMessage,
  goalPrompt,
  startingWeightIsOn,
}: WeightLogHeaderProps) {
  const { t } = i18nService.useTranslation();
  const { weightUnit } = useTrackerMeasurements();
  const goal = useSelector(getWeightGoal);
  const isGoalOn = useSelector(getWeightGoalIsActive) === true;
  const areRowsComing = useSelector(weightPeriods.selectors.getAreRowsComing);
  const hasEntries = useSelector(getWeightRangeEntriesSortedData).length > 0;
  const chart = {
    range: useSelector(getWeightGraphEntriesRange),
    dates: useSelector(getWeightGraphEntriesLineDates),
    weightEntriesDotData: useSelector(getWeightGraphEntriesDotData),
    weightEntriesLineData: useSelector(getWeightGraphEntriesFilteredData),
    healthyRange: useSelector(getWeightGraphHealthyRange),
    isImperial: useSelector(getIsImperial),
  };
  const hasListFailed = useSelector(weightPeriods.selectors.getHasListFailed);

  // After a failed load, an empty chart and "0 lbs" would pass for real data, and push the error message out of sight.
  if (hasListFailed && !hasEntries && chart.weightEntriesDotData.length === 0) return null;
  return (
    <>
      {isChartShown && (
        <WeightChart
          {...chart}
          goal={goal}
          weightGoalIsActive={isGoalOn}
          weightUnit={weightUnit}
          externalMutations={tooltips.externalMutations}
          clearTooltips={tooltips.clearTooltips}
        />
      )}
      {!areRowsComing && (
        <>
          {goalMessage.isShown && <SuccessMessage onDismiss={goalMessage.dismiss} />}
          {goalPrompt.isShown && (
            <SetGoalPrompt onPress={goalPrompt.accept} onClose={goalPrompt.close} />
          )}
          <SyncWithHealthAppsCTA />
          <NetWeightLost startingWeightIsOn={startingWeightIsOn} />
        </>
      )}
      {hasEntries && <WeightEntriesText>{t('trackers.weight.weightEntries')}</WeightEntriesText>}
    </>
  );
}
