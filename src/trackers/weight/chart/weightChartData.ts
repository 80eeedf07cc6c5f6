import { unitOf, type WeightGraphPoint } from '@/trackers/weight/api';
import { getGoalYCoordinate, valueScale } from '@/ui/charts/chartGeometry';
import type { ChartPoint } from '@/ui/charts/LineChart';

/** Space between the outermost values and the chart's edges, in the member's unit and before the axis is rounded. */
const MARGIN = 5;

export interface WeightChartData {
  lineData: ChartPoint[];
  dotData: ChartPoint[];
  /** The value axis, in the member's unit. */
  max: number;
  min: number;
  /** The goal's y coordinate in the chart; 0 if there are neither entries nor a goal. */
  yGoal: number;
  /** The band of the healthy range: its height, and the y coordinate of its upper edge. */
  hrHeight?: number;
  hrCoordY?: number;
  /** Approximate number of labels on the value axis. */
  tickCount?: number;
}

export function getDotData(points: WeightGraphPoint[], isImperial: boolean): ChartPoint[] {
  return points.map(({ entryDateandTime, weight }) => ({
    x: new Date(entryDateandTime),
    y: weight[unitOf(isImperial)],
  }));
}

export function getMaxYValue(goal: number, heaviest: number): number {
  return Math.max(goal, heaviest) + MARGIN;
}

/** A goal of 0 means that there is none. */
export function getMinYValue(lightest: number, goal: number): number {
  return (goal ? Math.min(lightest, goal) : lightest) - MARGIN;
}

/** The axis starts at 0 if `bottom` is small beside `top`, or if the margin has taken it below 0. */
const startsAtZero = (top: number, bottom: number) => top >= 3 * bottom;

function roundingStep(top: number, bottom: number): number {
  const isWide = startsAtZero(top, bottom) || top - bottom >= 100;
  if (!isWide || top < 25) return 5;
  if (top < 150) return 25;
  if (top < 500) return 50;
  return top < 1000 ? 100 : 500;
}

export function roundCeilNumber(top: number, bottom: number): number {
  const step = roundingStep(top, bottom);
  return Math.ceil(top / step) * step;
}

export function roundFloorNumber(top: number, bottom: number): number {
  if (startsAtZero(top, bottom)) return 0;
  const step = roundingStep(top, bottom);
  return Math.floor(bottom / step) * step;
}

export function getTickCount(min: number, max: number): number | undefined {
  const span = max - min;
  if (span >= 100) return 3;
  if (span >= 30) return 5;
  if (span > 15) return 4;
  return span > 5 ? 3 : undefined;
}

/**
 * Returns the values to label, in round steps from the top down. If there are too many, leaves out one at the very
 * bottom of the axis: its label would stand beside the dates.
 */
export function getTickValues(min: number, max: number, tickCount?: number): number[] {
  const [first = min, second = max] = valueScale(min, max).ticks(tickCount);
  const step = second - first;
  const count = Math.floor((max - min) / step) + 1;
  const values = Array.from({ length: count }, (_, index) => max - index * step);
  return tickCount && count > tickCount && values.at(-1) === min ? values.slice(0, -1) : values;
}

/** Returns the part of the healthy range that the chart shows. The height is 0 or less if the range lies outside. */
export function getHealthRangeParams(min: number, max: number, low: number, high: number) {
  const toY = valueScale(min, max);
  const coordY = toY(Math.min(high, max));
  return { height: toY(Math.max(low, min)) - coordY, coordY };
}

function getValueAxis(top: number, bottom: number) {
  const max = roundCeilNumber(top, bottom);
  const min = roundFloorNumber(top, bottom);
  return { max, min, tickCount: getTickCount(min, max) };
}

/** The goal widens the axis even while it is switched off. */
export function getWeightChartData(
  dotPoints: WeightGraphPoint[],
  linePoints: WeightGraphPoint[],
  goal: number,
  isImperial: boolean,
  [low, high]: readonly [number, number],
): WeightChartData {
  if (dotPoints.length === 0 || linePoints.length === 0) {
    const empty = { lineData: [], dotData: [] };
    if (goal === 0) {
      const [min, max] = isImperial ? [130, 180] : [60, 80];
      return { ...empty, max, min, yGoal: 0, tickCount: getTickCount(min, max) };
    }
    const axis = getValueAxis(goal + MARGIN, goal - MARGIN);
    return { ...empty, ...axis, yGoal: getGoalYCoordinate(goal, axis.max, axis.min) };
  }

  const lineData = getDotData(linePoints, isImperial);
  const weights = lineData.map(({ y }) => y);
  const axis = getValueAxis(
    getMaxYValue(goal, Math.max(...weights)),
    getMinYValue(Math.min(...weights), goal),
  );
  const { height, coordY } = getHealthRangeParams(axis.min, axis.max, low, high);
  return {
    ...axis,
    lineData,
    dotData: getDotData(dotPoints, isImperial),
    yGoal: getGoalYCoordinate(goal, axis.max, axis.min),
    hrHeight: height,
    hrCoordY: coordY,
  };
}
