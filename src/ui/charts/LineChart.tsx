import { scaleUtc } from 'd3-scale';
import { area, curveMonotoneX } from 'd3-shape';
import { type ReactNode, useEffect, useId, useMemo, useRef, useState } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet } from 'react-native';
import Svg, { Circle, ClipPath, Defs, G, Line, Path, Rect } from 'react-native-svg';
import { colors } from '@/ui/theme/colors';
import { useScreenWidth } from '@/ui/theme/screenMetrics';
import { type AxisLabel, DateAxis, ValueAxis } from './ChartAxes';
import type { FlyoutPlace } from './ChartFlyout';
import { ChartLegend, type LegendEntry } from './ChartLegend';
import { ChartText } from './ChartText';
import { CHART_HEIGHT, plot, valueScale } from './chartGeometry';
import type { ChartMutation } from './useTooltips';

export interface ChartPoint {
  x: Date;
  y: number;
}

interface Stroke {
  stroke: string;
  strokeWidth: number;
}

const DOT_RADIUS = 6;
/** How far from a dot a touch still selects it. */
const REACH = 24;
const BAND_LABEL_HALF = 35;
const LEGEND_TOP = { belowPlot: plot.bottom + 15, belowDates: plot.bottom + 24 };

interface LineChartProps {
  /** Oldest first. The line may extend beyond the dots, to the edges. */
  lineData: ChartPoint[];
  dotData: ChartPoint[];
  min: number;
  max: number;
  /** Includes the days at both edges, which get no label. */
  dates: Date[];
  formatDate: (date: Date) => string;
  /** Shows the dates along the top of the chart, not under the plot. */
  areDatesAbove?: boolean;
  values: number[];
  formatValue: (value: number) => string;
  /** Font size of the dates and values on the axes. */
  labelSize?: number;
  lineStyle: Stroke;
  /** Shades what lies under the line. */
  areaStyle?: { fill: string; fillOpacity: number };
  activeScatterStyle: Stroke & { fill: string };
  /** Style of the dot whose flyout is open. */
  notActiveScatterStyle: Stroke & { fill: string };
  /** Behind the line, in the chart's pixels. */
  band?: { y: number; height: number; label: string };
  yGoal?: number;
  legend: LegendEntry[];
  renderFlyout: (place: FlyoutPlace, datum: ChartPoint) => ReactNode;
  externalMutations?: ChartMutation;
  /** Called on a press that hits no dot. */
  clearTooltips: () => void;
  /** For screen readers: `title` says what the chart shows, and `describeDot` describes a dot. */
  title: string;
  describeDot: (datum: ChartPoint) => string;
}

export function LineChart({
  lineData,
  dotData,
  min,
  max,
  dates,
  formatDate,
  areDatesAbove = false,
  values,
  formatValue,
  labelSize = 10,
  lineStyle,
  areaStyle,
  activeScatterStyle,
  notActiveScatterStyle,
  band,
  yGoal,
  legend,
  renderFlyout,
  externalMutations,
  clearTooltips,
  title,
  describeDot,
}: LineChartProps) {
  const screenWidth = useScreenWidth();
  const right = screenWidth - plot.fromRight;
  const { toX, toY, linePath, areaPath, dots } = useMemo(
    () => layOut({ lineData, dotData, min, max, dates, right }),
    [lineData, dotData, min, max, dates, right],
  );
  // If the dots are so many that they would hide the line, they aren't rendered. A press still opens their flyouts.
  const hasRoom = dots.length * 2 * DOT_RADIUS < right - plot.left;
  /** The date of the dot whose flyout is open. The flyout stays open on a re-render, such as for another goal. */
  const [openDate, setOpenDate] = useState<Date>();
  const clipId = useId();
  const touched = useRef<Dot>(undefined);
  const shown = dots.find(({ datum }) => datum.x.getTime() === openDate?.getTime());

  useEffect(() => {
    if (!externalMutations) return;
    setOpenDate(externalMutations.shown === 'newest' ? dots.at(-1)?.datum.x : undefined);
    externalMutations.removeMutation();
  }, [externalMutations, dots]);

  const pressIn = ({ nativeEvent }: GestureResponderEvent) => {
    touched.current = nearestDot(dots, nativeEvent.locationX, nativeEvent.locationY);
    if (touched.current) setOpenDate(undefined);
  };
  const pressOut = () => {
    if (touched.current) setOpenDate(touched.current.datum.x);
  };
  const press = () => {
    if (!touched.current) clearTooltips();
  };

  const dateLabels = dates
    .slice(1, -1)
    .map((date): AxisLabel => ({ text: formatDate(date), position: toX(date) }));
  const valueLabels = values
    .filter((value) => value > 0)
    .map((value): AxisLabel => ({ text: formatValue(value), position: toY(value) }));

  // With too many dots to render, describe only the first and the last: nobody wants to listen to thousands.
  const told = hasRoom ? dotData : [...dotData.slice(0, 1), ...dotData.slice(-1)];

  return (
    <Pressable
      role="img"
      accessibilityLabel={[title, ...told.map(describeDot)].join(', ')}
      tabIndex={-1}
      onPressIn={pressIn}
      onPressOut={pressOut}
      onPress={press}
      style={[styles.canvas, { width: screenWidth }]}
    >
      <Svg width={screenWidth} height={CHART_HEIGHT} style={styles.drawing}>
        {band && (
          <>
            <Rect
              x={plot.left}
              y={band.y}
              width={right - plot.left}
              height={band.height}
              fill={colors.powderGreen}
            />
            <ChartText
              transform={`translate(${right + 5} ${bandLabelY(band)}) rotate(90)`}
              textAnchor="middle"
              color="teal2"
            >
              {band.label}
            </ChartText>
          </>
        )}
        <DateAxis labels={dateLabels} fontSize={labelSize} isAbove={areDatesAbove} />
        <ValueAxis labels={valueLabels} fontSize={labelSize} />
        {/* Clip the line: its ends can lie outside the value scale, and would run through the labels. */}
        <Defs>
          <ClipPath id={clipId}>
            <Rect
              y={plot.top - DOT_RADIUS}
              width={screenWidth}
              height={plot.bottom - plot.top + 2 * DOT_RADIUS}
            />
          </ClipPath>
        </Defs>
        <G clipPath={`url(#${clipId})`}>
          {areaStyle && <Path d={areaPath} {...areaStyle} />}
          <Path d={linePath} fill="none" {...lineStyle} />
        </G>
        {yGoal !== undefined && (
          <Line
            x1={plot.left}
            x2={right}
            y1={yGoal}
            y2={yGoal}
            stroke={colors.blueDenim}
            strokeWidth={3}
          />
        )}
        {hasRoom &&
          dots.map(({ x, y }) => (
            <Circle key={x} cx={x} cy={y} r={DOT_RADIUS} {...activeScatterStyle} />
          ))}
        <ChartLegend
          entries={legend}
          top={areDatesAbove ? LEGEND_TOP.belowPlot : LEGEND_TOP.belowDates}
        />
        {shown && renderFlyout(shown, shown.datum)}
        {shown && <Circle cx={shown.x} cy={shown.y} r={DOT_RADIUS} {...notActiveScatterStyle} />}
      </Svg>
    </Pressable>
  );
}

interface Dot extends FlyoutPlace {
  datum: ChartPoint;
}

type Drawn = Pick<LineChartProps, 'lineData' | 'dotData' | 'min' | 'max' | 'dates'> & {
  /** Where the plot ends. */
  right: number;
};

function layOut({ lineData, dotData, min, max, dates, right }: Drawn) {
  // The line may begin before the first of `dates`, or end after the last.
  const days = [...dates, ...lineData.map(({ x }) => x)].map(Number);
  const toX = scaleUtc([Math.min(...days), Math.max(...days)], [plot.left, right]);
  const toY = valueScale(min, max);
  const drawArea = area<ChartPoint>(
    ({ x }) => toX(x),
    plot.bottom,
    ({ y }) => toY(y),
  ).curve(curveMonotoneX);
  const dots = dotData.map((datum): Dot => ({ x: toX(datum.x), y: toY(datum.y), datum }));
  return {
    toX,
    toY,
    linePath: drawArea.lineY1()(lineData) ?? '',
    areaPath: drawArea(lineData) ?? '',
    dots,
  };
}

/** Centres the label on the band, but keeps the whole text between the plot's top and bottom. */
function bandLabelY({ y, height }: { y: number; height: number }): number {
  const middle = y + height / 2;
  return Math.min(Math.max(middle, plot.top + BAND_LABEL_HALF), plot.bottom - BAND_LABEL_HALF);
}

function nearestDot(dots: Dot[], x: number, y: number): Dot | undefined {
  let nearest: Dot | undefined;
  let distance = REACH;
  for (const dot of dots) {
    const away = Math.hypot(dot.x - x, dot.y - y);
    if (away < distance) {
      nearest = dot;
      distance = away;
    }
  }
  return nearest;
}

const styles = StyleSheet.create({
  canvas: { height: CHART_HEIGHT, cursor: 'auto' },
  // `locationX` and `locationY` are relative to the view that is touched: that has to be the `Pressable`.
  drawing: { pointerEvents: 'none' },
});
