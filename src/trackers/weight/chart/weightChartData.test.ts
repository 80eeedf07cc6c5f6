import { weightEntry } from '@/trackers/weight/fakeWeights';
import { getTickValues, getWeightChartData } from './weightChartData';

const unknown = [0, 0] as const;

// The plot is 320 pixels high and begins 30 below the chart's top.
test.each([
  { pounds: [], labels: [180, 170, 160, 150, 140], min: 130, yGoal: 0 },
  { pounds: [], isImperial: false, labels: [80, 75, 70, 65], min: 60, yGoal: 0 },
  { pounds: [], goal: 150, labels: [155, 150, 145], min: 145, yGoal: 190 },
  { pounds: [], goal: 7, isImperial: false, labels: [15, 10, 5], min: 0, yGoal: 200.67 },
  { pounds: [150, 170], goal: 140, labels: [175, 165, 155, 145, 135], min: 135, yGoal: 310 },
  { pounds: [150, 170], goal: 180, labels: [185, 175, 165, 155, 145], min: 145, yGoal: 70 },
  { pounds: [260, 100], labels: [300, 200, 100], min: 50 },
  { pounds: [100, 600], labels: [700, 500, 300, 100], min: 0 },
  // 60 kg and a goal of 4.6 kg: the axis doesn't go below 0.
  { pounds: [120], goal: 4.6, isImperial: false, labels: [75, 55, 35, 15], min: 0 },
])(
  'weights of $pounds and a goal of $goal: the axis names $labels',
  ({ pounds, goal = 0, isImperial = true, labels, min, yGoal }) => {
    const points = pounds.map((weight, index) => weightEntry(`2026-03-0${index + 1}`, weight));
    const data = getWeightChartData(points, points, goal, isImperial, unknown);
    expect(data.min).toBe(min);
    expect(getTickValues(data.min, data.max, data.tickCount)).toEqual(labels);
    if (yGoal !== undefined) expect(data.yGoal).toBeCloseTo(yGoal, 2);
  },
);

// The weights below give a value axis from 145 to 175.
test.each([
  { range: [150, 160], top: 190, height: 320 / 3 },
  { range: [120, 160], top: 190, height: 160 },
  { range: [160, 190], top: 30, height: 160 },
  { range: [100, 140], height: 0 },
  { range: [180, 200], height: 0 },
  { range: unknown, height: 0 },
] as const)('of a healthy range of $range the chart shows its own part', ({ range, ...shown }) => {
  const points = [weightEntry('2026-03-01', 150), weightEntry('2026-03-08', 170)];
  const { hrCoordY = 0, hrHeight = 0 } = getWeightChartData(points, points, 0, true, range);
  expect(Math.max(hrHeight, 0)).toBeCloseTo(shown.height);
  if ('top' in shown) expect(hrCoordY).toBeCloseTo(Number(shown.top));
});
