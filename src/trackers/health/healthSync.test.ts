/*
 * Runs the trackers' listeners on a fake member and checks which health samples reach the server,
 * and when. connected() prepares the phone, the samples and the units, connects the health app,
 * and hands back writesAfter(), which dispatches actions, lets two fake seconds pass and lists the
 * write requests. That list grows over a whole test, so a later expectation repeats the earlier
 * writes. What is sent depends on the records already loaded, the member's units, and whether the
 * connection still stands. The fake now is 12 March 2026 at 10:00.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { fakeMember } from '@/app/member/fakeMember';
import { listenForMyPlanSaga } from '@/app/member/journeyProfile/sagas';
import { GET_UNITS_SETTINGS } from '@/app/member/units/actions';
import type { TrackerUser } from '@/app/member/units/api';
import type { Answers } from '@/core/store/fakeStore';
import { USER_LOGOUT } from '@/core/store/listeners';
import { trackedEvents } from '@/core/telemetry/trackedEvents';
import * as device from '@/platform/device/device';
import { type ScriptedSamples, scriptedHealthApp } from '@/platform/healthData/scriptedHealthApp';
import {
  GET_BODY_COMPOSITION,
  GET_BODY_COMPOSITION_PART_HISTORY,
  SYNC_APPLE_HEALTH_BMI_ENTRIES,
  SYNC_APPLE_HEALTH_FAT_PERCENTAGE_ENTRIES,
  SYNC_APPLE_HEALTH_LEAN_MASS_ENTRIES,
  UPDATE_LAST_APPLE_HEALTH_BMI_ENTRY,
  UPDATE_LAST_APPLE_HEALTH_FAT_PERCENTAGE_ENTRY,
  UPDATE_LAST_APPLE_HEALTH_LEAN_MASS_ENTRY,
} from '@/trackers/bodyComposition/actions';
import { bodyCompositionFeature } from '@/trackers/bodyComposition/feature';
import { getToday } from '@/trackers/entry/days';
import {
  ENABLE_DISABLE_APPLE_HEALTH,
  ENABLE_DISABLE_GOOGLE_FIT,
  GET_MOTION_PROFILE,
  SET_GOOGLE_FIT_DAILY_STEPS,
  SYNC_APPLE_HEALTH_MOTION_ENTRIES,
} from '@/trackers/motion/actions';
import { motionDashboard, motionLog } from '@/trackers/motion/fakeMotion';
import { motionFeature } from '@/trackers/motion/feature';
import {
  GET_WEIGHT_ENTRIES,
  GET_WEIGHT_RANGE_ENTRIES,
  SYNC_APPLE_HEALTH_WEIGHT_ENTRIES,
  SYNC_GOOGLE_FIT_WEIGHT_ENTRIES,
  UPDATE_LAST_APPLE_HEALTH_HEIGHT_ENTRY,
  UPDATE_LAST_APPLE_HEALTH_WEIGHT_ENTRY,
  UPDATE_LAST_GOOGLE_FIT_WEIGHT_ENTRY,
} from '@/trackers/weight/actions';
import { weightEntry } from '@/trackers/weight/fakeWeights';
import { weightFeature } from '@/trackers/weight/feature';
import { getWeightRangeEntriesLoading } from '@/trackers/weight/selectors';
import { fakeClock, pass } from '@/ui/fakeClock';
import { healthFeature } from './feature';

type Phone = 'ios' | 'android';

const units = (is_imperial: boolean) =>
  GET_UNITS_SETTINGS.COMPLETED({ is_imperial } as TrackerUser);

interface Options {
  phone?: Phone;
  /** Null if the member's units haven't loaded. */
  isImperial?: boolean | null;
  answers?: Answers;
}

/** A member whose health app holds these samples and is connected. */
function connected(samples: ScriptedSamples, options: Options = {}) {
  // The default covers undefined but not null, so null survives to the check below and the units
  // stay unknown.
  const { phone = 'ios', isImperial = false, answers } = options;
  // Phone, samples and access are in place before the store exists, as the connecting action
  // already reaches the listeners.
  window.sessionStorage.setItem('operatingSystem', phone);
  scriptedHealthApp.hold(samples);
  scriptedHealthApp.allow();
  const trackers = [weightFeature, motionFeature, bodyCompositionFeature, healthFeature];
  const app = fakeMember({
    slices: { ...weightFeature.slices, ...motionFeature.slices, ...bodyCompositionFeature.slices },
    sagas: [...trackers.flatMap(({ listeners }) => listeners), listenForMyPlanSaga],
    answers,
  });
  const { dispatch } = app.store;
  if (isImperial !== null) dispatch(units(isImperial));
  dispatch((phone === 'ios' ? ENABLE_DISABLE_APPLE_HEALTH : ENABLE_DISABLE_GOOGLE_FIT)(true));

  /** Dispatches the actions, waits for their effects, and returns all write requests that were sent so far. */
  const writesAfter = async (...actions: UnknownAction[]) => {
    // Dispatched back to back without waiting, so a later action, such as a disconnect, can
    // overtake the effects of an earlier one.
    for (const action of actions) dispatch(action);
    await pass(2000);
    const writes = app.requests.filter(({ method }) => method !== 'GET');
    return writes.map(({ method, path, body }) => [`${method} ${path}`, body]);
  };
  return { ...app, writesAfter };
}

fakeClock('2026-03-12T10:00');

const DAY = '2026-03-11';
/**
 * Late enough to reveal a slip into UTC: at the offset of -0700 that the step upload below
 * expects, 23:30 is 06:30 UTC on 12 March, another day.
 */
const NIGHT = `${DAY}T23:30`;
const source = 'apple_health';

describe('Google Fit’s total of today', () => {
  const dashboard = motionDashboard(motionLog(3000, { log_date: '12-03-2026', notes: 'Windy' }));
  const loaded = () => GET_MOTION_PROFILE.COMPLETED({ data: dashboard, day: getToday() });
  // The PATCH fails and the dashboard keeps answering 3000, so the stored total doesn't catch up.
  // A repeated attempt would therefore show as one more request.
  const answers = {
    'PATCH motion-log/77/': { status: 503 },
    'GET motion-profile/dashboard/': () => ({ data: { data: dashboard } }),
  };

  test('is written only where it differs, and each count is tried once', async () => {
    const { writesAfter } = connected({}, { phone: 'android', answers });
    const count = SET_GOOGLE_FIT_DAILY_STEPS;

    expect(await writesAfter(loaded(), count(3000.4))).toEqual([]);
    await writesAfter(count(3500.2));
    await writesAfter(count(3500.2));
    // 3000.4 was rounded to 3000, which the log has, and sent nothing. 3500.2 was dispatched twice
    // but sent once, as 3500, although the request failed. The changed count of 3600 leads to a
    // new attempt.
    expect(await writesAfter(count(3600))).toMatchObject([
      ['PATCH motion-log/77/', { total_logged: 3500, notes: 'Windy' }],
      ['PATCH motion-log/77/', { total_logged: 3600, notes: 'Windy' }],
    ]);
    // One event for each count that was tried, despite the failed requests. The goal is text, the
    // value a number.
    expect(trackedEvents()).toMatchObject([
      ['habit_log', { motion_value: 3500, motion_goal: '4000', app_type: 'google_fit' }],
      ['habit_log', { motion_value: 3600 }],
    ]);

    // A refresh of Today dispatches this action too. After it, the same count is tried again.
    expect(await writesAfter(ENABLE_DISABLE_GOOGLE_FIT(true), count(3600))).toHaveLength(3);
  });
});

describe('the newest weight', () => {
  const typed = weightEntry(DAY, 160, { notes: 'After a run' });
  const add = (more: object) => [['POST weight-logs/', more]];
  // An edit changes the weight but keeps the typed entry's time and notes. The parameter hides the
  // file's source constant: edit(80.46) leaves source undefined, which toEqual treats as absent.
  const edit = (weightInKilos: number, source?: string) => [
    [
      `PATCH weight-logs/${typed.id}/`,
      {
        weight: { weightInKilos },
        entryDateandTime: `${DAY} 08:05:00`,
        notes: 'After a run',
        source,
      },
    ],
  ];

  // The day decides between adding and editing. 80.004 counts as 80 on both phones, while 80.456
  // is sent as 80.46 from the iPhone but unrounded from Android. A sample on a day without an
  // entry is added even if it weighs the same. On the iPhone the window opens at midnight six
  // months ago, so 23:59 on 11 September is too old and the next minute is not.
  test.each<{ phone: Phone; taken: string; kilos: number; writes: unknown[] }>([
    { phone: 'ios', taken: NIGHT, kilos: 80.004, writes: [] },
    { phone: 'ios', taken: NIGHT, kilos: 80.456, writes: edit(80.46) },
    { phone: 'ios', taken: '2025-09-11T23:59', kilos: 70, writes: [] },
    {
      phone: 'ios',
      taken: '2025-09-12T00:00',
      kilos: 70,
      writes: add({
        weight: { weightInKilos: 70 },
        entryDateandTime: '2025-09-12 00:00:00',
        source,
      }),
    },
    { phone: 'android', taken: NIGHT, kilos: 80, writes: [] },
    { phone: 'android', taken: NIGHT, kilos: 80.004, writes: [] },
    { phone: 'android', taken: NIGHT, kilos: 80.456, writes: edit(80.456, 'google_fit') },
    {
      phone: 'android',
      taken: '2026-03-12T07:00',
      kilos: 80,
      writes: add({
        weight: { weightInKilos: 80 },
        entryDateandTime: '2026-03-12 07:00:00',
        source: 'google_fit',
      }),
    },
  ])('on $phone, $kilos kg of $taken beside an entry of 80', async (row) => {
    const { writesAfter } = connected({ weight: { [row.taken]: row.kilos } }, row);
    const update =
      row.phone === 'ios'
        ? UPDATE_LAST_APPLE_HEALTH_WEIGHT_ENTRY
        : UPDATE_LAST_GOOGLE_FIT_WEIGHT_ENTRY;
    // Nothing is sent until the entries have loaded.
    expect(await writesAfter(update())).toEqual([]);
    // The update isn't dispatched again: the one from before has waited, and the arrival of the
    // entries sets it off.
    expect(await writesAfter(GET_WEIGHT_ENTRIES.COMPLETED({ data: [typed] }))).toEqual(row.writes);
  });

  test('is refused without further ado where its day is taken', async () => {
    const answers = { 'POST weight-logs/': { status: 400 } };
    const { writesAfter, requests } = connected({ weight: { [NIGHT]: 70 } }, { answers });
    const entriesCame = GET_WEIGHT_ENTRIES.COMPLETED({ data: [weightEntry('2026-03-12', 160)] });
    await writesAfter(entriesCame, UPDATE_LAST_APPLE_HEALTH_WEIGHT_ENTRY());
    // Reads are counted too, which shows that a 400 leads neither to a retry nor to a reload.
    expect(requests.map(({ method, path }) => `${method} ${path}`)).toEqual(['POST weight-logs/']);
  });
});

interface Import {
  phone: Phone;
  path: string;
  sync: UnknownAction;
  update: UnknownAction;
  source: string;
}

test.each<Import>([
  {
    phone: 'ios',
    path: 'POST weight-log/sync/apple/',
    sync: SYNC_APPLE_HEALTH_WEIGHT_ENTRIES(),
    update: UPDATE_LAST_APPLE_HEALTH_WEIGHT_ENTRY(),
    source,
  },
  {
    phone: 'android',
    path: 'POST weight-log/sync/google_fit/',
    sync: SYNC_GOOGLE_FIT_WEIGHT_ENTRIES(),
    update: UPDATE_LAST_GOOGLE_FIT_WEIGHT_ENTRY(),
    source: 'google_fit',
  },
])('on $phone the last weight of a day goes out in pounds to who has them', async (row) => {
  // The 80 kg of 23:30 replace the 81 kg of 07:00. 80 kg are about 176.37 pounds, and closeTo with
  // 2 digits accepts a difference below 0.005.
  const weight = { [`${DAY}T07:00`]: 81, [NIGHT]: 80 };
  const { writesAfter } = connected({ weight }, { phone: row.phone, isImperial: true });
  const entryDateandTime = `${DAY} 23:30:00`;
  const weightInPounds = expect.closeTo(176.37, 2);
  await writesAfter(GET_WEIGHT_ENTRIES.COMPLETED({ data: [] }), row.update);
  expect(await writesAfter(row.sync)).toEqual([
    ['POST weight-logs/', { weight: { weightInPounds }, entryDateandTime, source: row.source }],
    [row.path, [{ entryDateandTime, weightInPounds }]],
  ]);
});

test('after a flight weights keep the days on which they were taken', async () => {
  // In New York, the first is 21:30 on 10 March. The second, before DST began there, is 23:30 on 4 March.
  const { writesAfter } = connected({
    weight: { '2026-03-11T01:30Z': 80, '2026-03-05T04:30Z': 81 },
  });
  // The phone is abroad during this one action, a height update that has nothing to do with
  // weights. It is enough for the app to remember the zone, which the later steps use after the
  // phone has returned.
  const there = jest.spyOn(device, 'timeZoneName').mockReturnValue('America/New_York');
  await writesAfter(UPDATE_LAST_APPLE_HEALTH_HEIGHT_ENTRY.TRIGGER());
  there.mockRestore();

  // In UTC the first sample falls on 11 March, where no entry exists, and would be added. By its
  // New York day it matches the 80 kg logged on the 10th.
  const logged = GET_WEIGHT_ENTRIES.COMPLETED({ data: [weightEntry('2026-03-10', 160)] });
  expect(await writesAfter(logged, UPDATE_LAST_APPLE_HEALTH_WEIGHT_ENTRY())).toEqual([]);
  const rows = [
    { entryDateandTime: '2026-03-10 21:30:00', weightInKilos: 80 },
    { entryDateandTime: '2026-03-04 23:30:00', weightInKilos: 81 },
  ];
  expect(await writesAfter(SYNC_APPLE_HEALTH_WEIGHT_ENTRIES())).toEqual([
    ['POST weight-log/sync/apple/', rows],
  ]);
});

// Halves are rounded up: 170.5 cm becomes 171, and 1.7145 / 0.0254 = 67.5 inches becomes 68.
test.each([
  { metres: 1.705, isImperial: false, height: 171 },
  { metres: 1.7145, isImperial: true, height: 68 },
])('a height of $metres m is stored as $height', async ({ metres, isImperial, height }) => {
  const body = { height, is_imperial: isImperial, height_source: source };
  const profile = { data: { data: { height_imperial: 68, height_metric: 171 } } };
  const answers = { 'GET weight-profile/': profile };
  const health = { height: { [DAY]: metres } };
  const { writesAfter, sent } = connected(health, { isImperial, answers });
  await writesAfter(UPDATE_LAST_APPLE_HEALTH_HEIGHT_ENTRY.TRIGGER());
  // The BMI and the healthy range depend on the height, so they are reloaded.
  expect(sent().slice(-2)).toEqual(['GET weight-logs/', 'GET v2/weight-logs/graph/']);
  // The profile has this height by now: no second request is sent.
  expect(await writesAfter(UPDATE_LAST_APPLE_HEALTH_HEIGHT_ENTRY.TRIGGER())).toEqual([
    ['PATCH weight-profile/', body],
  ]);
});

describe('body composition', () => {
  const samples = {
    bmi: { [NIGHT]: 24.567 },
    bodyFat: { [`${DAY}T08:00`]: 0.25, [NIGHT]: 0.2534 },
    leanMass: { [NIGHT]: 70.123 },
  };
  // These uploads spell the key entryDateAndTime and give just the day, unlike the weights with
  // entryDateandTime and a time.
  const row = (value: number, more = {}) => ({ entryDateAndTime: DAY, value, source, ...more });

  // Percentages come from fractions: 0.2534 gives 25.34. Both readings of the day are uploaded,
  // the newest first, where weights keep the last of a day. Lean mass is rounded to two decimals,
  // the BMI is not.
  test.each([
    { part: 'bmi', sync: SYNC_APPLE_HEALTH_BMI_ENTRIES, rows: [row(24.567)] },
    {
      part: 'fat-percentage',
      sync: SYNC_APPLE_HEALTH_FAT_PERCENTAGE_ENTRIES,
      rows: [row(25.34), row(25)],
    },
    {
      part: 'lean-mass',
      sync: SYNC_APPLE_HEALTH_LEAN_MASS_ENTRIES,
      rows: [row(70.12, { isImperial: false })],
    },
  ])('the months of $part are uploaded, unless there are none', async ({ part, sync, rows }) => {
    const { writesAfter, passed } = connected({});
    expect(await writesAfter(sync())).toEqual([]);
    expect(passed).toContain(GET_BODY_COMPOSITION_PART_HISTORY.TRIGGER.type);

    scriptedHealthApp.hold(samples);
    expect(await writesAfter(sync())).toEqual([[`POST /bodycomposition/${part}/sync/apple`, rows]]);
  });

  // A record of another day, or none, leads to a POST. On the same day a different source or value
  // leads to a PATCH, so a manual 24.57 is taken over by an equal sample. Stored values are
  // compared after rounding: 24.567 counts as 24.57.
  test.each([
    { current: undefined, method: 'POST' },
    { current: { log_date: '2026-03-12', value: 24.57, source }, method: 'POST' },
    { current: { log_date: DAY, value: 24.57, source: 'manual' }, method: 'PATCH' },
    { current: { log_date: DAY, value: 24.5, source }, method: 'PATCH' },
    { current: { log_date: DAY, value: 24.57, source }, method: undefined },
    // The import of the last months has stored the value unrounded.
    { current: { log_date: DAY, value: 24.567, source }, method: undefined },
  ])('the newest BMI beside $current: $method', async ({ current, method }) => {
    const writes = await connected(samples).writesAfter(
      GET_BODY_COMPOSITION.COMPLETED({ bmi: current }),
      UPDATE_LAST_APPLE_HEALTH_BMI_ENTRY(),
    );
    const entry = { log_date: DAY, value: 24.57, source };
    expect(writes).toEqual(method ? [[`${method} /bodycomposition/bmi`, entry]] : []);
  });

  test.each([
    {
      part: 'fat-percentage',
      update: UPDATE_LAST_APPLE_HEALTH_FAT_PERCENTAGE_ENTRY(),
      record: { fat_percentage: { log_date: DAY, value: 25.34, source } },
      entry: { log_date: DAY, value: 25.34, source },
    },
    // The newest lean mass is sent in pounds, for a metric member too.
    {
      part: 'lean-mass',
      update: UPDATE_LAST_APPLE_HEALTH_LEAN_MASS_ENTRY(),
      record: {
        lean_mass: { log_date: DAY, value_imperial: 154.59, value_metric: 70.12, source },
      },
      entry: { log_date: DAY, value: 154.59, source, is_imperial: true },
    },
  ])('the newest $part is sent once', async ({ part, update, record, entry }) => {
    const { writesAfter } = connected(samples);
    // This first update sends the POST. The record loaded next holds the same value, day and
    // source, so the second update adds nothing.
    await writesAfter(update);
    expect(await writesAfter(GET_BODY_COMPOSITION.COMPLETED(record), update)).toEqual([
      [`POST /bodycomposition/${part}`, entry],
    ]);
  });
});

describe('no sample goes out', () => {
  const taken = { [NIGHT]: 70 };
  const samples = { steps: taken, weight: taken, height: taken, bmi: taken, leanMass: taken };
  const entriesCame = GET_WEIGHT_ENTRIES.COMPLETED({ data: [] });
  // Actions whose requests depend on the member's units. Steps and BMI don't, so they join only in
  // the wider list below.
  const inUnits: [Phone, UnknownAction][] = [
    ['ios', SYNC_APPLE_HEALTH_WEIGHT_ENTRIES()],
    ['ios', UPDATE_LAST_APPLE_HEALTH_WEIGHT_ENTRY()],
    ['ios', UPDATE_LAST_APPLE_HEALTH_HEIGHT_ENTRY.TRIGGER()],
    ['ios', SYNC_APPLE_HEALTH_LEAN_MASS_ENTRIES()],
    ['android', SYNC_GOOGLE_FIT_WEIGHT_ENTRIES()],
    ['android', UPDATE_LAST_GOOGLE_FIT_WEIGHT_ENTRY()],
  ];
  const all: [Phone, UnknownAction][] = [
    ...inUnits,
    ['ios', SYNC_APPLE_HEALTH_MOTION_ENTRIES()],
    ['ios', UPDATE_LAST_APPLE_HEALTH_BMI_ENTRY()],
  ];

  test.each(inUnits)('before the units are known: %s %j', async (phone, action) => {
    const { writesAfter } = connected(samples, { phone, isImperial: null });
    expect(await writesAfter(entriesCame, action)).toEqual([]);
    // Only the units are dispatched here, so the single write comes from the action that was
    // waiting for them.
    const writes = await writesAfter(units(false));
    expect(writes).toHaveLength(1);
    // mperial without its first letter fits is_imperial as well as isImperial. The height and the
    // lean mass match by that flag, the weights by their kilos.
    expect(JSON.stringify(writes)).toMatch(/"weightInKilos":70|mperial":false/);
  });

  test('while the units fail to load, but it does once they have come at last', async () => {
    const answers: Answers = { 'GET user/': { status: 503 } };
    const { writesAfter } = connected(samples, { isImperial: null, answers });
    expect(await writesAfter(SYNC_APPLE_HEALTH_WEIGHT_ENTRIES())).toEqual([]);
    // Changed in place: the fake looks an answer up when the request is made. The first sync has
    // given up by then, so one write comes, not two.
    answers['GET user/'] = { data: { data: { is_imperial: false } } };
    expect(await writesAfter(SYNC_APPLE_HEALTH_WEIGHT_ENTRIES())).toHaveLength(1);
  });

  test.each(all)('after a disconnect or a sign-out: %s %j', async (phone, action) => {
    const off = (phone === 'ios' ? ENABLE_DISABLE_APPLE_HEALTH : ENABLE_DISABLE_GOOGLE_FIT)(false);
    // Off before the action, off right after it while it is still at work, and a sign-out right
    // after it. Each order gets a member of its own.
    for (const actions of [
      [off, action],
      [action, off],
      [action, { type: USER_LOGOUT }],
    ]) {
      expect(await connected(samples, { phone }).writesAfter(entriesCame, ...actions)).toEqual([]);
    }
    // The counterpart: with the connection left on, the same action sends one request, so the
    // empty lists above are due to the disconnect or the sign-out.
    expect(await connected(samples, { phone }).writesAfter(entriesCame, action)).toHaveLength(1);
  });
});

// writes counts attempts: a failed upload is sent once and not repeated, and without units nothing
// is sent.
test.each<{ failing: string; phone?: Phone; isImperial?: null; writes: number }>([
  { failing: 'POST weight-log/sync/apple/', writes: 1 },
  { failing: 'GET user/', isImperial: null, writes: 0 },
  { failing: 'POST weight-log/sync/google_fit/', phone: 'android', writes: 1 },
])('the weight log is loaded although $failing fails', async ({ failing, writes, ...member }) => {
  const answers = { [failing]: { status: 503 } };
  const app = connected({ weight: { [NIGHT]: 70 } }, { ...member, answers });
  const sync = member.phone ? SYNC_GOOGLE_FIT_WEIGHT_ENTRIES : SYNC_APPLE_HEALTH_WEIGHT_ENTRIES;
  expect(await app.writesAfter(sync())).toHaveLength(writes);
  expect(app.passed).toContain(GET_WEIGHT_ENTRIES.TRIGGER.type);
});

test('the weight log counts as loading during the upload, and is loaded if a disconnect ends that', async () => {
  // An upload that never finishes, so the test can look at the state in the middle of it.
  const answers = { 'POST weight-log/sync/apple/': 'no answer' } as const;
  const { writesAfter, store, passed } = connected({ weight: { [NIGHT]: 70 } }, { answers });
  await writesAfter(SYNC_APPLE_HEALTH_WEIGHT_ENTRIES());
  expect(getWeightRangeEntriesLoading(store.getState())).toBe(true);
  expect(passed).not.toContain(GET_WEIGHT_RANGE_ENTRIES.TRIGGER.type);

  // The disconnect ends the wait for the upload, and the range of weights, held back until now, is
  // requested.
  await writesAfter(ENABLE_DISABLE_APPLE_HEALTH(false));
  expect(passed).toContain(GET_WEIGHT_RANGE_ENTRIES.TRIGGER.type);
});

test('today’s log is read again after the upload of past steps, which may have made it', async () => {
  const answers = { 'POST motion-log/sync/apple/': { data: {} } };
  const { writesAfter, passed } = connected({ steps: { '2026-03-12T08:00': 5200 } }, { answers });
  // Steps are sent as a day's total under its local midnight, with the offset written out.
  expect(await writesAfter(SYNC_APPLE_HEALTH_MOTION_ENTRIES())).toEqual([
    ['POST motion-log/sync/apple/', [{ date: '2026-03-12T00:00:00.000-0700', value: 5200 }]],
  ]);
  expect(passed).toContain(GET_MOTION_PROFILE.TRIGGER.type);
});
