import { memo, useMemo } from 'react';
import styled from 'styled-components/native';
import type { Range } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { getAxisText, getPeriodText } from '@/trackers/periods/periodTexts';
import type { WeightGraphPoint } from '@/trackers/weight/api';
import { LineChart } from '@/ui/charts/LineChart';
import type { ChartMutation } from '@/ui/charts/useTooltips';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { FlyOut, getAverageText } from './FlyOut';
import { getTickValues, getWeightChartData } from './weightChartData';

const Container = styled.View`
  background-color: ${colors.white};
`;

const lineStyle = { stroke: colors.genoa, strokeWidth: 6 };
const activeScatterStyle = { fill: colors.genoa, stroke: colors.white, strokeWidth: 2 };
const notActiveScatterStyle = { ...activeScatterStyle, fill: colors.skyBlue };

interface WeightChartProps {
  range: Range;
  /** In the member's unit, like all weights here; 0 is no goal. */
  goal: number;
  weightGoalIsActive: boolean;
  /** The dates of the time axis. The ones at its two edges get no label. */
  dates: Date[];
  /** Oldest first. Includes the points outside the period, which have no dot. */
  weightEntriesLineData: WeightGraphPoint[];
  weightEntriesDotData: WeightGraphPoint[];
  /** Both 0 when unknown. */
  healthyRange: [number, number];
  isImperial: boolean;
  /** "lbs" or "kg" */
  weightUnit: string;
  externalMutations?: ChartMutation;
  clearTooltips: () => void;
}

/** The member's weight in a month, week by week, or in a year. */
export const WeightChart = memo(function WeightChart({
  range,
  goal,
  weightGoalIsActive,
  dates,
  weightEntriesLineData,
  weightEntriesDotData,
  healthyRange,
  isImperial,
  weightUnit,
  externalMutations,
  clearTooltips,
}: WeightChartProps) {
  const { t } = i18nService.useTranslation();
  const data = useMemo(
    () =>
      getWeightChartData(
        weightEntriesDotData,
        weightEntriesLineData,
        goal,
        isImperial,
        healthyRange,
      ),
    [weightEntriesDotData, weightEntriesLineData, goal, isImperial, healthyRange],
  );
  const { lineData, dotData, min, max, yGoal, hrHeight = 0, hrCoordY = 0, tickCount } = data;
  const isGoalShown = weightGoalIsActive && goal !== 0;

  const title = t('trackers.weight.weight');
  const goalText = `${t('trackers.weight.goalWeight')}: ${goal} ${weightUnit}`;

  return (
    <Container {...accessibilityProdOrQA({ testId: testIDs.weightGoal.weightLogChart })}>
      <LineChart
        lineData={lineData}
        dotData={dotData}
        min={min}
        max={max}
        dates={dates}
        formatDate={(date) => getAxisText(date, range)}
        values={getTickValues(min, max, tickCount)}
        formatValue={(value) => `${value} ${weightUnit}`}
        lineStyle={lineStyle}
        activeScatterStyle={activeScatterStyle}
        notActiveScatterStyle={notActiveScatterStyle}
        band={
          hrHeight > 0
            ? {
                y: hrCoordY,
                height: hrHeight,
                label: t('trackers.weight.healthyRangeCapitalized'),
              }
            : undefined
        }
        yGoal={isGoalShown ? yGoal : undefined}
        legend={[
          { text: t('trackers.weight.goal_uppercase'), color: 'blueDenim', width: 42 },
          { text: t('trackers.weight.weight_uppercase'), color: 'genoa', width: 56 },
        ]}
        renderFlyout={(place, datum) => (
          <FlyOut {...place} datum={datum} range={range} units={weightUnit} />
        )}
        externalMutations={externalMutations}
        clearTooltips={clearTooltips}
        title={isGoalShown ? `${title}, ${goalText}` : title}
        describeDot={(datum) =>
          `${getPeriodText(datum.x, range)}: ${getAverageText(datum, weightUnit)}`
        }
      />
    </Container>
  );
});
