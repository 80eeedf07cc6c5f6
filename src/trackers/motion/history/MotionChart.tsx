/*
 * Turns the motion points and the goal into the props of a line chart. The chart data is computed
 * from the dots, the line and the goal, and its maximum sets both the scale and the labelled
 * values. The range only affects texts: the axis dates, the flyout and the description of a dot.
 * Dates and tooltip props pass through untouched.
 */
import { memo, useMemo } from 'react';
import type { Range } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { Language } from '@/core/i18n/Language';
import type { MotionGraphPoint } from '@/trackers/motion/api';
import { getAxisText, getPeriodText } from '@/trackers/periods/periodTexts';
import { valueScale } from '@/ui/charts/chartGeometry';
import { LineChart } from '@/ui/charts/LineChart';
import type { ChartMutation } from '@/ui/charts/useTooltips';
import { formatNumber } from '@/ui/format/numbers';
import { colors } from '@/ui/theme/colors';
import { FlyOut, getStepsText } from './FlyOut';
import { getMotionChartData } from './motionChartData';

const TICK_COUNT = 5;

/**
 * The styles are built once, outside the component, so they keep their identity from render to
 * render.
 */
const lineStyle = { stroke: colors.darkOrange, strokeWidth: 6 };
const areaStyle = { fill: colors.takao, fillOpacity: 0.2 };
const activeScatterStyle = { fill: colors.darkOrange, stroke: colors.white, strokeWidth: 2 };
/**
 * Differs from the active dot in its fill alone; the outline is shared.
 */
const notActiveScatterStyle = { ...activeScatterStyle, fill: colors.skyBlue };

interface MotionChartProps {
  range: Range;
  /** Steps a day. 0 if there is no goal. */
  goal: number;
  /** The days on the time axis, and those just outside it, to which the line is continued. */
  dates: Date[];
  /** Oldest first. Includes the points just outside the period, which have no dot. */
  motionEntriesLineData: MotionGraphPoint[];
  motionEntriesDotData: MotionGraphPoint[];
  externalMutations?: ChartMutation;
  clearTooltips: () => void;
}

/** The member's steps: a week day by day, a month week by week, or a year. */
export const MotionChart = memo(function MotionChart({
  range,
  goal,
  motionEntriesLineData,
  motionEntriesDotData,
  ...rest
}: MotionChartProps) {
  const { t } = i18nService.useTranslation();
  // Recomputed only if a list or the goal changes, so a new range or tooltip state alone reuses
  // the result. The dots come first in the call, then the line; both have the same type, so
  // swapping them would go unnoticed by the type checker.
  const { lineData, dotData, max, yGoal } = useMemo(
    () => getMotionChartData(motionEntriesDotData, motionEntriesLineData, goal),
    [motionEntriesDotData, motionEntriesLineData, goal],
  );
  const title = t('trackers.motion.steps');
  const goalText = `${t('trackers.motion.stepGoal')}: ${formatNumber(goal)}`;
  // The legend's width is fixed per language, so a longer translation of the goal's label needs a
  // new number here.
  const goalWidth = i18nService.getCurrentLanguage() === Language.EN ? 42 : 68;

  // A goal of 0 counts as no goal: `yGoal` becomes undefined, and the title is left without the
  // goal's text.
  return (
    <LineChart
      {...rest}
      lineData={lineData}
      dotData={dotData}
      min={0}
      max={max}
      formatDate={(date) => getAxisText(date, range)}
      areDatesAbove
      values={valueScale(0, max).ticks(TICK_COUNT)}
      formatValue={formatNumber}
      labelSize={12}
      lineStyle={lineStyle}
      areaStyle={areaStyle}
      activeScatterStyle={activeScatterStyle}
      notActiveScatterStyle={notActiveScatterStyle}
      yGoal={yGoal || undefined}
      legend={[
        { text: t('trackers.motion.goal_uppercase'), color: 'blueDenim', width: goalWidth },
        { text: t('trackers.motion.steps_uppercase'), color: 'darkOrange', width: 46 },
      ]}
      renderFlyout={(place, datum) => <FlyOut {...place} datum={datum} range={range} />}
      title={goal ? `${title}, ${goalText}` : title}
      describeDot={(datum) => `${getPeriodText(datum.x, range)}: ${getStepsText(datum, range)}`}
    />
  );
});
