/*
 * Runs the journal's sagas and reducer together against a back end that answers from a table keyed
 * by method and path. The tests dispatch trigger actions, let the fake clock run, and then look at
 * the tracker's state, the requests or the open screens. Because a change is followed by a reload,
 * whether it succeeded or not, what GET /journal/ answers often decides the final state.
 */
import { late } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { renderEntryForm } from '@/trackers/entry/renderEntryForm';
import { fakeClock, pass } from '@/ui/fakeClock';
import { screens } from '@/ui/navigation/screens';
import {
  ADD_NEW_JOURNAL_ENTRY,
  DELETE_JOURNAL_ENTRY,
  EDIT_JOURNAL_ENTRY,
  GET_JOURNAL_ENTRIES,
} from './actions';
import { fakeJournal, note } from './fakeJournal';

const held = [note(1, '10-03-2025')];
const reloaded = [note(2, '11-03-2025'), note(1, '10-03-2025')];
/** One note comes without its list of habits. */
const served = [note(2, '11-03-2025', { habits: undefined }), note(1, '10-03-2025')];
/**
 * A new note has no id yet. Its habits are out of order so that a stored copy with [1, 4] can show
 * that order doesn't matter.
 */
const { id: _, ...added } = note(3, '12-03-2025', { habits: [4, 1] });
const changed = note(1, '12-03-2025', { entry: 'Better' });

fakeClock();
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
});

/**
 * Each of these pairs a trigger with the request it must cause, so that a test row can spread one
 * and add the answer.
 */
const add = { action: ADD_NEW_JOURNAL_ENTRY.TRIGGER(added), request: 'POST /journal/' };
const edit = { action: EDIT_JOURNAL_ENTRY.TRIGGER(changed), request: 'PATCH /journal/1/' };
const remove = { action: DELETE_JOURNAL_ENTRY.TRIGGER(1), request: 'DELETE /journal/1/' };
const load = { action: GET_JOURNAL_ENTRIES.TRIGGER(), request: 'GET /journal/' };

// The expected body of the change has an undefined id, which toEqual treats as absent: the id
// belongs in the path only.
test.each([
  { name: 'an added note', ...add, answer: { data: { id: 3 } }, body: added },
  { name: 'a changed note', ...edit, answer: { data: {} }, body: { ...changed, id: undefined } },
  { name: 'a deleted note', ...remove, answer: { status: 204 }, body: undefined },
])('$name is followed by a new list', async ({ action, request, answer, body }) => {
  const answers = { [request]: answer, 'GET /journal/': { data: served } };
  const { store, requests, sent } = fakeJournal(answers);
  // Collects the values that isLoading takes on the way, since the final false would also be there
  // if it had never been true.
  const loading = new Set<boolean>();
  store.subscribe(() => loading.add(store.getState().journalTracker.isLoading));
  store.dispatch(action);
  await pass(100);
  expect(loading).toContain(true);
  expect(sent()).toEqual([request, 'GET /journal/']);
  expect(requests[0]?.body).toEqual(body);
  // The list was served with one note lacking habits but is expected with an empty array there, so
  // loading must fill the gap.
  expect(store.getState().journalTracker).toEqual({
    isLoading: false,
    hasLoadFailed: false,
    journalEntries: reloaded,
    areEntriesKnown: true,
    unsavedEntries: [],
  });
});

test.each([
  { name: 'a change', ...edit, answer: 'no connection' as const, unsaved: [changed] },
  { name: 'a load', ...load, answer: { status: 503 }, unsaved: [] },
])(
  '$name leaves the list, and keeps what was written',
  async ({ action, request, answer, unsaved }) => {
    // In the load row both keys are the same, and the later one, the row's own answer, wins.
    const { store } = fakeJournal({ [load.request]: { status: 503 }, [request]: answer });
    store.dispatch(GET_JOURNAL_ENTRIES.COMPLETED(held));
    store.dispatch(action);
    await pass(100);
    expect(store.getState().journalTracker).toMatchObject({
      isLoading: false,
      journalEntries: held,
      unsavedEntries: unsaved,
    });
  },
);

// An unsaved note goes when its save succeeds or when the reloaded list holds its match. A new
// note has no id to compare, so date, time, text and habits decide: the copy with id 3 and habits
// [1, 4] matches, while the one that says 'Another' does not.
test.each([
  {
    name: 'a new note that is refused',
    ...add,
    answer: { status: 400 },
    list: { data: held },
    unsaved: [added],
  },
  {
    name: 'a new note that is answered with nothing',
    ...add,
    answer: { data: '' },
    list: { status: 503 },
    unsaved: [],
  },
  {
    name: 'a new note that is stored, and its answer lost,',
    ...add,
    answer: { status: 504 },
    list: { data: [{ ...added, id: 3, habits: [1, 4] }] },
    unsaved: [],
  },
  {
    name: 'a new note that is lost beside another of the same minute',
    ...add,
    answer: { status: 504 },
    list: { data: [{ ...added, id: 3, entry: 'Another' }] },
    unsaved: [added],
  },
  {
    name: 'a change that is stored, and its answer lost,',
    ...edit,
    answer: { status: 504 },
    list: { data: [changed] },
    unsaved: [],
  },
])('$name leaves $unsaved.length to offer', async ({ action, request, answer, list, unsaved }) => {
  const { store } = fakeJournal({ [request]: answer, [load.request]: list });
  store.dispatch(action);
  await pass(100);
  expect(store.getState().journalTracker.unsavedEntries).toEqual(unsaved);
});

// Where the reload fails, only the completed delete can empty the list, so 404 must count as
// deleted just as 200 and 204 do. Where the delete's own answer is lost, the reloaded empty list
// does it.
test.each([
  { name: 'whose reload fails', answer: { status: 204 }, list: { status: 503 }, listed: [] },
  { name: 'whose answer is lost', answer: { status: 504 }, list: { data: [] }, listed: [] },
  { name: 'after such a one', answer: { status: 404 }, list: { status: 503 }, listed: [] },
  { name: 'answered with 200', answer: { data: {} }, list: { status: 503 }, listed: [] },
])('a delete $name leaves $listed.length listed', async ({ answer, list, listed }) => {
  const { store } = fakeJournal({ [remove.request]: answer, [load.request]: list });
  store.dispatch(GET_JOURNAL_ENTRIES.COMPLETED(held));
  store.dispatch(remove.action);
  await pass(100);
  expect(store.getState().journalTracker).toMatchObject({
    isLoading: false,
    journalEntries: listed,
    unsavedEntries: [],
  });
});

test('a slow delete counts although another one follows it', async () => {
  const answers: Answers = { [remove.request]: late(3000, { status: 204 }) };
  const { store } = fakeJournal(answers);
  store.dispatch(GET_JOURNAL_ENTRIES.COMPLETED(reloaded));
  store.dispatch(remove.action);
  answers['DELETE /journal/2/'] = { status: 204 };
  // When this list is loaded, the back end hasn't deleted the first note yet.
  answers[load.request] = { data: held };
  store.dispatch(DELETE_JOURNAL_ENTRY.TRIGGER(2));
  await pass(100);
  // Reloads fail from here on, so only the late answer to the first delete can still remove note
  // 1. It would be ignored if the second delete had cancelled the first one's worker.
  answers[load.request] = { status: 503 };
  await pass(3000);
  expect(store.getState().journalTracker.journalEntries).toEqual([]);
});

// Needs a worker for each note that runs to its end: a cancelled one would never report its
// failure, and its note would be missing here.
test('two notes on their way at once are both kept when they fail', async () => {
  const { store } = fakeJournal({ 'POST /journal/': { status: 503 } });
  const second = { ...added, entry: 'Second' };
  store.dispatch(add.action);
  store.dispatch(ADD_NEW_JOURNAL_ENTRY.TRIGGER(second));
  await pass(100);
  expect(store.getState().journalTracker.unsavedEntries).toEqual([added, second]);
});

test.each([
  { outcome: 'arrives', status: 200 },
  { outcome: 'fails', status: 503 },
])('a slow change that $outcome leaves the last word to the one after it', async ({ status }) => {
  const answers: Answers = { [edit.request]: late(3000, { status, data: {} }) };
  const { store, requests } = fakeJournal(answers);
  const last = { ...changed, entry: 'Better still' };
  store.dispatch(edit.action);
  // Lets the first request go out with the slow answer before the table changes for the next one.
  await pass(100);
  answers[edit.request] = { data: {} };
  store.dispatch(EDIT_JOURNAL_ENTRY.TRIGGER(last));
  await pass(100);
  // The second change is still waiting its turn: not even a reload has been sent, as the first
  // change hasn't ended.
  expect(requests).toHaveLength(1);
  await pass(3000);
  expect(requests.filter(({ method }) => method === 'PATCH').at(-1)?.body).toMatchObject({
    entry: 'Better still',
  });
  // The second trigger replaced the first change, which has the same id. The first one's
  // completion doesn't clear it, because the texts differ; its own completion does.
  expect(store.getState().journalTracker.unsavedEntries).toEqual([]);
});

test.each([204, 503])('a delete answered %s closes the note', async (status) => {
  // The form is opened on note 1, the one that the delete names. It must close after a failed
  // delete too.
  const { openScreens } = renderEntryForm(screens.NewJournalEntry, 1);
  const { store } = fakeJournal({ [remove.request]: { status } });
  store.dispatch(remove.action);
  await pass(100);
  expect(openScreens()).toEqual(['Tracker']);
});
