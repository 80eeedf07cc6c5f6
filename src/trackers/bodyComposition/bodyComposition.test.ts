/*
 * Tests the body composition store against a fake server and a fake clock: the summary, the paged
 * history of one part, and entries that are added, edited, deleted or imported. Answers are keyed
 * by method and path, and a test replaces them between steps to decide what the next request gets.
 * It dispatches actions, lets time run with pass, and reads the outcome through the selectors.
 * Several tests delay an answer, to check which of two overlapping requests has the last word.
 */
import { ERROR_REQUEST } from '@/core/http/errors';
import { late } from '@/core/http/fakeServer';
import { KELVORA_KEYS, syncStorage } from '@/core/storage/syncStorage';
import type { Answers } from '@/core/store/fakeStore';
import { sendEntry } from '@/trackers/entry/saveEntry';
import { EntrySourceModel } from '@/trackers/entry/vocabulary';
import { fakeClock, pass } from '@/ui/fakeClock';
import {
  ADD_BODY_COMPOSITION_PART_ENTRY,
  CLEAR_BODY_COMPOSITION_PART_HISTORY,
  DELETE_BODY_COMPOSITION_PART_ENTRY,
  EDIT_BODY_COMPOSITION_PART_ENTRY,
  GET_BODY_COMPOSITION,
  GET_BODY_COMPOSITION_PART_HISTORY,
  GET_BODY_COMPOSITION_WITH_SYNC,
  GET_MORE_BODY_COMPOSITION_PART_HISTORY,
  SYNC_APPLE_HEALTH_BMI_ENTRIES,
  UPDATE_LAST_APPLE_HEALTH_BMI_ENTRY,
  UPDATE_LAST_APPLE_HEALTH_FAT_PERCENTAGE_ENTRY,
} from './actions';
import { fakeBodyComposition, leanRecord, valueRecord } from './fakeBodyComposition';
import type { BodyCompositionPartName } from './parts';
import {
  getBmi,
  getBodyCompositionEntries,
  getBodyCompositionState,
  getFatPercentage,
  getIsBodyCompositionLoading,
  getIsBodyCompositionSyncLoading,
  getLeanMass,
} from './selectors';

fakeClock();

const SUMMARY = 'GET /bodycomposition';
const BMI = 'GET /bodycomposition/bmi';
const LEAN = 'GET /bodycomposition/lean-mass';

const bmi = valueRecord('2026-03-11', 24.3);
const olderBmi = valueRecord('2026-03-04', 24.8);
/**
 * With isImperial false, the summary test expects 75 from this record, so a selector that took the
 * value in pounds would be noticed.
 */
const lean = leanRecord('2026-03-10', 150);

/**
 * The outer data is the response body, the inner one its rows. Without a cursor the page is the
 * last one, and the store then holds null as its cursor.
 */
const page = (data: object[], cursor?: string) => ({ data: { data, cursor } });
describe('the summary', () => {
  // A value of 0 must stay 0, while a part that is null or absent gives null. After a failure, be
  // it a status of 503 or an errorCode in the body, the earlier 24.3 stays.
  test.each([
    {
      answer: { data: { data: { fat_percentage: valueRecord('2026-03-11', 0), bmi: null } } },
      values: [null, 0, null],
    },
    { answer: { data: { data: { lean_mass: lean } } }, values: [null, null, 75] },
    { answer: { data: { errorCode: 500 } }, values: [24.3, null, null] },
    { answer: { status: 503 }, values: [24.3, null, null] },
  ])('is $values after $answer', async ({ answer, values }) => {
    const answers = { [SUMMARY]: answer };
    const { store } = fakeBodyComposition({ isImperial: false, summary: { bmi }, answers });
    store.dispatch(GET_BODY_COMPOSITION.TRIGGER());
    // Checked before any time passes: the flag must go up with the trigger itself.
    expect(getIsBodyCompositionLoading(store.getState())).toBe(true);
    await pass();
    const state = store.getState();
    expect([getBmi(state), getFatPercentage(state), getLeanMass(state)]).toEqual(values);
    expect(getIsBodyCompositionLoading(state)).toBe(false);
  });

  const { COMPLETED, FAILED } = GET_BODY_COMPOSITION_WITH_SYNC;
  const updates = [
    UPDATE_LAST_APPLE_HEALTH_BMI_ENTRY,
    UPDATE_LAST_APPLE_HEALTH_FAT_PERCENTAGE_ENTRY,
  ];

  test.each([
    { isConnected: true, status: 200, actions: [COMPLETED, ...updates] },
    { isConnected: false, status: 200, actions: [COMPLETED] },
    { isConnected: true, status: 503, actions: [FAILED] },
  ])(
    'asks Apple Health for the shown parts only if connected ($isConnected) and loaded ($status)',
    async ({ isConnected, status, actions }) => {
      await syncStorage.setBool(KELVORA_KEYS.APPLE_HEALTH, isConnected);
      // Lean mass is switched off, which is why the expected updates are those of BMI and body fat
      // only.
      await syncStorage.setBool(KELVORA_KEYS.BC_LEAN_BODY_MASS_IS_NOT_ACTIVE, true);
      const answers = { [SUMMARY]: { status, data: { data: {} } } };
      const { store, passed } = fakeBodyComposition({ answers });
      store.dispatch(GET_BODY_COMPOSITION_WITH_SYNC.TRIGGER());
      // Emptied in place, since the store goes on filling this very array. The trigger drops out,
      // and only what follows is compared.
      passed.length = 0;
      await pass();
      expect(passed).toEqual(actions.map(({ type }) => type));
    },
  );
});

test('a summary that was on its way does not undo a new entry', async () => {
  // The first summary carries 24.8 and is due after 2000 ms. The entry is added at 100 ms, when
  // later summaries already carry 24.3. By 3100 ms the slow answer has come too, and must not have
  // put 24.8 back.
  const answers: Answers = {
    [SUMMARY]: () => late(2000, { data: { data: { bmi: olderBmi } } }),
    'POST /bodycomposition/bmi': { data: { data: bmi } },
  };
  const { store } = fakeBodyComposition({ answers });
  store.dispatch(GET_BODY_COMPOSITION_WITH_SYNC.TRIGGER());
  await pass(100);
  answers[SUMMARY] = { data: { data: { bmi } } };
  const entry = { log_date: bmi.log_date, value: 24.3, source: EntrySourceModel.manual };
  store.dispatch(ADD_BODY_COMPOSITION_PART_ENTRY.TRIGGER({ bodyCompositionPart: 'bmi', entry }));
  await pass(3000);
  expect(getBmi(store.getState())).toBe(24.3);
});

/** Shows the first of two pages of the BMI history. */
async function openBmi() {
  const answers: Answers = { [BMI]: page([bmi], 'next') };
  const app = fakeBodyComposition({ answers });
  const { dispatch, getState } = app.store;
  const load = (part: BodyCompositionPartName) =>
    dispatch(GET_BODY_COMPOSITION_PART_HISTORY.TRIGGER(part));
  // Clearing assigns the list to the part, and must come before the load. A load alone leaves the
  // list with the part it already belongs to, which the tests use both to reload and to ask for
  // the wrong part.
  const show = (part: BodyCompositionPartName) => {
    dispatch(CLEAR_BODY_COMPOSITION_PART_HISTORY(part));
    load(part);
  };
  const loadMore = () =>
    dispatch(
      GET_MORE_BODY_COMPOSITION_PART_HISTORY.TRIGGER({
        bodyCompositionPart: 'bmi',
        cursor: 'next',
      }),
    );
  // A function, because each change puts a new state in the store: a value taken once would go
  // stale.
  const history = () => getBodyCompositionState(getState()).historyEntries;
  show('bmi');
  await pass();
  return { ...app, answers, load, show, loadMore, history };
}

/**
 * Spread into the expectations below, so that they also catch a flag that was left on.
 */
const atRest = { isLoading: false, isLoadingMore: false, isDeleting: false };

describe('the history', () => {
  // A page that arrives is added below the first, and its missing cursor ends the list. A page
  // that fails leaves the entries and the cursor 'next' alone, so the same page can be asked for
  // again.
  test.each([
    {
      answer: page([olderBmi]),
      left: { entries: [bmi, olderBmi], cursor: null, hasMoreFailed: false },
    },
    {
      answer: { status: 503 },
      left: { entries: [bmi], cursor: 'next', hasMoreFailed: true },
    },
  ])('after a further page that comes as $answer', async ({ answer, left }) => {
    const { answers, requests, loadMore, history } = await openBmi();
    answers[BMI] = answer;
    loadMore();
    expect(history().isLoadingMore).toBe(true);
    await pass();
    expect(requests.at(-1)?.query).toEqual({ cursor: 'next' });
    expect(history()).toMatchObject({ ...atRest, ...left });
  });

  // An empty reload is an answer and replaces the list with []. A failed one keeps the old entry
  // and its cursor.
  test.each([
    { answer: page([]), entries: [], cursor: null },
    { answer: { data: { errorCode: 500 } }, entries: [bmi], cursor: 'next' },
  ])('after an import, and a reload that comes as $answer', async ({ answer, entries, cursor }) => {
    const { store, answers, load, history } = await openBmi();
    answers[BMI] = answer;
    store.dispatch(SYNC_APPLE_HEALTH_BMI_ENTRIES());
    // The import's flag goes up at once, and has to come down after the reload even if that fails.
    expect(getIsBodyCompositionSyncLoading(store.getState())).toBe(true);
    load('bmi');
    await pass();
    expect(history()).toMatchObject({ ...atRest, entries, cursor });
    expect(getIsBodyCompositionSyncLoading(store.getState())).toBe(false);
  });

  // The overtaken page holds olderBmi and takes 500 ms; the reload starts after 100 ms and answers
  // without delay. Neither the late entry nor its missing cursor may reach the list, and the flag
  // of the dropped request must not stay on.
  test.each(['first', 'further'])('drops a %s page that a reload has overtaken', async (which) => {
    const { answers, load, loadMore, history } = await openBmi();
    answers[BMI] = () => late(500, page([olderBmi]));
    if (which === 'first') load('bmi');
    else loadMore();
    await pass(100);
    answers[BMI] = page([bmi], 'anew');
    load('bmi');
    await pass();
    expect(history()).toMatchObject({ ...atRest, entries: [bmi], cursor: 'anew' });
  });

  test('takes nothing of the part that was shown before, whoever asks', async () => {
    const { store, answers, load, loadMore, show, history } = await openBmi();
    // BMI pages take 600 ms and lean mass 300 ms, so the BMI pages asked for first arrive when the
    // lean mass list is already filled.
    answers[BMI] = () => late(600, page([olderBmi]));
    answers[LEAN] = () => late(300, page([lean]));
    answers['POST /bodycomposition/bmi'] = { data: { data: bmi } };
    answers[SUMMARY] = { data: { data: { bmi } } };
    load('bmi');
    loadMore();
    show('lean-mass');
    // Null means not loaded yet, unlike [], which is a history without entries.
    expect(history()).toMatchObject({ entries: null, cursor: null, isLoading: true });

    // A load of BMI while lean mass is shown, followed by a new BMI entry. Neither may touch the
    // list, yet the summary must still take the new 24.3.
    load('bmi');
    const entry = { log_date: '2026-03-11', value: 24.3, source: EntrySourceModel.appleHealth };
    store.dispatch(ADD_BODY_COMPOSITION_PART_ENTRY.TRIGGER({ bodyCompositionPart: 'bmi', entry }));
    await pass();
    expect(history()).toMatchObject({ ...atRest, entries: [lean] });
    expect(getBmi(store.getState())).toBe(24.3);
  });

  test('a slow change leaves the last word to the one after it', async () => {
    const { store, answers, requests } = await openBmi();
    answers['PATCH /bodycomposition/bmi'] = late(3000, { data: {} });
    const change = (value: number) =>
      store.dispatch(
        EDIT_BODY_COMPOSITION_PART_ENTRY.TRIGGER({
          bodyCompositionPart: 'bmi',
          date: bmi.log_date,
          entry: { log_date: bmi.log_date, value, source: EntrySourceModel.manual },
        }),
      );
    const sent = () => requests.filter(({ method }) => method === 'PATCH').map(({ body }) => body);
    change(24);
    change(25);
    await pass();
    // The second change waits for the answer to the first. Sent side by side, the two could reach
    // the server in either order, and 24 might be what remains.
    expect(sent()).toMatchObject([{ value: 24 }]);
    await pass(3000);
    expect(sent()).toMatchObject([{ value: 24 }, { value: 25 }]);
  });

  // `sent` is what the list shows before the answer comes. Moving March 11 to March 1 puts the
  // entry below March 4 at once, and a 503 puts it back. March 4 already has an entry, so a move
  // there leaves both days listed while the answer is awaited, and after the 400 as well.
  test.each([
    { to: '2026-03-01', status: 200, sent: [olderBmi.log_date, '2026-03-01'], left: 'sent' },
    { to: '2026-03-01', status: 503, sent: [olderBmi.log_date, '2026-03-01'], left: 'stored' },
    { to: olderBmi.log_date, status: 400, sent: [bmi.log_date, olderBmi.log_date], left: 'stored' },
  ])(
    'of an entry moved to $to, with the answer $status, shows the day that is $left',
    async (row) => {
      const { store, answers, load } = await openBmi();
      answers[BMI] = page([bmi, olderBmi]);
      load('bmi');
      await pass();
      // From here on a reload fails too, so the days at the end can't come from a fresh page.
      answers[BMI] = { status: 503 };
      answers['PATCH /bodycomposition/bmi'] = () =>
        late(1000, { status: row.status, data: { data: {} } });
      const days = () =>
        getBodyCompositionEntries(store.getState())?.map(({ log_date }) => log_date);
      store.dispatch(
        EDIT_BODY_COMPOSITION_PART_ENTRY.TRIGGER({
          bodyCompositionPart: 'bmi',
          date: bmi.log_date,
          entry: { log_date: row.to, value: 25, source: EntrySourceModel.manual },
        }),
      );
      // Checked before the 1000 ms of the answer have begun to pass.
      expect(days()).toEqual(row.sent);
      await pass(2000);
      expect(days()).toEqual(row.left === 'sent' ? row.sent : [bmi.log_date, olderBmi.log_date]);
    },
  );

  test('lists a typed entry whose answer was lost', async () => {
    const { store, answers, history } = await openBmi();
    // A 504 doesn't tell whether the entry was stored. The history answer below contains it, so
    // the list can only be right if it is loaded again after the failure.
    answers['POST /bodycomposition/bmi'] = { status: 504 };
    answers[BMI] = page([bmi, olderBmi]);
    const entry = { log_date: '2026-03-04', value: 24.8, source: EntrySourceModel.manual };
    sendEntry(
      store.dispatch,
      ADD_BODY_COMPOSITION_PART_ENTRY.TRIGGER({ bodyCompositionPart: 'bmi', entry }),
    );
    await pass();
    expect(history().entries).toEqual([bmi, olderBmi]);
  });

  // With a 404 the entry is already gone, which is what the member wanted, so no banner appears. A
  // 503 leaves it in place and has to be shown.
  test.each([
    { status: 404, shown: [] },
    { status: 503, shown: [expect.stringContaining(ERROR_REQUEST)] },
  ])('a delete that gets $status shows $shown', async ({ status, shown }) => {
    const { store, answers, banners } = await openBmi();
    answers['DELETE /bodycomposition/bmi'] = { status };
    const entry = { bodyCompositionPart: 'bmi', date: bmi.log_date } as const;
    store.dispatch(DELETE_BODY_COMPOSITION_PART_ENTRY.TRIGGER(entry));
    await pass();
    expect(banners).toEqual(shown);
  });

  test.each([
    { status: 200, entries: [] },
    { status: 404, entries: [] },
    { status: 503, entries: [bmi] },
  ])('after a delete that gets $status, even if the reload fails', async ({ status, entries }) => {
    const { store, answers, history } = await openBmi();
    answers['DELETE /bodycomposition/bmi'] = { status };
    // The reload fails in each case, so an entry that disappears was removed because of the
    // delete's own answer. A 404 counts as deleted; after a 503 the entry stays.
    answers[BMI] = { status: 503 };
    const onComplete = jest.fn();
    const entry = { bodyCompositionPart: 'bmi', date: bmi.log_date } as const;
    store.dispatch(DELETE_BODY_COMPOSITION_PART_ENTRY.TRIGGER({ ...entry, onComplete }));
    await pass();
    expect(history()).toMatchObject({ ...atRest, entries });
    // Called once for a failed delete as well, so a caller that waits for it is not left waiting.
    expect(onComplete).toHaveBeenCalledTimes(1);
  });
});
