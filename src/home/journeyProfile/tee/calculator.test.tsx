/*
 * Runs the energy calculator the way a member uses it: presses, typed amounts and saved sheets go
 * in, and the shown text, the stack of screens, the stored changes and the tracked events are
 * compared. The helper `open` puts a start screen and the three calculator screens on one stack
 * over a fake profile, and jumps to a later screen when a test names one. The expected calories
 * depend on the faked date, because the age enters the formula.
 */
import { act, screen } from '@testing-library/react';
import { useSelector } from 'react-redux';
import { getUserTEE } from '@/app/member/journeyProfile/selectors';
import { pendingAnswer } from '@/core/http/fakeServer';
import { trackedData } from '@/core/telemetry/trackedEvents';
import { type Body, fakeBodyProfile } from '@/home/journeyProfile/healthDetails/fakeBodyProfile';
import { links } from '@/platform/links/links';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { button, leaveSheet, type } from '@/ui/renderedControls';
import { TeeActivityLevel } from './TeeActivityLevel';
import { TeeDetails } from './TeeDetails';
import { TeeResult } from './TeeResult';
import { TeeTile } from './TeeTile';

// This test's screens are in one stack, so they need no path through the app's nested navigators.
jest.mock('@/ui/navigation/findNestedPath', () => ({ findNestedPath: (target: object) => target }));

// Fixes the age: whoever was born on 1985-04-12 has not had this year's birthday yet and counts as
// 40. Another date can change the calories expected below.
fakeClock('2026-03-12T10:00');

/**
 * The ids are numbers except for '3', which the first test expects to be stored as the number 3.
 * Id 9 has no multiplier.
 */
const levels = [
  { id: 1, name: 'Sedentary' },
  { id: '3', name: 'Moderate' },
  { id: 9, name: 'Unheard of' },
];
const woman = { gender: 'FEMALE', birthDate: '1985-04-12' };

const Start = () => <TeeTile teeResult={useSelector(getUserTEE)} />;

/**
 * The levels are answered by default, but `body.answers` is spread last, so a test can replace
 * that answer, as the retry test does. Without a `screenName` the test begins at the tile.
 */
async function open(body: Body, screenName?: string, params?: object) {
  const answers = { 'GET /activity-level/': { data: { data: levels } }, ...body.answers };
  const app = fakeBodyProfile({ ...body, answers });
  const navigation = renderScreens(
    {
      Start,
      'TEE Details': TeeDetails,
      'TEE Activity Level': TeeActivityLevel,
      'TEE Result': TeeResult,
    },
    app.store,
  );
  if (screenName) act(() => navigation.navigate(screenName, params));
  await pass();
  // Reads the routes at the time of the call, so that one `stack` serves both before and after a
  // navigation.
  const stack = () => navigation.getRootState()?.routes.map(({ name }) => name);
  return { ...app, stack };
}

const choose = (name: string) => press(screen.getByRole('radio', { name }));
const isDisabled = (name: string) => button(name).getAttribute('aria-disabled') === 'true';

/**
 * The amount reaches the calculator only through the sheet's Save, so the row is opened first and
 * the sheet is left last.
 */
async function enter(row: RegExp, text: string) {
  await press(button(row));
  type(text);
  await leaveSheet('Save');
}

test('a first calculation stores its result and nothing else of what was entered', async () => {
  const user = { ...woman, gender: 'PREFERNOTTOSAY' };
  // The save stays unanswered until `give` is called further down, so the result has to appear
  // without waiting for the back end.
  const save = pendingAnswer();
  const answers = { 'PATCH /user/': save.answer };
  const { changes, stack } = await open({ user, isImperial: false, answers });
  await press(button(/^Calculate your TEE/));
  await enter(/^Height/, '165');
  await enter(/^Weight/, '70');
  // The stored gender names neither of the two sexes in the formula, so height and weight alone
  // are not enough to go on.
  expect(isDisabled('Next Step')).toBe(true);
  await choose('Female');
  await press(button('Next Step'));
  expect(isDisabled('Calculate')).toBe(true);
  await choose('Moderate');
  await press(button('Calculate'));

  // 10 * 70 + 6.25 * 165 - 5 * 40 - 161 is 1370.25, and times 1.55 for level 3 that makes 2123.89,
  // shown as 2124.
  expect(screen.getByText('2124 Calories')).toBeTruthy();
  // The comparison is exact, so a sex, height or weight sent along with the result would fail it.
  expect(changes()).toEqual([{ activity_level_id: 3, is_imperial: false, tee: 2124 }]);
  // The types matter here: the height goes out as a number and the weight as a string, and a
  // missing old value is the text 'null' except for the activity level, where it is a real null.
  const added = (data_type: string, set_value: unknown, more = {}) => ({
    screen_name: 'tee_calculator',
    data_type,
    action: 'add',
    original_value: 'null',
    set_value,
    ...more,
  });
  expect(trackedData()).toEqual([
    expect.objectContaining({ navigation_text: 'calculate_your_tee' }),
    added('height', 165, { unit: 'cm' }),
    added('weight', '70', { unit: 'kg' }),
    added('sex', 'female'),
    added('activity_level', 'moderately_active', { original_value: null }),
    added('tee_results', 2124),
  ]);

  await press(button('Recalculate'));
  // Recalculating goes back to the details instead of stacking a second copy of them, and the
  // weight is still there although it was not stored.
  expect(stack()).toEqual(['Start', 'TEE Details']);
  expect(button('Weight 70 kg')).toBeTruthy();
  await press(button('Next Step'));
  expect(screen.getByRole('radio', { checked: true }).textContent).toContain('Moderate');
  save.give({ data: { data: {} } });
  await choose('Sedentary');
  await press(button('Calculate'));
  await press(button('Got it!'));
  expect(stack()).toEqual(['Start']);
});

test('a result that was opened directly gets the new value, and is left alone', async () => {
  const record = { tee: 2150, activity_level_id: 1 };
  const user = { ...woman, gender: 'MALE' };
  const { stack } = await open({ user, record, inches: 70 }, 'TEE Result', { tee: 2150 });
  await press(button('Recalculate'));
  await enter(/^Weight/, '180');
  await press(button('Next Step'));
  // No level is chosen in this test: the stored level 1 is already selected, which is why
  // Calculate works at once and the event reports 'sedentary' twice.
  await press(button('Calculate'));

  expect(stack()).toEqual(['Start', 'TEE Result']);
  // 180 pounds count as 81.9 kg and 70 inches as 177.8 cm: 819 + 1111.25 - 200 + 5 is 1735.25, and
  // times 1.2 that rounds to 2082.
  expect(screen.getByText('2082 Calories')).toBeTruthy();
  expect(trackedData().slice(-2)).toMatchObject([
    { action: 'edit', original_value: 'sedentary', set_value: 'sedentary' },
    { action: 'edit', original_value: 2150, set_value: 2082 },
  ]);
  await press(button('Got it!'));
  expect(stack()).toEqual(['Start']);
});

test('a level without a multiplier is not offered, and counts as none when it is stored', async () => {
  // The stored level 9 is in the list from the back end but can't be calculated with, so it must
  // not count as a choice.
  await open({ record: { activity_level_id: 9 } }, 'TEE Activity Level', { bmr: 1500 });
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  expect(isDisabled('Calculate')).toBe(true);
});

test('a result is stored also while the units are a guess, which is left out', async () => {
  const { changes } = await open({ areUnitsKnown: false }, 'TEE Activity Level', { bmr: 1500 });
  await choose('Sedentary');
  await press(button('Calculate'));
  expect(screen.getByText('1800 Calories')).toBeTruthy();
  // 1500 * 1.2 is 1800. Compare the first test, where the units are known and `is_imperial` is
  // sent too.
  expect(changes()).toEqual([{ activity_level_id: 1, tee: 1800 }]);
});

test('a sheet that is left changes nothing, and tells how it was left', async () => {
  await open({ inches: 70 }, 'TEE Details');
  await press(button('Weight Add'));
  await leaveSheet('backdrop');
  await press(button(/^Height/));
  await leaveSheet('Close');
  // No weight was entered, so its old value is 'null', while the height reports its 70. Leaving by
  // the backdrop counts as abandoning, and the Close button as dismissing.
  expect(trackedData()).toMatchObject([
    { action: 'abandon', original_value: 'null', set_value: 'null', unit: 'lbs' },
    { action: 'dismiss', original_value: '70', set_value: 'null', unit: 'in' },
  ]);
});

test('the explanation and the result lead to their articles', async () => {
  // The mock must return a promise, because `openArticle` attaches a `catch` to what `open`
  // returns.
  const opened = jest.spyOn(links, 'open').mockResolvedValue();
  await open({}, 'TEE Result', { tee: 2150 });
  await press(screen.getByRole('link', { name: 'Kelvora Plan Guides' }));
  await press(button('Recalculate'));
  await press(button('What is TEE?'));
  await press(screen.getByRole('link', { name: 'Learn more' }));

  const [guides, whatIsTee] = ['program-guides', 'what-is-tee'].map(
    (name) => `https://help.kelvora.example/help/s/article/${name}-US?language=en_US`,
  );
  expect(opened.mock.calls).toEqual([[guides], [whatIsTee]]);
  expect(trackedData()).toMatchObject([
    { cta_text: 'KELVORA_plan_guides', target_location: guides },
    { screen_name: 'tee_calculator', navigation_text: 'recalculate_your_tee' },
    { cta_text: 'information', target_location: 'tee_info_sheet' },
    { screen_name: 'tee_info_sheet', cta_text: 'learn_more', target_location: whatIsTee },
  ]);
});

test('details that would give a negative result lead no further until they are corrected', async () => {
  // At 80 years, 12 inches and 15 pounds the sum is 68.25 + 190.5 - 400 - 161, or -302.25. With
  // 150 pounds it is 312, and the way is free again.
  await open({ user: { ...woman, birthDate: '1946-01-01' }, inches: 12 }, 'TEE Details');
  await enter(/^Weight/, '15');
  expect(isDisabled('Next Step')).toBe(true);
  expect(screen.getByRole('alert').textContent).toContain('Please check');
  await enter(/^Weight/, '150');
  expect(isDisabled('Next Step')).toBe(false);
});

test('activity levels that did not load are asked for again', async () => {
  // Only the first request fails; later ones get the levels, so they can appear only if the button
  // really asks again.
  const answer = jest
    .fn()
    .mockReturnValueOnce({ status: 503 })
    .mockReturnValue({ data: { data: levels } });
  await open({ answers: { 'GET /activity-level/': answer } }, 'TEE Activity Level', { bmr: 1400 });
  await press(screen.getByText('Try again'));
  expect(screen.queryByText('Sedentary')).not.toBeNull();
});
