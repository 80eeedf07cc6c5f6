/*
 * Checks the hooks for the body mass index and for the current weight's scale against a store
 * filled per row. Each row describes a member, `read` puts that member into a fake store and runs
 * the hook once, and the test compares the result. Fields left out of a row stand for data that
 * the member lacks.
 */
import { renderHook } from '@testing-library/react';
import {
  GET_WEIGHT_ENTRIES,
  GET_WEIGHT_GRAPH_ENTRIES,
  GET_WEIGHT_PROFILE,
} from '@/trackers/weight/actions';
import type { WeightEntry } from '@/trackers/weight/api';
import { fakeWeights, weightEntry } from '@/trackers/weight/fakeWeights';
import type { WeightProfile } from '@/trackers/weight/profileAPI';
import { inApp } from '@/ui/renderWithProviders';
import { colors } from '@/ui/theme/colors';
import { useCurrentBMIValue } from './bodyMassIndex';
import { useCurrentWeightGraphData } from './currentWeightScale';

const { darkOrange, charcoal, vdoGreen } = colors;

interface Member {
  isImperial: boolean;
  entries?: WeightEntry[];
  height?: Partial<WeightProfile>;
  healthyRange?: number[];
}

/**
 * Fills the store before it renders the hook, so the first result already reflects the member.
 */
function read<Value>(useValue: () => Value, member: Member): Value {
  const { isImperial, entries = [], height = {}, healthyRange = [] } = member;
  const { store } = fakeWeights({ isImperial });
  // The given height replaces that of the fake profile, whose other fields stay as they are.
  const profile = { ...store.getState().weightLog.weightProfile.data, ...height };
  store.dispatch(GET_WEIGHT_PROFILE.COMPLETED({ data: profile }));
  store.dispatch(GET_WEIGHT_ENTRIES.COMPLETED({ data: entries }));
  // An empty range makes the scale fall back to its default.
  const data = { healthy_weight_range: healthyRange, weight_goal: 0, weight_logs: [] };
  store.dispatch(GET_WEIGHT_GRAPH_ENTRIES.COMPLETED({ data }));
  return renderHook(useValue, { wrapper: inApp(store) }).result.current;
}

/**
 * This BMI differs from the 25.8 that 180 lbs at 70 inches would give, so a result of 22.4 proves
 * that the entry's own BMI wins over a calculated one.
 */
const measured = weightEntry('2025-03-14', 180, { bmi: 22.4 });
/**
 * Heavy enough to change the result if it were taken for the newest entry. It comes first in some
 * rows and last in another, so the hooks can't rely on the order in which entries arrive.
 */
const older = weightEntry('2025-03-01', 300);

// The second row calculates 7030 * 180 / 70², about 258.2, which is rounded to 258 and divided by
// 10. The metric row has 80 kilograms at 180 centimetres: 24.7, rounded to 25. The last two rows
// lack a height or an entry and give 0.
test.each<Member & { bmi: number }>([
  { isImperial: true, entries: [older, measured], height: { height_imperial: 70 }, bmi: 22.4 },
  {
    isImperial: true,
    entries: [weightEntry('2025-03-14', 180), older],
    height: { height_imperial: 70 },
    bmi: 25.8,
  },
  {
    isImperial: false,
    entries: [weightEntry('2025-03-14', 160)],
    height: { height_metric: 180 },
    bmi: 25,
  },
  // Exact halves, which are rounded up: 20.35, and 17.5 for 44.8 kilograms.
  {
    isImperial: true,
    entries: [weightEntry('2025-03-14', 167.2)],
    height: { height_imperial: 76 },
    bmi: 20.4,
  },
  {
    isImperial: false,
    entries: [weightEntry('2025-03-14', 89.6)],
    height: { height_metric: 160 },
    bmi: 18,
  },
  { isImperial: true, entries: [weightEntry('2025-03-14', 180)], bmi: 0 },
  { isImperial: true, bmi: 0 },
])('the member’s index is $bmi', ({ bmi, ...member }) => {
  expect(read(useCurrentBMIValue, member)).toBe(bmi);
});

// The rows cover a weight above a range that was sent, no weight at all, and a weight within the
// default range: 80 lies between 72.6 and 86.2.
test.each<Member & { value: string; color: string; labels: string[] }>([
  {
    isImperial: true,
    entries: [older, measured],
    healthyRange: [120, 160],
    value: '180 lbs',
    color: darkOrange,
    labels: ['< 120', '120 - 160 lbs', '> 160'],
  },
  {
    isImperial: true,
    value: '-- lbs',
    color: charcoal,
    labels: ['< 160', '160 - 190 lbs', '> 190'],
  },
  {
    isImperial: false,
    entries: [weightEntry('2025-03-14', 160)],
    value: '80 kg',
    color: vdoGreen,
    // The default range of 160 to 190 pounds, in kilograms.
    labels: ['< 72.6', '72.6 - 86.2 kg', '> 86.2'],
  },
])('the current weight shows as $value', ({ value, color, labels, ...member }) => {
  expect(read(useCurrentWeightGraphData, member)).toMatchObject({
    transformedCurrentWeightValue: value,
    currentWeightColor: color,
    currentWeightLabels: labels,
  });
});
