import { scaleLinear } from 'd3-scale';

/** Charts are as wide as the screen. */
export const CHART_HEIGHT = 400;

/** Where the values are drawn. Its margins hold the labels of both axes and the legend. */
export const plot = { left: 20, fromRight: 70, top: 30, bottom: 350 } as const;

/** Returns the scale that converts a value to its y coordinate in the chart. */
export function valueScale(min: number, max: number) {
  return scaleLinear([min, max], [plot.bottom, plot.top]);
}

export function getGoalYCoordinate(goal: number, max: number, min = 0): number {
  return valueScale(min, max)(goal);
}
