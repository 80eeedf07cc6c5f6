/*
 * Drives the motion tracker through dispatched actions against a fake back end and a fake clock,
 * then checks the requests sent, the state shown and the banners raised. Each test of the log and
 * the goals starts from begin, whose server object stands for what the back end has stored;
 * changing it directly plays the part of another device. Replacing an entry of answers makes a
 * request fail, lag or lose its response. Many expectations depend on timing: a write of the log
 * is stored at once but answered a second later, so the waits decide what is still under way.
 */
import { ERROR_NETWORK, ERROR_REQUEST } from '@/core/http/errors';
import { type FakeRequest, late } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { RETURN_TO_APP } from '@/trackers/dashboard/actions';
import { fakeClock, pass } from '@/ui/fakeClock';
import {
  ADD_MOTION_CHALLENGE,
  CHECK_MOTION_CHALLENGE,
  CREATE_MOTION_LOG,
  CREATE_MOTION_PROFILE,
  DELETE_MOTION_CHALLENGE,
  EDIT_MOTION_CHALLENGE,
  EDIT_MOTION_DAILY_NOTE,
  EDIT_MOTION_ENTRY,
  EDIT_MOTION_LOG,
  EDIT_MOTION_PROFILE,
  ENABLE_DISABLE_GOOGLE_FIT,
  ENABLE_DISABLE_MOTION_TRACKER,
  GET_MOTION_LOG,
  GET_MOTION_PROFILE,
  RESET_MOTION_TRACKER,
} from './actions';
import type { MotionLogEntry } from './api';
import { getMotionIsActiveFromStorage } from './deviceFlags';
import { fakeMotion, motionDashboard, motionLog } from './fakeMotion';
import {
  getMotionEntryLogTotalLoggedState,
  getMotionTrackerDailyLog,
  getMotionTrackerGoal,
  getMotionTrackerIsLoading,
  getMotionTrackerProfileChallenges,
  getUnsavedMotionNote,
} from './selectors';

// Ten minutes before midnight, so that a test can cross into the next day by waiting: 11 minutes
// lead to 00:01, and ten minutes less 500 ms stop half a second short of midnight.
fakeClock('2026-03-12T23:50');

const READ = 'GET motion-profile/dashboard/';
const CREATE = 'POST motion-log/';
const EDIT = 'PATCH motion-log/77/';
const ADD_GOAL = 'POST motion-profile/challenge/';
const PAST_MIDNIGHT_MS = 11 * 60_000;

const stairs = { id: 5, challenge: 'Stairs' };
const walk = { id: 6, challenge: 'Walk' };
/**
 * The log holds its own copies of the profile's goals, with other ids and here in reverse order.
 * An id or a place from the profile used directly on this list would hit the wrong goal.
 */
const copies = [
  { ...walk, id: 32 },
  { ...stairs, id: 31 },
];

const reply = (data: unknown) => ({ data: { data } });
/** A member with two daily goals, and a back end that takes a second for each write of the log. */
function begin(log?: MotionLogEntry) {
  // Kept in an object so that a test can swap the log later and the answers below see the new one.
  const server = { log };
  const dashboard = () => motionDashboard(server.log, { challenges: [stairs, walk] });
  const write = ({ body }: FakeRequest) => {
    // Steps and goals are defaults that the request body overrides, so a total_logged in the body
    // wins over the stored count.
    const steps = server.log?.total_logged ?? 0;
    server.log = motionLog(steps, { challenges: copies, ...(body as object) });
    // The log above is already replaced when this wait begins. A test that turns the answer into a
    // 504 therefore has a change that was stored without the app being told.
    return late(1000, reply({ daily_log: server.log }));
  };
  // READ is a function, so each load reports the log of that moment. A test that assigns a plain
  // reply freezes the answer instead.
  const answers: Answers = { [READ]: () => reply(dashboard()), [CREATE]: write, [EDIT]: write };
  const { store, requests, banners } = fakeMotion({ dashboard: dashboard(), answers });
  return {
    ...store,
    server,
    write,
    answers,
    banners,
    log: () => getMotionTrackerDailyLog(store.getState()),
    goals: () => getMotionTrackerProfileChallenges(store.getState()),
    // Lists the requests that change something, in the order they were sent. Loads are left out,
    // so a test doesn't depend on how often the app reads.
    writes: () =>
      requests
        .filter(({ method }) => method !== 'GET')
        .map(({ method, path, body }) => [`${method} ${path}`, body]),
  };
}

describe("today's log", () => {
  // The three actions come at once, but the queue sends the second only after the first is
  // answered. By then the log has an id, so the second CREATE_MOTION_LOG goes out as an edit, and
  // each request repeats the steps or the note it doesn't change. 1200.5 is sent as 1201.
  test('is made once by writes that come together, and each keeps what the other wrote', async () => {
    const day = begin();
    day.dispatch(CREATE_MOTION_LOG.TRIGGER({ value: 1200.5 }));
    day.dispatch(EDIT_MOTION_DAILY_NOTE.TRIGGER('Park'));
    day.dispatch(CREATE_MOTION_LOG.TRIGGER({ value: 3000, source: 'manual' }));
    await pass(500);
    expect(getMotionTrackerIsLoading(day.getState())).toBe(false);
    // Three writes of a second each need 3000 ms; together with the 500 ms above this leaves some
    // room.
    await pass(3000);
    const log_date = '12-03-2026';
    expect(day.writes()).toEqual([
      [CREATE, { log_date, total_logged: 1201, notes: '' }],
      [EDIT, { log_date, total_logged: 1201, notes: 'Park' }],
      [EDIT, { log_date, total_logged: 3000, notes: 'Park', source: 'manual' }],
    ]);
    expect(day.log()).toMatchObject({ total_logged: 3000, notes: 'Park' });
  });

  // The stored log is yesterday's, with an id, 9000 steps and a note. None of these may reach the
  // new day: the edit has to become a creation with 40 steps and an empty note.
  test.each([
    { backEnd: 'knows of the new day', daily_log: {} },
    { backEnd: 'has nothing for the new day', daily_log: null },
    { backEnd: "still sends yesterday's log", daily_log: undefined },
  ])(
    'begins anew after a midnight that nobody noticed, when the back end $backEnd',
    async ({ daily_log }) => {
      const day = begin(motionLog(9000, { notes: 'Yesterday' }));
      await pass(PAST_MIDNIGHT_MS);
      // In the third case READ stays as begin set it and goes on sending the log of the day
      // before.
      if (daily_log !== undefined) day.answers[READ] = reply({ ...motionDashboard(), daily_log });
      day.dispatch(EDIT_MOTION_LOG.TRIGGER({ value: 40 }));
      await pass(1100);
      expect(day.writes()).toEqual([
        [CREATE, { log_date: '13-03-2026', total_logged: 40, notes: '' }],
      ]);
    },
  );

  const withoutSteps = motionLog(9000, { total_logged: undefined });
  // A note is sent together with the steps, so it can't go out while the day's count is unknown.
  // In the first row the stored log belongs to yesterday and can't be replaced; in the second the
  // load succeeds but has no total_logged. The text has to stay available as the unsaved note.
  test.each([
    { load: 'of the new day fails', ms: PAST_MIDNIGHT_MS, answer: { status: 503 } },
    { load: 'leaves the steps out', ms: 0, answer: reply(motionDashboard(withoutSteps)) },
  ])('is not written while its load $load, and the note waits for another try', async (row) => {
    const day = begin(motionLog(9000));
    await pass(row.ms);
    day.answers[READ] = row.answer;
    day.dispatch(EDIT_MOTION_DAILY_NOTE.TRIGGER('Late walk'));
    await pass(1100);
    expect([day.writes(), getUnsavedMotionNote(day.getState())]).toEqual([[], 'Late walk']);
  });

  // The edit leaves 500 ms before midnight and is answered 500 ms after it. The reset comes in
  // between, 200 ms into the new day, so the late answer with 9000 steps meets an emptied store
  // and must not fill it again.
  test.each([
    { newDay: 'has come', answer: reply(motionDashboard()) },
    { newDay: "can't be read", answer: { status: 503 } },
  ])('gets no answer from before midnight where the new day $newDay', async ({ answer }) => {
    const day = begin(motionLog(100));
    await pass(10 * 60_000 - 500);
    day.dispatch(EDIT_MOTION_LOG.TRIGGER({ value: 9000 }));
    await pass(700);
    day.answers[READ] = answer;
    day.dispatch(RESET_MOTION_TRACKER());
    day.dispatch(GET_MOTION_PROFILE.TRIGGER());
    await pass(1000);
    expect(day.log()).toEqual({ total_logged: 0, challenges: [] });
  });

  // The same danger from a load instead of a write. The 400 says that the profile exists, which
  // makes the app load it at once, still before midnight.
  test('gets nothing from a refresh of last night that is answered in the new day', async () => {
    const day = begin(motionLog(9000));
    day.answers['POST motion-profile/'] = { status: 400 };
    // The log is read when the request arrives, so this answer carries last night's 9000 steps
    // although it comes three seconds later, after the new day's own load.
    day.answers[READ] = () => late(3000, reply(motionDashboard(day.server.log)));
    await pass(10 * 60_000 - 500);
    day.dispatch(CREATE_MOTION_PROFILE());
    await pass(500);
    day.server.log = undefined;
    day.answers[READ] = () => reply(motionDashboard(day.server.log));
    day.dispatch(RESET_MOTION_TRACKER());
    day.dispatch(GET_MOTION_PROFILE.TRIGGER());
    await pass(4000);
    expect(day.log().total_logged).toBe(0);
  });

  // The second count waits for the answer to the first, which comes half a second after midnight.
  // It still belongs to the day on which it was typed, so its id and note are looked up in the
  // history and it is sent with the old date, while the new day stays at 0.
  test('keeps the steps that were typed before midnight and had to wait until after it', async () => {
    const day = begin(motionLog(100, { notes: 'Hike' }));
    const yesterday = motionLog(900, { notes: 'Hike' });
    day.answers[READ] = reply(motionDashboard());
    day.answers['GET motion-log/'] = reply([yesterday]);
    await pass(10 * 60_000 - 500);
    for (const value of [900, 9000]) day.dispatch(EDIT_MOTION_LOG.TRIGGER({ value }));
    await pass(2200);
    expect(day.writes().at(-1)).toEqual([
      EDIT,
      { log_date: '12-03-2026', total_logged: 9000, notes: 'Hike' },
    ]);
    expect(day.log().total_logged).toBe(0);
  });

  // The rest of each row is what the log should show. The back end stores the change before the
  // 504, and READ reports the stored log, so a reload brings out what the lost answer would have
  // said.
  test.each([
    { action: EDIT_MOTION_LOG.TRIGGER({ value: 700, source: 'manual' }), total_logged: 700 },
    { action: EDIT_MOTION_DAILY_NOTE.TRIGGER('Park'), notes: 'Park' },
  ])('shows what $action.type stored, whose answer was lost', async ({ action, ...stored }) => {
    const day = begin(motionLog(100));
    day.answers[EDIT] = (request) => day.write(request).then(() => ({ status: 504 }));
    day.dispatch(action);
    await pass(1100);
    expect(day.log()).toMatchObject(stored);
  });

  const typed = EDIT_MOTION_LOG.TRIGGER({ value: 700, source: 'manual' });
  const appleHealth = EDIT_MOTION_LOG.TRIGGER({ value: 700, source: 'apple_health' });
  // Only what the member entered herself raises a banner. Counts from a health app fail silently;
  // one without a source stands for Google Fit. In each case a single request is sent, so nothing
  // is retried within this time.
  test.each([
    { change: 'typed steps', action: typed, told: [ERROR_NETWORK] },
    { change: 'a note', action: EDIT_MOTION_DAILY_NOTE.TRIGGER('Park'), told: [ERROR_NETWORK] },
    { change: 'steps of Apple Health', action: appleHealth, told: [] },
    { change: 'steps of Google Fit', action: EDIT_MOTION_LOG.TRIGGER({ value: 700 }), told: [] },
  ])('refuses $change, and the member is told $told', async ({ action, told }) => {
    const day = begin(motionLog(100));
    day.answers[EDIT] = { status: 503 };
    day.dispatch(action);
    await pass(100);
    expect([day.writes().length, day.banners]).toEqual([1, told]);
  });

  // The store still says 3000 while the server has 5200. As the note travels with a count, the day
  // must be loaded again before the write, or the note would set the steps back to 3000.
  test('keeps what another phone has counted through a note', async () => {
    const day = begin(motionLog(3000));
    day.server.log = motionLog(5200);
    day.dispatch(EDIT_MOTION_DAILY_NOTE.TRIGGER('Park'));
    await pass(1100);
    expect(day.log()).toMatchObject({ total_logged: 5200, notes: 'Park' });
  });

  // After a return to the app the stored log no longer counts as current, so the next count loads
  // the day first and sends the tablet's note along instead of an empty one.
  test("keeps a tablet's note through the count of Apple Health after her return, and offline she hears nothing of it", async () => {
    const day = begin(motionLog(3000));
    day.server.log = motionLog(3000, { notes: 'Park' });
    day.dispatch(RETURN_TO_APP());
    day.dispatch(EDIT_MOTION_LOG.TRIGGER({ value: 5200, source: 'apple_health' }));
    await pass(1100);
    expect(day.log()).toMatchObject({ total_logged: 5200, notes: 'Park' });

    // Now that load fails, so the count of 6000 is not sent at all: the number of writes stays at
    // 1, and no banner appears.
    day.answers[READ] = 'no connection';
    day.dispatch(RETURN_TO_APP());
    day.dispatch(EDIT_MOTION_LOG.TRIGGER({ value: 6000, source: 'apple_health' }));
    await pass(1100);
    expect([day.writes().length, day.banners]).toEqual([1, []]);
  });

  test('opens in the history with the steps that were still on their way', async () => {
    const day = begin(motionLog(3000));
    day.answers['GET motion-log/77/'] = () => reply(day.server.log);
    // Here the change is stored only after a second and answered after another. A history entry
    // read right away would still show 3000, so its load has to wait for the write.
    day.answers[EDIT] = (request) => late(1000, {}).then(() => day.write(request));
    day.dispatch(EDIT_MOTION_LOG.TRIGGER({ value: 9000 }));
    day.dispatch(GET_MOTION_LOG.TRIGGER(77));
    await pass(3000);
    expect(getMotionEntryLogTotalLoggedState(day.getState())).toBe(9000);
  });

  // A load begun before the change carries the old 3000 and is answered at 2000 ms; it must not
  // have the last word over 9000. With a 504 the store has no answer to take the new count from,
  // although the server has it.
  test.each([
    { status: 200, isLoading: true },
    { status: 504, isLoading: true },
    { status: 200, isLoading: false },
    { status: 504, isLoading: false },
  ])(
    'shows what the history has changed, with answer $status, while it loads: $isLoading',
    async ({ status, isLoading }) => {
      const day = begin(motionLog(3000));
      day.answers[READ] = () => late(2000, reply(motionDashboard(day.server.log)));
      day.answers[EDIT] = (request) =>
        day.write(request).then((answer) => (status === 200 ? answer : { status }));
      if (isLoading) day.dispatch(GET_MOTION_PROFILE.TRIGGER());
      await pass(100);
      day.dispatch(EDIT_MOTION_ENTRY.TRIGGER({ id: 77, date: '2026-03-12', value: 9000 }));
      // Leaves time for a write of one second and a further load of two.
      await pass(4000);
      expect(day.log().total_logged).toBe(9000);
    },
  );

  // Changes from the history share the queue with those from the tracker. Half a second in, the
  // first write is still unanswered, so only one request may have gone out; the later change must
  // also be the last one stored.
  test('takes a change in the history only after the steps that were typed before it', async () => {
    const day = begin(motionLog(100));
    day.dispatch(EDIT_MOTION_LOG.TRIGGER({ value: 3000 }));
    await pass(500);
    day.dispatch(EDIT_MOTION_ENTRY.TRIGGER({ id: 77, date: '2026-03-12', value: 9000 }));
    expect(day.writes()).toHaveLength(1);
    await pass(3000);
    expect(day.writes()).toMatchObject([
      [EDIT, { total_logged: 3000 }],
      [EDIT, { total_logged: 9000 }],
    ]);
  });

  // The history entry was opened at 3000 steps and only its note is changed, while a health app
  // has meanwhile counted 5200. Sending the opened value along would undo that count, whether its
  // write is still in the queue or already saved.
  test.each([
    { when: 'still under way' },
    { when: 'saved, and since her return the day fails to load', load: { status: 503 } },
  ])('keeps through a note in the history what a health app has counted, $when', async (row) => {
    const day = begin(motionLog(3000));
    day.dispatch(ENABLE_DISABLE_GOOGLE_FIT(true));
    day.dispatch(EDIT_MOTION_LOG.TRIGGER({ value: 5200 }));
    if (row.load) {
      await pass(1100);
      day.answers[READ] = row.load;
      day.dispatch(RETURN_TO_APP());
    }
    const opened = { id: 77, date: '2026-03-12', value: 3000 };
    day.dispatch(EDIT_MOTION_ENTRY.TRIGGER({ ...opened, notes: 'Park' }));
    await pass(3000);
    expect(day.server.log).toMatchObject({ total_logged: 5200, notes: 'Park' });
  });

  // The reverse of the test above: here the store is behind and the opened entry is right. Neither
  // the answer nor a reload brings the 5200 into the store, so the note must not send the stored
  // 3000.
  test('keeps through a note in the history a saved count whose answer was lost, while the day fails to load', async () => {
    const day = begin(motionLog(3000));
    day.dispatch(ENABLE_DISABLE_GOOGLE_FIT(true));
    day.answers[READ] = { status: 503 };
    day.answers[EDIT] = (request) => day.write(request).then(() => ({ status: 504 }));
    day.dispatch(EDIT_MOTION_LOG.TRIGGER({ value: 5200 }));
    await pass(1100);
    expect(day.log().total_logged).toBe(3000);

    const opened = { id: 77, date: '2026-03-12', value: 5200 };
    day.dispatch(EDIT_MOTION_ENTRY.TRIGGER({ ...opened, notes: 'Park' }));
    await pass(3000);
    expect(day.server.log).toMatchObject({ total_logged: 5200, notes: 'Park' });
  });

  // The log exists on the server, but the app has not been told its id. It has to learn of it
  // before the second count, or that would create another log for the same day. The counts have no
  // source, so the lost answer raises no banner.
  test('is found again after the answer to its creation was lost', async () => {
    const day = begin();
    day.answers[CREATE] = (request) => day.write(request).then(() => ({ status: 504 }));
    day.dispatch(CREATE_MOTION_LOG.TRIGGER({ value: 100 }));
    day.dispatch(CREATE_MOTION_LOG.TRIGGER({ value: 200 }));
    await pass(2200);
    expect(day.writes().map(([request]) => request)).toEqual([CREATE, EDIT]);
    expect([day.log().total_logged, day.banners]).toEqual([200, []]);
  });
});

describe('daily goals', () => {
  // A tick needs a copy in a log, so the first one creates the log and the second uses the same
  // one. Walk is at index 1 in the profile but first in the log: index 1 taken straight from that
  // list would tick copy 31 instead of 32.
  test('two quick ticks on a day without a log reach the copies at the same places', async () => {
    const day = begin();
    for (const id of [31, 32]) {
      day.answers[`PATCH motion-log/77/challenge/${id}/`] = () =>
        reply({ daily_log: day.server.log });
    }
    day.dispatch(CHECK_MOTION_CHALLENGE.TRIGGER({ completed: true, challengeId: 6, index: 1 }));
    day.dispatch(CHECK_MOTION_CHALLENGE.TRIGGER({ completed: true, challengeId: 5, index: 0 }));
    await pass(1100);
    expect(day.writes()).toEqual([
      [CREATE, { log_date: '12-03-2026', total_logged: 0, notes: '' }],
      ['PATCH motion-log/77/challenge/32/', { is_completed: true }],
      ['PATCH motion-log/77/challenge/31/', { is_completed: true }],
    ]);
  });

  // The tick is for Stairs, at index 0. Where its copy was removed, that place holds Walk, and
  // nothing may be sent. Where it was moved, the copy has a new id, 33, and must still be found.
  test.each([
    { change: 'removed', log: [{ ...walk, id: 32 }], ticked: [] },
    {
      change: 'moved',
      log: [
        { ...stairs, id: 33 },
        { ...walk, id: 32 },
      ],
      ticked: [33],
    },
  ])('a goal that was $change on another phone is not mistaken for its neighbor', async (row) => {
    const day = begin();
    day.answers[CREATE] = reply({ daily_log: motionLog(0, { challenges: row.log }) });
    day.dispatch(CHECK_MOTION_CHALLENGE.TRIGGER({ completed: true, challengeId: 5, index: 0 }));
    await pass(1100);
    // The first write is the creation of the log, which is not of interest here.
    expect(day.writes().slice(1)).toEqual(
      row.ticked.map((id) => [`PATCH motion-log/77/challenge/${id}/`, { is_completed: true }]),
    );
  });

  // The answer to the new goal lists only the goals of the profile. The copy with id 33 appears
  // only in the log, which therefore has to be read again after the goal was added.
  test("a new one comes into the profile and into today's log, which is made for it", async () => {
    const day = begin();
    const swim = { id: 7, challenge: 'Swim' };
    day.answers[ADD_GOAL] = reply({ challenges: [stairs, walk, swim] });
    day.answers['GET motion-log/77/'] = reply(
      motionLog(0, { challenges: [...copies, { ...swim, id: 33 }] }),
    );
    day.dispatch(ADD_MOTION_CHALLENGE.TRIGGER({ challenge: 'Swim' }));
    await pass(1100);
    expect(day.writes()).toEqual([
      [CREATE, expect.anything()],
      [ADD_GOAL, [{ challenge: 'Swim' }]],
    ]);
    expect([day.goals().at(-1), day.log().challenges.at(-1)?.id]).toEqual([swim, 33]);
  });

  // With both requests cut off, the app can't tell whether the goal was stored, and shows the old
  // list.
  test('a new one that lost its answer to a broken connection is not added again', async () => {
    const day = begin(motionLog(0, { challenges: copies }));
    const all = [stairs, walk, { id: 7, challenge: 'Swim' }];
    day.answers[ADD_GOAL] = 'no connection';
    day.answers[READ] = 'no connection';
    day.dispatch(ADD_MOTION_CHALLENGE.TRIGGER({ challenge: 'Swim' }));
    await pass(100);
    expect(day.goals()).toEqual([stairs, walk]);

    // The goal did arrive the first time. The second try must find it in a fresh load and send no
    // second POST, so one write remains in the list.
    day.answers[READ] = reply(motionDashboard(day.server.log, { challenges: all }));
    day.dispatch(ADD_MOTION_CHALLENGE.TRIGGER({ challenge: 'Swim' }));
    await pass(100);
    expect(day.goals()).toEqual(all);
    expect(day.writes()).toEqual([[ADD_GOAL, [{ challenge: 'Swim' }]]]);
  });

  // The failed count leaves the log unsaved at 200 steps, which must not keep the new name out.
  // That name is only in the answer to the log's own request: the profile's answer here doesn't
  // contain it.
  test("a renamed one comes into today's log, also after a health app's count that wasn't saved", async () => {
    const day = begin(motionLog(100, { challenges: copies }));
    const renamed = motionLog(100, { challenges: [{ id: 32, challenge: 'Run' }] });
    day.answers[EDIT] = { status: 503 };
    day.answers['PATCH motion-profile/challenge/6/'] = reply({ challenges: [stairs] });
    day.answers['GET motion-log/77/'] = reply(renamed);
    day.dispatch(EDIT_MOTION_LOG.TRIGGER({ value: 200 }));
    day.dispatch(EDIT_MOTION_CHALLENGE.TRIGGER({ id: 6, challenge: 'Run' }));
    await pass(100);
    expect(day.log().challenges).toEqual(renamed.challenges);
  });

  // The goal itself isn't sent when the creation of the log fails: the one write counted is that
  // creation.
  test("the member hears of it when today's log can't be made", async () => {
    const day = begin();
    day.answers[CREATE] = { status: 503 };
    day.dispatch(ADD_MOTION_CHALLENGE.TRIGGER({ challenge: 'Swim' }));
    await pass(100);
    expect([day.writes().length, day.banners]).toEqual([1, [ERROR_NETWORK]]);
  });

  // A 404 means that the goal is already gone, so it is treated like a success. Only a real
  // failure keeps the goal in the list and shows a banner. READ has no answer, so the result can't
  // come from a reload.
  test.each([
    { status: 404, goals: [walk], banners: [] },
    { status: 200, goals: [walk], banners: [] },
    { status: 503, goals: [stairs, walk], banners: [expect.stringContaining(ERROR_REQUEST)] },
  ])('a delete that gets $status shows $banners', async ({ status, goals, banners }) => {
    const day = begin();
    day.answers[READ] = undefined;
    day.answers['DELETE motion-profile/challenge/5/'] = { status };
    day.dispatch(DELETE_MOTION_CHALLENGE.TRIGGER({ id: 5 }));
    await pass(100);
    expect([day.goals(), day.banners]).toEqual([goals, banners]);
  });

  // The rename is answered with a list that still holds Stairs. Applied after the delete, it would
  // bring Stairs back, so the two changes have to take effect in order.
  test('a renamed and a deleted one show at once, without a log and without a reload', async () => {
    const day = begin();
    const run = { ...walk, challenge: 'Run' };
    day.answers[READ] = undefined;
    day.answers['PATCH motion-profile/challenge/6/'] = reply({ challenges: [stairs, run] });
    day.answers['DELETE motion-profile/challenge/5/'] = { status: 204 };
    day.dispatch(EDIT_MOTION_CHALLENGE.TRIGGER(run));
    day.dispatch(DELETE_MOTION_CHALLENGE.TRIGGER({ id: 5 }));
    await pass(100);
    expect([day.goals(), day.log().id]).toEqual([[run], undefined]);
  });
});

describe('the profile', () => {
  // No dashboard is given, so the goal starts at 0. After a 400 the load follows at once; after a
  // 201 it comes later, somewhere between 400 and 600 ms.
  test.each([
    { profile: 'an existing', status: 400, goalAtOnce: 4000 },
    { profile: 'a new', status: 201, goalAtOnce: 0 },
  ])('$profile one is loaded without a banner', async ({ status, goalAtOnce }) => {
    const { store, banners } = fakeMotion({
      answers: { 'POST motion-profile/': { status }, [READ]: reply(motionDashboard()) },
    });
    store.dispatch(CREATE_MOTION_PROFILE());
    await pass(400);
    expect(getMotionTrackerGoal(store.getState())).toBe(goalAtOnce);
    await pass(200);
    expect([getMotionTrackerGoal(store.getState()), banners]).toEqual([4000, []]);
  });

  // Each request takes a second and echoes its goal. Sent side by side, 700 could be stored or
  // answered last and replace 7000.
  test('a corrected step goal is not sent before the first, which could overtake it', async () => {
    const day = begin();
    day.answers[READ] = undefined;
    day.answers['PATCH motion-profile/'] = ({ body }) => late(1000, reply(body));
    for (const goal of [700, 7000]) day.dispatch(EDIT_MOTION_PROFILE.TRIGGER(goal));
    await pass(500);
    expect(day.writes()).toHaveLength(1);
    await pass(2000);
    expect(getMotionTrackerGoal(day.getState())).toBe(7000);
  });

  // The load's 404 says that the profile is inactive. That is stored as false only if the creation
  // got 400 or 201, which both show that a profile exists; after 429 or 503 the switch stays
  // unset.
  test.each([
    { status: 400, stored: false },
    { status: 201, stored: false },
    { status: 429, stored: null },
    { status: 503, stored: null },
  ])(
    'an inactive one, whose creation got $status, stores the switch as $stored',
    async ({ status, stored }) => {
      const day = begin();
      day.answers['POST motion-profile/'] = { status };
      day.answers[READ] = { status: 404, data: { data: 'Please activate Motion Profile' } };
      day.dispatch(CREATE_MOTION_PROFILE());
      await pass(1000);
      day.dispatch(GET_MOTION_PROFILE.TRIGGER());
      await pass(100);
      expect(getMotionIsActiveFromStorage()).toBe(stored);
    },
  );

  // Null must come back as null and not as false: an unset switch differs from one turned off.
  test.each([false, null])('the phone remembers the switch: %s', async (isActive) => {
    begin().dispatch(ENABLE_DISABLE_MOTION_TRACKER(isActive));
    await pass(100);
    expect(getMotionIsActiveFromStorage()).toBe(isActive);
  });
});
