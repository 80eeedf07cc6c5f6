/*
 * Runs the three history screens in one stack, against a fake server and a fake clock, and checks
 * what the member sees, what is sent and which events are tracked. `open` renders the list with
 * its first load done; the tests then press, type and let time pass. Several change the server's
 * answers after that first load, to make just the reload fail or hang.
 */
import { fireEvent, screen } from '@testing-library/react';
import { ERROR_NETWORK } from '@/core/http/errors';
import { type FakeResponse, late } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { trackedData } from '@/core/telemetry/trackedEvents';
import {
  entryDetailsNavigationOptions,
  newEntryNavigationOptions,
} from '@/trackers/entry/entryNavigationOptions';
import { fakeWater, waterDashboard } from '@/trackers/water/fakeWater';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { screens } from '@/ui/navigation/screens';
import { EntryDetails } from './EntryDetails';
import { NewEntry } from './NewEntry';
import { WaterEntries } from './WaterEntries';

// Navigates within the stack that the test renders. By default, `useNavigation` looks for a screen at its place in the
// whole app.
jest.mock('@/ui/navigation/useNavigation', () => ({
  useNavigation: () => jest.requireActual('@/ui/navigation/useNavigation').useNavigation(true),
}));

// The day that counts as today. The default date of a new entry and the days since the last entry
// follow from it.
fakeClock('2026-03-12T15:20');

/**
 * An entry as the back end sends it, with the day first in its date. The ID is the day of the
 * month, so "05-03-2026" is changed at `water-log/5/`. Two entries must not share that number.
 */
const entry = (
  log_date: string,
  ounces: number | null,
  millilitres: number | null,
  notes = '',
) => ({
  id: Number(log_date.slice(0, 2)),
  log_date,
  total_logged_imperial: ounces,
  total_logged_metric: millilitres,
  notes,
});

/**
 * Not in order of date, so that the sorting shows. March 11 was emptied: it has no drink and no
 * note, and isn't listed. March 1 has no totals, which are read as 0, and is listed for its note.
 */
const days = [
  entry('28-02-2026', 25.4, 750),
  entry('11-03-2026', 0, 0),
  entry('05-03-2026', 40, 1182.9),
  entry('01-03-2026', null, null, 'Forgot'),
];

async function open(isImperial: boolean | null, more: Answers = {}) {
  // The fake server and the test hold the same object, so an answer that is set after `open`
  // applies to the requests that follow.
  const answers: Answers = { 'GET water-log/': { data: { data: days } }, ...more };
  const app = fakeWater({ isImperial, answers, dashboard: waterDashboard(0) });
  const navigation = renderScreens(
    {
      [screens.WaterEntries]: WaterEntries,
      [screens.NewEntry]: { screen: NewEntry, options: newEntryNavigationOptions },
      [screens.EntryDetails]: { screen: EntryDetails, options: entryDetailsNavigationOptions },
    },
    app.store,
  );
  // Lets the first load end, so the tests begin with a filled list or with its failure.
  await pass();
  return {
    answers,
    banners: app.banners,
    shown: () => navigation.getCurrentRoute()?.name,
    // The bodies of the requests that change something, in the order they were sent.
    sent: () => app.requests.filter(({ method }) => method !== 'GET').map(({ body }) => body),
  };
}

const button = (name: string) => screen.getByText(name);
const amount = () => screen.getByLabelText<HTMLInputElement>('Water:');
const type = (text: string) => fireEvent.change(amount(), { target: { value: text } });
const typeNote = (text: string) =>
  fireEvent.change(screen.getByLabelText('Notes:'), { target: { value: text } });

test.each([
  { isImperial: true, amounts: ['40 oz', '0 oz', '25.4 oz'] },
  { isImperial: false, amounts: ['1.18 L', '0 mL', '750 mL'] },
])('the days with a drink or a note, newest first: $amounts', async ({ isImperial, amounts }) => {
  await open(isImperial);
  const texts = (id: string) => screen.getAllByTestId(id).map(({ textContent }) => textContent);
  expect(texts('water-entry-date-value')).toEqual(['Mar 5, 2026', 'Mar 1, 2026', 'Feb 28, 2026']);
  expect(texts('water-entry-water-value')).toEqual(amounts);
  // Four entries are counted though three are listed, as the emptied March 11 is still in the
  // store.
  expect(trackedData('all_entry_view')).toMatchObject([
    { habit: 'water', enabled: false, screen_name: 'Water Tracker', entry_number: 4 },
  ]);
});

test('a list that fails to load says so and reports no view', async () => {
  // This failure comes as an error code in the body, not as an HTTP status.
  const { banners } = await open(true, { 'GET water-log/': { data: { errorCode: 500 } } });
  expect(banners).toContain(ERROR_NETWORK);
  expect(trackedData('all_entry_view')).toEqual([]);
});

/**
 * What the events share in millilitres. The goal of 1892.7 mL reads as 1.89 L. One day has passed
 * since the last entry because the emptied March 11 counts; the newest listed day, March 5, would
 * give 7.
 */
const reported = { habit: 'water', unit: 'ml', habit_goal: '1.89 L', days_since_entry: 1 };

test('millilitres are edited without their fraction, on their own day', async () => {
  const history = await open(false);
  await press(button('Mar 5, 2026'));
  expect(amount().value).toBe('1182');
  // One more than the maximum of 29544 mL, so the warning must appear.
  type('29545');
  expect(screen.getByText('Water should be from 0 to 29544 mL')).toBeTruthy();
  type('1500');
  await press(button('Save'));

  expect(history.sent()).toEqual([{ log_date: '05-03-2026', total_logged: 1500, notes: '' }]);
  expect(history.shown()).toBe(screens.WaterEntries);
  const ofDay = { ...reported, entry_date: '2026-03-05' };
  expect(trackedData('view_entry')).toMatchObject([
    { ...ofDay, screen_name: 'Water Entries', hydration_value: 1182.9 },
  ]);
  // The original amount keeps its fraction, as it comes from the stored entry and not from the
  // field, which began with 1182.
  expect(trackedData('edit_entry')).toMatchObject([
    { ...ofDay, hydration_value: 1500, original_value: 1182.9, original_date: '2026-03-05' },
  ]);
  // The reload after the save isn't reported as a view.
  expect(trackedData('all_entry_view')).toHaveLength(1);
});

test('a new note leaves the fraction of the amount alone', async () => {
  const history = await open(false);
  await press(button('Mar 5, 2026'));
  typeNote('Tea');
  await press(button('Save'));
  // The field showed 1182. Sending that would have taken 0.9 mL from the day without the member
  // touching the amount.
  expect(history.sent()).toEqual([{ log_date: '05-03-2026', total_logged: 1182.9, notes: 'Tea' }]);
});

test.each<{ when: string; answerMs?: number; reload: FakeResponse }>([
  { when: 'while its change is on its way', answerMs: 3000, reload: 'no answer' },
  { when: 'while the list reloads', reload: 'no answer' },
  { when: 'after a reload that failed', reload: { status: 503 } },
])('a day that is opened again $when begins with that change', async ({ answerMs = 0, reload }) => {
  // With the default of 0 ms the change is answered at once and the form closes by itself. With
  // 3000 ms the form is still waiting, and the test closes it by hand.
  const answers: Answers = { 'PATCH water-log/5/': () => late(answerMs, { data: {} }) };
  const history = await open(true, answers);
  // Set after the first load, so only the reload after the save meets this answer.
  history.answers['GET water-log/'] = reload;
  await press(button('Mar 5, 2026'));
  type('50');
  await press(button('Save'));
  if (answerMs) await press(screen.getByLabelText('Close'));
  expect(history.shown()).toBe(screens.WaterEntries);
  // The card shows 50 oz in all three cases, so the change is in the list before its answer or a
  // reload brings it.
  await press(button('50 oz'));
  typeNote('Tea');
  // Save is disabled until the first change has ended.
  await pass(answerMs);
  await press(button('Save'));
  // The second request repeats 50. A form that began with the old 40 would have undone the first
  // change.
  expect(history.sent()).toEqual([
    { log_date: '05-03-2026', total_logged: 50, notes: '' },
    { log_date: '05-03-2026', total_logged: 50, notes: 'Tea' },
  ]);
});

test('a change that is refused gives the old amount back, also to the form that is open again', async () => {
  // Late enough for the member to close the form and open it again before the refusal arrives.
  const answer = () => late(4000, { status: 503 });
  const history = await open(true, { 'PATCH water-log/5/': answer });
  await press(button('Mar 5, 2026'));
  type('50');
  await press(button('Save'));
  await press(screen.getByLabelText('Close'));
  await press(button('50 oz'));
  expect(amount().value).toBe('50');
  // The presses have used up part of the 4000 ms, so 2000 more are enough to reach the refusal.
  await pass(2000);
  expect([amount().value, history.banners]).toEqual(['40', [ERROR_NETWORK]]);
});

// A deletion that succeeds leads back to the list; one that is refused leaves the member on the
// details.
test.each([
  { answer: { status: 204 }, ends: screens.WaterEntries },
  { answer: { status: 503 }, ends: screens.EntryDetails },
])('an entry whose deletion is answered with $answer ends on $ends', async ({ answer, ends }) => {
  const history = await open(true, { 'DELETE water-log/5/': answer });
  await press(button('Mar 5, 2026'));
  await press(button('Delete entry'));
  expect(history.shown()).toBe(ends);
});

test('a new entry is reported when it is abandoned and when it is saved', async () => {
  const history = await open(false);
  await press(button('Add new entry'));
  // Closing the form without an amount is the abandonment: it is reported with the value 0 and
  // sends nothing.
  await press(screen.getByLabelText('Close'));
  await press(button('Add new entry'));
  // An amount of 0 is valid, and must be sent like any other.
  type('0');
  await press(button('Save'));

  expect(history.sent()).toEqual([{ log_date: '12-03-2026', total_logged: 0 }]);
  expect(trackedData('abandon_new_entry')).toMatchObject([
    { ...reported, hydration_value: 0, entry_date: '2026-03-12' },
  ]);
  expect(trackedData('save_new_entry')).toMatchObject([
    {
      ...reported,
      screen_name: 'New Entry',
      entry_date: expect.stringMatching(/^2026-03-12 03:20:\d\d$/),
    },
  ]);
});

test('a day that was emptied is filled again, and listed although the list fails to reload', async () => {
  // March 11 has the ID 11. An answer is given for a change of that entry and none for a new one,
  // since the day must not be added twice.
  const history = await open(true, { 'PATCH water-log/11/': { data: { data: {} } } });
  history.answers['GET water-log/'] = { status: 503 };
  await press(button('Add new entry'));
  await press(button('Date:'));
  await press(screen.getByLabelText('Wednesday, March 11, 2026'));
  await press(button('Confirm'));
  type('24');
  await press(button('Save'));
  // The empty note shows that this went out as an edit: `editWaterEntry` fills in a missing note,
  // while `addNewWaterEntry` passes it on as it is.
  expect(history.sent()).toEqual([{ log_date: '11-03-2026', total_logged: 24, notes: '' }]);
  expect(history.shown()).toBe(screens.WaterEntries);
  // The reload failed, so this card comes from the saved change itself.
  expect(button('24 oz')).toBeTruthy();
});

test('no amount is sent before the units are known', async () => {
  // With null no units are put in the store, so it is unknown whether 500 means ounces or
  // millilitres. The form must stay open and send nothing.
  const history = await open(null);
  await press(button('Add new entry'));
  type('500');
  await press(button('Save'));
  expect([history.sent(), history.shown()]).toEqual([[], screens.NewEntry]);
});
