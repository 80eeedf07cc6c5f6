/*
 * Runs the journey sagas and reducers against a fake server, and checks both the requests that go
 * out and the state they leave behind. A table covers the plain cases: one action, the answers to
 * it, the requests expected in order and the resulting slice. The tests after it deal with timing,
 * where answers arrive late or something changes while a request waits, and with the callbacks of
 * the dietary actions. The last one drives the reducers alone, without any request.
 */
import { waitFor } from '@testing-library/react';
import { listenForEditAccountDetails } from '@/app/member/accountDetails/sagas';
import { ana, fakeMember } from '@/app/member/fakeMember';
import {
  ENABLE_DISABLE_MEAL_NOTIFICATIONS,
  FETCH_CURRENT_USER,
  GET_MEAL_NOTIFICATIONS,
} from '@/app/member/profile/actions';
import { GET_UNITS_SETTINGS } from '@/app/member/units/actions';
import { ERROR_NETWORK } from '@/core/http/errors';
import { type FakeResponse, late } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import {
  ADD_MY_PLAN,
  ADD_MY_PLAN_START_DATE,
  ADD_MY_WHY,
  ADD_USER_DIETARY_PREFERENCES_AND_AVOIDANCES,
  CLEAR_BODY_PART_HISTORY,
  EDIT_ACTIVITY,
  GET_ACTIVITY,
  GET_ALL_DIETARY_PREFERENCES_AND_AVOIDANCES,
  GET_BODY_PART_HISTORY,
  GET_MORE_BODY_PART_HISTORY,
  GET_MY_PLAN,
  GET_MY_PLAN_START_DATE,
  GET_MY_WHY,
  GET_PLANS,
  GET_USER_DIETARY_PREFERENCES_AND_AVOIDANCES,
  GET_USER_PROFILE,
} from './actions';
import {
  listenForDietaryPreferencesAndAvoidances,
  listenForMyPlanSaga,
  listenForMyWhy,
} from './sagas';

// Failures are provoked on purpose here, and what they log would clutter the output.
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
});

/**
 * `listenForEditAccountDetails` belongs in this list although it sits in another folder: it is the
 * one that listens for `EDIT_ACTIVITY` and `GET_ACTIVITY`. Without it those actions would send
 * nothing.
 */
function open(answers: Answers = {}) {
  const sagas = [
    listenForMyWhy,
    listenForDietaryPreferencesAndAvoidances,
    listenForMyPlanSaga,
    listenForEditAccountDetails,
  ];
  return fakeMember({ sagas, answers });
}

/**
 * Written out again rather than shared with the API class, so a path changed there by mistake
 * makes these tests fail.
 */
const MY_WHY = '/user/journeyProfile/myWhy';
const START_DATE = '/user/journeyProfile/startDate';
const MEAL_PLAN = '/user/journeyProfile/mealPlan';
const refusal = { status: 500 };
const plan = { id: 'gout', name: 'Gout', description: '', shortDescription: '' };
const activity = { activity_level_id: 2, tee: 2000 };
/**
 * What the tracker back end returns for the member: the activity fields together with settings
 * that belong to other slices.
 */
const trackerUser = { ...activity, is_imperial: false, meal_notifications_enabled: true };

// The cases fix some rules that are easy to break. A 404 for "my why" means that none is written
// yet, so `myWhy` is null without a failure, while a body with an `errorCode` counts as a failure
// although no failing status is set. A save is followed by a read, even when the PUT of "my why"
// was refused, so that the store shows what the back end holds. A 204 for the plan or the start
// date yields empty texts.
test.each<{
  action: { type: string };
  answers: Record<string, FakeResponse>;
  /**
   * Method and path in the order sent, with the language at the end if the query has one.
   */
  asked: string[];
  /**
   * Only the part of the `journeyProfile` slice that matters to the case.
   */
  held: object;
  /**
   * Whether the network error banner must show; left out, it must not.
   */
  isTold?: boolean;
}>([
  {
    action: GET_MY_WHY.TRIGGER(),
    answers: { [`GET ${MY_WHY}`]: { status: 404 } },
    asked: [`GET ${MY_WHY}`],
    held: { myWhy: { isLoading: false, myWhy: null } },
  },
  {
    action: GET_MY_WHY.TRIGGER(),
    answers: { [`GET ${MY_WHY}`]: { data: { errorCode: 500 } } },
    asked: [`GET ${MY_WHY}`],
    held: { myWhy: { hasFailed: true, myWhy: null } },
  },
  {
    action: ADD_MY_WHY.TRIGGER({ customerId: '7', myWhy: 'My kids' }),
    answers: { [`GET ${MY_WHY}`]: { data: { myWhy: 'My kids' } } },
    asked: [`PUT ${MY_WHY}`, `GET ${MY_WHY}`],
    held: { addMyWhy: { isLoading: false }, myWhy: { myWhy: { myWhy: 'My kids' } } },
  },
  {
    action: ADD_MY_WHY.TRIGGER({ customerId: '7', myWhy: 'My kids' }),
    answers: { [`PUT ${MY_WHY}`]: refusal, [`GET ${MY_WHY}`]: { status: 404 } },
    asked: [`PUT ${MY_WHY}`, `GET ${MY_WHY}`],
    held: { addMyWhy: { isLoading: false }, myWhy: { myWhy: null } },
    isTold: true,
  },
  {
    action: ADD_MY_PLAN_START_DATE.TRIGGER({ startDate: '2026-01-05' }),
    answers: { [`GET ${START_DATE}`]: { data: { startDate: '2026-01-05' } } },
    asked: [`PUT ${START_DATE}`, `GET ${START_DATE}`],
    held: { myPlanStartDate: { isLoading: false, startDate: '2026-01-05' } },
  },
  {
    action: ADD_MY_PLAN.TRIGGER({ language: 'es', mealPlanId: 'gout' }),
    answers: { [`GET ${MEAL_PLAN}`]: { data: plan } },
    asked: [`PUT ${MEAL_PLAN}`, `GET ${MEAL_PLAN} ES`],
    held: { myPlan: { isLoading: false, plan } },
  },
  {
    action: ADD_MY_PLAN.TRIGGER({ language: 'es', mealPlanId: 'gout' }),
    answers: { [`PUT ${MEAL_PLAN}`]: { status: 204 }, [`GET ${MEAL_PLAN}`]: { data: plan } },
    asked: [`PUT ${MEAL_PLAN}`, `GET ${MEAL_PLAN} ES`],
    held: { myPlan: { isLoading: false, plan } },
  },
  {
    action: GET_MY_PLAN.TRIGGER('en'),
    answers: { [`GET ${MEAL_PLAN}`]: refusal },
    asked: [`GET ${MEAL_PLAN} EN`],
    held: { myPlan: { isLoading: false } },
  },
  {
    action: GET_MY_PLAN.TRIGGER('en'),
    answers: { [`GET ${MEAL_PLAN}`]: { status: 204 } },
    asked: [`GET ${MEAL_PLAN} EN`],
    held: { myPlan: { plan: { id: '', name: '' } } },
  },
  {
    action: GET_MY_PLAN_START_DATE.TRIGGER(),
    answers: { [`GET ${START_DATE}`]: { status: 204 } },
    asked: [`GET ${START_DATE}`],
    held: { myPlanStartDate: { startDate: '' } },
  },
  {
    action: EDIT_ACTIVITY.TRIGGER(activity),
    answers: { 'GET user/': { data: { data: trackerUser } } },
    asked: ['PATCH /user/', 'GET user/'],
    held: { userProfile: trackerUser },
  },
  {
    action: GET_ACTIVITY.TRIGGER(),
    answers: { 'GET /activity-level/': refusal },
    asked: ['GET /activity-level/'],
    held: { activityLevels: { hasFailed: true } },
    isTold: true,
  },
])('$action.type answered $answers', async ({ action, answers, asked, held, isTold = false }) => {
  const { store, requests, banners } = open(answers);
  store.dispatch(action);
  // Everything is checked together and retried until it holds, since requests and state settle at
  // different moments.
  await waitFor(() => {
    // `filter(Boolean)` drops a missing language, so a plan request reads "GET
    // /user/journeyProfile/mealPlan ES" and others end with the path.
    const sent = requests.map(({ method, path, query }) =>
      [method, path, query.language].filter(Boolean).join(' '),
    );
    // Compares the whole list, so an extra request fails the case just as a missing one does.
    expect(sent).toEqual(asked);
    expect(store.getState().journeyProfile).toMatchObject(held);
    expect(banners.includes(ERROR_NETWORK)).toBe(isTold);
  });
});

// One answer feeds `journeyProfile`, `profile` and `unitsSettings`. Each slice has to pick up its
// own part, or the settings would differ from the record.
test('the record of the tracker back end reaches all three slices', async () => {
  const { store } = open({ 'GET user/': { data: { data: trackerUser } } });
  store.dispatch(GET_USER_PROFILE.TRIGGER());
  await waitFor(() =>
    expect(store.getState()).toMatchObject({
      journeyProfile: { userProfile: trackerUser },
      profile: { mealNotificationsEnabled: true },
      unitsSettings: { is_imperial: false },
    }),
  );
});

test('a record that was read before notifications were switched off does not switch them on', async () => {
  // The first read gets the record with notifications on, and a further read the one with them
  // off.
  const records = [trackerUser, { ...trackerUser, meal_notifications_enabled: false }];
  // A function, so that `shift` runs for each request and not once when the store is made. The
  // delay of 20 leaves time for the two dispatches below.
  const { store } = open({ 'GET user/': () => late(20, { data: { data: records.shift() } }) });
  store.dispatch(GET_USER_PROFILE.TRIGGER());
  // Both are dispatched while the first record is still on its way: notifications are off in the
  // store before the outdated "on" arrives.
  store.dispatch(GET_MEAL_NOTIFICATIONS.COMPLETED(false));
  store.dispatch(ENABLE_DISABLE_MEAL_NOTIFICATIONS.COMPLETED());
  // Waits until a record has been stored; before that, `false` would prove nothing about it.
  await waitFor(() => expect(store.getState().journeyProfile.userProfile).toBeDefined());
  expect(store.getState().profile.mealNotificationsEnabled).toBe(false);
});

test('an answer that waited while the units changed takes the new ones along', async () => {
  const { store, requests } = open();
  // `mswl` is cleared so that the one in the request can only come from the edit.
  const inUnits = (is_imperial: boolean) =>
    GET_UNITS_SETTINGS.COMPLETED({ ...trackerUser, mswl: undefined, is_imperial });
  store.dispatch(inUnits(true));
  // Dispatched while the units are imperial, but they are metric by the time the request leaves.
  // The body must say `is_imperial: false`, so the units have to be read when the turn comes and
  // not when the action is dispatched.
  store.dispatch(EDIT_ACTIVITY.TRIGGER({ mswl: 'No' }));
  store.dispatch(inUnits(false));
  await waitFor(() => expect(requests[0]?.body).toEqual({ is_imperial: false, mswl: 'No' }));
});

test('a member without a market chooses among the plans of the US', async () => {
  const { store, requests } = open();
  // Replaces the account that `fakeMember` has stored, whose market is "US" already and would hide
  // the fallback.
  store.dispatch(FETCH_CURRENT_USER.COMPLETED({ ...ana, marketCode: undefined }));
  store.dispatch(GET_PLANS.TRIGGER('es'));
  await waitFor(() => expect(requests[0]?.query).toEqual({ market: 'US', language: 'ES' }));
});

describe('dietary choices', () => {
  const choices = { avoidances: [21], dietaryPreferences: [11, 12] };

  // Success depends on the status and not on the body: an answer without the usual inner `data` is
  // still a save.
  test.each<{ answer: FakeResponse; isSaved: boolean }>([
    { answer: { data: { data: {} } }, isSaved: true },
    { answer: { data: {} }, isSaved: true },
    { answer: refusal, isSaved: false },
  ])('saved: $isSaved, when the back end answers $answer', async ({ answer, isSaved }) => {
    const { store } = open({ 'POST /healthprofile/create': answer });
    const onComplete = jest.fn();
    store.dispatch(ADD_USER_DIETARY_PREFERENCES_AND_AVOIDANCES({ ...choices, onComplete }));
    // The list of calls is compared as a whole, so the callback must run exactly once: `[[]]` is
    // one call without arguments, `[[error]]` one call with the error.
    await waitFor(() =>
      expect(onComplete.mock.calls).toEqual([isSaved ? [] : [expect.any(Error)]]),
    );
    // After a refused save the lists stay empty and `isKnown` stays false, so the choices that
    // failed aren't shown as the member's own.
    expect(store.getState().journeyProfile.healthProfile).toEqual({
      isLoading: false,
      isKnown: isSaved,
      ...(isSaved ? choices : { avoidances: [], dietaryPreferences: [] }),
    });
  });

  const save = (avoidances: number[]) =>
    ADD_USER_DIETARY_PREFERENCES_AND_AVOIDANCES({ ...choices, avoidances, onComplete: jest.fn() });

  test('a slow save does not reach the back end after its correction', async () => {
    const arrived: unknown[] = [];
    const { store, requests } = open({
      'POST /healthprofile/create': async ({ body }) => {
        // Holds up only the first save. If the second were sent without waiting for it, [22] would
        // be recorded ahead of [21].
        if (requests.length === 1) await late(50, {});
        // Comes after the delay, so the list shows the order in which saves finish at the back
        // end, not the order in which they were sent.
        arrived.push(body);
        return { data: { data: {} } };
      },
    });
    for (const avoided of [[21], [22]]) store.dispatch(save(avoided));
    await waitFor(() =>
      expect(arrived).toMatchObject([{ avoidances: [21] }, { avoidances: [22] }]),
    );
    expect(store.getState().journeyProfile.healthProfile.avoidances).toEqual([22]);
  });

  test('choices that were read before a save do not replace the saved ones', async () => {
    // The read answers late with [23], which was true before the save; the save of [21] is
    // answered at once and overtakes it.
    const { store } = open({
      'GET /healthprofile': late(50, { data: { data: { avoidances: [23] } } }),
      'POST /healthprofile/create': { data: { data: {} } },
    });
    const held = () => store.getState().journeyProfile.healthProfile;
    store.dispatch(GET_USER_DIETARY_PREFERENCES_AND_AVOIDANCES.TRIGGER());
    store.dispatch(save([21]));
    await waitFor(() => expect(held().avoidances).toEqual([21]));
    // Waits 60, longer than the 50 of the read, so the outdated answer has had its chance to
    // overwrite [21]. `isLoading` must be false by then too, even though the answer isn't used.
    await late(60, {});
    expect(held()).toMatchObject({ avoidances: [21], isLoading: false });
  });

  // A saved record without `avoidances` gives an empty list, not a missing one. The two reads are
  // independent: the refused catalogue reaches its callback as an error, while the member's own
  // choices are stored.
  test('a member who avoids nothing, and a catalogue that is out of reach', async () => {
    const { store } = open({
      'GET /healthprofile': { data: { data: { dietary_preferences: [11] } } },
      'GET /health-profile/': refusal,
    });
    const onComplete = jest.fn();
    store.dispatch(GET_USER_DIETARY_PREFERENCES_AND_AVOIDANCES.TRIGGER());
    store.dispatch(GET_ALL_DIETARY_PREFERENCES_AND_AVOIDANCES({ onComplete }));
    await waitFor(() => {
      expect(store.getState().journeyProfile.healthProfile).toMatchObject({
        avoidances: [],
        dietaryPreferences: [11],
      });
      expect(onComplete.mock.calls).toEqual([[undefined, expect.any(Error)]]);
    });
  });
});

// Dispatches COMPLETED directly, so the reducers answer at once and no waiting is needed.
test('the history of a body part grows page by page', () => {
  const { store } = open();
  const entry = (day: string) => ({ log_date: day, value_imperial: 40, value_metric: 101.6 });
  const held = () => store.getState().journeyProfile.bodyPartEntries;
  // Has no cursor, which marks it as the last page: the "c2" held from the first page must become
  // null.
  const nextPage = { data: [entry('2026-01-01')] };

  store.dispatch(GET_BODY_PART_HISTORY.COMPLETED({ data: [entry('2026-01-08')], cursor: 'c2' }));
  store.dispatch(GET_MORE_BODY_PART_HISTORY.COMPLETED(nextPage));
  // The later page goes to the end, so the newest entry stays first.
  expect(held()).toMatchObject({
    entries: [entry('2026-01-08'), entry('2026-01-01')],
    cursor: null,
  });

  // Plays a page that arrives after the history was cleared. `entries` must stay null, or the next
  // body part would open with entries of the former one.
  store.dispatch(CLEAR_BODY_PART_HISTORY());
  store.dispatch(GET_MORE_BODY_PART_HISTORY.COMPLETED(nextPage));
  expect(held()).toMatchObject({ entries: null, isLoadingMore: false });
});
