/*
 * Checks that My Journey ends up showing what the back end holds when a save is refused, loses its
 * answer, can't be read back or is slow. `open` renders the page over a fake back end whose state
 * is the single object `held`: saves write into it and reads return it. Tests dispatch edits or
 * press controls, let time pass, and then compare the screen with `held` or count the saves.
 */
import { act, screen } from '@testing-library/react';
import { EDIT_BIRTH_DATE, EDIT_GENDER } from '@/app/member/accountDetails/actions';
import { listenForEditAccountDetails } from '@/app/member/accountDetails/sagas';
import { ana } from '@/app/member/fakeMember';
import {
  ADD_MY_PLAN,
  ADD_MY_PLAN_START_DATE,
  EDIT_ACTIVITY,
  GET_MY_PLAN,
  GET_MY_PLAN_START_DATE,
  GET_PLANS,
  GET_USER_PROFILE,
} from '@/app/member/journeyProfile/actions';
import { EDIT_UNITS_SETTINGS } from '@/app/member/units/actions';
import type { FakeRequest, FakeResponse } from '@/core/http/fakeServer';
import { trackedData } from '@/core/telemetry/trackedEvents';
import { fakeHome } from '@/home/fakeHome';
import { HealthDetails } from '@/home/journeyProfile/healthDetails/HealthDetails';
import { MedicationCard } from '@/home/journeyProfile/medication/MedicationCard';
import { MedicationModal } from '@/home/journeyProfile/medication/MedicationModal';
import { PlanTile } from '@/home/journeyProfile/plan/PlanTile';
import { StartDate } from '@/home/journeyProfile/StartDate';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { button } from '@/ui/renderedControls';

// This test's screens are in one stack, so they need no path through the app's nested navigators.
jest.mock('@/ui/navigation/findNestedPath', () => ({ findNestedPath: (target: object) => target }));

fakeClock('2026-03-12T10:00');

beforeEach(() => {
  for (const level of ['error', 'warn', 'log'] as const)
    jest.spyOn(console, level).mockImplementation();
});

const plan = (id: string) => ({ id, name: `Plan ${id}`, description: '', shortDescription: '' });

const Journey = () => (
  <>
    <PlanTile />
    <StartDate onOpenedFromToday={() => {}} />
    <MedicationCard onAsk={() => {}} onOpenedFromToday={() => {}} />
    <HealthDetails />
  </>
);

/**
 * A refused save changes nothing in the back end. One that loses its answer is stored, but the app
 * sees a failed connection. With the third kind the save succeeds and later reads fail. The slow
 * kind delays the first save only.
 */
type Trouble = 'is refused' | 'loses its answer' | 'cannot be read back' | 'is slow';

/** Renders My Journey with fake back ends that have this trouble with saves. */
async function open(trouble: Trouble) {
  const user = { ...ana, gender: 'FEMALE', birthDate: '1986-01-01' };
  // One object answers for the user, the profile, the plan and the start date, so it has the
  // fields of all of them side by side.
  const held = { ...user, is_imperial: true, mswl: 'No', mealPlanId: 'a', startDate: '2026-01-05' };
  let saves = 0;
  // The reads before the first save succeed in every case, so the page can load. `data` is a
  // function because `held` changes in the meantime.
  const read = (data: () => unknown) => (): FakeResponse =>
    saves > 0 && trouble === 'cannot be read back' ? { status: 503 } : { data: data() };
  const write = async ({ body }: FakeRequest): Promise<FakeResponse> => {
    if (trouble === 'is refused') return { status: 500 };
    // Counted on arrival, before the delay, so that a second save that overlaps the first is
    // already quick.
    saves += 1;
    // The first save takes effect after 5 seconds, later ones at once. If the app sent a
    // correction without waiting for the first save, the old request would be written last and
    // win.
    if (trouble === 'is slow' && saves === 1) await new Promise((done) => setTimeout(done, 5000));
    Object.assign(held, body);
    return trouble === 'loses its answer' ? 'no connection' : { data: {} };
  };
  const answers = {
    'GET /user': read(() => held),
    'PUT /user': write,
    'GET user/': read(() => ({ data: held })),
    'PATCH /user/': write,
    'GET /user/journeyProfile/mealPlan': read(() => plan(held.mealPlanId)),
    'PUT /user/journeyProfile/mealPlan': write,
    'GET /user/journeyProfile/startDate': read(() => held),
    'PUT /user/journeyProfile/startDate': write,
  };
  const { store, run } = fakeHome({ user, answers });
  run(listenForEditAccountDetails);
  // Dispatches the actions together and then lets the app react, so a test can look at the screen
  // right after it.
  const send = async (...actions: { type: string }[]) => {
    act(() => {
      for (const action of actions) store.dispatch(action);
    });
    await pass();
  };
  renderScreens({ Journey, MedicationModal }, store);
  // The list of plans is put into the store as already loaded, so no answer for it is needed
  // above.
  await send(
    GET_USER_PROFILE.TRIGGER(),
    GET_MY_PLAN.TRIGGER('en'),
    GET_MY_PLAN_START_DATE.TRIGGER(),
    GET_PLANS.COMPLETED({ mealPlans: ['a', 'b'].map(plan) }),
  );
  return { held, send, saves: () => saves };
}

/**
 * Longer than the 5 seconds of a slow save, so that it and whatever waits for it can finish.
 */
const wait = () => pass(6000);

describe.each([
  {
    save: (gender: string) => EDIT_GENDER.TRIGGER({ gender }),
    values: ['FEMALE', 'MALE'],
    texts: ['Female', 'Male'],
  },
  {
    // On the faked day these dates of birth make 40 and 30 years.
    save: (birthDate: string) => EDIT_BIRTH_DATE.TRIGGER({ birthDate }),
    values: ['1986-01-01', '1996-01-01'],
    texts: ['40 years', '30 years'],
  },
  {
    save: (mswl: string) => EDIT_ACTIVITY.TRIGGER({ mswl }),
    values: ['No', 'Yes'],
    texts: ['No', 'Yes'],
  },
  {
    save: (mealPlanId: string) => ADD_MY_PLAN.TRIGGER({ language: 'en', mealPlanId }),
    values: ['a', 'b'],
    texts: ['Plan a', 'Plan b'],
  },
] as const)(
  'a change of $texts',
  ({ save, values: [oldValue, newValue], texts: [oldText, newText] }) => {
    // Only a refused save returns to the old text. In the other two cases the new value is stored,
    // so going back to the old one would show the member something false.
    test.each([
      { trouble: 'is refused', shown: oldText },
      { trouble: 'loses its answer', shown: newText },
      { trouble: 'cannot be read back', shown: newText },
    ] as const)('that $trouble ends with what is stored', async ({ trouble, shown }) => {
      const { send } = await open(trouble);
      await send(save(newValue));
      expect(screen.getByText(shown)).toBeTruthy();
    });

    test('that is slow shows at once, and does not overtake its correction', async () => {
      const { send, held } = await open('is slow');
      await send(save(newValue));
      // The back end is still holding the first save here, so the new text can't come from its
      // answer.
      expect(screen.getByText(newText)).toBeTruthy();
      await send(save(oldValue));
      await wait();
      expect(screen.getByText(oldText)).toBeTruthy();
      // The screen alone is not enough: the back end must not have kept the first value either.
      expect(Object.values(held)).not.toContain(newValue);
    });
  },
);

test('a start date whose answer was lost is found again', async () => {
  const { send } = await open('loses its answer');
  await send(ADD_MY_PLAN_START_DATE.TRIGGER({ startDate: '2026-02-10' }));
  expect(button(/Feb 10/)).toBeTruthy();
});

test('a start date that is confirmed twice is sent once', async () => {
  const { saves } = await open('is slow');
  await press(button(/Jan 0?5/));
  const confirm = screen.getByText('Confirm');
  // Both clicks go to the same element with no time passing in between, as with a quick double
  // tap.
  for (let presses = 0; presses < 2; presses++) act(() => confirm.click());
  await wait();
  expect(saves()).toBe(1);
});

test.each([/Jan 0?5/, /^Age/])('the picker of %s is left only once', async (opener) => {
  await open('is slow');
  await press(button(opener));
  const cancel = screen.getByText('Cancel');
  for (let presses = 0; presses < 2; presses++) act(() => cancel.click());
  expect(trackedData()).toHaveLength(1);
});

// The answer is ticked by the press, so it has to be undone once the back end refuses it.
test('a refused answer on medication does not stay ticked', async () => {
  await open('is refused');
  await press(button(/medication No$/));
  await press(screen.getByRole('radio', { name: 'Yes' }));
  expect(screen.getByRole('radio', { name: 'No', checked: true })).toBeTruthy();
});

test('an answer on medication does not take back a change of units', async () => {
  const { send, held } = await open('is slow');
  await send(EDIT_UNITS_SETTINGS.STARTED());
  // The back end already has the new units while the app was loaded with the old ones. If the
  // answer on medication sent `is_imperial` along, it would overwrite this with true.
  held.is_imperial = false;
  await press(button(/medication No$/));
  await press(screen.getByRole('radio', { name: 'Yes' }));
  await wait();
  expect(held).toMatchObject({ mswl: 'Yes', is_imperial: false });
});

test('a day of birth that is no date counts as none', async () => {
  const { send, held } = await open('is slow');
  // Changed behind the app's back; the gender is saved so that the app reads the member again and
  // meets the unusable date.
  held.birthDate = 'unknown';
  await send(EDIT_GENDER.TRIGGER({ gender: 'MALE' }));
  await wait();
  expect(button(/^Age/).textContent).toBe('AgeAdd');
});
