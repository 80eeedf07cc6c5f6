/*
 * Exercises the meal plan page against a fake member and server: the order and folding of the
 * plans, loading, and what is saved and reported on leaving. Pressing a plan only marks it; the
 * PUT request and the `user_data` event are expected after the page is left. `open` prepares the
 * store and navigates to the page, `leave` goes back and lets time pass, and only then are
 * requests and events checked.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { fakeMember } from '@/app/member/fakeMember';
import { GET_MY_PLAN } from '@/app/member/journeyProfile/actions';
import { listenForMyPlanSaga } from '@/app/member/journeyProfile/sagas';
import { pendingAnswer } from '@/core/http/fakeServer';
import { USER_LOGOUT } from '@/core/store/listeners';
import { trackedData } from '@/core/telemetry/trackedEvents';
import { links } from '@/platform/links/links';
import { fakeClock, pass } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { MyPlan } from './MyPlan';

const plan = (id: string, name = id) => ({ id, name, description: '', shortDescription: '' });
/**
 * Listed in a different order from the one expected on the page. The id 'next' appears in none of
 * the expected lists, and one name contains markup, which the expected text lacks.
 */
const mealPlans = [plan('noPlan'), plan('gout', '<b>KELV</b> Gout'), plan('next'), plan('3and3')];

async function open(currentId?: string) {
  const answers = { 'GET /mealPlans': { data: { mealPlans } } };
  const app = fakeMember({ sagas: [listenForMyPlanSaga], answers });
  // An empty id still counts as a loaded plan, while undefined leaves the current plan unloaded;
  // the table of leaving cases relies on the difference.
  if (currentId !== undefined) app.store.dispatch(GET_MY_PLAN.COMPLETED(plan(currentId)));
  const navigation = renderScreens({ Start: () => null, 'My Plan': MyPlan }, app.store);
  await act(async () => navigation.navigate('My Plan'));
  await screen.findByText('3and3');
  const saved = () => app.requests.filter(({ method }) => method === 'PUT').map(({ body }) => body);
  return { ...app, navigation, saved };
}

const press = (text: string) => fireEvent.click(screen.getByText(text));
/**
 * Cuts the first character off each row's text, so that the rest can be compared with the plan's
 * name.
 */
const cards = () => screen.getAllByRole('radio').map(({ textContent }) => textContent?.slice(1));

/** Presses `afterPress` and then Back without a re-render in between, as a busy phone delivers presses. */
async function leave(afterPress: string[] = []) {
  act(() => {
    afterPress.forEach(press);
    fireEvent.click(screen.getByLabelText('Back'));
  });
  await pass(600);
}

fakeClock();

test('the known plans stand in their own order, the specialty plans folded away', async () => {
  await open('gout');
  // The current plan, gout, is a specialty plan, yet it too stays folded away until the heading is
  // pressed.
  expect(cards()).toEqual(['3and3', 'noPlan']);
  press('Specialty plans');
  expect(cards()).toEqual(['3and3', 'KELV Gout', 'noPlan']);
  expect(screen.getByRole('radio', { checked: true }).textContent).toContain('Gout');
  press('Specialty plans');
  expect(cards()).toEqual(['3and3', 'noPlan']);
});

test('plans that are on their way are seen to load', async () => {
  // The answer is held back until `give`, so the progress bar can be seen before the list arrives.
  const plans = pendingAnswer();
  const answers = { 'GET /mealPlans': plans.answer };
  const { store } = fakeMember({ sagas: [listenForMyPlanSaga], answers });
  renderScreens({ 'My Plan': MyPlan }, store);
  expect(screen.queryByRole('progressbar')).not.toBeNull();
  plans.give({ data: { mealPlans } });
  await screen.findByText('3and3');
  expect(screen.queryByRole('progressbar')).toBeNull();
});

// A change is an 'add' when the current id is empty and an 'edit' when there was a plan. Ending on
// the starting plan, or pressing nothing, is an 'abandon' with nothing saved.
test.each([
  { current: undefined, presses: [], action: 'abandon', original: undefined, set: null },
  { current: '', presses: ['3and3'], action: 'add', original: null, set: '3and3' },
  { current: 'noPlan', presses: ['3and3'], action: 'edit', original: 'noPlan', set: '3and3' },
  {
    current: '3and3',
    presses: ['noPlan', '3and3'],
    action: 'abandon',
    original: '3and3',
    set: null,
  },
])('leaving plan "$current" after pressing $presses: $action', async (visit) => {
  const { current, presses, action, original, set } = visit;
  const { saved } = await open(current);
  // The last press is left for `leave`, which puts it in one act with Back. For ['noPlan',
  // '3and3'], noPlan is pressed here and 3and3 there; an empty list presses nothing in either
  // place.
  presses.slice(0, -1).forEach(press);
  await leave(presses.slice(-1));

  expect(saved()).toEqual(set ? [{ mealPlanId: set }] : []);
  // `toContainEqual` treats an undefined property like a missing one, so the first case also
  // passes when original_value is left out, while a null must really be null.
  expect(trackedData('user_data')).toContainEqual({
    auralis_status: 'non-auralis',
    screen_name: 'my_plan',
    data_type: 'my_plan',
    action,
    original_value: original,
    set_value: set,
  });
});

test("the marked plan is saved by the phone's own ways back too", async () => {
  const { navigation, saved } = await open('noPlan');
  press('3and3');
  // Goes back through the navigation, not the page's Back button, so saving can't depend on that
  // button's handler.
  act(() => navigation.goBack());
  await pass(600);
  expect(saved()).toEqual([{ mealPlanId: '3and3' }]);
});

test('the end of the sign-in saves and reports nothing', async () => {
  const { store, navigation, saved } = await open('noPlan');
  press('3and3');
  // The logout and the reset share one act while 3and3 is still marked: the page goes away as it
  // does on leaving, but must not send the mark.
  act(() => {
    store.dispatch({ type: USER_LOGOUT });
    navigation.reset({ index: 0, routes: [{ name: 'Start' }] });
  });
  await pass(600);
  expect(saved()).toEqual([]);
  expect(trackedData('user_data')).toEqual([]);
});

test("a look at the plans doesn't take back a change that was still on its way", async () => {
  const { store, saved } = await open('noPlan');
  // The stored plan becomes 3and3 while the page, opened with noPlan, is showing. Since nothing
  // was pressed, leaving must not send noPlan over it.
  act(() => void store.dispatch(GET_MY_PLAN.COMPLETED(plan('3and3'))));
  await leave();
  expect(saved()).toEqual([]);
});

test('"Learn more" opens the guides and reports where it led', async () => {
  // Replaces the real opening of links, so the test only records the address.
  const opened = jest.spyOn(links, 'open').mockResolvedValue();
  await open();
  press('Learn more');

  const address = 'https://help.kelvora.example/help/s/article/program-guides-US?language=en_US';
  expect(opened).toHaveBeenCalledWith(address);
  expect(trackedData('CTA_Click')).toContainEqual(
    expect.objectContaining({ cta_text: 'learn_more', target_location: address }),
  );
});
