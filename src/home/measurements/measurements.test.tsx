/*
 * Tests the measurement screens together, from the tile to the entry form, against a fake server,
 * a fake clock and a real store. Each test opens the app with a table of answers, acts through the
 * rendered controls, and then checks what is shown, sent and reported. The table is read at each
 * request, so a test can change an answer midway to imitate a server that slows down, fails or has
 * new data. Many tests depend on this order: first load, then swap the answer, then act.
 */
import { act, screen } from '@testing-library/react';
import { fakeMember } from '@/app/member/fakeMember';
import {
  GET_BODY_MEASUREMENTS,
  GET_MORE_BODY_PART_HISTORY,
} from '@/app/member/journeyProfile/actions';
import type { BodyPartEntry } from '@/app/member/journeyProfile/records';
import { GET_UNITS_SETTINGS } from '@/app/member/units/actions';
import type { TrackerUser } from '@/app/member/units/api';
import { ERROR_REQUEST } from '@/core/http/errors';
import { type FakeResponse, late, pendingAnswer } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { trackedData } from '@/core/telemetry/trackedEvents';
import { announcements } from '@/platform/announcements/announcements';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { screens } from '@/ui/navigation/screens';
import { button, canSave, field, type } from '@/ui/renderedControls';
import { testIDs } from '@/ui/testIDs/testIDs';
import { BodyMeasurementsTile } from './BodyMeasurementsTile';
import { BodyParts } from './bodyParts';
import { measurementsFeature } from './feature';
import { HowToMeasure } from './HowToMeasure';
import { Measurements } from './Measurements';
import { MeasurementsEntry } from './MeasurementsEntry';
import { MeasurementsHistory } from './MeasurementsHistory';

// New entries are therefore dated 2026-03-12, and the entries used below lie in the days before.
fakeClock('2026-03-12T15:20');

const LATEST = 'GET /bodymeasurements';
const ARM = '/bodymeasurements/left-arm';
/**
 * What the form says when the back end refuses a new entry with status 400.
 */
const TAKEN = 'You already have an entry for this date.';

/**
 * Both units are given, as from the back end: 12 inches are 30.48 cm, rounded to 30.5.
 */
const march5: BodyPartEntry = { log_date: '2026-03-05', value_imperial: 12, value_metric: 30.5 };
const answer = (data: unknown): FakeResponse => ({ data: { data } });

/** `isImperial` is null if the member's record, which has the units, hasn't loaded. */
async function open(answers: Answers, isImperial: boolean | null = true) {
  // Only the listeners of this feature are passed in, so the requests in these tests can be
  // followed easily.
  const app = fakeMember({ sagas: measurementsFeature.listeners, answers });
  // Completes the units request directly in the store, without a server answer. Tests also call it
  // later to change the units while a screen is open.
  const setUnits = (is_imperial: boolean) =>
    act(() => app.store.dispatch(GET_UNITS_SETTINGS.COMPLETED({ is_imperial } as TrackerUser)));
  if (isImperial !== null) setUnits(isImperial);
  const navigation = renderScreens(
    {
      Journey: BodyMeasurementsTile,
      [screens.Measurements]: Measurements,
      [screens.HowToMeasure]: HowToMeasure,
      [screens.MeasurementsHistory]: MeasurementsHistory,
      [screens.MeasurementsEntry]: MeasurementsEntry,
      // Only the route matters here: the form's settings button needs somewhere to go, and the way
      // back is what is tested.
      [screens.Units]: () => null,
    },
    app.store,
  );
  // Lets the first loads finish before the test begins.
  await pass();
  return {
    ...app,
    setUnits,
    // Leaves the screen as the member would, even while a save is still under way.
    back: () => act(() => navigation.goBack()),
    openHistory: (bodyPart: BodyParts) => {
      act(() => navigation.navigate(screens.MeasurementsHistory, { bodyPart }));
      return pass();
    },
    shown: () => navigation.getCurrentRoute()?.name,
    // The requests that change something, in the order sent. Loads are left out, as their number
    // isn't the point.
    sent: () => app.requests.filter(({ method }) => method !== 'GET'),
  };
}

/** The history of the left arm, which holds one entry. */
async function openArm(answers: Answers = {}, isImperial: boolean | null = true) {
  // Fills in the list only if the test gave none. It writes into the caller's own object, which
  // the test may go on changing after the app has opened.
  answers[`GET ${ARM}`] ??= answer([march5]);
  const app = await open(answers, isImperial);
  await app.openHistory(BodyParts['left-arm']);
  return app;
}

/**
 * Finds entries by the year that ends their label, as in "12 inches, March 5, 2026", and keeps the
 * order on the screen.
 */
const rows = () =>
  screen.queryAllByLabelText(/, 2026$/).map((row) => row.getAttribute('aria-label'));
/**
 * Undefined without an alert, so a test can tell a silent refusal from one with a message.
 */
const warning = () => screen.queryByRole('alert')?.textContent;

describe('the latest values', () => {
  // One case each: the waist has lost, the left arm has gained, the right arm has lost 0.1 cm but
  // 0 inches, and the chest is unmeasured. The right arm must show no loss in centimetres either,
  // since inches decide for both units.
  const latest = {
    waist: { value_imperial: 34.5, value_metric: 87.6, diff_imperial: 1, diff_metric: 2.5 },
    left_arm: { value_imperial: 12, value_metric: 30.5, diff_imperial: -0.5, diff_metric: -1.3 },
    right_arm: { value_imperial: 12.5, value_metric: 31.8, diff_imperial: 0, diff_metric: 0.1 },
    chest: {},
  };

  test.each([
    { isImperial: true, lines: ['Right arm:12.5 in', 'Left arm:12 in', 'Waist:1 in lost34.5 in'] },
    {
      isImperial: false,
      lines: ['Right arm:31.8 cm', 'Left arm:30.5 cm', 'Waist:2.5 cm lost87.6 cm'],
    },
  ])('the tile lists what was measured, and only losses: $lines', async ({ isImperial, lines }) => {
    await open({ [LATEST]: answer(latest) }, isImperial);
    // The tile's titles end in a colon. The text of the whole row follows without spaces between
    // its parts, hence "Waist:1 in lost34.5 in".
    const titles = screen.getAllByText(/:$/);
    expect(titles.map(({ parentElement }) => parentElement?.textContent)).toEqual(lines);
  });

  test('a member without any is invited, and finds all parts and the guide', async () => {
    const app = await open({ [LATEST]: answer({ chest: {} }) });
    await press(button('Start measuring'));
    // One button for each member of BodyParts, although the record holds nothing but an empty
    // chest.
    expect(screen.getAllByRole('button', { name: /Chest|Waist|Hips|arm|thigh/ })).toHaveLength(7);
    await press(screen.getByText('Need help measuring?'));

    expect(app.shown()).toBe(screens.HowToMeasure);
    expect(trackedData()).toMatchObject([
      { navigation_text: 'start_measuring', auralis_status: 'non-auralis' },
      { cta_text: 'need_help_measuring?', target_location: 'how_to_measure_screen' },
    ]);
  });

  test('the tile keeps the focus while it loads again behind a cover', async () => {
    const answers: Answers = { [LATEST]: answer(latest) };
    const app = await open(answers);
    const link = screen.getByRole('link', { name: /Body measurements/ });
    act(() => link.focus());

    // The second load never ends, so the skeleton stays up while the focus is checked.
    answers[LATEST] = 'no answer';
    act(() => void app.store.dispatch(GET_BODY_MEASUREMENTS.TRIGGER()));
    expect(screen.queryByTestId(testIDs.skeletonLoader)).not.toBeNull();
    // The very same element must keep the focus; a link that was removed and rendered anew would
    // have lost it.
    expect(document.activeElement).toBe(link);
  });

  test("a failed load doesn't pass for no measurements, and can be tried again", async () => {
    const answers: Answers = { [LATEST]: { status: 503 } };
    await open(answers);
    // The invitation is for members known to have no measurements, which a failed load can't tell.
    expect(screen.queryByText('Start measuring')).toBeNull();

    answers[LATEST] = answer(latest);
    await press(button('Try again'));
    expect(screen.getByText('34.5 in')).toBeTruthy();
  });
});

describe('the history', () => {
  test.each([
    { isImperial: true, values: ['0.1 inches', '1 inch', '0.4 inches', '999.9 inches'] },
    {
      isImperial: false,
      values: ['0.3 centimeters', '2.5 centimeters', '1 centimeter', '2539.7 centimeters'],
    },
  ])('spells the unit out: $values', async ({ isImperial, values }) => {
    // The pairs reach both singulars: 1 inch is 2.5 centimeters, and 0.4 inches is 1 centimeter.
    // The first entry is dated March 4 and the last March 1.
    const entries = [
      [0.1, 0.3],
      [1, 2.5],
      [0.4, 1],
      [999.9, 2539.7],
    ].map(([value_imperial, value_metric], place) => ({
      log_date: `2026-03-0${4 - place}`,
      value_imperial,
      value_metric,
    }));
    await openArm({ [`GET ${ARM}`]: answer(entries) }, isImperial);
    expect(rows()).toEqual(values.map((value, place) => `${value}, March ${4 - place}, 2026`));
  });

  test('of a part that was never measured says so once that is known', async () => {
    // Holds the answer back, so that the screen can be checked before and after the list is known
    // to be empty.
    const list = pendingAnswer();
    await openArm({ [`GET ${ARM}`]: list.answer });
    expect(screen.queryByText('You have no entries at this time')).toBeNull();
    list.give(answer([]));
    await pass();
    expect(screen.queryByText('You have no entries at this time')).not.toBeNull();
  });

  test.each([`POST ${ARM}`, `GET ${ARM}`])(
    "a late answer to %s doesn't fill or close the next part's list",
    async (request) => {
      const answers: Answers = { [`POST ${ARM}`]: answer({}) };
      const app = await openArm(answers);
      // Put in place only after the arm's list has loaded, so it holds back the save itself in one
      // case and a later load of that list in the other.
      const slow = pendingAnswer();
      answers[request] = slow.answer;
      await press(button('Add new entry'));
      type('13');
      await press(button('Save'));
      app.back();
      app.back();
      await app.openHistory(BodyParts.waist);

      // By now the waist's history is open. The arm's entry must not turn up in it, nor may the
      // finished save close it.
      slow.give(answer([march5]));
      await pass();
      expect(rows()).toEqual([]);
      expect(app.shown()).toBe(screens.MeasurementsHistory);
    },
  );
});

test.each(['Save', 'Delete entry'])(
  'a slow answer to %s renews the latest values to which the member has gone back',
  async (name) => {
    const taken = (value_imperial: number) => answer({ left_arm: { value_imperial } });
    // Answers after five seconds, which leaves time to go back two screens first.
    const slowly = () => late(5000, answer({}));
    const answers: Answers = {
      [LATEST]: taken(12),
      [`GET ${ARM}`]: answer([march5]),
      [`PATCH ${ARM}`]: slowly,
      [`DELETE ${ARM}`]: slowly,
    };
    const app = await open(answers);
    await press(screen.getByText('Body measurements'));
    await press(button(/Left arm/));
    await press(button(/March 5/));
    type('13');
    await press(button(name));
    app.back();
    app.back();
    // Lets any load set off by the return finish with the old 12. The 13 can then come only from a
    // load that follows the slow answer.
    await pass();

    answers[LATEST] = taken(13);
    await pass(5000);
    // The pattern fits 12 as well as 13, so an outdated value fails with its number in the
    // message. The last match is taken, as the tile can show the same text.
    expect(screen.queryAllByText(/^1. in$/).at(-1)?.textContent).toBe('13 in');
  },
);

describe('an entry', () => {
  test.each([
    { isImperial: true, small: '0.0', least: '0.1', most: '999.9', large: '1000', unit: 'in' },
    { isImperial: false, small: '0.2', least: '0.3', most: '2539.7', large: '2539.8', unit: 'cm' },
  ])('lies between $least and $most $unit', async ({ isImperial, unit, ...typed }) => {
    const spoken = jest.spyOn(announcements, 'announceAlert');
    const app = await openArm({ [`POST ${ARM}`]: answer({}) }, isImperial);
    await press(button('Add new entry'));
    // Types a text and returns whether it can be saved, along with the warning.
    const judge = (text: string) => {
      type(text);
      return [canSave(), warning()];
    };
    const tooLarge = `Invalid entry: maximum ${typed.most} ${unit}`;
    expect(judge(typed.large)).toEqual([false, tooLarge]);
    // After a second, the warning must have been spoken exactly once.
    await pass(1000);
    expect(spoken.mock.calls).toEqual([[tooLarge]]);
    // Too small a number blocks saving without a warning, for it may be the start of a longer one:
    // "0.0" can still become "0.05" only if two decimals were allowed, but a member may also just
    // be correcting it.
    expect(judge(typed.small)).toEqual([false, undefined]);
    expect(judge(typed.least)).toEqual([true, undefined]);
    // A decimal comma counts as a point: "999,9" is valid.
    expect(judge(typed.most.replace('.', ','))).toEqual([true, undefined]);
    // Two decimals or a missing first digit are refused by the field, which keeps the maximum
    // typed before. The request below would otherwise carry another value.
    for (const refused of ['1.25', '.5', '1,25']) type(refused);

    await press(button('Save'));
    expect(app.sent()).toMatchObject([
      { body: { log_date: '2026-03-12', value: Number(typed.most), is_imperial: isImperial } },
    ]);
    // The report has a point even though the number was typed with a comma.
    expect(trackedData()).toMatchObject([
      { action: 'add', data_type: 'left arm', original_value: null, set_value: typed.most, unit },
    ]);
    expect(app.shown()).toBe(screens.MeasurementsHistory);
  });

  test('is saved only once changed, and reported with its old value and the day of the change', async () => {
    const app = await openArm({ [`PATCH ${ARM}`]: answer({}) }, false);
    await press(button(/March 5/));
    // The form starts with the stored centimetres and can't be saved while nothing has changed.
    expect([field().value, canSave()]).toEqual(['30.5', false]);
    // A trailing point is allowed. The request gets the number 30, while the report keeps the text
    // "30.".
    type('30.');
    await press(button('Save'));

    expect(app.sent()).toMatchObject([
      {
        query: { log_date: '2026-03-05' },
        body: { log_date: '2026-03-05', value: 30, is_imperial: false },
      },
    ]);
    // The reported date is the clock's day, not March 5, the day of the measurement.
    expect(trackedData()).toMatchObject([
      { action: 'edit', original_value: 30.5, set_value: '30.', date: '2026-03-12' },
    ]);
  });

  test('changed again before a slow change has arrived keeps the later value', async () => {
    const app = await openArm({ [`PATCH ${ARM}`]: () => late(5000, answer({})) });
    const change = async (value: string) => {
      await press(button(/March 5/));
      type(value);
      await press(button('Save'));
    };
    await change('13');
    // Leaves the form while the first change is still unanswered, so the second is made on top of
    // it.
    app.back();
    await change('14');
    // The second change waits for the answer to the first. If both were under way at once, 13
    // could arrive last and win.
    expect(app.sent()).toMatchObject([{ body: { value: 13 } }]);
    await pass(5000);
    expect(app.sent()).toMatchObject([{ body: { value: 13 } }, { body: { value: 14 } }]);
  });

  // The second request when the entry is saved again: it keeps the day to which the first save
  // moved it.
  const changed = { method: 'PATCH', body: { log_date: '2026-03-04', value: 14 } };
  test.each([
    { when: 'after Back during the save', ms: 5000, action: 'Save', sent: changed },
    {
      when: 'after Back during the save',
      ms: 5000,
      action: 'Delete entry',
      sent: { method: 'DELETE' },
    },
    { when: 'after a reload that failed', ms: 0, action: 'Save', sent: changed },
  ])('opened again $when begins with what was sent, and "$action" follows that', async (row) => {
    const answers: Answers = { [`PATCH ${ARM}`]: () => late(row.ms, answer({})) };
    const app = await openArm(answers);
    // The list can't be loaded again after this, so the new value and day on the screen must come
    // from what was sent.
    answers[`GET ${ARM}`] = { status: 503 };
    await press(button(/March 5/));
    type('13');
    // Moves the entry from March 5 to March 4 as well, which changes the day under which the next
    // request must look for it.
    await press(screen.getByText('Date:'));
    await press(screen.getByLabelText('Wednesday, March 4, 2026'));
    await press(button('Confirm'));
    await press(button('Save'));
    // Only a slow save leaves the form open; an answered one has already closed it.
    if (row.ms) app.back();
    await press(button('13 inches, March 4, 2026'));
    type('14');
    await press(button(row.action));
    // After a slow save the second request is still waiting. With an immediate answer both have
    // gone out.
    expect(app.sent()).toHaveLength(row.ms ? 1 : 2);
    await pass(row.ms);
    // The first request looks for March 5, the second for March 4. Asking for March 5 again would
    // miss the moved entry.
    expect(app.sent()).toMatchObject([
      { query: { log_date: '2026-03-05' }, body: { log_date: '2026-03-04', value: 13 } },
      { query: { log_date: '2026-03-04' }, ...row.sent },
    ]);
  });

  test('shows the centimetres that the back end has made of its inches', async () => {
    const answers: Answers = { [`PATCH ${ARM}`]: answer({}) };
    const app = await openArm(answers);
    // The answer to the load after the save. Only inches are sent, so the 33 centimetres can come
    // from nowhere else.
    answers[`GET ${ARM}`] = answer([{ ...march5, value_imperial: 13, value_metric: 33 }]);
    await press(button(/March 5/));
    type('13');
    await press(button('Save'));
    app.setUnits(false);
    expect(rows()).toEqual(['33 centimeters, March 5, 2026']);
  });

  test("further entries that didn't load are asked for again at their place", async () => {
    // Read by the answer below at each request, so the same page can fail first and succeed later.
    let status = 503;
    const app = await openArm({
      [`GET ${ARM}`]: ({ query }) =>
        query.cursor
          ? { status, data: { data: [{ ...march5, log_date: '2026-03-01' }] } }
          : { data: { data: [march5], cursor: 'next' } },
    });
    const cursor = 'next';
    // Asks for the next page directly instead of scrolling the list to its end.
    act(() => {
      app.store.dispatch(GET_MORE_BODY_PART_HISTORY.TRIGGER({ bodyPart: 'left-arm', cursor }));
    });
    await pass();
    status = 200;
    await press(screen.getByText('Try again'));
    // The retry adds the further entry below the first one, which has stayed in the list.
    expect(rows()).toEqual(['12 inches, March 5, 2026', '12 inches, March 1, 2026']);
  });

  test('other units end a refusal, and the typed number is read in them', async () => {
    const app = await openArm({ [`POST ${ARM}`]: { status: 400 } }, false);
    await press(button('Add new entry'));
    // Allowed in centimetres, where the maximum is 2539.7, but too large in inches.
    type('1200');
    await press(button('Save'));
    expect([canSave(), warning()]).toEqual([false, TAKEN]);

    await press(screen.getByText('Settings'));
    app.setUnits(true);
    app.back();
    await pass();
    // The units were known from the start, so the form isn't remounted and keeps its text. The
    // refusal gives way to the limit in inches.
    expect([field().value, warning()]).toEqual(['1200', 'Invalid entry: maximum 999.9 in']);
  });

  test.each([
    { isImperial: true, text: '12' },
    { isImperial: false, text: '' },
  ])(
    '12 typed as inches becomes "$text" for a member who turns out to be imperial: $isImperial',
    async ({ isImperial, text }) => {
      // With unknown units the form assumes inches.
      const app = await openArm({}, null);
      await press(button('Add new entry'));
      type('12');
      app.setUnits(isImperial);
      // If the guess was right, the typed text stays. Otherwise the form starts empty, because 12
      // inches aren't 12 centimetres.
      expect(field().value).toBe(text);
    },
  );

  // A 404 counts as deleted, since the entry is gone either way. Only the 503 keeps the entry and
  // shows a banner.
  test.each([
    { status: 200, left: [], banners: [] },
    { status: 404, left: [], banners: [] },
    {
      status: 503,
      left: ['12 inches, March 5, 2026'],
      banners: [expect.stringContaining(ERROR_REQUEST)],
    },
  ])('whose deletion is answered $status leaves $left without a reload', async (row) => {
    const answers: Answers = { [`DELETE ${ARM}`]: { status: row.status, data: {} } };
    const app = await openArm(answers);
    // No load can finish any more, so the entry has to leave the list through the store alone.
    answers[`GET ${ARM}`] = 'no answer';
    await press(button(/March 5/));
    await press(button('Delete entry'));

    expect(rows()).toEqual(row.left);
    expect(app.banners).toEqual(row.banners);
    // The attempt is reported whatever the answer, with the old value and nothing in its place.
    expect(trackedData()).toMatchObject([
      { action: 'delete', original_value: 12, set_value: null },
    ]);
  });
});
