/*
 * Tests the entry form for new, typed and imported entries of each part, from what may be typed to
 * what is sent, tracked and shown after an answer. open starts on an empty screen and navigates to
 * the form on top of it, so being back on "Beneath" means that the form closed itself. Requests,
 * tracked events and the warning in the form are the results that tests read. Time is faked, which
 * lets them cross midnight or leave the form before an answer arrives.
 */
import { act, screen } from '@testing-library/react';
import { GET_UNITS_SETTINGS } from '@/app/member/units/actions';
import type { TrackerUser } from '@/app/member/units/api';
import { type FakeRequest, late } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { trackedData } from '@/core/telemetry/trackedEvents';
import {
  ADD_BODY_COMPOSITION_PART_ENTRY,
  CLEAR_BODY_COMPOSITION_PART_HISTORY,
  GET_BODY_COMPOSITION_PART_HISTORY,
} from '@/trackers/bodyComposition/actions';
import type { BodyCompositionRecord } from '@/trackers/bodyComposition/api';
import {
  fakeBodyComposition,
  leanRecord,
  valueRecord,
} from '@/trackers/bodyComposition/fakeBodyComposition';
import { BodyCompositionModel, getBodyCompositionPartName } from '@/trackers/bodyComposition/parts';
import { EntrySourceModel } from '@/trackers/entry/vocabulary';
import { GET_WEIGHT_ENTRIES } from '@/trackers/weight/actions';
import { weightEntry } from '@/trackers/weight/fakeWeights';
import { weightFeature } from '@/trackers/weight/feature';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { screens } from '@/ui/navigation/screens';
import { field, type } from '@/ui/renderedControls';
import { BodyCompositionEntry } from './BodyCompositionEntry';

fakeClock('2026-03-12T15:20');

const { bmi: BMI, 'fat-percentage': FAT, 'lean-mass': LEAN } = BodyCompositionModel;
const TAKEN = 'You already have an entry for this date.';

const Empty = () => null;

/**
 * What a test may vary. Without a record the form opens for a new entry; isImperial null means
 * that the member's units are not known yet, and leaving it out gives an imperial member.
 */
interface Opening {
  record?: BodyCompositionRecord;
  isImperial?: boolean | null;
  /** The BMI of the newest weight. */
  bmi?: number;
  /** The response to every write. */
  answer?: Answers[string];
  /** The response with the part's history. */
  history?: Answers[string];
}

async function open(part: BodyCompositionModel, opening: Opening = {}) {
  // A bmi of 0 counts as no BMI, so by default a new BMI entry starts empty.
  const { record, isImperial, bmi = 0, answer = { data: { data: {} } }, history } = opening;
  const path = `/bodycomposition/${getBodyCompositionPartName(part)}`;
  // One answer serves all three write methods, so a test need not say which of them its action
  // will use.
  const answers = Object.fromEntries(
    ['POST', 'PATCH', 'DELETE'].map((method) => [`${method} ${path}`, answer]),
  );
  if (history) answers[`GET ${path}`] = history;
  const app = fakeBodyComposition({ isImperial, answers, slices: weightFeature.slices });
  const weights = [weightEntry('2026-03-11', 160, { bmi })];
  // The weight goes straight into the store, because the suggested BMI is taken from there and not
  // from a request of this form.
  app.store.dispatch(GET_WEIGHT_ENTRIES.COMPLETED({ data: weights }));
  const navigation = renderScreens(
    { Beneath: Empty, Other: Empty, [screens.BodyCompositionEntry]: BodyCompositionEntry },
    app.store,
  );
  // initialValue is an empty object for a new entry; the screen does not read it in that case.
  const params = { bodyCompositionPart: part, isNewEntry: !record, initialValue: record ?? {} };
  act(() => navigation.navigate(screens.BodyCompositionEntry, params));
  await pass();
  return {
    ...app,
    navigation,
    shown: () => navigation.getCurrentRoute()?.name,
    // Loading a history is left out, so the list holds just the writes.
    sent: () => app.requests.filter(({ method }) => method !== 'GET'),
  };
}

const save = () => screen.getByLabelText('Save');
/**
 * The button stays in the page when saving is not possible, so its aria-disabled has to be read,
 * not its presence.
 */
const maySave = () => save().getAttribute('aria-disabled') !== 'true';
const warning = () => screen.queryByRole('alert')?.textContent;

// The limits themselves are valid: 7 and 75 pass, 6.9 and 75.1 do not. In kilograms the limits
// have two decimals but the field takes one, so 13.7 and 124.7 are the outermost values that can
// be typed. "12." is accepted as a number still being typed.
test.each([
  { part: BMI, valid: ['7', '75', '12.'], beyond: { '6.9': 'minimum 7', '75.1': 'maximum 75' } },
  { part: FAT, valid: ['0', '75'], beyond: { '75.1': 'maximum 75' } },
  { part: LEAN, valid: ['30', '275'], beyond: { '29.9': 'minimum 30', '275.1': 'maximum 275' } },
  {
    part: LEAN,
    isImperial: false,
    valid: ['13.7', '124.7'],
    beyond: { '13.6': 'minimum 13.61', '124.8': 'maximum 124.75' },
  },
])('part $part takes $valid, and names its limits', async ({ part, isImperial, valid, beyond }) => {
  await open(part, { isImperial });
  // An untouched empty field cannot be saved but gives no warning.
  expect([field().value, maySave(), warning()]).toEqual(['', false, undefined]);
  for (const text of valid) {
    type(text);
    expect([text, maySave(), warning()]).toEqual([text, true, undefined]);
  }
  for (const [text, limit] of Object.entries(beyond)) {
    // Emptying the field after a value beyond a limit keeps that limit's warning, unlike the empty
    // field at the start.
    for (const next of [text, '']) {
      type(next);
      expect([maySave(), warning()]).toEqual([false, `Invalid entry: ${limit}`]);
    }
  }
});

test.each([
  [BMI, '24.3'],
  [FAT, ''],
  [LEAN, ''],
])(
  'beside a weight with the BMI 24.3 a new entry of part %s begins with "%s"',
  async (part, text) => {
    await open(part, { bmi: 24.3 });
    expect(field().value).toBe(text);
  },
);

test.each([
  { typed: 'in the evening', isBlank: false, day: 12 },
  { typed: 'the next morning', isBlank: true, day: 13 },
])('a value that is typed $typed is of March $day', async ({ isBlank, day }) => {
  const { sent } = await open(FAT);
  if (!isBlank) type('30');
  // Sixteen hours after 15:20 it is past 07:00 on March 13. A form that is still blank moves to
  // the new day, while one with a typed value keeps March 12, even when 30 is then replaced by 31.
  await pass(16 * 60 * 60_000);
  type('31');
  expect(screen.getByTestId('date-value').textContent).toBe(`Mar ${day} 2026`);
  await press(save());
  expect(sent()).toMatchObject([{ body: { log_date: `2026-03-${day}` } }]);
});

test('a comma is a point; a sign, a second point and a second decimal are refused', async () => {
  await open(BMI);
  // The order matters: "7,5" is accepted and becomes "7.5", and each later text is refused, which
  // leaves that "7.5" standing.
  for (const text of ['7,5', '7.55', '7.5.', '-7.5', '.5']) {
    type(text);
    expect(field().value).toBe('7.5');
  }
});

test.each([
  { part: FAT, name: 'body_fat_percentage', units: {} },
  { part: LEAN, name: 'lean_body_mass', units: { is_imperial: true } },
])('a new $name is sent for today and reported', async ({ part, name, units }) => {
  const { sent, shown } = await open(part);
  // The trailing point is dropped on saving: 45 goes out as a number. The bodies are compared
  // exactly, so body fat must carry no is_imperial, while lean mass must.
  type('45.');
  await press(save());
  expect(sent().map(({ body }) => body)).toEqual([
    { log_date: '2026-03-12', value: 45, source: 'manual', ...units },
  ]);
  // The date is one second past the start of the fake clock, because time moves on while the
  // helpers run. A new entry reports its missing original value as the string 'null'.
  expect(trackedData()).toEqual([
    {
      data_type: name,
      screen_name: `${name}_body_composition`,
      action: 'add',
      date: new Date('2026-03-12T15:20:01').toISOString(),
      app_type: 'manual',
      original_value: 'null',
      set_value: '45',
    },
  ]);
  expect(shown()).toBe('Beneath');
});

test('lean mass is changed in the unit shown, and only a change can be saved', async () => {
  const { sent } = await open(LEAN, { record: leanRecord('2026-03-05', 150), isImperial: false });
  // The record of 150 pounds is shown as 75 kilograms, and the change is sent in kilograms with
  // is_imperial false. "75.0" is another text but the same number, so there is nothing to save.
  expect([field().value, maySave()]).toEqual(['75', false]);
  type('75.0');
  expect(maySave()).toBe(false);
  type('74');
  await press(save());
  expect(sent()).toMatchObject([
    {
      method: 'PATCH',
      query: { log_date: '2026-03-05' },
      body: { log_date: '2026-03-05', value: 74, is_imperial: false },
    },
  ]);
  // An edit is reported with the start of the entry's own day in local time, not with the present
  // moment. Months count from 0, so 2 is March.
  const date = new Date(2026, 2, 5).toISOString();
  expect(trackedData()).toMatchObject([
    { action: 'edit', date, original_value: '75', set_value: '74' },
  ]);
});

// A lean mass without a known unit could be stored wrongly, so it is held back; a percentage means
// the same in both systems and is sent.
test.each([
  { part: LEAN, requests: 0 },
  { part: FAT, requests: 1 },
])('before the units are known, part $part sends $requests', async ({ part, requests }) => {
  const { sent } = await open(part, { isImperial: null });
  type('60');
  await press(save());
  expect(sent()).toHaveLength(requests);
});

test.each([
  { isImperial: true, text: '70' },
  { isImperial: false, text: '' },
])(
  '70 typed as pounds becomes "$text" for a member who turns out to be imperial: $isImperial',
  async (row) => {
    const { store } = await open(LEAN, { isImperial: null });
    type('70');
    const record = { is_imperial: row.isImperial } as TrackerUser;
    // The field counts as pounds until the units arrive. An imperial member keeps the same unit
    // and so the same form; for a metric one the unit changes, the form is mounted anew and the 70
    // is gone.
    act(() => void store.dispatch(GET_UNITS_SETTINGS.COMPLETED(record)));
    expect(field().value).toBe(row.text);
  },
);

// A taken date makes saving the same value pointless, so it is blocked until something is typed. A
// server error allows another try, and an error field in the body of an answer without a failing
// status counts as one.
test.each([
  { answer: { status: 400 }, says: TAKEN, mayRetry: false },
  { answer: { status: 503 }, says: 'Server error, try again later', mayRetry: true },
  { answer: { data: { error: 1 } }, says: 'Server error, try again later', mayRetry: true },
])('the form stays after $answer', async ({ answer, says, mayRetry }) => {
  const { shown, banners } = await open(BMI, { answer });
  type('24');
  await press(save());
  expect([shown(), field().value]).toEqual([screens.BodyCompositionEntry, '24']);
  expect([warning(), maySave(), banners]).toEqual([says, mayRetry, []]);
  type('24.1');
  expect([warning(), maySave()]).toEqual([undefined, true]);
});

test('after a server error the same value can be saved again, also where the reloaded list shows it', async () => {
  const record = valueRecord('2026-03-05', 25);
  // This server stores the change and still reports a failure, so a reload would show 24 although
  // the save seemed to fail. Since it alters record in place, the form and each history answer get
  // copies; otherwise the opened entry would change under the test.
  const obey = ({ body }: FakeRequest) => {
    Object.assign(record, body);
    return { status: 503 };
  };
  const history = () => ({ data: { data: [{ ...record }], cursor: null } });
  const { store, sent } = await open(BMI, { record: { ...record }, answer: obey, history });
  // Clearing and loading puts the entry into the store, so that the form follows the list and not
  // just the record it was opened with.
  store.dispatch(CLEAR_BODY_COMPOSITION_PART_HISTORY('bmi'));
  store.dispatch(GET_BODY_COMPOSITION_PART_HISTORY.TRIGGER('bmi'));
  await pass();
  expect(maySave()).toBe(false);
  type('24');
  await press(save());
  await press(save());
  expect(sent()).toMatchObject([{ body: { value: 24 } }, { body: { value: 24 } }]);
});

test('an entry that was refused in the evening keeps its day, and so the refusal stays true', async () => {
  await open(BMI, { bmi: 24.3, answer: { status: 400 } });
  // Saved with the suggested BMI and no typing, so it is the refused save that has to fix the day;
  // a move to March 13 would make the warning untrue.
  await press(save());
  await pass(16 * 60 * 60_000);
  expect([screen.getByTestId('date-value').textContent, warning()]).toEqual(['Mar 12 2026', TAKEN]);
});

test('a refused sample of Apple Health leaves the open form alone', async () => {
  const { store } = await open(BMI, { answer: { status: 400 } });
  type('24');
  const entry = { log_date: '2026-03-01', value: 25, source: EntrySourceModel.appleHealth };
  // The sample goes to the same path and gets the same 400 as a save from the form would, so the
  // form has to tell its own request from others.
  store.dispatch(ADD_BODY_COMPOSITION_PART_ENTRY.TRIGGER({ bodyCompositionPart: 'bmi', entry }));
  await pass();
  expect([warning(), maySave()]).toEqual([undefined, true]);
});

test.each(['Save', 'Delete entry'])('a late answer to %s closes no other screen', async (name) => {
  const answer = () => late(5000, { data: { data: {} } });
  const { navigation, shown } = await open(BMI, { record: valueRecord('2026-03-05', 25), answer });
  type('24');
  await press(screen.getByRole('button', { name }));
  expect(maySave()).toBe(false);
  // The form is left while its request is running. If the late success simply went back one step,
  // it would close "Other" and show "Beneath".
  act(() => navigation.goBack());
  act(() => navigation.navigate('Other'));
  await pass(5000);
  expect(shown()).toBe('Other');
});

test('an entry of Apple Health is only shown, and deleted after a question', async () => {
  const record = valueRecord('2026-03-05', 25.34, 'apple_health');
  const { sent, shown } = await open(FAT, { record });
  // getByText throws when nothing matches, so the lookup is the check.
  for (const text of ['Mar 05 2026', '25.34%', 'Apple Health']) screen.getByText(text);
  expect([screen.queryByRole('textbox'), maySave()]).toEqual([null, false]);

  await press(screen.getByText('Delete entry'));
  screen.getByText('Delete synced entry?');
  expect(sent()).toEqual([]);
  // The page and the dialog both have a "Delete entry"; the dialog is rendered after the page, so
  // the last match is the one that confirms.
  await press(screen.getAllByText('Delete entry').at(-1) as Element);
  expect(sent()).toMatchObject([{ method: 'DELETE', query: { log_date: '2026-03-05' } }]);
  expect(trackedData()).toMatchObject([
    { action: 'delete', app_type: 'apple_health', original_value: '25.34', set_value: null },
  ]);
  expect(shown()).toBe('Beneath');
});
