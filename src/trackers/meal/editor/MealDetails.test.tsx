/*
 * Tests the meal editor as a screen inside real navigation, with a store and a clock that the
 * tests control. The save callback is a mock, so pressing Save changes no meals: a test that needs
 * a save to start, end or fail dispatches that action itself. Most checks therefore look at what
 * the callback received or at whether Save is enabled. Time moves only through `pass` and the
 * awaited helpers, which makes the times and days in the expectations exact.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { StatusBar } from 'react-native';
import {
  ADD_NEW_MEAL,
  GET_MEAL_HISTORY_ENTRY,
  GET_NEW_MEAL_TRACKER,
} from '@/trackers/meal/actions';
import type { MealLog } from '@/trackers/meal/api';
import { fakeMeals, mealDashboard, mealLog } from '@/trackers/meal/fakeMeals';
import { LeanType, MealEntryType } from '@/trackers/meal/mealTypes';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { mealDetailsNavigationOptions } from './editorNavigationOptions';
import { MealDetails } from './MealDetails';
import type { MealDetailsParams } from './MealDetailsParams';

const { Verdalo, Zestlet, Snack, OtherMeal } = MealEntryType;

// In UTC it is tomorrow already.
fakeClock('2026-03-12T22:05');

/**
 * Store and mock are made once per call, so an editor reopened with `openEditor` meets whatever
 * the earlier one left in the store, and its saves land in the same list of calls.
 */
async function open(params: Partial<MealDetailsParams> = {}) {
  const { store } = fakeMeals();
  const handleEditPress = jest.fn();
  const navigation = renderScreens(
    { Home: () => null, Editor: { screen: MealDetails, options: mealDetailsNavigationOptions } },
    store,
  );
  const openEditor = async (others: Partial<MealDetailsParams>) => {
    act(() => navigation.navigate('Editor', { handleEditPress, ...others }));
    await pass();
  };
  await openEditor(params);
  return { store, handleEditPress, openEditor, shown: () => navigation.getCurrentRoute()?.name };
}

/**
 * Waits after each press, so the next label is looked up on the redrawn screen. That matters for
 * "Greens −1", which exists only once the count is above 0.
 */
async function tap(...names: string[]) {
  for (const name of names) await press(screen.getByLabelText(name));
}
/** Checks the header's Save button, which comes before that of the time dialog. */
const canSave = () => screen.getAllByText('Save')[0]?.closest('[aria-disabled=true]') === null;
const note = () => screen.getByLabelText<HTMLTextAreaElement>('Notes');
const write = (value: string) => fireEvent.change(note(), { target: { value } });

async function confirmDate() {
  await press(screen.getByText('Date:'));
  await press(screen.getByText('Confirm'));
}

/**
 * With the time dialog open there are two Save buttons; the dialog's is the last one, the header's
 * the first.
 */
async function confirmTime() {
  await press(screen.getByText('Time:'));
  await press(screen.getAllByText('Save').at(-1) as Element);
}

// Two presses on plus and one on minus leave one portion of greens, and the types keep the order
// of the presses. The two minutes that pass before Save must not show in `time`. The note keeps
// its spaces, so the editor doesn't trim it. `toEqual` ignores keys that are undefined, here `id`
// and `entryDetails`.
test("a new meal is handed back with the phone's day and the time at which it was begun", async () => {
  const { handleEditPress, shown } = await open();
  expect(screen.queryByText('Delete meal')).toBeNull();
  await tap('Snack', 'Verdalo™', 'Leaner', 'Greens +1', 'Greens +1', 'Fats +1', 'Greens −1');
  write(' Soup ');
  await pass(120_000);
  await press(screen.getByText('Save'));

  expect(handleEditPress.mock.calls).toEqual([
    [
      {
        date: '12-03-2026',
        time: '22:05:00',
        notes: ' Soup ',
        types: [Snack, Verdalo],
        lean_type: LeanType.Leaner,
        greens: 1,
        fats: 1,
        condiments: 0,
      },
    ],
  ]);
  expect(shown()).toBe('Home');
});

// Ten hours after 22:05 it is 08:05 on 13 March. An untouched form has moved to the new day by
// then, whereas a single portion entered before midnight holds it on 12 March. Zestlet is pressed
// only afterwards, because Save needs a type and an earlier press would make the form no longer
// blank.
test.each([
  { isBlank: true, begunAt: { date: '13-03-2026' } },
  { isBlank: false, begunAt: { date: '12-03-2026', time: '22:05:00' } },
])('a new meal left open overnight, blank $isBlank, is of $begunAt', async (row) => {
  const { handleEditPress } = await open();
  if (!row.isBlank) await tap('Fats +1');
  await pass(10 * 60 * 60_000);
  await tap('Zestlet');
  expect(screen.getByTestId('date-value').textContent).toBe(
    row.isBlank ? 'Mar 13 2026' : 'Mar 12 2026',
  );
  await press(screen.getByText('Save'));
  expect(handleEditPress).toHaveBeenCalledWith(expect.objectContaining(row.begunAt));
});

test('quick taps all count, although a busy phone draws none before the next', async () => {
  const { handleEditPress } = await open();
  // One `act` around all three clicks holds back the redraw, so both presses on plus run the same
  // handler, drawn when the count was 0. Only changes written as functions of the earlier contents
  // reach 2.
  act(() => {
    for (const name of ['Snack', 'Greens +1', 'Greens +1'])
      fireEvent.click(screen.getByLabelText(name));
  });
  await press(screen.getByText('Save'));
  expect(handleEditPress.mock.calls).toMatchObject([[{ types: [Snack], greens: 2 }]]);
});

// The lean can go in two ways. Pressing the chosen lean clears it and leaves the row in place;
// pressing Verdalo™ removes the type, and with it both the row and the choice.
test.each([['Leanest'], ['Verdalo™']])('a press on %s takes the lean back', async (chip) => {
  const entryDetails = mealLog('18:00', { types: [Verdalo, Zestlet], lean_type: LeanType.Leanest });
  const { handleEditPress } = await open({ entryDetails });
  await tap(chip);
  expect(screen.queryByText('Leans') !== null).toBe(chip === 'Leanest');
  await press(screen.getByText('Save'));
  expect(handleEditPress).toHaveBeenCalledWith(
    expect.objectContaining({ id: 1800, lean_type: LeanType.Unselected, entryDetails }),
  );
});

// Contents and note stop following the store separately. The first load empties the note, and the
// press then takes greens from 0 to 1 and fixes the contents. The second load brings 3 greens and
// "Soup": the greens stay at 1, but the untouched note still follows.
test('an editor opened during a save follows its end, until the member has entered something', async () => {
  const changed = mealLog('18:00', { greens: 3, notes: 'Soup' });
  const { store, handleEditPress } = await open({ entryDetails: changed });
  const hold = (log: MealLog) =>
    act(() => void store.dispatch(GET_NEW_MEAL_TRACKER.COMPLETED(mealDashboard([log]))));
  hold(mealLog('18:00'));
  expect(note().value).toBe('');
  await tap('Greens +1');
  hold(changed);
  await press(screen.getByText('Save'));
  expect(handleEditPress.mock.calls).toMatchObject([[{ greens: 1, notes: 'Soup' }]]);
});

// Today's copy has no note and the history's copy has "Soup". Only the history's copy may be read
// here, or the note would come out empty.
test('a meal that another phone has changed opens from the history as its day shows it', async () => {
  const changed = mealLog('18:00', { notes: 'Soup' });
  const { store } = await open({ entryDetails: changed, isHistoryEntry: true });
  act(() => {
    store.dispatch(GET_NEW_MEAL_TRACKER.COMPLETED(mealDashboard([mealLog('18:00')])));
    store.dispatch(GET_MEAL_HISTORY_ENTRY.COMPLETED({ data: mealDashboard([changed]) }));
  });
  expect(note().value).toBe('Soup');
});

// Greens go from 8 to 9 and lose their plus, fats from 1 to 0 and lose their minus. Condiments
// start at 0, so they have only a plus.
test('portions go from 0 to 9', async () => {
  await open({ entryDetails: mealLog('18:00', { greens: 8, fats: 1 }) });
  await tap('Greens +1', 'Fats −1');
  const buttons = screen.getAllByLabelText(/[+−]1$/);
  expect(buttons.map((button) => button.getAttribute('aria-label'))).toEqual([
    'Greens −1',
    'Fats +1',
    'Condiments +1',
  ]);
});

const zestlet = mealLog('09:05');
/**
 * Has the single `type` of older logs and no note, so the form must treat it as the list [Zestlet]
 * with an empty note for the comparison to hold.
 */
const older = mealLog('09:05', { types: undefined, type: Zestlet, notes: undefined });
const unoffered = mealLog('09:05', { types: [OtherMeal] });
const two = mealLog('09:05', { types: [Zestlet, Snack] });

// The last column says whether Save is enabled. Pressing Zestlet twice on [Zestlet, Snack] gives
// [Snack, Zestlet], which must count as unchanged. Confirming 09:05 over 09:05:42 is no change
// either, since only the shown minutes are compared. A stored meal's wheels go in steps of 5
// minutes, so 09:07 can't be confirmed as it is and counts as moved.
test.each([
  ['a new meal without a type', undefined, () => tap('Fats +1'), false],
  ['a new meal with only its time confirmed', undefined, confirmTime, false],
  ['a new meal with only its date confirmed', undefined, confirmDate, true],
  ['an older meal with its type chosen again', older, () => tap('Zestlet', 'Zestlet'), false],
  ['the same types in another order', two, () => tap('Zestlet', 'Zestlet'), false],
  ['a count that is put back', zestlet, () => tap('Fats +1', 'Fats −1'), false],
  ['a meal that has lost its last type', zestlet, () => tap('Zestlet'), false],
  ['a note on a meal of a type that has no chip', unoffered, async () => write('Tea'), true],
  ['the same time confirmed', mealLog('09:05', { log_time: '09:05:42' }), confirmTime, false],
  ['a time that the wheels round', mealLog('09:07'), confirmTime, true],
])('Save with %s', async (_, entryDetails, enter, isOffered) => {
  await open({ entryDetails, date: '2026-03-10', isHistoryEntry: true });
  await enter();
  expect(canSave()).toBe(isOffered);
});

// The type is chosen before the other save starts, so the running save is the only thing that can
// disable the button.
test('a new meal waits for the one that is being added', async () => {
  const { store } = await open();
  await tap('Zestlet');
  act(() => void store.dispatch(ADD_NEW_MEAL.STARTED()));
  expect(canSave()).toBe(false);
  act(() => void store.dispatch(ADD_NEW_MEAL.COMPLETED()));
  expect(canSave()).toBe(true);
});

// The save fails while an editor is open, and that editor took its copy of the kept note on
// opening, so its Close has nothing to forget. The second editor starts on 12 March with an empty
// note and offers "Soup" only once 7 March is picked. Its Close drops the note, so the third
// editor, opened directly on that day, is empty.
test('the note of a meal that failed comes back to a new meal of its day, until Close', async () => {
  const fromList = { isHistoryEntry: true };
  const { store, openEditor } = await open(fromList);
  act(() => void store.dispatch(ADD_NEW_MEAL.FAILED({ meal: '07-03-2026', notes: 'Soup' })));
  await tap('Close');

  await openEditor(fromList);
  expect(note().value).toBe('');
  await press(screen.getByText('Date:'));
  await press(screen.getByLabelText('Saturday, March 7, 2026'));
  await press(screen.getByText('Confirm'));
  expect(note().value).toBe('Soup');
  await tap('Close');

  await openEditor({ ...fromList, date: '2026-03-07' });
  expect(note().value).toBe('');
});

test("the phone's clock is light on the black above the editor, and dark again on the screen beneath", async () => {
  // The spy has to be in place before the editor opens, because the first change of style happens
  // on opening.
  const setBarStyle = jest.spyOn(StatusBar, 'setBarStyle');
  await open();
  expect(setBarStyle).toHaveBeenLastCalledWith('light-content', true);
  await tap('Close');
  expect(setBarStyle).toHaveBeenLastCalledWith('dark-content', true);
});
