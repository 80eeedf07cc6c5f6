/*
 * Runs the water tracker's store against a fake back end and a fake clock, and checks which
 * requests leave, in what order, and what the selectors then show. Most of today's log is tested
 * through `begin`, whose server day and answers a test may replace while requests are under way.
 * The tests press, let time pass with `pass`, and compare. The recurring theme is order: writes
 * wait for one another, and a late answer must not undo something newer. The later tests cover the
 * history list, the profile and the wording of amounts.
 */
import { GET_USER_PROFILE } from '@/app/member/journeyProfile/actions';
import { EDIT_UNITS_SETTINGS, GET_UNITS_SETTINGS } from '@/app/member/units/actions';
import type { TrackerUser } from '@/app/member/units/api';
import { Measurements } from '@/app/member/units/measurements';
import { ERROR_NETWORK } from '@/core/http/errors';
import { type FakeRequest, type FakeResponse, late } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { USER_LOGOUT } from '@/core/store/listeners';
import { leaveApp, returnToApp } from '@/platform/appState/memberAway';
import { keyValueStorage } from '@/platform/keyValueStorage/keyValueStorage';
import { RETURN_TO_APP } from '@/trackers/dashboard/actions';
import { sendEntry } from '@/trackers/entry/saveEntry';
import { fakeClock, pass } from '@/ui/fakeClock';
import {
  ADD_NEW_WATER_ENTRY,
  CREATE_WATER_LOG,
  CREATE_WATER_PROFILE,
  DELETE_WATER_ENTRY,
  DELETE_WATER_LOG,
  EDIT_WATER_DAILY_NOTE,
  EDIT_WATER_ENTRY,
  EDIT_WATER_LOG,
  EDIT_WATER_PROFILE,
  GET_WATER_ENTRIES,
  GET_WATER_PROFILE,
  RESET_WATER_LOGS,
} from './actions';
import type { WaterDashboard } from './api';
import { getWaterIsActiveFromStorage, getWaterProfileCreated } from './deviceFlags';
import { fakeWater, waterDashboard } from './fakeWater';
import {
  getListedWaterEntries,
  getUnsavedWaterNote,
  getWaterDailyTotal,
  getWaterTotalToCountFrom,
  getWaterTrackerDailyLogId,
  getWaterTrackerDailyLogNotes,
  getWaterTrackerGoalMetric,
  getWaterTrackerIsActive,
} from './selectors';
import {
  getWaterGoalByRegion,
  getWaterGoalWithFullNameUnit,
  getWaterGoalWithShortNameUnit,
} from './waterObject';

// Ten minutes before midnight, so that a test reaches the next day by passing 10 * 60_000 ms.
// Tests that stop 500 ms short of it send a request on one day and get the answer on the next.
fakeClock('2026-03-12T23:50');

const READ = 'GET water-profile/dashboard/';
/**
 * The double slash sets the tile's first write of a day apart from a new history entry, which goes
 * to 'POST water-log/'.
 */
const CREATE = 'POST water-log//';
const EDIT = 'PATCH water-log/w77/';
const DELETE = 'DELETE water-log/w77/';

const todaysEntry = { id: 'w77', date: '2026-03-12', isImperial: true };

/**
 * The outer `data` is the body of the response, the inner one the envelope in which the back end
 * wraps a dashboard.
 */
const reply = (dashboard: WaterDashboard) => ({ data: { data: dashboard } });
/** A member who has logged this many ounces today, and a back end that takes a second for each write. */
function begin(ounces: number, notes?: string) {
  // Kept in an object, so that a test can put another day in its place, as when a second phone has
  // logged something.
  const server = { day: waterDashboard(ounces, { notes }) };
  // The day changes as soon as the request arrives, and only the answer takes a second. A field
  // that isn't sent keeps its value, while a sent 0 or '' counts, hence `??` and not `||`.
  const write = ({ body }: FakeRequest) => {
    const held = server.day.daily_log;
    const sent = body as { total_logged?: number; notes?: string };
    server.day = waterDashboard(sent.total_logged ?? held.total_logged_imperial, {
      id: 'w77',
      notes: sent.notes ?? held.notes,
    });
    return late(1000, reply(server.day));
  };
  // Looked up at each request: a test that replaces an entry changes the requests that leave from
  // then on, not those under way.
  const answers: Answers = {
    [READ]: () => reply(server.day),
    [CREATE]: write,
    [EDIT]: write,
    // A deleted log leaves an empty day, and the 204 brings no dashboard along.
    [DELETE]: () => {
      server.day = waterDashboard(0);
      return late(1000, { status: 204 });
    },
  };
  const { store, requests, banners } = fakeWater({ dashboard: server.day, answers });
  const { dispatch, getState } = store;
  return {
    server,
    write,
    answers,
    banners,
    dispatch,
    getState,
    /** Logs a drink as the tile does. */
    drink(added: number) {
      // The choice is made at the press and may be out of date when the write's turn comes: a
      // second quick drink on an empty day is dispatched as a creation too, yet has to be sent as
      // an edit. `added` goes along so that the total can be counted anew from what the back end
      // then holds.
      const family = getWaterTrackerDailyLogId(getState()) ? EDIT_WATER_LOG : CREATE_WATER_LOG;
      const amount = getWaterTotalToCountFrom(getState()) + added;
      dispatch(family.TRIGGER({ amount, added, isImperial: true }));
    },
    /** Reloads the day as Today does after an absence. */
    comeBack() {
      dispatch(RETURN_TO_APP());
      dispatch(GET_WATER_PROFILE.TRIGGER(true));
    },
    total: () => getWaterDailyTotal(getState()),
    // In the order of sending, and including writes that failed. Loads are left out, as their
    // number isn't what these tests are about.
    writes: () =>
      requests
        .filter(({ method }) => method !== 'GET')
        .map(({ method, path, body }) => [`${method} ${path}`, body]),
  };
}

describe("today's log", () => {
  // The load leaves with 24 and is answered at 2 s, after the change to 60 was stored at 0.1 s.
  // Its older total must not win.
  test.each([
    { status: 200, isLoading: true },
    { status: 504, isLoading: true },
    { status: 200, isLoading: false },
    { status: 504, isLoading: false },
  ])(
    'shows what the history has changed, with answer $status, while it loads: $isLoading',
    async ({ status, isLoading }) => {
      const day = begin(24);
      day.answers[READ] = () => late(2000, reply(day.server.day));
      // The change is stored in either case. With 504 only the answer is lost, so the 60 has to
      // come from another load.
      day.answers[EDIT] = (request) =>
        day.write(request).then((answer) => (status === 200 ? answer : { status }));
      if (isLoading) day.dispatch(GET_WATER_PROFILE.TRIGGER());
      await pass(100);
      day.dispatch(EDIT_WATER_ENTRY.TRIGGER({ ...todaysEntry, value: 60 }));
      await pass(6000);
      expect(day.total()).toBe(60);
    },
  );

  // The phone knows of 8 oz and the back end holds 24. Drinks wait for the load under way: once
  // answered, they count 24 + 8 = 32 and 32 + 8 = 40. Without an answer they don't wait for ever,
  // and count from the phone's own 8 to 16 and 24. The third row sends the app to the background
  // during that wait, and the drinks must still be written.
  test.each([
    { load: 'answered', totals: [32, 40] },
    { load: 'not answered', totals: [16, 24] },
    { load: 'not answered', totals: [16, 24], isLeaving: true },
  ])('two drinks during a load that is $load make the totals $totals', async (example) => {
    const { load, totals, isLeaving = false } = example;
    const day = begin(8);
    // Another phone has logged 16 oz.
    day.server.day = waterDashboard(24);
    const answer = late(500, reply(day.server.day));
    day.answers[READ] = () => (load === 'answered' ? answer : 'no answer');
    day.dispatch(GET_WATER_PROFILE.TRIGGER());
    await pass(100);
    day.drink(8);
    day.drink(8);
    if (isLeaving) leaveApp();
    await pass(7000);
    expect(day.writes()).toEqual(totals.map((total) => [EDIT, { total_logged: total }]));
    // The app's state lies outside the store, so it is put back for the tests that follow.
    if (isLeaving) returnToApp();
  });

  // The load that the creation starts carries the old 8 and is answered after her return. Counting
  // from it would give 16. The reload at her return fails, so the drink has to fetch the day
  // itself: 24 + 8 = 32.
  test('after her return a drink counts from a load of the day, and from none that left before it', async () => {
    const day = begin(8);
    day.answers[READ] = late(2000, reply(day.server.day));
    day.dispatch(CREATE_WATER_PROFILE());
    await pass(500);
    // Another phone has logged 16 oz.
    day.server.day = waterDashboard(24);
    day.answers[READ] = { status: 503 };
    day.comeBack();
    await pass(2000);
    day.answers[READ] = () => reply(day.server.day);
    day.drink(8);
    await pass(2000);
    expect(day.total()).toBe(32);
  });

  // The failed reload alone shows no banner. Only the drink that depends on it does, and the total
  // stays at 8 without any write.
  test("a drink after her return isn't sent while the day can't be loaded, and she is told", async () => {
    const day = begin(8);
    day.answers[READ] = { status: 503 };
    day.comeBack();
    await pass();
    expect(day.banners).toEqual([]);
    day.drink(8);
    await pass();
    expect([day.total(), day.writes().length, day.banners.length]).toEqual([8, 0, 1]);
  });

  // The drink left before her return, so its answer at 1 s is still good for 8 + 8 = 16, although
  // the reload after it has failed.
  test('a drink that was under way at her return shows once it is answered', async () => {
    const day = begin(8);
    day.drink(8);
    await pass(500);
    day.answers[READ] = { status: 503 };
    day.comeBack();
    await pass();
    expect(day.total()).toBe(16);
  });

  test('quick presses, a note between them and a change in the history are written one after another', async () => {
    const day = begin(0);
    day.drink(8);
    day.dispatch(EDIT_WATER_DAILY_NOTE.TRIGGER('After the run'));
    day.drink(16);
    day.dispatch(EDIT_WATER_ENTRY.TRIGGER({ ...todaysEntry, value: 30 }));
    // Nothing is answered yet, so the shown total is still 0, while the next drink would already
    // count from 8 + 16 = 24.
    expect([day.total(), getWaterTotalToCountFrom(day.getState())]).toEqual([0, 24]);
    await pass(900);
    expect(day.writes()).toHaveLength(1);

    // Each write takes a second, so the four leave at about 0, 1, 2 and 3 s. Now, at 3.9 s, the
    // last one has been sent but not answered, which is why the total below is still 24 and the
    // note still there.
    await pass(3000);
    expect(day.writes()).toEqual([
      [CREATE, { total_logged: 8 }],
      [EDIT, { total_logged: 8, notes: 'After the run' }],
      [EDIT, { total_logged: 24 }],
      [EDIT, { log_date: '12-03-2026', total_logged: 30, notes: '' }],
    ]);
    expect([day.total(), getWaterTrackerDailyLogNotes(day.getState())]).toEqual([
      24,
      'After the run',
    ]);
  });

  // At the press the second drink's total was 40 + 8 + 16 = 64. If the first was refused, the back
  // end still holds 40 and the right total is 40 + 16 = 56; if it was stored, 48 + 16 = 64. The
  // phone can't tell the two apart by the lost answer.
  test.each([
    { failure: 'was refused', isObeyed: false, total: 56 },
    { failure: 'lost only its answer', isObeyed: true, total: 64 },
  ])('a drink behind one that $failure counts from what the back end holds', async (row) => {
    const day = begin(40);
    day.answers[EDIT] = (request) => {
      // Puts the normal answer back at once, so that only the first edit fails.
      day.answers[EDIT] = day.write;
      if (row.isObeyed) day.write(request);
      return late(1000, 'no connection');
    };
    day.drink(8);
    day.drink(16);
    await pass(3000);
    expect([day.total(), getWaterTotalToCountFrom(day.getState())]).toEqual([row.total, row.total]);
  });

  // Neither answer tells the total: the first is lost, the second has an id but no amounts. The 48
  // can only come from a load of the day.
  test.each<FakeResponse>(['no connection', { data: { data: { daily_log: { id: 'w77' } } } }])(
    'a drink that is stored, and answered with %j, shows without another press',
    async (answer) => {
      const day = begin(40);
      day.answers[EDIT] = (request) => day.write(request).then(() => answer);
      day.drink(8);
      await pass(2000);
      expect(day.total()).toBe(48);
    },
  );

  // A log that holds only a note has an id but null for both totals. Null counts as 0, so the
  // drink is sent as 8, and the id decides between an edit and a creation. The 40 from before the
  // load must not be added.
  const noTotals = { total_logged_imperial: null, total_logged_metric: null };
  test.each([
    { holds: 'only a note', daily_log: { ...noTotals, id: 'w77', notes: 'Tea' }, write: EDIT },
    { holds: 'nothing', daily_log: null, write: CREATE },
  ])('a day that holds $holds begins with its first drink', async ({ daily_log, write }) => {
    const day = begin(40);
    day.answers[READ] = { data: { data: { ...waterDashboard(0), daily_log } } };
    day.dispatch(GET_WATER_PROFILE.TRIGGER());
    await pass();
    day.drink(8);
    await pass(2000);
    expect(day.writes()).toEqual([[write, { total_logged: 8 }]]);
  });

  // The first drink is sent at once. The second waits for it, and then for the units too: while
  // their change is being saved, nothing is written, as its amount might be read in the wrong
  // unit.
  test('ounces that wait their turn while the units change are sent as millilitres', async () => {
    const day = begin(32);
    day.drink(8);
    day.drink(16);
    await pass(500);
    day.dispatch(EDIT_UNITS_SETTINGS.STARTED());
    await pass(2000);
    expect(day.writes()).toHaveLength(1);

    day.dispatch(EDIT_UNITS_SETTINGS.COMPLETED({ is_imperial: false } as TrackerUser));
    // The total is now in millilitres. It is read from the state, not written out, because the
    // fake dashboard uses a rounder ounce than the drink does: 16 oz are sent as 16 × 29.5735,
    // rounded to 473.2.
    const held = day.total();
    expect(getWaterTotalToCountFrom(day.getState())).toBe(held);
    await pass();
    expect(day.writes()[1]).toEqual([EDIT, { total_logged: held + 473.2 }]);
  });

  // It is ten past midnight and the new day can't be loaded. A drink, a deletion or a note sent
  // now could land in yesterday's log, so none may leave, whether or not the phone has noticed the
  // new day.
  test.each([
    { midnight: 'with a reload that has failed', isReset: true },
    { midnight: 'unnoticed', isReset: false },
  ])("after midnight, $midnight, yesterday's log is left alone", async ({ isReset }) => {
    const day = begin(64);
    await pass(20 * 60_000);
    if (isReset) day.dispatch(RESET_WATER_LOGS());
    day.answers[READ] = { status: 503 };
    day.drink(8);
    day.dispatch(DELETE_WATER_LOG.TRIGGER());
    day.dispatch(EDIT_WATER_DAILY_NOTE.TRIGGER('Late'));
    await pass();
    expect(day.writes()).toEqual([]);
    expect(getWaterTotalToCountFrom(day.getState())).toBe(isReset ? 0 : 64);

    day.answers[READ] = reply(waterDashboard(0));
    // In the unnoticed case this press is still an edit of yesterday's log to 72. Once the day can
    // be loaded, it has to become a new log with just the 8 added.
    day.drink(8);
    await pass(2000);
    expect(day.writes()).toEqual([[CREATE, { total_logged: 8 }]]);
  });

  // The first drink leaves half a second before midnight and is answered half a second after it.
  // The second waited behind it and belongs to the new day, so it begins a log with 16 and doesn't
  // raise the 48 to 64.
  test("an answer that comes after midnight is still yesterday's", async () => {
    const day = begin(40);
    await pass(10 * 60_000 - 500);
    day.drink(8);
    day.drink(16);
    day.answers[READ] = reply(waterDashboard(0));
    await pass(3000);
    expect(day.writes()).toEqual([
      [EDIT, { total_logged: 48 }],
      [CREATE, { total_logged: 16 }],
    ]);
  });

  test("a total typed before midnight never becomes the next day's", async () => {
    const day = begin(40);
    await pass(10 * 60_000 - 500);
    day.drink(8);
    // A typed total has no `added`, so nothing can be carried over to another day. When its turn
    // comes after midnight it is dropped.
    day.dispatch(EDIT_WATER_LOG.TRIGGER({ amount: 64, isImperial: true }));
    day.answers[READ] = reply(waterDashboard(0));
    await pass(3000);
    expect(day.writes()).toEqual([[EDIT, { total_logged: 48 }]]);
  });

  // The dashboard leaves with 40 and arrives 3 s later, after the first drink. If its 40 replaced
  // the 48, the second drink would end at 48 and not at 56.
  test('a slow dashboard does not undo the drink that overtook it', async () => {
    const day = begin(40);
    day.answers[READ] = () => late(3000, reply(day.server.day));
    day.dispatch(GET_WATER_PROFILE.TRIGGER());
    day.drink(8);
    await pass(3500);
    day.drink(8);
    await pass(5000);
    expect(day.total()).toBe(56);
  });

  test.each([
    { newDay: 'has come', answer: reply(waterDashboard(0)) },
    { newDay: "can't be read", answer: { status: 503 } },
  ])('a slow drink of last night leaves a total of 0 where the new day $newDay', async (row) => {
    const day = begin(40);
    // One second from `write` and two more from here: the answer of 48 comes about 2.5 s after
    // midnight, when the new day has long been reset.
    day.answers[EDIT] = (request) => day.write(request).then((answer) => late(2000, answer));
    await pass(10 * 60_000 - 500);
    day.drink(8);
    await pass(500);
    day.answers[READ] = row.answer;
    day.dispatch(RESET_WATER_LOGS());
    day.dispatch(GET_WATER_PROFILE.TRIGGER());
    await pass(4000);
    expect(day.total()).toBe(0);
  });

  // The refresh leaves half a second before midnight with 40 in it and is answered after the new
  // day's own load, which takes no time. The last answer to arrive is therefore the older one, and
  // must be ignored.
  test('a refresh of last night that is answered in the new day leaves its total of 0', async () => {
    const day = begin(40);
    day.answers[READ] = () => late(3000, reply(day.server.day));
    await pass(10 * 60_000 - 500);
    day.dispatch(CREATE_WATER_PROFILE());
    await pass(500);
    day.server.day = waterDashboard(0);
    day.answers[READ] = () => reply(day.server.day);
    day.dispatch(RESET_WATER_LOGS());
    day.dispatch(GET_WATER_PROFILE.TRIGGER());
    await pass(4000);
    expect(day.total()).toBe(0);
  });

  // The goal's answer says that nothing was logged, and the drink's answer is built without the
  // new goal. Each may change only its own part: 48 from the drink and 2365.9 from the goal.
  test('a slow drink does not put the former goal back', async () => {
    const day = begin(40);
    day.answers['PATCH water-profile/'] = reply({ ...waterDashboard(0), goal_metric: 2365.9 });
    day.drink(8);
    day.dispatch(EDIT_WATER_PROFILE.TRIGGER({ goal: 80, isImperial: true }));
    await pass(2000);
    expect([day.total(), getWaterTrackerGoalMetric(day.getState())]).toEqual([48, 2365.9]);
  });

  // The sum must be exactly 66.27, as `toEqual` allows no tolerance: neither a rounded 66 nor a
  // longer fraction will do.
  test('a drink on top of a fraction adds no other', async () => {
    const day = begin(42.27);
    day.drink(24);
    await pass(2000);
    expect(day.writes()).toEqual([[EDIT, { total_logged: 66.27 }]]);
  });

  // The deletion in the history must also make today's log forget its id, or the drink would be an
  // edit of a log that is gone.
  test('a drink after the day was deleted in the history begins a new log', async () => {
    const day = begin(40);
    day.dispatch(DELETE_WATER_ENTRY.TRIGGER('w77'));
    await pass(2000);
    day.drink(8);
    await pass(2000);
    expect(day.writes().at(-1)).toEqual([CREATE, { total_logged: 8 }]);
  });

  // Going back to 0 deletes a log without a note, but a note would be lost with it, so that log is
  // set to 0 and kept. The drink behind it follows suit: a creation in the first case, an edit in
  // the second, and 8 in both, not 48.
  test.each([
    { notes: undefined, first: [DELETE, undefined], second: CREATE },
    { notes: 'Tea', first: [EDIT, { total_logged: 0 }], second: EDIT },
  ])('back to 0 and a drink, with the note $notes', async ({ notes, first, second }) => {
    const day = begin(40, notes);
    day.dispatch(DELETE_WATER_LOG.TRIGGER());
    day.drink(8);
    await pass(3000);
    expect(day.writes()).toEqual([first, [second, { total_logged: 8 }]]);
    expect(getWaterTrackerDailyLogNotes(day.getState())).toBe(notes);
  });

  // Without a load of the day the note isn't sent at all, so a failed load leaves one write in the
  // end. A failed creation counts as sent, which makes two.
  test.each([
    { request: CREATE, sent: 2 },
    { request: READ, sent: 1 },
  ])('a note whose $request has failed is kept until it is saved', async ({ request, sent }) => {
    const day = begin(0);
    const answer = day.answers[request];
    day.answers[request] = { status: 503 };
    day.dispatch(EDIT_WATER_DAILY_NOTE.TRIGGER('Tea'));
    await pass();
    expect(getUnsavedWaterNote(day.getState())).toBe('Tea');

    day.answers[request] = answer;
    day.dispatch(EDIT_WATER_DAILY_NOTE.TRIGGER('Tea'));
    await pass(2000);
    expect(day.writes()).toEqual(Array(sent).fill([CREATE, { notes: 'Tea' }]));
    expect(getUnsavedWaterNote(day.getState())).toBeUndefined();
  });

  // The phone still believes in 40. If the note took that total along, it would overwrite the 64
  // of the other phone.
  test('a note leaves what was drunk on another phone', async () => {
    const day = begin(40);
    day.server.day = waterDashboard(64);
    day.dispatch(EDIT_WATER_DAILY_NOTE.TRIGGER('Tea'));
    await pass(2000);
    expect([day.total(), getWaterTrackerDailyLogNotes(day.getState())]).toEqual([64, 'Tea']);
  });

  // A total is only right together with its unit. While the unit is unknown or being loaded, the
  // note has to go alone.
  test.each([
    { units: 'a guess', isImperial: null },
    { units: 'loaded anew', isImperial: true },
  ])('a note takes no total along while the units are $units', async ({ isImperial }) => {
    const answers = { [READ]: reply(waterDashboard(40)) };
    const { store, requests } = fakeWater({ isImperial, answers });
    store.dispatch(GET_USER_PROFILE.STARTED());
    store.dispatch(EDIT_WATER_DAILY_NOTE.TRIGGER('Tea'));
    await pass();
    expect(requests.find(({ method }) => method === 'PATCH')?.body).toEqual({ notes: 'Tea' });
  });

  // At the sign-out the first drink is under way and the second waits. The first one's answer must
  // not bring 48 into the cleared state, and the second must not leave. The queue itself has to
  // survive, or the next member's drink would never be written.
  test("a sign-out drops the waiting drinks, and the next member's are written", async () => {
    const day = begin(40);
    day.drink(8);
    day.drink(8);
    await pass(500);
    day.dispatch({ type: USER_LOGOUT });
    await pass(3000);
    expect([day.writes().length, day.total()]).toEqual([1, 0]);

    day.server.day = waterDashboard(0);
    day.dispatch(GET_UNITS_SETTINGS.COMPLETED({ is_imperial: true } as TrackerUser));
    day.drink(24);
    await pass(2000);
    expect(day.total()).toBe(24);
  });
});

const drinkMore = (day: ReturnType<typeof begin>) => day.drink(8);
const writeNote = ({ dispatch }: ReturnType<typeof begin>) =>
  dispatch(EDIT_WATER_DAILY_NOTE.TRIGGER('Tea'));
// The list is asked for right after the press. It is answered either before the write is, or after
// it, and in both cases without the change in it.
test.each([
  { sent: 'a drink', ounces: 40, press: drinkMore, ms: 0, listed: [48, undefined] },
  { sent: 'a drink', ounces: 40, press: drinkMore, ms: 3000, listed: [48, undefined] },
  { sent: "the day's first note", ounces: 0, press: writeNote, ms: 0, listed: [0, 'Tea'] },
])(
  'the history, answered after $ms ms, lists $sent that was still on its way when it opened',
  async ({ ounces, press, ms, listed }) => {
    const day = begin(ounces);
    day.answers['GET water-log/'] = () => {
      const { daily_log } = day.server.day;
      // The list writes its days as day, month, year, and an empty day has no entry in it at all.
      const data = { data: daily_log.id ? [{ ...daily_log, log_date: '12-03-2026' }] : [] };
      return late(ms, { data });
    };
    for (const request of [CREATE, EDIT]) {
      // Here the write reaches the back end only after a second, and its answer takes another.
      // That is what lets the list leave with the old figures.
      day.answers[request] = (sent) => late(1000, {}).then(() => day.write(sent));
    }
    press(day);
    day.dispatch(GET_WATER_ENTRIES.TRIGGER(true));
    await pass(7000);
    const [entry] = getListedWaterEntries(day.getState());
    expect([entry?.total_logged_imperial, entry?.notes]).toEqual(listed);
  },
);

// The tile has sent nothing itself, so its older 40 must not cover the 64 of the list.
test('the history shows what another phone has logged since the tile was loaded', async () => {
  const day = begin(40);
  const more = { ...waterDashboard(64).daily_log, id: 'w77', log_date: '12-03-2026' };
  day.answers['GET water-log/'] = { data: { data: [more] } };
  day.dispatch(GET_WATER_ENTRIES.TRIGGER(true));
  await pass();
  expect(getListedWaterEntries(day.getState())).toMatchObject([{ total_logged_imperial: 64 }]);
});

// The list is put into the store once and is given no answer for a reload. What it shows of today
// afterwards has to come from the tile's own writes: at once at the press, kept when they succeed,
// and taken back when they fail.
test("the history shows of today what the tile has sent, although its list doesn't load", async () => {
  const day = begin(40, 'Tea');
  const listed = { ...day.server.day.daily_log, id: 'w77', log_date: '12-03-2026' };
  day.dispatch(GET_WATER_ENTRIES.COMPLETED({ data: [listed] }));
  const shown = () =>
    getListedWaterEntries(day.getState()).map((entry) => [
      entry.total_logged_imperial,
      entry.notes,
    ]);
  day.drink(8);
  day.dispatch(EDIT_WATER_DAILY_NOTE.TRIGGER('Coffee'));
  expect(shown()).toEqual([[48, 'Coffee']]);
  await pass(5000);
  expect(shown()).toEqual([[48, 'Coffee']]);
  // A note fails if the day can't be loaded first, and the list stays as it is. It also stays over two midnights
  // without a load.
  day.answers[READ] = { status: 503 };
  day.dispatch(EDIT_WATER_DAILY_NOTE.TRIGGER('Milk'));
  await pass(2000);
  for (const _night of [1, 2]) {
    expect(shown()).toEqual([[48, 'Coffee']]);
    day.dispatch(RESET_WATER_LOGS());
  }
  expect(shown()).toEqual([[48, 'Coffee']]);
  day.answers[READ] = () => reply(day.server.day);
  day.dispatch(GET_WATER_PROFILE.TRIGGER());
  await pass();

  // Both changes show while they are on their way, 48 + 8 = 56 and 'Milk'. Once refused, the entry
  // returns to what was last stored, not to what the list first held.
  day.answers[EDIT] = { status: 503 };
  day.drink(8);
  day.dispatch(EDIT_WATER_DAILY_NOTE.TRIGGER('Milk'));
  expect(shown()).toEqual([[56, 'Milk']]);
  await pass(5000);
  expect(shown()).toEqual([[48, 'Coffee']]);

  day.answers[EDIT] = day.write;
  // The note is emptied first, because a log with a note would only be set to 0 and stay in the
  // list.
  day.dispatch(EDIT_WATER_DAILY_NOTE.TRIGGER(''));
  day.dispatch(DELETE_WATER_LOG.TRIGGER());
  await pass(5000);
  expect(shown()).toEqual([]);
});

// A 404 means that the entry is gone already, so it is treated as a deletion that succeeded. The
// entry leaves the list without waiting for the reload, which fails here.
test.each([204, 404])(
  'an entry whose deletion is answered with %d leaves a list that fails to reload',
  async (status) => {
    const answers = { [DELETE]: { status }, 'GET water-log/': { status: 503 } };
    const { store } = fakeWater({ answers });
    const entry = { ...waterDashboard(40).daily_log, id: 'w77', log_date: '09-03-2026' };
    store.dispatch(GET_WATER_ENTRIES.COMPLETED({ data: [entry] }));
    store.dispatch(DELETE_WATER_ENTRY.TRIGGER('w77'));
    await pass();
    expect(getListedWaterEntries(store.getState())).toEqual([]);
  },
);

/**
 * Three days before the fake clock's date, so that the changes concern the history. Spread after
 * `todaysEntry`, it replaces that entry's date.
 */
const typed = { date: 'Mon Mar 09 2026 08:05:00 GMT-0500', value: 40 };

// The phone can't know whether the back end obeyed. The entry comes only from the list's answer,
// so each lost answer has to lead to a reload, and a deletion shows the entry again if the back
// end still has it.
test.each([
  { change: 'a new entry', action: ADD_NEW_WATER_ENTRY.TRIGGER(typed) },
  { change: 'a changed entry', action: EDIT_WATER_ENTRY.TRIGGER({ ...todaysEntry, ...typed }) },
  { change: 'a deletion', action: DELETE_WATER_ENTRY.TRIGGER('w77') },
])('$change that lost only its answer shows in the list', async ({ action }) => {
  const entry = { ...waterDashboard(40).daily_log, id: 'w77', log_date: '09-03-2026' };
  const { store } = fakeWater({
    answers: {
      'POST water-log/': 'no connection',
      [EDIT]: 'no connection',
      [DELETE]: 'no connection',
      'GET water-log/': { data: { data: [entry] } },
    },
  });
  sendEntry(store.dispatch, action);
  await pass();
  expect(getListedWaterEntries(store.getState())).toMatchObject([{ id: 'w77' }]);
});

// A 400 is told by the returned refusal alone, and a 503 also brings up the network banner.
test.each([
  { status: 400, refusal: 'alreadyHave', banners: [] },
  { status: 503, refusal: 'serverError', banners: [ERROR_NETWORK] },
])('the member hears once why an entry keeps its day: $refusal', async (example) => {
  const { store, banners } = fakeWater({ answers: { [EDIT]: { status: example.status } } });
  // Kept and awaited later, as the fake time has to run before the outcome is read.
  const outcome = sendEntry(store.dispatch, EDIT_WATER_ENTRY.TRIGGER({ ...todaysEntry, ...typed }));
  await pass();
  expect([(await outcome).refusal, banners]).toEqual([example.refusal, example.banners]);
});

describe('the profile', () => {
  // A 400 here counts like a 201: the profile is taken as created, no banner appears and the day
  // is loaded. The total of 480 is the fake dashboard's 16 oz in millilitres, at 30 to the ounce.
  test.each([{ status: 201 }, { status: 400 }])(
    'its creation, answered with $status, is silent and loads the day',
    async (answer) => {
      const answers = { 'POST water-profile/': answer, [READ]: reply(waterDashboard(16)) };
      const { store, requests, banners } = fakeWater({ isImperial: false, answers });
      store.dispatch(CREATE_WATER_PROFILE());
      await pass();
      expect(requests[0]?.body).toEqual({ is_imperial: false, goal: 1892.7 });
      expect([getWaterDailyTotal(store.getState()), banners]).toEqual([480, []]);
      expect(getWaterProfileCreated()).toBe(true);
    },
  );

  // Storing on the phone is a side matter of the load. When it fails, the 16 must still reach the
  // state.
  test('the day comes although the phone is full', async () => {
    jest.spyOn(console, 'error').mockImplementation();
    jest.spyOn(keyValueStorage, 'setItem').mockRejectedValue(new Error('The storage is full'));
    const { store } = fakeWater({ answers: { [READ]: reply(waterDashboard(16)) } });
    store.dispatch(GET_WATER_PROFILE.TRIGGER());
    await pass();
    expect(getWaterDailyTotal(store.getState())).toBe(16);
  });

  // Keep undefined and 0 apart: the market CA gives undefined, while a user without a market, or
  // no user at all, gives 0.
  test.each([
    { user: { marketCode: 'SG' }, goal: 2011 },
    { user: { marketCode: 'CA' }, goal: undefined },
    { user: {}, goal: 0 },
    { user: undefined, goal: 0 },
  ])('its metric goal for $user is $goal', ({ user, goal }) => {
    expect(getWaterGoalByRegion(false, user as never)).toBe(goal);
  });

  // This answer has goals but no log, so the 40 must be left as it is. When the answer is lost,
  // the new goal has to come from a load of the dashboard.
  const newGoal = { goal_imperial: 80, goal_metric: 2365.9 };
  test.each([
    { lost: 'nothing', answer: { data: { data: newGoal } } },
    { lost: 'the answer', answer: 'no connection' as const },
  ])("a new goal, with $lost lost, shows and leaves the day's log", async ({ answer }) => {
    const day = begin(40);
    day.answers['PATCH water-profile/'] = answer;
    day.answers[READ] = reply({ ...waterDashboard(40), ...newGoal });
    day.dispatch(EDIT_WATER_PROFILE.TRIGGER({ goal: 80, isImperial: true }));
    await pass();
    expect(day.writes()).toEqual([['PATCH water-profile/', { goal: 80, is_imperial: true }]]);
    expect([getWaterTrackerGoalMetric(day.getState()), day.total()]).toEqual([2365.9, 40]);
  });

  // The tracker is stored as off only if the creation was settled, by 201 or 400, and the
  // dashboard still calls the profile inactive. After a 429, a 503 or a lost connection the
  // profile may simply not exist yet, so nothing is stored. Neither a failing dashboard nor one
  // without a log says anything about the switch. The day's 40 stays throughout.
  const inactive = { status: 404, data: ['Please activate Water Profile'] };
  test.each<{ creation: FakeResponse; answer: FakeResponse; stored: boolean | null }>([
    { creation: { status: 400 }, answer: inactive, stored: false },
    { creation: { status: 201 }, answer: inactive, stored: false },
    { creation: { status: 429 }, answer: inactive, stored: null },
    { creation: { status: 503 }, answer: inactive, stored: null },
    { creation: 'no connection', answer: inactive, stored: null },
    { creation: { status: 400 }, answer: { status: 503 }, stored: null },
    { creation: { status: 400 }, answer: { data: { data: { goal_imperial: 64 } } }, stored: null },
  ])(
    'after the creation $creation the dashboard $answer keeps the day and stores $stored',
    async ({ creation, answer, stored }) => {
      const day = begin(40);
      day.answers['POST water-profile/'] = creation;
      day.answers[READ] = answer;
      day.dispatch(CREATE_WATER_PROFILE());
      await pass();
      day.dispatch(GET_WATER_PROFILE.TRIGGER());
      await pass();
      expect([day.total(), getWaterIsActiveFromStorage()]).toEqual([40, stored]);
    },
  );

  // The load was answered with "inactive" from the time before the profile existed. It arrives
  // half a second later, after the creation, and must not be taken for the present state.
  test('a load that left before the creation does not switch the tracker off', async () => {
    const day = begin(40);
    day.answers[READ] = () => late(500, inactive);
    day.dispatch(GET_WATER_PROFILE.TRIGGER());
    day.answers[READ] = reply(waterDashboard(0));
    day.dispatch(CREATE_WATER_PROFILE());
    await pass();
    expect(getWaterIsActiveFromStorage()).toBe(null);
  });

  test.each([false, null])('the phone remembers the switch: %s', async (isActive) => {
    const { store } = fakeWater({ isActive });
    expect(getWaterTrackerIsActive(store.getState())).toBe(isActive);
    await pass();
    expect(getWaterIsActiveFromStorage()).toBe(isActive);
  });
});

// From 1000 on, millilitres turn into litres with two decimals, so 1892.7 reads 1.89. Ounces have
// no larger unit and keep their fraction.
test.each([
  [999, Measurements.METRIC, '999 mL', '999 milliliters'],
  [1000, Measurements.METRIC, '1.00 L', '1.00 liters'],
  [1892.7, Measurements.METRIC, '1.89 L', '1.89 liters'],
  [1892.7, Measurements.IMPERIAL, '1892.7 oz', '1892.7 ounces'],
])('%d, %s, reads %s', (amount, units, short, full) => {
  expect(getWaterGoalWithShortNameUnit(amount, units)).toBe(short);
  expect(getWaterGoalWithFullNameUnit(amount, units)).toBe(full);
});
