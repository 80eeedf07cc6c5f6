/*
 * Checks which to-do rows are due for which member, what pressing or closing one does, and how the
 * block copes with slow or failed loads. `open` mounts the block on a new store, triggers the
 * loads and lets the fake clock run. The flags are kept in `appStorage`, not in the store, so a
 * second `open` within a test shows what the phone remembers. Rows are read off the screen by
 * their closing crosses.
 */
import { act, cleanup, screen } from '@testing-library/react';
import { useSelector } from 'react-redux';
import {
  GET_MY_PLAN,
  GET_MY_PLAN_START_DATE,
  GET_USER_PROFILE,
} from '@/app/member/journeyProfile/actions';
import { firstOrderLinks } from '@/app/member/links';
import type { CurrentUser } from '@/app/member/profile/accountRecords';
import { FETCH_USER_EXTRA_DATA } from '@/app/member/profile/actions';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { appStorage } from '@/core/storage/appStorage';
import type { Answers } from '@/core/store/fakeStore';
import { qualtrics } from '@/core/telemetry/qualtrics';
import { MSWL_FEEDBACK_ID } from '@/core/telemetry/surveyIds';
import { trackedData, trackedEvents } from '@/core/telemetry/trackedEvents';
import { fakeHome } from '@/home/fakeHome';
import { links } from '@/platform/links/links';
import { GET_WEIGHT_PROFILE } from '@/trackers/weight/actions';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { TodayBlock } from './TodayBlock';

const HEIGHT = 'Set height';
const COACH = 'Contact your Coach';
const ORDER = 'Place your first KELVORA order';
const START_DATE = 'Set-up your start date';
const PLAN = 'Select your plan';
const MEDICATION = 'Are you taking a prescribed weight loss medication?';
const SURVEY = 'Tell us more about your experience with medical weight loss';
const CONDITIONS = 'Add your health conditions';
const WEIGHT = 'Set your starting weight';
const DIET = 'Add your dietary preferences';
const MEASUREMENTS = 'Add your body measurements';
const COMPOSITION = 'Track your body composition';
/**
 * Due even for a member who has settled in: no loaded data answers them, so only a press, a close
 * or a raised flag removes them. Their order is that of `rowFlags`.
 */
const FOR_ALL = [CONDITIONS, DIET, MEASUREMENTS, COMPOSITION];
const CAUGHT_UP = 'You’re caught up!';

const GET_START_DATE = 'GET /user/journeyProfile/startDate';
const GET_PLAN = 'GET /user/journeyProfile/mealPlan';
const SETTINGS = 'Weight Tracker Settings';
const JOURNEY = 'Journey Profile Main';
const targets = [
  SETTINGS,
  JOURNEY,
  'My Coach',
  'My Plan',
  'HealthConditions',
  'DietaryPreferences',
  'Measurements',
  'Body Composition',
];

/**
 * An empty answer makes the question on medication due, "Yes" or "Interested" the survey instead,
 * and "No" neither.
 */
const medication = (mswl: string) => ({
  'GET user/': { data: { data: { is_imperial: true, mswl } } },
});
const body = (data: object) => ({ 'GET weight-profile/': { data: { data } } });
const newcomer = {
  [GET_START_DATE]: { data: { startDate: '' } },
  [GET_PLAN]: { data: { id: '' } },
  ...medication(''),
  ...body({ height_imperial: 0 }),
};
/**
 * The height comes only in metric although the member uses imperial units, and still counts as
 * set.
 */
const settledIn: Answers = {
  [GET_START_DATE]: { data: { startDate: '2026-01-05' } },
  [GET_PLAN]: { data: { id: '3and3' } },
  ...medication('No'),
  ...body({ height_metric: 168, starting_weight_imperial: 3400 }),
};

const Host = () => (
  <TodayBlock userId={useSelector(getCurrentUser)?.userId ?? ''}>
    <p>Tiles</p>
  </TodayBlock>
);

async function open(answers: Answers, user: Partial<CurrentUser> = {}) {
  // Unmounts what an earlier `open` in the same test has rendered; otherwise its rows would be
  // found as well.
  cleanup();
  const { store } = fakeHome({ user, answers });
  // Screens that render nothing are enough, since the tests look only at the route's name and
  // parameters.
  const others = Object.fromEntries(targets.map((name) => [name, () => null]));
  const navigation = renderScreens({ Host, ...others }, store);
  // Host renders nothing but the block, so the loads are triggered by hand. Tests can call this
  // again to play a retry.
  const load = async () => {
    act(() => {
      store.dispatch(GET_MY_PLAN_START_DATE.TRIGGER());
      store.dispatch(GET_MY_PLAN.TRIGGER('en'));
      store.dispatch(GET_USER_PROFILE.TRIGGER());
      store.dispatch(FETCH_USER_EXTRA_DATA.TRIGGER());
    });
    await pass();
  };
  await load();
  return { navigation, load, store };
}

const close = (title: string) => press(screen.getByLabelText(`Close: ${title}`));
/**
 * The title is the text just before each cross. The list follows the order on the screen, so
 * comparing it with `toEqual` checks the order too.
 */
const listed = () =>
  screen.queryAllByLabelText(/^Close: /).map((cross) => cross.previousSibling?.textContent ?? '');
const shows = (text: string) => screen.queryByText(text) !== null;

// One hour before April, for the test in which the measurements come back.
fakeClock('2026-03-31T23:00');
beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});

test.each([
  {
    who: 'is new',
    answers: newcomer,
    hasPurchasedKit: false,
    due: [
      HEIGHT,
      ORDER,
      START_DATE,
      PLAN,
      MEDICATION,
      CONDITIONS,
      WEIGHT,
      DIET,
      MEASUREMENTS,
      COMPOSITION,
    ],
  },
  { who: 'has settled in', answers: settledIn, hasPurchasedKit: true, due: FOR_ALL },
  {
    who: 'is interested in medication',
    answers: { ...settledIn, ...medication('Interested') },
    hasPurchasedKit: true,
    due: [SURVEY, ...FOR_ALL],
  },
])('a member who $who', async ({ answers, hasPurchasedKit, due }) => {
  await open(answers, { hasPurchasedKit });
  expect(listed()).toEqual(due);
});

// The coach row needs both a coach such as "12" and a member without a kit; coach "5" doesn't
// bring it up.
test.each([
  { coachId: '12', hasPurchasedKit: false, due: [COACH, ORDER] },
  { coachId: '5', hasPurchasedKit: false, due: [ORDER] },
  { coachId: '12', hasPurchasedKit: true, due: [] },
])('with coach $coachId, and a kit: $hasPurchasedKit', async ({ due, ...user }) => {
  await open(settledIn, user);
  expect(listed()).toEqual([...due, ...FOR_ALL]);
});

// `stays` and `isTerse` mirror `outlastsPress` and `isTerse` in `rows`. The order and the survey
// open no screen of the app, so their route remains Host.
describe.each([
  { title: HEIGHT, item: 'set_height', to: SETTINGS, params: { edit: false } },
  { title: COACH, item: 'connect_to_coach', to: 'My Coach', stays: true, isTerse: true },
  { title: ORDER, item: 'place_first_order', stays: true, isTerse: true },
  {
    title: START_DATE,
    item: 'set_plan_startdate',
    to: JOURNEY,
    params: { showCalendar: true },
    stays: true,
    isTerse: true,
  },
  { title: PLAN, item: 'set_plan', to: 'My Plan', stays: true, isTerse: true },
  {
    title: MEDICATION,
    item: 'mswl_selection',
    to: JOURNEY,
    params: { showMedicationModal: true },
    stays: true,
  },
  { title: SURVEY, item: 'mswl_survey' },
  { title: CONDITIONS, item: 'health_conditions', to: 'HealthConditions' },
  { title: WEIGHT, item: 'set_weight', to: SETTINGS, params: { edit: false, fromCta: true } },
  { title: DIET, item: 'dietary_preferences', to: 'DietaryPreferences' },
  { title: MEASUREMENTS, item: 'body_measurements', to: 'Measurements' },
  { title: COMPOSITION, item: 'body_composition', to: 'Body Composition' },
])('$title', ({ title, item, to = 'Host', params, stays = false, isTerse }) => {
  // The survey and the question on medication are never due together, so the survey needs an
  // answer of its own.
  const answers = title === SURVEY ? { ...newcomer, ...medication('Yes') } : newcomer;
  // The coach makes the coach row due. The market isn't the US, which shows that the order row
  // opens the US link regardless.
  const user = { marketCode: 'SG', coachId: '12' } as const;
  // `toEqual` treats an undefined property like a missing one, so for terse rows this demands that
  // no screen name is sent.
  const event = (action: string) => [
    'today_action_item',
    {
      action,
      action_item: item,
      auralis_status: 'non-auralis',
      screen_name: isTerse ? undefined : 'today',
    },
  ];

  test('is pressed', async () => {
    // Replaced, so that no link really opens. The survey below is only watched: its real function
    // still runs.
    const openLink = jest.spyOn(links, 'open').mockResolvedValue();
    const survey = jest.spyOn(qualtrics, 'showFeedbackWebview');
    const { navigation } = await open(answers, user);
    await press(screen.getByText(title));

    const route = navigation.getCurrentRoute();
    expect([route?.name, route?.params]).toEqual([to, params]);
    expect(trackedEvents()).toEqual([event('click')]);
    expect(openLink.mock.calls).toEqual(title === ORDER ? [[firstOrderLinks.US]] : []);
    expect(survey.mock.calls).toEqual(
      title === SURVEY ? [['7', 'non-auralis', MSWL_FEEDBACK_ID]] : [],
    );
    // A new store with the same storage: the row is back only if the press left its flag down.
    await open(answers, user);
    expect(shows(title)).toBe(stays);
  });

  test('is closed, alone and for good', async () => {
    await open(answers, user);
    // Taken before the close, so the comparison shows that exactly this row went and the others
    // kept their order.
    const others = listed().filter((other) => other !== title);
    await close(title);

    expect(listed()).toEqual(others);
    expect(trackedEvents()).toEqual(isTerse ? [] : [event('dismiss')]);
    await open(answers, user);
    expect(listed()).toEqual(others);
  });
});

test.each([
  { part: 'title', find: (title: string) => screen.getByText(title) },
  { part: 'cross', find: (title: string) => screen.getByLabelText(`Close: ${title}`) },
])('a second quick tap on the $part leaves alone the row that has moved up', async ({ find }) => {
  await open(newcomer);
  // A bare click lets no fake time pass, so the press that follows comes at once, on the row that
  // has just moved up into the same place.
  act(() => find(CONDITIONS).click());
  await press(find(WEIGHT));

  // One event in all: the second tap neither opened nor closed anything.
  expect(trackedData()).toMatchObject([{ action_item: 'health_conditions' }]);
  expect(listed()).toContain(WEIGHT);
});

async function closeAll() {
  // `listed` runs once, before the first close, so the loop isn't disturbed by rows that vanish.
  for (const title of listed()) await close(title);
}

test("the next month brings the measurements back, and the next member finds the member's own rows", async () => {
  await open(newcomer);
  await closeAll();
  expect(shows(CAUGHT_UP)).toBe(true);

  // 65 minutes after 23:00 it is 00:05 on April 1. The block is still mounted and has to notice
  // the new month without being opened again.
  await pass(65 * 60_000);
  expect(listed()).toEqual([MEASUREMENTS]);
  await open(newcomer);
  expect(listed()).toEqual([MEASUREMENTS]);
  // Member 8 has no flags yet, so the four rows kept per member return. Those kept per phone stay
  // away.
  await open(newcomer, { userId: '8' });
  expect(listed()).toEqual(FOR_ALL);
});

test('a flag that another screen has raised counts at the next visit', async () => {
  const { navigation } = await open(settledIn);
  await act(async () => navigation.navigate('HealthConditions'));
  // Written straight to storage, behind the block's back. Only reading the flags again on the
  // return can reveal it.
  await appStorage.setItem('KELVORA::7::HEALTH_CONDITIONS_CTA_IS_ACTIVE', 'true');
  await act(async () => navigation.goBack());
  await pass();
  expect(listed()).toEqual([ORDER, DIET, MEASUREMENTS, COMPOSITION]);
});

test('a row that is closed while a return still reads the flags stays away', async () => {
  const { navigation } = await open(settledIn);
  await act(async () => navigation.navigate('My Coach'));
  // Kept aside, because the replacement would otherwise call itself. It reads first and waits 300
  // ms afterwards, so it delivers what was stored before the close.
  const getItem = appStorage.getItem;
  jest.spyOn(appStorage, 'getItem').mockImplementation(async (key) => {
    const text = await getItem(key);
    await new Promise((resolve) => setTimeout(resolve, 300));
    return text;
  });
  await act(async () => navigation.goBack());
  // 100 of the 300 ms: the flags are still being read when the row is closed.
  await pass(100);
  act(() => screen.getByLabelText(`Close: ${ORDER}`).click());
  expect(listed()).toEqual(FOR_ALL);
  await pass();
  // By now the late reading has arrived, with the order's flag still down. It must not undo the
  // close.
  expect(listed()).toEqual(FOR_ALL);
});

test('a slow answer holds everything back for a moment, and then only its own row and "caught up"', async () => {
  const { store } = await open(
    { ...settledIn, 'GET weight-profile/': 'no answer' },
    { hasPurchasedKit: true },
  );
  // The time that `open` lets pass is still within the block's patience of 2000 ms, so not even
  // the tiles show. The next `pass` goes beyond it.
  expect([listed(), shows('Tiles'), shows(CAUGHT_UP)]).toEqual([[], false, false]);

  await pass();
  expect([listed(), shows('Tiles')]).toEqual([FOR_ALL, true]);
  await closeAll();
  // No row is left, but the height and weight are still unknown, so the block can't say that all
  // is done.
  expect(shows(CAUGHT_UP)).toBe(false);

  const { data } = store.getState().weightLog.weightProfile;
  const arrived = { ...data, height_metric: 168, starting_weight_imperial: 3400 };
  // Plays the late response. With a height and a starting weight nothing is due any more.
  act(() => void store.dispatch(GET_WEIGHT_PROFILE.COMPLETED({ data: arrived })));
  expect(shows(CAUGHT_UP)).toBe(true);
});

test('failed loads keep nobody waiting, and say neither that a row is due nor that all is done', async () => {
  // Each answer looks this up when its request comes in, so one assignment changes how all of them
  // behave from then on.
  let server: 'down' | 'slow' | 'up' = 'down';
  const answers: Answers = {};
  for (const [request, up] of Object.entries(newcomer))
    answers[request] = () => ({ down: { status: 500 }, slow: 'no answer' as const, up })[server];
  const { load } = await open(answers, { hasPurchasedKit: true });
  expect([listed(), shows('Tiles')]).toEqual([FOR_ALL, true]);
  await closeAll();
  // A failed load leaves a need unknown, which is neither due nor done.
  expect(shows(CAUGHT_UP)).toBe(false);

  server = 'slow';
  await load();
  // While the retry runs, no row appears on a guess, and the block still doesn't claim that all is
  // done.
  expect([listed(), shows(CAUGHT_UP)]).toEqual([[], false]);

  server = 'up';
  await load();
  // The order is missing because of the kit, and the rows closed above stay closed.
  expect(listed()).toEqual([HEIGHT, START_DATE, PLAN, MEDICATION, WEIGHT]);
});

test('an unreadable flag hides its own row only', async () => {
  // The order would be due here, since this member has no kit. A flag that can't be parsed doesn't
  // count as lowered, so the row stays hidden.
  await appStorage.setItem('KELVORA::ORDER_CTA_IS_ACTIVE', 'no JSON');
  await open(settledIn);
  expect(listed()).toEqual(FOR_ALL);
});
