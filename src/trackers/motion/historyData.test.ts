import { Range } from '@/core/dates/timeProcessing';
import { ERROR_NETWORK } from '@/core/http/errors';
import type { Answers } from '@/core/store/fakeStore';
import { trackedEvents } from '@/core/telemetry/trackedEvents';
import { renderEntryForm } from '@/trackers/entry/renderEntryForm';
import { sendEntry } from '@/trackers/entry/saveEntry';
import { fakeClock, pass } from '@/ui/fakeClock';
import { screens } from '@/ui/navigation/screens';
import {
  DELETE_MOTION_ENTRY,
  EDIT_MOTION_ENTRY,
  GET_MOTION_ENTRIES,
  GET_MOTION_GRAPH_ENTRIES,
  GET_MOTION_RANGE_ENTRIES,
  UPDATE_MOTION_GRAPH_PERIOD,
  UPDATE_MOTION_GRAPH_RANGE,
} from './actions';
import { fakeMotion, motionDashboard, motionLog } from './fakeMotion';
import { getMotionGraphEntriesDotData, getMotionGraphEntriesFilteredData } from './graphSelectors';
import { motionPeriods } from './history/motionPeriods';
import { getMotionEntriesSortedData, getMotionRangeEntriesSortedData } from './selectors';

fakeClock('2024-03-20T12:00');

const LIST = 'GET motion-log/';

/** "05-03" is the 5th of March. */
const logs = (stepsByDay: Record<string, number>) =>
  Object.entries(stepsByDay).map(([day, steps], id) =>
    motionLog(steps, { id, log_date: `${day}-2024` }),
  );

function begin(range = Range.week) {
  const answers: Answers = {};
  const { store, requests, banners } = fakeMotion({ dashboard: motionDashboard(), answers });
  store.dispatch(UPDATE_MOTION_GRAPH_RANGE(range));
  return { ...store, answers, requests, banners };
}

test.each<{ range: Range; logged: Record<string, number>; line: unknown[] }>([
  {
    range: Range.month,
    logged: {
      '11-03': 1001,
      '03-03': 1000,
      '05-03': 1000,
      '09-03': 1001,
      '10-03': 1000,
      '20-02': 500,
    },
    line: [
      ['2024-02-24', 500],
      ['2024-03-09', 1000],
      ['2024-03-16', 1001],
    ],
  },
  {
    range: Range.week,
    logged: { '18-03': 3000, '16-03': 1000, '17-03': 2000 },
    line: [
      ['2024-03-16', 1000],
      ['2024-03-17', 2000],
      ['2024-03-18', 3000],
    ],
  },
])('the line of range $range runs in from a point without a dot', ({ range, logged, line }) => {
  const { dispatch, getState } = begin(range);
  dispatch(GET_MOTION_GRAPH_ENTRIES.COMPLETED({ data: logs(logged) }));
  const points = getMotionGraphEntriesFilteredData(getState());
  expect(points.map((point) => [point.log_date, point.total_logged])).toEqual(line);
  expect(getMotionGraphEntriesDotData(getState())).toEqual(points.slice(1));
});

test('a month is asked for with all its 31 days, and the pages of a year add up', async () => {
  const { dispatch, getState, answers, requests } = begin(Range.month);
  const pages = [logs({ '01-03': 1 }), logs({ '02-03': 2 }), logs({ '28-02': 3 })];
  answers[LIST] = () => ({ data: { data: pages.shift(), currentPage: requests.length - 1 } });
  dispatch(GET_MOTION_RANGE_ENTRIES.TRIGGER());
  await pass(10);
  dispatch(UPDATE_MOTION_GRAPH_RANGE(Range.year));
  for (const page of [undefined, { offset: 30 }]) {
    dispatch(GET_MOTION_RANGE_ENTRIES.TRIGGER(page));
    await pass(10);
  }
  const year = { days_from: '01-01-2024', days_to: '31-12-2024', limit: '30' };
  expect(requests.map(({ query }) => query)).toEqual([
    { days_from: '01-03-2024', days_to: '31-03-2024', limit: '31' },
    { ...year, offset: '0' },
    { ...year, offset: '30' },
  ]);
  const days = getMotionRangeEntriesSortedData(getState()).map(({ log_date }) => log_date);
  expect(days).toEqual(['2024-03-02', '2024-02-28']);
});

test('a year that fails to load gets neither the list of the year before it nor its further pages', async () => {
  const { dispatch, getState, answers } = begin(Range.year);
  const page = { data: logs({ '01-03': 1 }), currentPage: 1, pageSize: 1, totalPages: 2 };
  dispatch(GET_MOTION_RANGE_ENTRIES.COMPLETED(page));
  answers[LIST] = { status: 503 };
  for (const { period, listed, offset } of [
    { period: 0, listed: 1, offset: 1 },
    { period: 1, listed: 0, offset: undefined },
  ]) {
    dispatch(UPDATE_MOTION_GRAPH_PERIOD(period));
    dispatch(GET_MOTION_RANGE_ENTRIES.TRIGGER());
    await pass(10);
    expect(getMotionRangeEntriesSortedData(getState())).toHaveLength(listed);
    expect(motionPeriods.selectors.getNextOffset(getState())).toBe(offset);
  }
});

test.each([{ data: null }, {}])('the answer %j is that of a member without steps', async (data) => {
  const { dispatch, getState, answers, banners } = begin();
  for (const address of [LIST, 'GET motion-log/graph/']) answers[address] = { data };
  dispatch(GET_MOTION_ENTRIES.TRIGGER());
  dispatch(GET_MOTION_RANGE_ENTRIES.TRIGGER());
  dispatch(GET_MOTION_GRAPH_ENTRIES.TRIGGER());
  await pass(10);
  expect(banners).toEqual([]);
  expect(getMotionEntriesSortedData(getState())).toEqual([]);
  expect(getMotionRangeEntriesSortedData(getState())).toEqual([]);
});

test('analytics hears of the opening of the history, not of its refresh', async () => {
  const { dispatch, answers } = begin();
  answers['GET motion-log/graph/'] = { data: { data: [] } };
  for (const isOpening of [true, undefined]) {
    dispatch(GET_MOTION_GRAPH_ENTRIES.TRIGGER(isOpening));
    await pass(10);
  }
  const properties = {
    habit: 'motion',
    graph_view: 0,
    original_value: ['12', '2024'],
    goal_value: 4000,
  };
  expect(trackedEvents()).toEqual([['all_entry_view', expect.objectContaining(properties)]]);
});

test.each([
  { status: 200, refusal: undefined, banners: [] },
  { status: 400, refusal: 'alreadyHave', banners: [] },
  { status: 504, refusal: 'serverError', banners: [ERROR_NETWORK] },
])(
  'after an edit answered $status the list stands until its reload',
  async ({ status, refusal, banners }) => {
    const app = begin();
    app.dispatch(GET_MOTION_ENTRIES.COMPLETED({ data: logs({ '01-03': 100 }) }));
    app.answers['PATCH motion-log/0/'] = { status, data: { data: {} } };
    const outcome = sendEntry(
      app.dispatch,
      EDIT_MOTION_ENTRY.TRIGGER({ id: 0, date: '2024-03-02', value: 200 }),
    );
    await pass(10);
    expect([(await outcome).refusal, app.banners]).toEqual([refusal, banners]);
    const paths = app.requests.map(({ path }) => path);
    expect(paths.filter((path) => path.startsWith('motion-log'))).toEqual([
      'motion-log/0/',
      'motion-log/',
      'motion-log/',
      'motion-log/graph/',
    ]);
    expect(app.requests[0]?.body).toEqual({ log_date: '02-03-2024', total_logged: 200, notes: '' });
    expect(getMotionEntriesSortedData(app.getState())).toHaveLength(1);
  },
);

test.each([
  { status: 204, listed: 0, open: ['Tracker'] },
  { status: 404, listed: 0, open: ['Tracker'] },
  { status: 503, listed: 1, open: ['Tracker', screens.MotionEntryDetails] },
])('a deletion answered $status', async ({ status, listed, open }) => {
  const { openScreens } = renderEntryForm(screens.MotionEntryDetails, 0);
  const { dispatch, getState, answers } = begin();
  dispatch(GET_MOTION_ENTRIES.COMPLETED({ data: logs({ '01-03': 100 }) }));
  answers['DELETE motion-log/0/'] = { status };
  dispatch(DELETE_MOTION_ENTRY.TRIGGER(0));
  await pass(10);
  expect(getMotionEntriesSortedData(getState())).toHaveLength(listed);
  expect(openScreens()).toEqual(open);
});
