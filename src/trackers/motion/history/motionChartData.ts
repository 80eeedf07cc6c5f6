import type { MotionGraphPoint } from '@/trackers/motion/api';
import { getGoalYCoordinate } from '@/ui/charts/chartGeometry';
import type { ChartPoint } from '@/ui/charts/LineChart';

/** How many steps the axis extends above the goal or the highest count, whichever is higher. */
const ABOVE_GOAL = 2000;
const ABOVE_STEPS = 1000;

interface MotionChartData {
  lineData: ChartPoint[];
  dotData: ChartPoint[];
  /** The top of the value axis, which begins at 0. */
  max: number;
  /** The goal's y coordinate in the chart. 0 if there are neither points nor a goal. */
  yGoal: number;
}

function getDotData(points: MotionGraphPoint[]): ChartPoint[] {
  return points.map(({ log_date, total_logged }) => ({ x: new Date(log_date), y: total_logged }));
}

function getMaxYValue(goal: number, highest: number): number {
  return goal > highest ? goal + ABOVE_GOAL : highest + ABOVE_STEPS;
}

/** The axis fits the steps within the period, not the points outside it, at the ends of the line. */
export function getMotionChartData(
  dotPoints: MotionGraphPoint[],
  linePoints: MotionGraphPoint[],
  goal: number,
): MotionChartData {
  if (dotPoints.length === 0 || linePoints.length === 0) {
    const max = goal + ABOVE_GOAL;
    return { lineData: [], dotData: [], max, yGoal: goal && getGoalYCoordinate(goal, max) };
  }
  const dotData = getDotData(dotPoints);
  const max = getMaxYValue(goal, Math.max(...dotData.map(({ y }) => y)));
  return { lineData: getDotData(linePoints), dotData, max, yGoal: getGoalYCoordinate(goal, max) };
}
