/*
 * Drives the two screens on which a member ticks health conditions and dietary items, and checks
 * what is stored or posted, which event is tracked and which screen is left in front. The health
 * conditions live in appStorage, so their tests fill the key before the screen opens; the dietary
 * tests feed fake HTTP answers to a store on which the dietary saga listens. A test usually opens
 * a screen, ticks boxes and presses a button, and time has to pass on the faked clock before the
 * outcome is asserted.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { fakeMember } from '@/app/member/fakeMember';
import { listenForDietaryPreferencesAndAvoidances } from '@/app/member/journeyProfile/sagas';
import { type FakeResponse, pendingAnswer } from '@/core/http/fakeServer';
import { appStorage } from '@/core/storage/appStorage';
import type { Answers } from '@/core/store/fakeStore';
import { Logger } from '@/core/telemetry/Logger';
import { trackedData, trackedEvents } from '@/core/telemetry/trackedEvents';
import { fakeClock, pass } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { canSave } from '@/ui/renderedControls';
import { DietaryPreferences } from './DietaryPreferences';
import { HealthConditions } from './HealthConditions';

/**
 * Start and Other render nothing. The tests expect to be back on Start once a screen has closed,
 * and use Other as a screen that is opened later.
 */
async function open(name: string, answers?: Answers, params?: object) {
  const app = fakeMember({ sagas: [listenForDietaryPreferencesAndAvoidances], answers });
  const screens = { Start: () => null, Other: () => null, HealthConditions, DietaryPreferences };
  const navigation = renderScreens(screens, app.store);
  await act(async () => navigation.navigate(name, params));
  // Lets the loading that starts with the screen finish, so that the boxes are there when the
  // caller ticks them.
  await pass(600);
  return { ...app, navigation };
}

/**
 * A click toggles, so ticking a name that is ticked already takes the tick away. getByRole throws
 * unless exactly one box has the name, which also proves that the row is there.
 */
const tick = (name: string) => fireEvent.click(screen.getByRole('checkbox', { name }));
/** Ticks them without a re-render in between, as a busy phone delivers taps. */
const tickAll = (names: string[]) => act(() => names.forEach(tick));

/**
 * Unlike tick, it lets time pass, so that the saving and navigating set off by the button are over
 * when it returns, unless a test holds the answer back.
 */
async function press(name: string) {
  fireEvent.click(screen.getByLabelText(name));
  await pass(600);
}

fakeClock();

describe('health conditions', () => {
  // Has to match storageKey in conditions.ts; 7 is the fake member's user ID.
  const KEY = 'KELVORA::7::HEALTH_CONDITIONS';

  async function openWith(stored: string) {
    await appStorage.setItem(KEY, stored);
    return open('HealthConditions');
  }

  // The IDs are kept in the order of ticking, but the event sorts their reported names: Sleep
  // apnea before High blood pressure is stored as HC007, HC002 and reported as
  // high_blood_pressure,sleep_apnea. An empty list is reported as the text null. Leaving by Back
  // keeps the stored list and reports null even though Nursing was ticked.
  test.each([
    {
      stored: [],
      ticks: ['Sleep apnea', 'High blood pressure'],
      button: 'Save',
      kept: ['HC007', 'HC002'],
      event: {
        action: 'add',
        original_value: 'null',
        set_value: 'high_blood_pressure,sleep_apnea',
      },
    },
    {
      stored: ['HC004', 'HC001'],
      ticks: ['Gout', 'Diabetes'],
      button: 'Save',
      kept: [],
      event: { action: 'edit', original_value: 'diabetes,gout', set_value: 'null' },
    },
    {
      stored: ['HC004'],
      ticks: ['Nursing'],
      button: 'Back',
      kept: ['HC004'],
      event: { action: 'abandon', original_value: 'gout', set_value: 'null' },
    },
    {
      stored: [],
      ticks: [],
      button: 'Back',
      kept: [],
      event: { action: 'dismiss', original_value: 'null', set_value: 'null' },
    },
  ])('$event.action', async ({ stored, ticks, button, kept, event }) => {
    const { navigation } = await openWith(JSON.stringify(stored));
    // The second tick has to build on the first and not on the last rendered list, or HC007 would
    // be missing from the first row's result.
    tickAll(ticks);
    await press(button);

    expect(await appStorage.getItem(KEY)).toBe(JSON.stringify(kept));
    // The flag is set however the screen is left, by Save or by Back.
    expect(await appStorage.getItem(`${KEY}_CTA_IS_ACTIVE`)).toBe('true');
    expect(navigation.getCurrentRoute()?.name).toBe('Start');
    expect(trackedEvents()).toEqual([
      ['user_data', { ...event, data_type: 'health_conditions', screen_name: 'journey_profile' }],
    ]);
  });

  test('what is ticked right before Save is saved too', async () => {
    await openWith('[]');
    tick('Gout');
    // The tick and the press share one act, so Save is pressed before the screen has rendered the
    // Diabetes tick. A save that used the rendered list would store HC004 alone.
    act(() => {
      tick('Diabetes');
      fireEvent.click(screen.getByLabelText('Save'));
    });
    await pass();
    expect(await appStorage.getItem(KEY)).toBe('["HC004","HC001"]');
  });

  // Taking Gout away and ticking it again moves it to the end, which gives HC001, HC004. That
  // holds the same conditions as the stored list, so the comparison must ignore the order.
  test('the same ticks in another order are nothing to save', async () => {
    await openWith('["HC004","HC001"]');
    tick('Gout');
    expect(canSave()).toBe(true);
    tick('Gout');
    expect(canSave()).toBe(false);
  });

  // The first text breaks off, so JSON.parse throws; the second parses but is no list. In
  // getHealthConditionsFromStorage both end in the catch, which logs once and returns null.
  test.each(['["HC0', '{"HC001":true}'])('%s is reported and counts as no ticks', async (text) => {
    const reported = jest.spyOn(Logger, 'error').mockImplementation();
    await openWith(text);
    expect(screen.getAllByRole('checkbox', { checked: false })).toHaveLength(7);
    expect(reported).toHaveBeenCalledTimes(1);
  });
});

describe('dietary preferences', () => {
  const item = (id: number | string, name: string, active = true) => ({ id, name, active });
  // Caffeine is not active, so it gets no row and three boxes remain. The IDs mix numbers with a
  // string on purpose, as both kinds have to survive a save unchanged.
  const catalogue = {
    dietary_preferences: [item(11, 'Vegan')],
    avoidances: [item(22, 'Fish'), item('AV21', 'Eggs'), item(29, 'Caffeine', false)],
  };
  // The saved answer names avoidances only; the missing list of dietary preferences counts as
  // empty.
  const answersFor = (avoidances: (number | string)[], offered: object = catalogue): Answers => ({
    'GET /health-profile/': { data: { data: offered } },
    'GET /healthprofile': { data: { data: { avoidances } } },
    'POST /healthprofile/create': { data: { data: {} } },
  });

  // An empty set_value differs from null. In the third row, ticking Fish takes 22 away and leaves
  // AV21, which was saved before: something is ticked but nothing is new, hence the empty text. In
  // the fourth row nothing is ticked any more, hence null.
  test.each([
    {
      saved: [],
      ticks: ['Vegan', 'Fish', 'Eggs'],
      posted: { avoidances: [22, 'AV21'], dietary_preferences: [11] },
      event: { action: 'add', original_value: null, set_value: 'eggs,fish,vegan' },
    },
    {
      // An item that is no longer offered has no row, but stays saved.
      saved: ['AV21', 29],
      ticks: ['Fish'],
      posted: { avoidances: ['AV21', 29, 22], dietary_preferences: [] },
      event: { action: 'edit', original_value: 'eggs', set_value: 'fish' },
    },
    {
      // An ID that is a number in one back end may be a string in the other.
      saved: ['22', 'AV21'],
      ticks: ['Fish'],
      posted: { avoidances: ['AV21'], dietary_preferences: [] },
      event: { action: 'edit', original_value: 'eggs,fish', set_value: '' },
    },
    {
      saved: ['AV21'],
      ticks: ['Eggs'],
      posted: { avoidances: [], dietary_preferences: [] },
      event: { action: 'edit', original_value: 'eggs', set_value: null },
    },
  ])('$ticks pressed on top of $saved', async ({ saved, ticks, posted, event }) => {
    const { requests, navigation } = await open('DietaryPreferences', answersFor(saved));
    expect(screen.getAllByRole('checkbox')).toHaveLength(3);
    expect(canSave()).toBe(false);
    tickAll(ticks);
    await press('Save');

    // Both lists are posted whole, the untouched one too, because a save replaces them.
    expect(requests.at(-1)?.body).toEqual(posted);
    expect(navigation.getCurrentRoute()?.name).toBe('Start');
    expect(trackedEvents()).toEqual([
      ['user_data', { ...event, data_type: 'dietary_preferences', screen_name: 'journey_profile' }],
    ]);
  });

  // Ticking Fish twice ends where it began, so there is nothing to save, yet it is reported as
  // abandon: the action depends on whether a box was touched, not on whether the outcome differs.
  test.each([
    { ticks: [], action: 'dismiss' },
    { ticks: ['Fish', 'Fish'], action: 'abandon' },
  ])('back to the settings after $ticks: $action', async ({ ticks, action }) => {
    // The fromScreen parameter is what turns the reported screen_name from journey_profile into
    // settings.
    await open('DietaryPreferences', answersFor(['AV21']), { fromScreen: 'Settings' });
    tickAll(ticks);
    expect(canSave()).toBe(false);
    await press('Back');

    expect(await appStorage.getItem('KELVORA::7::DIETARY_PREFERENCES_CTA_IS_ACTIVE')).toBe('true');
    expect(trackedData('user_data')).toContainEqual({
      action,
      original_value: 'eggs',
      set_value: 'null',
      data_type: 'dietary_preferences',
      screen_name: 'settings',
    });
  });

  // Without a connection it stays unknown whether the POST got through. Unticking Fish leads back
  // to the list as first loaded, but the back end may hold Fish by now, so Save must stay
  // available.
  test('a tick whose save may have arrived can be taken back', async () => {
    const answers: Answers = { ...answersFor([]), 'POST /healthprofile/create': 'no connection' };
    await open('DietaryPreferences', answers);
    tick('Fish');
    await press('Save');
    tick('Fish');
    expect(canSave()).toBe(true);
  });

  // These answers count as a known but empty list, unlike the failures in the next test. That is
  // why ticking and saving work and no banner appears.
  test.each<FakeResponse>([
    { status: 404 },
    { status: 204 },
    { data: {} },
    { data: { data: null } },
  ])('before her first save, which %j stands for, every box is there to tick', async (answer) => {
    const answers = { ...answersFor([]), 'GET /healthprofile': answer };
    const { requests, banners } = await open('DietaryPreferences', answers);
    tick('Fish');
    await press('Save');
    expect(requests.at(-1)?.body).toEqual({ avoidances: [22], dietary_preferences: [] });
    expect(banners).toEqual([]);
  });

  // None of these may pass for an empty list: the member would see blank boxes, and her next save
  // would wipe what she had. One unknown item is enough to reject the whole list.
  test.each([
    { kind: 'that broke off', data: '{"data": {"avoid' },
    { kind: 'that refuses', data: { errorCode: 500, errorDetails: 'Not now' } },
    { kind: 'with an error alone', data: { error: 'Not now' } },
    { kind: 'with a reason alone', data: { errorDetails: 'Not now' } },
    { kind: 'with another kind of list', data: { data: { avoidances: { 22: true } } } },
    { kind: 'with an unknown item', data: { data: { avoidances: [22, { id: 21 }] } } },
  ])(
    'an answer $kind says nothing of what she has saved, which a save would replace',
    async ({ data }) => {
      await open('DietaryPreferences', { ...answersFor([]), 'GET /healthprofile': { data } });
      expect(screen.queryAllByRole('checkbox')).toEqual([]);
      expect(screen.getByText('Try again')).toBeTruthy();
    },
  );

  // A list that is absent from the catalogue gets no section and so no title. The pattern finds
  // the titles by their closing asterisk.
  test('a catalogue with one list has one section', async () => {
    await open('DietaryPreferences', answersFor([], { avoidances: catalogue.avoidances }));
    expect(screen.getAllByText(/\*$/).map(({ textContent }) => textContent)).toEqual([
      'Avoidances*',
    ]);
  });

  test('a slow save is sent once, takes no further tick, and closes no screen that was opened since', async () => {
    // The answer is held back until save.give, so all steps before that happen while the POST is
    // under way.
    const save = pendingAnswer();
    const answers = { ...answersFor([]), 'POST /healthprofile/create': save.answer };
    const { navigation, requests } = await open('DietaryPreferences', answers);
    tick('Fish');
    await press('Save');
    await press('Save');
    tick('Eggs');
    // Fish alone is ticked: the tick on Eggs came during the save and was ignored.
    expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(1);
    await press('Back');
    // If the late answer still went back a screen, it would now close Other.
    act(() => navigation.navigate('Other'));
    save.give({ data: { data: {} } });
    await pass(600);

    expect(requests.filter(({ method }) => method === 'POST')).toHaveLength(1);
    expect(navigation.getCurrentRoute()?.name).toBe('Other');
  });

  test('opened again during a slow save, it offers nothing to tick before that has arrived', async () => {
    const save = pendingAnswer();
    const answers = { ...answersFor([]), 'POST /healthprofile/create': save.answer };
    const { navigation } = await open('DietaryPreferences', answers);
    tick('Fish');
    await press('Save');
    await press('Back');
    act(() => navigation.navigate('DietaryPreferences'));
    await pass(600);
    // A list fetched now could be older than the pending save, and ticking on top of it could undo
    // that save.
    expect(screen.queryAllByRole('checkbox')).toEqual([]);

    // Changes the same object that the fake server was given, and does so before the save is
    // answered, so that the fetch which follows finds 22 as saved.
    Object.assign(answers, answersFor([22]));
    save.give({ data: { data: {} } });
    await pass(600);
    expect(screen.getByRole('checkbox', { checked: true }).textContent).toContain('Fish');
  });
});
