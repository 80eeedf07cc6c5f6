import { getMotionChartData } from './motionChartData';

const point = (total_logged: number) => ({ id: 1, log_date: '2026-03-09', total_logged });

test.each([
  { steps: [], goal: 0, max: 2000, yGoal: 0 },
  { steps: [], goal: 4000, max: 6000, yGoal: 136.7 },
  { steps: [8000, 100], goal: 10_000, max: 12_000, yGoal: 83.3 },
  { steps: [100, 10_000], goal: 10_000, max: 11_000, yGoal: 59.1 },
  { steps: [500], goal: 0, max: 1500, yGoal: 350 },
])('$steps steps and a goal of $goal: the axis ends at $max', ({ steps, goal, max, yGoal }) => {
  const dots = steps.map(point);
  // The point before the period doesn't affect the axis, however high it is.
  const data = getMotionChartData(dots, [point(50_000), ...dots], goal);
  expect(data).toMatchObject({ max, yGoal: expect.closeTo(yGoal, 1) });
});
