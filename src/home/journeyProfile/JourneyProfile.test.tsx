/*
 * Tests the journey page through what the member sees, what is sent to the server and what is
 * reported to analytics. `open` renders the page on a fake store and returns `sent`, which looks
 * up the requests made so far. Many tests pass an answer as a function over a local variable, so
 * that changing the variable changes what the next request gets. The last test renders the habit
 * screens instead, without `open`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { listenForEditAccountDetails } from '@/app/member/accountDetails/sagas';
import { ana } from '@/app/member/fakeMember';
import { GET_MY_WHY } from '@/app/member/journeyProfile/actions';
import { listenForMyWhy } from '@/app/member/journeyProfile/sagas';
import { type FakeResponse, pendingAnswer } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { qualtrics } from '@/core/telemetry/qualtrics';
import { trackedData } from '@/core/telemetry/trackedEvents';
import { fakeHome } from '@/home/fakeHome';
import {
  MindTracker,
  SleepTracker,
  SurroundingsTracker,
} from '@/home/journeyProfile/habits/habitScreens';
import { MedicationModal } from '@/home/journeyProfile/medication/MedicationModal';
import { links } from '@/platform/links/links';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { JourneyProfile } from './JourneyProfile';

const MY_WHY = '/user/journeyProfile/myWhy';
const MEAL_PLAN = '/user/journeyProfile/mealPlan';
const QUESTION = 'Are you taking a prescribed weight loss medication?';

/**
 * The outer `data` is the response body, and the record sits in the body's own `data`. Units are
 * metric here, unlike the default of `fakeHome`, and the bodies of the PATCH requests below repeat
 * that.
 */
const userRecord = (mswl: string) => ({ data: { data: { is_imperial: false, mswl } } });

// Quick taps are tested in withSingleTap.test.ts.
jest.mock('@/ui/touch/withSingleTap', () => ({
  withSingleTap: (action: unknown) => action,
  singleTapHandler: (action: () => void) => action(),
}));

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
});

async function open(answers: Answers) {
  const home = fakeHome({ answers });
  // These sagas are not among those that `fakeHome` starts, but the page needs them to load and
  // save.
  home.run(listenForMyWhy);
  home.run(listenForEditAccountDetails);
  // The asynchronous `act` lets the updates that follow the first render go through before the
  // test looks at the page.
  const navigation = await act(async () =>
    renderScreens({ 'Journey Profile Main': JourneyProfile, MedicationModal }, home.store),
  );
  // Compares only the beginning of method and path: 'PUT' finds every PUT request, while 'GET
  // weight-logs/' finds that path with anything after it. The list is filtered anew at each call,
  // so later requests are included.
  const sent = (wanted: string) =>
    home.requests.filter(({ method, path }) => `${method} ${path}`.startsWith(wanted));
  return { navigation, sent, store: home.store };
}

const press = (element: HTMLElement) => act(async () => fireEvent.click(element));

describe('my why', () => {
  test.each([
    { stored: '', opener: 'Add my why', typed: 'My kids', action: 'add', shown: 'My kids' },
    { stored: 'Me', opener: 'Edit', typed: '', action: 'edit', shown: 'What inspires you?' },
  ])('"$typed" replaces "$stored", even if the reload fails', async (why) => {
    // Read at each request, through the function below, so the test can change it halfway.
    let answer: FakeResponse = { data: { myWhy: why.stored } };
    const { sent } = await open({ [`GET ${MY_WHY}`]: () => answer });
    await press(await screen.findByText(why.opener));
    // From here on, loading fails. The new text must therefore come from what was saved, not from
    // the reload.
    answer = { status: 503 };
    fireEvent.change(screen.getByRole('textbox'), { target: { value: why.typed } });
    const save = screen.getByText('Save');
    await press(save);
    // The second press reaches the button too, as the tap guard is mocked, yet only one PUT may be
    // sent.
    await press(save);

    // One load when the page opened and one after saving.
    await waitFor(() => expect(sent(`GET ${MY_WHY}`)).toHaveLength(2));
    // The text field is left out of the search, so that the typed text counts only if the page
    // itself shows it. An emptied why brings back the invitation 'What inspires you?'.
    expect(screen.getByText(why.shown, { ignore: 'textarea' })).toBeTruthy();
    expect(sent('PUT').map(({ body }) => body)).toEqual([
      { customerId: ana.userId, myWhy: why.typed },
    ]);
    expect(trackedData('note_entry')).toEqual([
      {
        action: why.action,
        screen_name: 'journey_profile',
        auralis_status: 'non-auralis',
        entry_date: expect.stringMatching(/^\d{4}-.*\.\d{3}Z$/),
        note_type: 'my_why',
      },
    ]);
  });

  // A 404 and an empty body both mean that no why is stored, so adding one is offered. A 503 says
  // nothing about what is stored; offering 'Add my why' then could invite the member to write over
  // an existing text.
  test.each([
    { second: { data: { myWhy: 'Me' } }, offer: 'Edit' },
    { second: { status: 404 }, offer: 'Add my why' },
    { second: { data: '' }, offer: 'Add my why' },
  ])('nothing is offered after a failed load, and "$offer" after $second', async (why) => {
    let answer: FakeResponse = { status: 503 };
    await open({ [`GET ${MY_WHY}`]: () => answer });
    const retry = await screen.findByText('Try again');
    expect(screen.queryByText('Add my why')).toBeNull();

    answer = why.second;
    await press(retry);
    expect(await screen.findByText(why.offer)).toBeTruthy();
  });

  test('what is typed outlives a load, until the sheet is closed', async () => {
    let myWhy = 'Me';
    const { sent, store } = await open({ [`GET ${MY_WHY}`]: () => ({ data: { myWhy } }) });
    await press(await screen.findByText('Edit'));
    // Looked up at each use, because closing and reopening the sheet may create a new element.
    const field = () => screen.getByRole<HTMLTextAreaElement>('textbox');
    fireEvent.change(field(), { target: { value: 'Us' } });
    myWhy = 'My kids';
    // Starts another load while the sheet is open. `void` keeps the dispatched action from
    // becoming the return value of `act`.
    act(() => void store.dispatch(GET_MY_WHY.TRIGGER()));
    // Waiting for the new text on the page proves that the load has finished before the field is
    // checked.
    await screen.findByText(myWhy, { ignore: 'textarea' });
    expect(field().value).toBe('Us');

    await press(screen.getByLabelText('Close'));
    await press(screen.getByText('Edit'));
    // Closing dropped the draft 'Us', so the field starts from the loaded 'My kids'.
    expect(field().value).toBe(myWhy);
    expect(trackedData('note_entry')).toMatchObject([{ action: 'abandon' }]);
    expect(sent('PUT')).toEqual([]);
  });
});

// Tags are removed from name and description, and `textContent` joins the two without a space:
// '<b>KELV</b> 5 & 1' and 'Five <b>KELV</b>ORA meals' read 'KELV 5 & 1Five KELVORA meals'. An
// empty plan shows the invitation to choose one.
test.each([
  { name: '', shortDescription: '', shown: 'Select your planChoose the plan that fits you best.' },
  {
    name: '<b>KELV</b> 5 & 1',
    shortDescription: 'Five <b>KELV</b>ORA meals',
    shown: 'KELV 5 & 1Five KELVORA meals',
  },
])('a plan that comes at the second try reads "$shown"', async ({ shown, ...plan }) => {
  let answer: FakeResponse = { status: 503 };
  await open({ [`GET ${MEAL_PLAN}`]: () => answer });
  const retry = await screen.findByText('Try again');
  answer = { data: plan };
  await press(retry);

  const tile = (await screen.findByText(/Select your plan|5 & 1/)).closest('button');
  // Characters from Unicode's private-use area, where icon fonts keep their glyphs, don't count as
  // text.
  expect(tile?.textContent?.replace(/\p{Private_Use}/gu, '')).toBe(shown);
});

describe('the question about medication', () => {
  async function closeQuestion() {
    await press(screen.getByLabelText('Close'));
    // Closing may take longer than the default second of `waitFor`.
    await waitFor(() => expect(screen.queryByRole('radiogroup')).toBeNull(), { timeout: 5000 });
  }

  // `set_value` compares the last answer with the first, not the taps: 'No', then 'Yes', then 'No'
  // again reports null, although both taps were saved. An empty stored answer is reported as null
  // too, and the others in lower case.
  test.each([
    { stored: '', taps: ['Interested'], original_value: null, set_value: 'interested' },
    { stored: 'No', taps: [], original_value: 'no', set_value: null },
    { stored: 'No', taps: ['Yes', 'No'], original_value: 'no', set_value: null },
  ])('"$stored" and then $taps', async ({ stored, taps, ...values }) => {
    let held = stored;
    const { sent } = await open({ 'GET user/': () => userRecord(held) });
    // The page shows the stored answer, or the question itself as long as there is none.
    await press(await screen.findByText(stored || QUESTION));
    for (const name of taps) {
      // Changed before the press, so that a reload caused by the press already returns the new
      // answer.
      held = name;
      await press(screen.getByRole('radio', { name }));
    }
    await closeQuestion();

    expect(sent('PATCH').map(({ body }) => body)).toEqual(
      taps.map((mswl) => ({ is_imperial: false, mswl })),
    );
    // The whole list is compared: one report for the visit to the question, however many taps it
    // had.
    expect(trackedData('user_data')).toEqual([
      { screen_name: 'journey_profile', data_type: 'mswl', ...values },
    ]);
    // The page stayed visible behind the question, so closing that is no new visit.
    expect(sent('GET weight-logs/')).toHaveLength(1);
  });

  test.each([
    { stored: '', isAsked: true },
    { stored: 'Yes', isAsked: false },
  ])('Today asks for it before the record says "$stored"', async ({ stored, isAsked }) => {
    // Holds the user record back until `give` is called, so that the page is asked for the
    // question before it can know the answer.
    const record = pendingAnswer();
    const { navigation, sent } = await open({ 'GET user/': record.answer });
    act(() => navigation.navigate('Journey Profile Main', { showMedicationModal: true }));
    // While the record is unknown, the question must stay closed: the member may have answered it
    // before.
    expect(screen.queryByRole('radiogroup')).toBeNull();

    await act(async () => record.give(userRecord(stored)));
    // With an empty answer the text can be found twice, on the page and in the opened question,
    // which `findByText` would reject.
    await screen.findAllByText(stored || QUESTION);
    expect(screen.queryByRole('radiogroup') !== null).toBe(isAsked);
    if (!isAsked) return;

    await closeQuestion();
    // The request to ask is withdrawn from the route once the question is closed.
    expect(navigation.getCurrentRoute()?.params).toEqual({ showMedicationModal: false });
    // Unlike in the test above, a second load of the weight logs is expected after closing.
    await waitFor(() => expect(sent('GET weight-logs/')).toHaveLength(2));
  });
});

test("the partner's page opens, and the report names it", async () => {
  // Replaces the real call, so no page opens during the test.
  const opened = jest.spyOn(links, 'open').mockResolvedValue();
  await open({ 'GET user/': userRecord('No') });
  await press(await screen.findByText('Check your eligibility with Clinovela'));

  expect(trackedData('CTA_Click')).toEqual([
    {
      screen_name: 'journey_profile',
      auralis_status: 'non-auralis',
      cta_text: 'check_your_eligibility_with_Clinovela',
      cta_type: 'button',
      target_location: expect.stringMatching(/\/us\/en\/mswl$/),
    },
  ]);
  // The address opened must be the very one reported, and it must be opened once.
  expect(opened.mock.calls).toEqual([[trackedData('CTA_Click')[0]?.target_location]]);
});

test.each([
  { Screen: MindTracker, screen_name: 'mind details' },
  { Screen: SleepTracker, screen_name: 'sleep details' },
  { Screen: SurroundingsTracker, screen_name: 'surrounding details' },
])('$screen_name ends with a survey', async ({ Screen, screen_name }) => {
  // The spy only records; the real method still runs.
  const survey = jest.spyOn(qualtrics, 'showFeedbackWebview');
  renderScreens({ Habit: Screen }, fakeHome().store);
  await press(screen.getByText('How are you liking this beta feature?'));

  const [click] = trackedData('CTA_Click');
  // Fails if no click was reported, so the optional access in the next check can't hide a missing
  // one.
  expect(click).toMatchObject({ screen_name, cta_text: 'Leave Feedback', cta_type: 'link' });
  expect(survey.mock.calls).toEqual([[ana.userId, 'non-auralis', click?.target_location]]);
});
