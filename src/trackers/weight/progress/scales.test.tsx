import { renderHook } from '@testing-library/react';
import { ana } from '@/app/member/pretendMember';
import { FETCH_CURRENT_USER } from '@/app/member/profile/actions';
import {
  GET_WEIGHT_ENTRIES,
  GET_WEIGHT_GRAPH_ENTRIES,
  GET_WEIGHT_PROFILE,
} from '@/trackers/weight/actions';
import type { WeightEntry } from '@/trackers/weight/api';
import { pretendWeights, weightEntry } from '@/trackers/weight/pretendWeights';
import type { WeightProfile } from '@/trackers/weight/profileAPI';
import { inApp } from '@/ui/draw';
import { colors } from '@/ui/theme/colors';
import { useCurrentBMIValue } from './bodyMassIndex';
import { useCurrentWeightGraphData } from './currentWeightScale';
import { getFatPercentageGraphData, getFatPercentageValues } from './fatPercentageScale';
import { getBMIGraphData } from './healthyRangeScale';

// Three bands of 120 or four of 90.
jest.mock('@/ui/theme/screenMetrics', () => ({ screenWidth: 392 }));

afterEach(() => jest.useRealTimers());

const { calypso, teal2, darkOrange, redViolet, charcoal, vdoGreen } = colors;

test.each([
  { bmi: undefined, text: '--', status: undefined, color: undefined, pointer: -6 },
  { bmi: 9.25, text: 9.25, status: 'low', color: calypso, pointer: 54 },
  { bmi: 18.5, text: 18.5, status: 'normal', color: teal2, pointer: 114 },
  { bmi: 21.7, text: 21.7, status: 'normal', color: teal2, pointer: 174 },
  { bmi: 24.9, text: 24.9, status: 'normal', color: teal2, pointer: 234 },
  { bmi: 34.15, text: 34.15, status: 'high', color: darkOrange, pointer: 294 },
  { bmi: 60, text: 60, status: 'high', color: darkOrange, pointer: 345 },
])('a body-mass index of $bmi is $status', ({ bmi, text, status, color, pointer }) => {
  const data = getBMIGraphData(bmi);
  expect(data).toMatchObject({
    transformedBMIValue: text,
    currentBMIStatus: status,
    currentBMIValueColor: color,
    BMILabels: ['< 18.5', '18.5 - 24.9', '> 24.9'],
  });
  expect(data.BMIPointerLocation).toBeCloseTo(pointer);
});

const man30 = { gender: 'MALE', birthDate: '1996-01-01' };
const man45 = { gender: 'MALE', birthDate: '1981-01-01' };
const woman70 = { gender: 'FEMALE', birthDate: '1956-01-01' };

test.each([
  { who: man30, fat: 4, statuses: ['low'], color: calypso, pointer: 39 },
  { who: man30, fat: 8, statuses: ['low'], color: calypso, pointer: 84 },
  { who: man30, fat: 14, statuses: ['normal'], color: teal2, pointer: 129 },
  { who: man30, fat: 22.5, statuses: ['high'], color: darkOrange, pointer: 219 },
  { who: man30, fat: 26, statuses: ['high '], color: redViolet, pointer: 275.25 },
  { who: man30, fat: 30, statuses: ['high '], color: redViolet, pointer: 345 },
  { who: man45, fat: 21, statuses: ['normal', 'high'], color: teal2, pointer: 174 },
  { who: man45, fat: 26, statuses: ['high', 'high '], color: darkOrange, pointer: 264 },
  { who: woman70, fat: 30, statuses: ['normal'], color: teal2, pointer: 129 },
])('$fat % fat of $who is $statuses', ({ who, fat, statuses, color, pointer }) => {
  jest.useFakeTimers({ now: new Date('2026-06-01') });
  const { store } = pretendWeights();
  store.dispatch(FETCH_CURRENT_USER.COMPLETED({ ...ana, ...who }));
  const data = getFatPercentageGraphData(fat, getFatPercentageValues(store.getState()));
  expect(data).toMatchObject({
    currentFatPercentageStatus: statuses,
    currentFatPercentageValueColor: color,
    transformedFatPercentageValue: `${fat}%`,
  });
  expect(data.FatPercentagePointerLocation).toBeCloseTo(pointer);
});

test('body fat without a value, or of a member who tells no sex, is not judged', () => {
  const { store } = pretendWeights();
  const someone = { ...ana, gender: 'PREFERNOTTOSAY', birthDate: '1990-01-01' };
  store.dispatch(FETCH_CURRENT_USER.COMPLETED(someone));
  expect(getFatPercentageGraphData(23.5, getFatPercentageValues(store.getState()))).toMatchObject({
    transformedFatPercentageValue: '23.5%',
    FatPercentageLabels: undefined,
    FatPercentagePointerLocation: undefined,
    currentFatPercentageStatus: undefined,
  });
  expect(getFatPercentageGraphData(undefined, [8, 8, 20, 20, 25, 25])).toMatchObject({
    transformedFatPercentageValue: '-- %',
    FatPercentageLabels: ['< 8%', '8 - 20%', '20 - 25%', '> 25%'],
    FatPercentagePointerLocation: undefined,
  });
});

interface Member {
  isImperial: boolean;
  entries?: WeightEntry[];
  height?: Partial<WeightProfile>;
  healthyRange?: number[];
}

function read<Value>(useValue: () => Value, member: Member): Value {
  const { isImperial, entries = [], height = {}, healthyRange = [] } = member;
  const { store } = pretendWeights({ isImperial });
  const profile = { ...store.getState().weightLog.weightProfile.data, ...height };
  store.dispatch(GET_WEIGHT_PROFILE.COMPLETED({ data: profile }));
  store.dispatch(GET_WEIGHT_ENTRIES.COMPLETED({ data: entries }));
  const data = { healthy_weight_range: healthyRange, weight_goal: 0, weight_logs: [] };
  store.dispatch(GET_WEIGHT_GRAPH_ENTRIES.COMPLETED({ data }));
  return renderHook(useValue, { wrapper: inApp(store) }).result.current;
}

const measured = weightEntry('2025-03-14', 180, { bmi: 22.4 });
const older = weightEntry('2025-03-01', 300);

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
  // 20.35, and 17.5 for 44.8 kilograms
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
    // The same band, not the same numbers.
    labels: ['< 72.6', '72.6 - 86.2 kg', '> 86.2'],
  },
])('the current weight shows as $value', ({ value, color, labels, ...member }) => {
  expect(read(useCurrentWeightGraphData, member)).toMatchObject({
    transformedCurrentWeightValue: value,
    currentWeightColor: color,
    currentWeightLabels: labels,
  });
});
