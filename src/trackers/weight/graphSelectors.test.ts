import { Range } from '@/core/dates/timeProcessing';
import { fakeClock } from '@/ui/fakeClock';
import {
  GET_WEIGHT_ENTRIES,
  GET_WEIGHT_GOAL,
  GET_WEIGHT_GRAPH_ENTRIES,
  GET_WEIGHT_RANGE_ENTRIES,
  UPDATE_WEIGHT_GRAPH_PERIOD,
  UPDATE_WEIGHT_GRAPH_RANGE,
} from './actions';
import { fakeWeights, weightEntry } from './fakeWeights';
import * as graph from './graphSelectors';
import { getWeightEntriesSortedData, getWeightRangeEntriesSortedData } from './selectors';

const { week, month, year } = Range;

fakeClock('2023-05-17T12:00:00Z');

const days = (dates: readonly Date[]) =>
  dates.map((date) => date.toISOString().slice(0, 10)).join(' ');

interface Shown {
  range: Range;
  period?: number;
  isImperial?: boolean;
  /** Day and pounds. */
  points?: [string, number][];
  healthyRange?: number[];
}

function show({ range, period = 0, isImperial, points = [], healthyRange = [] }: Shown) {
  const { store } = fakeWeights({ isImperial });
  store.dispatch(UPDATE_WEIGHT_GRAPH_RANGE(range));
  store.dispatch(UPDATE_WEIGHT_GRAPH_PERIOD(period));
  const weight_logs = points.map(([day, pounds]) => weightEntry(day, pounds));
  const data = { healthy_weight_range: healthyRange, weight_goal: 0, weight_logs };
  store.dispatch(GET_WEIGHT_GRAPH_ENTRIES.COMPLETED({ data }));
  return store;
}

test.each([
  {
    period: 'the week of 17 May',
    shown: { range: week },
    title: 'May 14 - May 20, 2023',
    list: '2023-05-14 2023-05-20',
    request: '2023-05-13 2023-05-21',
    line: '2023-05-13 2023-05-14 2023-05-15 2023-05-16 2023-05-17 2023-05-18 2023-05-19 2023-05-20 2023-05-21',
  },
  {
    period: 'May',
    shown: { range: month },
    title: 'May 2023',
    list: '2023-05-01 2023-05-31',
    request: '2023-04-22 2023-06-03',
    line: '2023-04-29 2023-05-06 2023-05-13 2023-05-20 2023-05-27 2023-06-03',
  },
  {
    period: 'a month that ends with its week',
    shown: { range: month, period: 13 },
    title: 'April 2022',
    list: '2022-04-01 2022-04-30',
    request: '2022-03-19 2022-04-30',
    line: '2022-03-26 2022-04-02 2022-04-09 2022-04-16 2022-04-23 2022-04-30',
  },
  {
    period: 'last year',
    shown: { range: year, period: 1 },
    title: '2022',
    list: '2022-01-01 2022-12-31',
    request: '2021-12-01 2023-01-31',
    line: '2021-12-31 2022-01-31 2022-02-28 2022-03-31 2022-04-30 2022-05-31 2022-06-30 2022-07-31 2022-08-31 2022-09-30 2022-10-31 2022-11-30 2022-12-31 2023-01-31',
  },
])('$period', ({ shown, title, list, request, line }) => {
  const state = show(shown).getState();
  expect(graph.getWeightGraphCurrentPeriod(state)).toBe(title);
  expect(days(graph.getWeightRangeEntriesSearchedDates(state))).toBe(list);
  expect(days(graph.getWeightGraphEntriesSearchedDatesForRequest(state))).toBe(request);
  expect(days(graph.getWeightGraphEntriesLineDates(state))).toBe(line);
});

test('the current month goes on with the phone’s calendar', () => {
  const store = show({ range: month });
  const titleAt = (moment: string) => {
    jest.setSystemTime(new Date(moment));
    store.dispatch(UPDATE_WEIGHT_GRAPH_PERIOD(0));
    return graph.getWeightGraphCurrentPeriod(store.getState());
  };
  // Half past five in the afternoon in Los Angeles, and half past midnight.
  expect(titleAt('2023-06-01T00:30:00Z')).toBe('May 2023');
  expect(titleAt('2023-06-01T07:30:00Z')).toBe('June 2023');
});

test.each<Shown & { name: string; line: [string, number, number][]; dots: number }>([
  {
    name: 'a month has one point a week, and no dot outside it',
    range: month,
    // Newest first, as the back end may send them.
    points: [
      ['2023-06-04', 170],
      ['2023-06-03', 177],
      ['2023-05-28', 178],
      ['2023-05-03', 179.6],
      ['2023-04-30', 180.4],
      ['2023-04-29', 190],
    ],
    line: [
      ['2023-04-29', 190, 95],
      ['2023-05-06', 180, 90],
      // Before rounding, the averages are 177.5 pounds and 88.75 kilograms.
      ['2023-06-03', 178, 89],
    ],
    dots: 1,
  },
  {
    name: 'the last week of a month that ends with it has its dot there',
    range: month,
    period: 13,
    points: [
      ['2022-04-27', 180],
      ['2022-03-26', 190],
    ],
    line: [
      ['2022-03-26', 190, 95],
      ['2022-04-30', 180, 90],
    ],
    dots: 1,
  },
  {
    name: 'a week has one point a day',
    range: week,
    points: [
      ['2023-05-15', 180],
      ['2023-05-15', 181],
      ['2023-05-13', 182],
      ['2023-05-21', 179],
      ['2023-05-18', 171.3],
      ['2023-05-18', 173.6],
      ['2023-05-18', 172.6],
    ],
    line: [
      ['2023-05-13', 182, 91],
      ['2023-05-15', 181, 90],
      // Before rounding, the average is 172.5 pounds.
      ['2023-05-18', 173, 86],
      ['2023-05-21', 179, 90],
    ],
    dots: 2,
  },
  {
    name: 'a year has the back end’s own points',
    range: year,
    points: [
      ['2024-01-31', 170.2],
      ['2023-03-31', 180.4],
      ['2022-12-31', 190.6],
    ],
    line: [
      ['2022-12-31', 190.6, 95.3],
      ['2023-03-31', 180.4, 90.2],
      ['2024-01-31', 170.2, 85.1],
    ],
    dots: 1,
  },
  { name: 'nothing gives nothing', range: month, line: [], dots: 0 },
])('$name', ({ line, dots, ...shown }) => {
  const state = show(shown).getState();
  const points = graph.getWeightGraphEntriesFilteredData(state);
  expect(
    points.map(({ entryDateandTime, weight }) => [
      entryDateandTime,
      weight.weightInPounds,
      weight.weightInKilos,
    ]),
  ).toEqual(line);
  expect(graph.getWeightGraphEntriesDotData(state)).toHaveLength(dots);
});

test.each([
  { healthyRange: [120, 160], isImperial: true, expected: [120, 160] },
  { healthyRange: [54000, 72500], isImperial: false, expected: [54, 72.5] },
  { healthyRange: [], isImperial: true, expected: [0, 0] },
  { healthyRange: [1, 2, 3], isImperial: true, expected: [0, 0] },
])('the healthy range $healthyRange shows as $expected', ({ expected, ...given }) => {
  const state = show({ range: month, ...given }).getState();
  expect(graph.getWeightGraphHealthyRange(state)).toEqual(expected);
});

test.each([
  { oldest: '2023-04-30T23:59:59', isLess: true },
  { oldest: '2023-05-01T00:00:00', isLess: false },
  { oldest: undefined, isLess: false },
])('with the first entry at $oldest an earlier month is offered: $isLess', ({ oldest, isLess }) => {
  const store = show({ range: month });
  const entries = oldest
    ? [
        weightEntry(oldest.slice(0, 10), 180, { entryDateandTime: oldest }),
        weightEntry('2023-05-09', 180),
      ]
    : [];
  store.dispatch(GET_WEIGHT_ENTRIES.COMPLETED({ data: entries }));
  expect(graph.getIsPeriodLessThanCurrent(store.getState())).toBe(isLess);
});

test.each([
  { isImperial: true, differences: [1.5, undefined, undefined] },
  { isImperial: false, differences: [0.75, undefined, undefined] },
])('the list shows each change, imperial: $isImperial', ({ isImperial, differences }) => {
  const store = show({ range: month, isImperial });
  const data = [
    weightEntry('2023-05-02', 180.5),
    weightEntry('2023-05-03', 182),
    weightEntry('2023-05-01', 180.5),
  ];
  store.dispatch(GET_WEIGHT_RANGE_ENTRIES.COMPLETED({ data }));
  const items = getWeightRangeEntriesSortedData(store.getState());
  expect(items.map(({ difference }) => difference)).toEqual(differences);
});

test('what a change elsewhere in the store doesn’t touch stays the same object', () => {
  const store = show({ range: month, points: [['2023-05-03', 180]] });
  store.dispatch(GET_WEIGHT_ENTRIES.COMPLETED({ data: [weightEntry('2023-05-03', 180)] }));
  const { weightPeriodSelectors: _, ...selectors } = graph;
  const selectAll = () =>
    [...Object.values(selectors), getWeightEntriesSortedData, getWeightRangeEntriesSortedData].map(
      (selector) => selector(store.getState()),
    );
  const before = selectAll();
  store.dispatch(GET_WEIGHT_GOAL.STARTED());
  store.dispatch(GET_WEIGHT_GOAL.FAILED());
  selectAll().forEach((value, index) => {
    expect(value).toBe(before[index]);
  });
});
