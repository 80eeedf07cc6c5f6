/*
 * Drives the body composition tile, part page, entry form and settings together, through one
 * navigator and one store over a fake server. openTile renders the tile as the first screen and
 * returns the store, the navigation and a live table of answers; a test then presses links, tabs
 * and switches and reads the result from accessible names, recorded requests and tracked events.
 * Time is faked, so nothing arrives until a test lets time pass. A test that changes an answer has
 * to do so before the request that should meet it.
 */
import { act, screen } from '@testing-library/react';
import { ana } from '@/app/member/fakeMember';
import { TodayCtaFlags } from '@/app/member/todayCtaFlags';
import { late } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { trackedData } from '@/core/telemetry/trackedEvents';
import { ENABLE_DISABLE_APPLE_HEALTH } from '@/trackers/motion/actions';
import { motionFeature } from '@/trackers/motion/feature';
import { weightFeature } from '@/trackers/weight/feature';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { screens } from '@/ui/navigation/screens';
import { field, type } from '@/ui/renderedControls';
import { testIDs } from '@/ui/testIDs/testIDs';
import {
  GET_BODY_COMPOSITION,
  GET_BODY_COMPOSITION_PART_HISTORY,
  SYNC_APPLE_HEALTH_FAT_PERCENTAGE_ENTRIES,
} from './actions';
import { BodyCompositionEntry } from './entry/BodyCompositionEntry';
import { fakeBodyComposition, leanRecord, valueRecord } from './fakeBodyComposition';
import { BodyComposition } from './screen/BodyComposition';
import { BodyCompositionSetting } from './settings/BodyCompositionSetting';
import { BodyCompositionTile } from './tile/BodyCompositionTile';

fakeClock('2026-03-12T10:00');
// Some tests write operatingSystem to sessionStorage, which outlives a render, so without this a
// phone chosen in one row would carry over into the next test.
beforeEach(() => sessionStorage.clear());

/**
 * Newest first: age 0 gives 24.1 on March 9 and age 3 gives 24.4 on March 6. There are four, one
 * more than the three rows a part page shows, so the cut can be seen. The date pattern only works
 * while 9 - age is a single digit.
 */
const bmis = [24.1, 24.2, 24.3, 24.4].map((bmi, age) => valueRecord(`2026-03-0${9 - age}`, bmi));
/**
 * Zero is a real value here: the tile must show "0%" for it and not the "-- %" of a missing one.
 */
const fat = valueRecord('2026-03-09', 0);
const lean = leanRecord('2026-03-09', 121);
/**
 * The outer data is the body of the fake response, the counterpart of status in a refusal; the
 * inner one is the field of that body in which the records travel.
 */
const holding = (data: unknown) => ({ data: { data } });

/**
 * Entries in changed replace the defaults of the same key, because they are spread last. The
 * answers object is returned as well: a test that assigns to it later changes what the next
 * request receives, without rendering again.
 */
async function openTile({ isImperial = true, changed = {} as Answers } = {}) {
  const answers: Answers = {
    'GET /bodycomposition': holding({ bmi: bmis[0], fat_percentage: fat, lean_mass: lean }),
    'GET /bodycomposition/bmi': holding(bmis),
    'GET /bodycomposition/fat-percentage': holding([fat]),
    'GET /bodycomposition/lean-mass': holding([lean]),
    ...changed,
  };
  // The Apple Health switch is an action of the motion feature, and the entry form reads the
  // current BMI from the weight feature, so both need their slices in the store.
  const slices = { ...motionFeature.slices, ...weightFeature.slices };
  const app = fakeBodyComposition({ isImperial, slices, answers });
  const navigation = renderScreens(
    {
      Journey: BodyCompositionTile,
      [screens.BodyComposition]: BodyComposition,
      [screens.BodyCompositionSettings]: BodyCompositionSetting,
      // Renders nothing: the tests read this route's params and go back from it, and need none of
      // its content.
      [screens.BodyCompositionHistory]: () => null,
      [screens.BodyCompositionEntry]: BodyCompositionEntry,
    },
    app.store,
  );
  // Lets the tile's first load be answered, so that tests start from a settled tile unless they
  // hold that answer back.
  await pass();
  // The action's result is discarded inside act. If a promise were returned, act would become
  // asynchronous and would have to be awaited itself. The pass afterwards lets requests and
  // rendering that follow from the action finish.
  const run = async (action: () => unknown) => {
    act(() => void action());
    await pass();
  };
  // Splitting "/bodycomposition/bmi" gives '', 'bodycomposition' and 'bmi', so index 2 is the
  // part. The tile's own "/bodycomposition" has no such index and is dropped by flatMap. The
  // method is not looked at, so a write to a part would be counted too.
  const historyLoads = () => app.requests.flatMap(({ path }) => path.split('/')[2] ?? []);
  return { ...app, answers, navigation, run, historyLoads };
}

const link = (name: string | RegExp) => screen.getByRole('link', { name });
const tab = (name: string) => screen.getByRole('tab', { name });
/**
 * A box is told from other links by the ": " between its label and value; the "Body composition"
 * link has none and is left out.
 */
const boxes = () =>
  screen.queryAllByRole('link', { name: /: / }).map((box) => box.getAttribute('aria-label'));
const rowCount = () => screen.queryAllByText(/^March \d/).length;

test.each([
  { when: 'in pounds', texts: ['BMI: 24.1', 'Body fat %: 0%', 'Lean mass: 121 lbs'] },
  {
    when: 'in kilograms',
    isImperial: false,
    texts: ['BMI: 24.1', 'Body fat %: 0%', 'Lean mass: 60.5 kg'],
  },
])('the tile $when', async ({ texts, isImperial }) => {
  // The row in pounds has no isImperial, and undefined lets the default of true apply.
  await openTile({ isImperial });
  expect(boxes()).toEqual(texts);
});

// An empty object is a successful answer without values, so there is nothing to retry; a 503 shows
// the same dashes but adds the button.
test.each([
  { answer: holding({}), mayRetry: false },
  { answer: { status: 503 }, mayRetry: true },
])('the tile has no values after $answer, and offers a retry: $mayRetry', async (row) => {
  const { answers } = await openTile({ changed: { 'GET /bodycomposition': row.answer } });
  const retry = screen.queryByRole('button', { name: 'Try again' });
  expect(boxes()).toEqual(['BMI: --', 'Body fat %: -- %', 'Lean mass: -- lbs']);
  expect(retry !== null).toBe(row.mayRetry);
  if (!retry) return;

  // Only the BMI is answered this time, which shows that each box is filled on its own while the
  // other two keep their dashes.
  answers['GET /bodycomposition'] = holding({ bmi: bmis[0] });
  await press(retry);
  expect(boxes()).toEqual(['BMI: 24.1', 'Body fat %: -- %', 'Lean mass: -- lbs']);
});

test('the tile says nothing of values that are on their way', async () => {
  // The request stays open, so the state differs from an answer without values: not even boxes
  // with dashes may appear.
  await openTile({ changed: { 'GET /bodycomposition': 'no answer' } });
  expect(boxes()).toEqual([]);
});

test('the pressed box keeps the focus while a placeholder covers the tile for a reload', async () => {
  const { store } = await openTile();
  const cover = () => screen.queryByTestId(testIDs.skeletonLoader);
  const box = link(/^BMI/);
  act(() => box.focus());
  expect(cover()).toBeNull();

  // Dispatching STARTED by hand puts the tile into its loading state with no answer to end it.
  // Focus survives only if the very same element stays mounted under the cover; a tile that
  // swapped its boxes for the skeleton would lose it.
  act(() => void store.dispatch(GET_BODY_COMPOSITION.STARTED()));
  expect(cover()).not.toBeNull();
  expect(document.activeElement).toBe(box);
});

test('a box opens its own part, and Today stops suggesting body composition', async () => {
  const { historyLoads } = await openTile();
  await press(link(/^Lean mass/));
  expect(screen.getByText('Lean body mass log')).toBeTruthy();
  expect(screen.getByLabelText('121 lbs, March 9, 2026')).toBeTruthy();
  expect(historyLoads()).toEqual(['lean-mass']);
  expect(TodayCtaFlags.getBodyCompositionCTAIsActiveFromStorage(ana.userId)).toBe(true);
  expect(trackedData('navigation_click')).toMatchObject([
    { screen_name: 'journey_profile', target_location: 'lean_body_mass_body_composition' },
  ]);
});

test('a part shows three entries, and is loaded when it is chosen and at each return', async () => {
  const { navigation, run, historyLoads } = await openTile();
  await press(link('Body composition'));
  expect([rowCount(), trackedData('navigation_click')]).toEqual([3, []]);

  // BMI is already the chosen part, so this press is tracked but loads nothing: the expected loads
  // hold "bmi" once. Body fat is loaded twice, when its tab is chosen and when the history screen
  // is left.
  await press(tab('BMI'));
  await press(tab('Body fat %'));
  expect(rowCount()).toBe(1);
  await press(link('View all'));
  expect(navigation.getCurrentRoute()?.params).toEqual({ bodyCompositionPart: 1 });
  await run(navigation.goBack);

  expect(historyLoads()).toEqual(['bmi', 'fat-percentage', 'fat-percentage']);
  expect(trackedData('navigation_click')).toMatchObject([
    { screen_name: 'bmi_body_composition', navigation_text: 'bmi' },
    { screen_name: 'bmi_body_composition', navigation_text: 'body_fat_percentage' },
    { cta_text: 'view_all', target_location: 'body_fat_percentage_history' },
  ]);
});

test.each(['Body composition', /^BMI/])(
  'a quick second tap on %s opens nothing of the page that it brings',
  async (name) => {
    const { navigation } = await openTile();
    // Clicked directly instead of through press, so that the test itself sets the 200 ms between
    // the taps. The second tap then hits "View all" on the page that has just appeared, and has to
    // be ignored.
    act(() => link(name).click());
    await pass(200);
    await press(link('View all'));
    expect(navigation.getCurrentRoute()?.name).toBe(screens.BodyComposition);
  },
);

test('entries stay in sight while a return loads them again', async () => {
  const { answers, navigation, run } = await openTile();
  await press(link(/^BMI/));
  await press(link('View all'));
  // Answering late and with one record separates the two states: three old rows without a progress
  // bar while the request runs, then the single new row.
  answers['GET /bodycomposition/bmi'] = () => late(1000, holding(bmis.slice(0, 1)));
  await run(navigation.goBack);
  expect([screen.queryAllByRole('progressbar').length, rowCount()]).toEqual([0, 3]);
  await pass(1000);
  expect(rowCount()).toBe(1);
});

test('an entry that is opened again begins with the change on its way, until that is refused', async () => {
  // The refusal is due 5000 ms after the save. The steps up to the check for 120 use up part of
  // that, and the final 3000 ms must cover the rest, so a slower step added in between can upset
  // the timing.
  const refusal = () => late(5000, { status: 503 });
  const { navigation, run } = await openTile({
    changed: { 'PATCH /bodycomposition/lean-mass': refusal },
  });
  await press(link(/^Lean mass/));
  await press(screen.getByLabelText('121 lbs, March 9, 2026'));
  type('120');
  await press(screen.getByLabelText('Save'));
  await run(navigation.goBack);
  await press(screen.getByLabelText('120 lbs, March 9, 2026'));
  expect(field().value).toBe('120');
  await pass(3000);
  expect(field().value).toBe('121');
});

test('with Apple Health a part waits for its own import, whatever another one brings', async () => {
  const { store, passed, run, historyLoads } = await openTile();
  await run(() => store.dispatch(ENABLE_DISABLE_APPLE_HEALTH(true)));
  await press(link(/^BMI/));
  await press(tab('Body fat %'));
  expect(passed).toContain(SYNC_APPLE_HEALTH_FAT_PERCENTAGE_ENTRIES.type);

  // Body fat is the part on screen, so a trigger for BMI must leave its progress bar in place;
  // only its own trigger brings the row. The last line shows that one history request was made in
  // all, for body fat.
  await run(() => store.dispatch(GET_BODY_COMPOSITION_PART_HISTORY.TRIGGER('bmi')));
  expect([screen.queryAllByRole('progressbar').length, rowCount()]).toEqual([1, 0]);
  await run(() => store.dispatch(GET_BODY_COMPOSITION_PART_HISTORY.TRIGGER('fat-percentage')));
  expect([screen.queryAllByRole('progressbar').length, rowCount()]).toEqual([0, 1]);
  expect(historyLoads()).toEqual(['fat-percentage']);
});

test.each([
  { phone: 'ios', hint: /^Add a new entry or sync/, links: ['Sync with your health apps'] },
  { phone: 'android', hint: /^Add a new entry to track/, links: [] },
])('a part without entries offers $links', async ({ phone, hint, links }) => {
  // Set before rendering, so that the screens meet the right phone from the start.
  sessionStorage.setItem('operatingSystem', phone);
  await openTile({ changed: { 'GET /bodycomposition/fat-percentage': holding([]) } });
  await press(link(/^Body fat/));
  expect(screen.getByText(hint)).toBeTruthy();
  expect(screen.queryByText(/^Current body fat/)).toBeNull();
  // The comparison covers all links on the page, so it also proves that "View all" is not offered
  // for an empty part.
  expect(screen.queryAllByRole('link').map(({ textContent }) => textContent)).toEqual(links);
});

test('entries that did not come can be asked for again', async () => {
  const { answers } = await openTile({ changed: { 'GET /bodycomposition/bmi': { status: 503 } } });
  await press(link(/^BMI/));
  answers['GET /bodycomposition/bmi'] = holding(bmis);
  await press(screen.getByRole('button', { name: 'Try again' }));
  expect(rowCount()).toBe(3);
});

test('a part that is switched off leaves the tile, and stays off at the next visit', async () => {
  const { navigation, run } = await openTile();
  const openSettings = () => run(() => navigation.navigate(screens.BodyCompositionSettings));
  // The switch's name changes with its state: "Enable" is found on a part that is on, "Disable" on
  // one that is off. BMI is flipped twice and ends up on, while body fat is flipped once and stays
  // off.
  const flip = (name: string) => press(screen.getByRole('switch', { name }));
  await press(link(/^BMI/));
  await openSettings();
  await flip('Enable Body fat');
  await flip('Enable BMI');
  await flip('Disable BMI');
  // The first step back leaves the settings for the part page, the second leaves that for the
  // tile.
  await run(navigation.goBack);
  await run(navigation.goBack);
  expect(boxes()).toEqual(['BMI: 24.1', 'Lean mass: 121 lbs']);

  await openSettings();
  expect(screen.getByRole('switch', { name: 'Disable Body fat' })).toBeTruthy();
});

test.each([
  { phone: 'ios', isConnected: false, offer: 'Sync your wearables and health apps!' },
  { phone: 'ios', isConnected: true, offer: 'Apps & Devices' },
  { phone: 'android', isConnected: false, offer: undefined },
])('the settings offer $offer', async ({ phone, isConnected, offer }) => {
  sessionStorage.setItem('operatingSystem', phone);
  const { store, navigation, run } = await openTile();
  await run(() => store.dispatch(ENABLE_DISABLE_APPLE_HEALTH(isConnected)));
  await run(() => navigation.navigate(screens.BodyCompositionSettings));
  // When neither text is present the query gives null, and the optional chain turns it into the
  // undefined that the Android row expects.
  expect(screen.queryByText(/^Sync your|^Apps &/)?.textContent).toBe(offer);
});
