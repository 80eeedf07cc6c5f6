import { act, fireEvent, screen } from '@testing-library/react';
import { GET_UNITS_SETTINGS } from '@/app/member/units/actions';
import type { TrackerUser } from '@/app/member/units/api';
import { ERROR_NETWORK } from '@/core/http/errors';
import { late } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { announcements } from '@/platform/announcements/announcements';
import {
  entryDetailsNavigationOptions,
  newEntryNavigationOptions,
} from '@/trackers/entry/entryNavigationOptions';
import type { EntryDetailsParams, NewEntryParams } from '@/trackers/entry/entryParams';
import { sendEntry } from '@/trackers/entry/saveEntry';
import { ENABLE_DISABLE_APPLE_HEALTH } from '@/trackers/motion/actions';
import { ADD_NEW_WEIGHT_ENTRY, EDIT_ENTRY, GET_WEIGHT_ENTRIES } from '@/trackers/weight/actions';
import type { WeightEntry } from '@/trackers/weight/api';
import { fakeWeights, weightEntry } from '@/trackers/weight/fakeWeights';
import { weightDetailsData as details } from '@/trackers/weight/weightDetailsData';
import { fakeClock, pass } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { button, canSave } from '@/ui/renderedControls';
import { NewWeightEntry } from './NewWeightEntry';
import { WeightDetails } from './WeightDetails';

fakeClock('2026-03-12T10:00');

const screens = {
  Log: () => null,
  New: { screen: NewWeightEntry, options: newEntryNavigationOptions },
  Details: { screen: WeightDetails, options: entryDetailsNavigationOptions },
};

/** Opens the details of `entry`, or else the form for a new one. The store has entries of 10 and 11 March. */
async function open(entry?: WeightEntry, options: Parameters<typeof fakeWeights>[0] = {}) {
  const { store, requests, banners } = fakeWeights(options);
  const entries = [weightEntry('2026-03-11', 181), weightEntry('2026-03-10', 180)];
  store.dispatch(GET_WEIGHT_ENTRIES.COMPLETED({ data: entries }));
  const handleCancelPress = jest.fn();
  const navigation = renderScreens(screens, store);
  act(() => {
    if (entry) {
      navigation.navigate('Details', {
        entryDetails: entry,
        handleEditPress: (edit) =>
          sendEntry(store.dispatch, EDIT_ENTRY.TRIGGER({ ...edit, isImperial: true })),
        handleCancelPress,
        handleDeletePress: () => {},
        details,
      } satisfies EntryDetailsParams<WeightEntry>);
    } else {
      navigation.navigate('New', {
        handleNewEntry: (values) =>
          sendEntry(store.dispatch, ADD_NEW_WEIGHT_ENTRY.TRIGGER({ ...values, source: 'manual' })),
        handleNewEntryCancel: handleCancelPress,
        details,
      } satisfies NewEntryParams);
    }
  });
  await pass();
  return {
    store,
    banners,
    handleCancelPress,
    isOpen: () => navigation.getCurrentRoute()?.name !== 'Log',
    sent: () => requests.filter(({ method }) => method !== 'GET').map(({ body }) => body),
  };
}

const field = (id: string) => screen.getByTestId<HTMLInputElement>(id);
const weight = () => field('weight-entry-weight-value');
const type = (input: HTMLElement, text: string) =>
  fireEvent.change(input, { target: { value: text } });
const save = () => fireEvent.click(button('Save'));
const close = () => fireEvent.click(button('Close'));
const isSaving = () => screen.queryByRole('progressbar') !== null;
const warning = () => screen.queryByRole('alert')?.textContent;
const pickDay = (day: string) => {
  fireEvent.click(screen.getByTestId('date-value'));
  fireEvent.click(screen.getByText(day));
  fireEvent.click(screen.getByText('Confirm'));
};

const TAKEN = 'You already have an entry for this date.';
const FAILED = 'Server error, try again later';

test.each([
  { server: 'accepts it', answer: { data: {} }, isOpen: false },
  { server: 'has the date already', answer: { status: 400 }, isOpen: true, why: TAKEN },
  { server: 'is down', answer: { status: 503 }, isOpen: true, why: FAILED },
  { server: 'accepts it without a word', answer: { data: '' }, isOpen: false },
])('a new weight, when the server $server', async ({ answer, why, ...expected }) => {
  const spoken = jest.spyOn(announcements, 'announceAlert');
  const form = await open(undefined, {
    answers: { 'POST weight-logs/': () => late(5000, answer) },
  });
  expect(document.activeElement).toBe(weight());
  type(weight(), ' 180,5');
  type(field('weight-entry-weight-note'), 'Before breakfast');
  save();
  await pass(4900);
  expect([form.isOpen(), canSave(), isSaving()]).toEqual([true, false, true]);

  await pass(200);
  expect(form.isOpen()).toBe(expected.isOpen);
  expect(warning()).toBe(why);
  // A server error isn't announced here: it has a banner.
  expect(spoken.mock.calls).toEqual(why === TAKEN ? [[TAKEN]] : []);
  expect(form.sent()).toEqual([
    {
      weight: { weightInPounds: 180.5 },
      entryDateandTime: '2026-03-12 10:00:00',
      notes: 'Before breakfast',
      source: 'manual',
    },
  ]);
});

test.each([
  { typed: 'the evening before', isBlank: false, day: 12 },
  { typed: 'in the morning', isBlank: true, day: 13 },
])('a weight of a form left open overnight is of March $day if typed $typed', async (row) => {
  const form = await open();
  if (!row.isBlank) type(weight(), '180');
  await pass(22 * 60 * 60_000);
  type(weight(), '181');
  expect(screen.getByTestId('date-value').textContent).toBe(`Mar ${row.day} 2026`);
  save();
  await pass();
  const entryDateandTime = expect.stringMatching(`^2026-03-${row.day} `);
  expect(form.sent()).toEqual([expect.objectContaining({ entryDateandTime })]);
});

test.each<{ source: WeightEntry['source']; isConnected: boolean; isLocked: boolean }>([
  { source: 'apple_health', isConnected: true, isLocked: true },
  { source: 'apple_health', isConnected: false, isLocked: false },
  { source: 'manual', isConnected: true, isLocked: false },
])('a weight from $source, connected $isConnected, is locked: $isLocked', async (row) => {
  const { store } = await open(weightEntry('2026-03-10', 180, { source: row.source }));
  act(() => void store.dispatch(ENABLE_DISABLE_APPLE_HEALTH(row.isConnected)));
  expect(weight().readOnly).toBe(row.isLocked);
});

test.each([
  { answer: { data: {} }, banners: [] },
  { answer: { status: 400 }, banners: [TAKEN] },
  { answer: { status: 503 }, banners: [ERROR_NETWORK] },
])('Close during a save only leaves, and $answer shows $banners', async ({ answer, banners }) => {
  const form = await open(undefined, {
    answers: { 'POST weight-logs/': () => late(5000, answer) },
  });
  type(weight(), '180');
  save();
  await pass(1000);
  close();
  expect(form.isOpen()).toBe(false);
  await pass(5000);
  expect(form.banners).toEqual(banners);
  expect(form.handleCancelPress).not.toHaveBeenCalled();
});

test('the form waits for its own entry, whatever the health app adds meanwhile', async () => {
  const answers = { 'POST weight-logs/': () => late(5000, { status: 503 }) };
  const form = await open(undefined, { answers });
  type(weight(), '180');
  save();
  await pass(100);
  answers['POST weight-logs/'] = () => late(0, { data: {} });
  const sample = { date: '2026-03-01', value: 182, source: 'apple_health' } as const;
  act(() => void form.store.dispatch(ADD_NEW_WEIGHT_ENTRY.TRIGGER(sample)));
  await pass(1000);
  expect([form.isOpen(), isSaving()]).toEqual([true, true]);
  await pass(4000);
  expect([warning(), isSaving(), canSave()]).toEqual([FAILED, false, true]);
});

test('a save that failed can be tried again, and its failure is not taken for that of the next', async () => {
  const answers = { 'PATCH weight-logs/20260310/': { status: 503 } as object };
  const form = await open(weightEntry('2026-03-10', 180), { answers });
  type(weight(), '179');
  save();
  await pass(1600);
  expect([warning(), weight().value]).toEqual([FAILED, '179']);

  answers['PATCH weight-logs/20260310/'] = { data: {} };
  save();
  await pass();
  expect(warning()).toBeUndefined();
  await pass(1600);
  expect(form.isOpen()).toBe(false);
  expect(form.store.getState().form).toEqual({ new_entry: {}, edit_entry: {} });
});

test('one entry a day: another one is refused before it is sent', async () => {
  const spoken = jest.spyOn(announcements, 'announceAlert');
  const form = await open();
  type(weight(), '180');
  pickDay('11');
  save();
  await pass();
  expect(warning()).toBe(TAKEN);
  expect(spoken).toHaveBeenCalledWith(TAKEN);

  pickDay('9');
  expect(warning()).toBeUndefined();
  await pass(600);
  save();
  await pass(1600);
  expect(form.sent()).toEqual([
    expect.objectContaining({ entryDateandTime: '2026-03-09 10:00:00' }),
  ]);
});

test.each([
  { change: 'nothing', steps: () => {} },
  {
    change: 'the note',
    steps: () => type(field('weight-entry-weight-note'), ''),
    body: { notes: '', entryDateandTime: '2026-03-10 08:05:00' },
  },
  {
    change: 'the day, and back',
    steps: () => {
      pickDay('9');
      pickDay('10');
    },
    body: { notes: 'Tired', entryDateandTime: '2026-03-10 08:05:00' },
  },
  {
    change: 'the day',
    steps: () => pickDay('9'),
    body: { notes: 'Tired', entryDateandTime: '2026-03-09 08:05:00' },
  },
  { change: 'the day to one that has an entry', steps: () => pickDay('11'), why: TAKEN },
])('an entry after a change of $change', async ({ steps, body, why }) => {
  const form = await open(weightEntry('2026-03-10', 180, { notes: 'Tired' }));
  steps();
  expect(canSave()).toBe(Boolean(body ?? why));
  save();
  await pass(100);
  expect(form.sent()).toEqual(body ? [{ ...body, weight: { weightInPounds: 180 } }] : []);
  expect(warning()).toBe(why);
});

test.each([
  { typed: ['1', '10', '100', '100,5'], shown: '100.5' },
  { typed: ['70.55', '70.555', '70.5.'], shown: '70.55' },
  { typed: ['70', ''], shown: '', why: 'Weight should be from 10.1 to 1,000 lbs' },
  { typed: ['10'], shown: '10', why: 'Weight should be from 10.1 to 1,000 lbs' },
  { typed: [], shown: '' },
])('typing $typed shows "$shown"', async ({ typed, shown, why }) => {
  const spoken = jest.spyOn(announcements, 'announceAlert');
  await open();
  for (const text of typed) {
    type(weight(), text);
    await pass(900);
  }
  expect([weight().value, warning(), canSave()]).toEqual([shown, why, !why && shown !== '']);
  await pass(1000);
  expect(spoken.mock.calls).toEqual(why ? [[why]] : []);
});

test('a weight from Google Fit shows as in the list, and keeps all its decimals with a new note', async () => {
  const form = await open(weightEntry('2026-03-10', 81.5999984741211));
  expect([weight().value, canSave()]).toEqual(['81.6', false]);
  type(field('weight-entry-weight-note'), 'Tired');
  save();
  await pass(100);
  expect(form.sent()).toMatchObject([{ weight: { weightInPounds: 81.5999984741211 } }]);
});

test('a change of units begins anew with the entry in the other unit', async () => {
  const { store } = await open(weightEntry('2026-03-10', 8));
  expect([weight().value, warning()]).toEqual(['8', 'Weight should be from 10.1 to 1,000 lbs']);
  type(weight(), '80');
  act(() => {
    store.dispatch(GET_UNITS_SETTINGS.COMPLETED({ is_imperial: false } as TrackerUser));
  });
  // The entry's 4 kg show as 4.6, the smallest weight that a form shows.
  expect([weight().value, warning(), canSave()]).toEqual(['4.6', undefined, false]);
  expect(screen.getByText('kg')).toBeTruthy();
});

test.each([
  { units: 'the same', isImperial: true, shown: '130', sent: [{ weightInPounds: 130 }] },
  { units: 'others', isImperial: false, shown: '', sent: [] },
])('Save waits for the units, which turn out to be $units', async ({ isImperial, shown, sent }) => {
  const answers: Answers = { 'GET user/': { status: 503 } };
  const form = await open(undefined, { isImperial: null, answers });
  type(weight(), '130');
  answers['GET user/'] = () => late(1000, { data: { data: { is_imperial: isImperial } } });
  save();
  await pass(900);
  expect([weight().value, form.sent()]).toEqual(['130', []]);
  expect(warning()).toMatch(/can't save this yet/);

  await pass(200);
  expect([weight().value, warning()]).toEqual([shown, undefined]);
  save();
  await pass(100);
  expect(form.sent()).toMatchObject(sent.map((weight) => ({ weight })));
});

test('Close tells the log what was entered and saves nothing', async () => {
  const form = await open(weightEntry('2026-03-10', 180));
  type(weight(), '175');
  close();
  expect(form.handleCancelPress).toHaveBeenCalledWith({ value: 175, date: '2026-03-10T08:05:00' });
  expect([form.isOpen(), form.sent()]).toEqual([false, []]);
});
