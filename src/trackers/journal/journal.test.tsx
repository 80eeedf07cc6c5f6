import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { type FakeResponse, late, pendingAnswer } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { trackedData, trackedEvents } from '@/core/telemetry/trackedEvents';
import { JournalEntries } from '@/trackers/journal/history/JournalEntries';
import { JournalFiltersScreen } from '@/trackers/journal/history/JournalFiltersScreen';
import { JournalSortScreen } from '@/trackers/journal/history/JournalSortScreen';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { navigationService } from '@/ui/navigation/navigationService';
import { button } from '@/ui/renderedControls';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { fakeJournal, note } from './fakeJournal';
import { HabitsTagsEnum } from './habits';
import { JournalBlock } from './JournalBlock';
import { JournalDetails } from './JournalDetails';
import {
  journalEntriesNavigationOptions,
  journalFiltersNavigationOptions,
  journalSortNavigationOptions,
  newJournalEntryNavigationOptions,
} from './journalNavigationOptions';

fakeClock('2026-03-12T22:05');
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
});

const Root = createStackNavigator();
const { Navigator, Screen } = createStackNavigator<Record<string, never>>();

type BlockProps = ComponentProps<typeof JournalBlock>;

function JournalStack({ block }: { block: BlockProps }) {
  return (
    <Navigator screenOptions={{ animation: 'none', headerShown: false }}>
      <Screen name="Home">{() => <JournalBlock {...block} />}</Screen>
      <Screen
        name="New Journal Entry"
        component={JournalDetails}
        options={newJournalEntryNavigationOptions}
      />
      <Screen
        name="Journal Entries"
        component={JournalEntries}
        options={journalEntriesNavigationOptions}
      />
      <Screen
        name="Journal Filters"
        component={JournalFiltersScreen}
        options={journalFiltersNavigationOptions}
      />
      <Screen
        name="Journal Sort"
        component={JournalSortScreen}
        options={journalSortNavigationOptions}
      />
    </Navigator>
  );
}

/** Renders a screen with the journal's block, and the screens to which it leads. */
function openBlock(answers: Answers, block: BlockProps = {}) {
  const { store, requests } = fakeJournal(answers);
  renderWithProviders(
    <NavigationContainer ref={navigationService.init} navigationInChildEnabled>
      <Root.Navigator screenOptions={{ headerShown: false }}>
        <Root.Screen name="Main">{() => <JournalStack block={block} />}</Root.Screen>
      </Root.Navigator>
    </NavigationContainer>,
    store,
  );
  return {
    requests,
    sent: () => requests.filter(({ method }) => method !== 'GET').map(({ body }) => body),
  };
}

/** Returns the last match: a deep link may have led on from a form, which is still rendered beneath. */
const foremost = <Part,>(parts: Part[]) => parts[parts.length - 1] as Part;

/** Queries by role are slow: use them only where a hidden screen has the same button. */
const text = () => foremost(screen.getAllByLabelText<HTMLTextAreaElement>('Entry'));
const saveButton = () => foremost(screen.getAllByText('Save'));
const write = (value: string) => fireEvent.change(text(), { target: { value } });
const habit = (name: string) => screen.getByLabelText(name);
const habits = () =>
  [...document.querySelectorAll('[role=checkbox][aria-checked=true]')].map((chip) =>
    chip.getAttribute('aria-label'),
  );
const canSave = () => saveButton().closest('[aria-disabled=true]') === null;

test('a new note that could not be saved is there until it is saved', async () => {
  const answers: Answers = { 'POST /journal/': 'no connection' };
  const block = { tags: [HabitsTagsEnum.Motion], screenName: 'motion_details' };
  const { sent } = openBlock(answers, block);
  await press(screen.getByText('New entry'));
  expect(habits()).toEqual(['Motion']);
  write('  ');
  expect(canSave()).toBe(false);
  write('  Hard day ');
  await press(habit('Sleep'));
  await press(screen.getByText('Save'));

  await pass(3_600_000);
  for (const leave of [() => button('Close'), () => screen.getByText('Save')]) {
    await press(screen.getByText('New entry'));
    expect([text().value, habits()]).toEqual(['Hard day ', ['Motion', 'Sleep']]);
    answers['POST /journal/'] = { data: {} };
    await press(leave());
  }
  const hardDay = {
    log_date: '12-03-2026',
    log_time: '22:05:00',
    entry: 'Hard day ',
    habits: [3, 4],
  };
  expect(sent()).toEqual([hardDay, hardDay]);

  await press(screen.getByText('New entry'));
  expect([text().value, habits()]).toEqual(['', ['Motion']]);
});

test.each([
  { begun: 'with its text in the evening', begin: () => write('Hard'), log_date: '12-03-2026' },
  {
    begun: 'with a habit in the evening',
    begin: () => press(habit('Sleep')),
    log_date: '12-03-2026',
  },
  { begun: 'the next morning', begin: () => {}, log_date: '13-03-2026' },
])('a note that is begun $begun is of $log_date', async ({ begin, log_date }) => {
  const { sent } = openBlock({});
  await press(screen.getByText('New entry'));
  await begin();
  await pass(10 * 60 * 60_000);
  write('Hard day');
  await press(screen.getByText('Save'));
  expect(sent()).toMatchObject([{ log_date }]);
});

test('a note that turns out to be stored while it is offered again is not stored twice', async () => {
  const answers: Answers = { 'POST /journal/': 'no connection', 'GET /journal/': 'no connection' };
  const { requests } = openBlock(answers);
  await press(screen.getByText('New entry'));
  write('Hard day');
  await press(screen.getByText('Save'));

  const stored = note(7, '12-03-2026', { log_time: '22:05:00', entry: 'Hard day' });
  answers['GET /journal/'] = { data: [stored] };
  await press(screen.getByText('New entry'));
  write('Hard day, good evening');
  await press(screen.getByText('Save'));
  expect(requests.filter(({ method }) => method !== 'GET')).toMatchObject([
    { method: 'POST' },
    { method: 'PATCH', path: '/journal/7/', body: { entry: 'Hard day, good evening' } },
  ]);
  expect(trackedData('note_entry').map(({ action }) => action)).toEqual(['add', 'edit']);
});

const eating = note(2, '10-03-2026', { entry: 'Cake at work', habits: [1, 6] });
const walk = note(1, '09-03-2026', { entry: 'Long walk', habits: [3] });

const openHistory = async (answers: Answers, block?: BlockProps) => {
  const opened = openBlock({ 'GET /journal/': { data: [eating, walk] }, ...answers }, block);
  await press(screen.getByText('All entries'));
  return opened;
};

test('a change that could not be saved is there when the note is opened again', async () => {
  const answers: Answers = { 'PATCH /journal/2/': { status: 503 } };
  const { sent } = await openHistory(answers);
  await press(screen.getByText('Cake at work'));
  write('Cake, but only a small piece');
  await press(screen.getByText('Save'));

  await press(screen.getByText('Long walk'));
  expect(text().value).toBe('Long walk');
  await press(button('Close'));
  await press(screen.getByText('Cake at work'));
  expect([text().value, canSave()]).toEqual(['Cake, but only a small piece', true]);
  expect(sent()).toHaveLength(1);

  // After the unsaved text is emptied, the form shows the stored note again.
  write('');
  await press(button('Close'));
  await press(screen.getByText('Cake at work'));
  expect([text().value, canSave()]).toEqual(['Cake at work', false]);
});

test.each([
  { place: 'another phone', offered: 'Cake, but only a small piece' },
  { place: 'this one', offered: '' },
])(
  'an unsaved change to a note that is deleted on $place leaves "$offered" to a new one',
  async ({ place, offered }) => {
    let list = [eating, walk];
    await openHistory({
      'GET /journal/': () => ({ data: list }),
      'PATCH /journal/2/': { status: 404 },
      'DELETE /journal/2/': { status: 204 },
    });
    await press(screen.getByText('Cake at work'));
    write('Cake, but only a small piece');
    if (place === 'another phone') list = [walk];
    await press(screen.getByText('Save'));
    if (place === 'this one') {
      await press(screen.getByText('Cake at work'));
      list = [walk];
      await press(screen.getByText('Delete entry'));
    }
    await press(button('Back'));
    await press(screen.getByText('New entry'));
    expect(text().value).toBe(offered);
  },
);

test('a change shows while it is on its way, and although the list is not loaded after it', async () => {
  let list: FakeResponse = { data: [eating, walk] };
  await openHistory({
    'GET /journal/': () => list,
    'PATCH /journal/2/': () => late(5000, { data: {} }),
  });
  await press(screen.getByText('Cake at work'));
  write('Cake, but only a small piece');
  await press(screen.getByText('Save'));
  await press(screen.getByText('Cake at work'));
  expect(text().value).toBe('Cake, but only a small piece');

  await press(button('Close'));
  list = { status: 503 };
  await pass(5000);
  expect(screen.getByText('Cake, but only a small piece')).toBeTruthy();
});

const pickDay = async (picked: string) => {
  await press(screen.getByTestId('date-value'));
  await press(screen.getByText(picked));
  await press(screen.getByText('Confirm'));
};

test.each([
  { change: 'nothing', steps: async () => {}, isChanged: false },
  { change: 'a habit', steps: () => press(habit('Sleep')), isChanged: true },
  {
    change: 'a habit, and back',
    steps: async () => {
      await press(habit('Eating'));
      await press(habit('Eating'));
    },
    isChanged: false,
  },
  { change: 'the day', steps: () => pickDay('9'), isChanged: true },
  {
    change: 'the day, and back',
    steps: async () => {
      await pickDay('9');
      await pickDay('10');
    },
    isChanged: false,
  },
  {
    change: 'the day, and no text is left',
    steps: async () => {
      await pickDay('9');
      write(' ');
    },
    isChanged: false,
  },
])(
  'a stored note of which $change changes can be saved: $isChanged',
  async ({ steps, isChanged }) => {
    await openHistory({});
    await press(screen.getByText('Cake at work'));
    await steps();
    expect(canSave()).toBe(isChanged);
  },
);

test('a note that is added, changed or deleted is so on the server and for analytics', async () => {
  const { requests } = await openHistory({ 'DELETE /journal/2/': { status: 204 } });
  await press(screen.getByText('Add new entry'));
  write('Fine');
  await press(screen.getByText('Save'));
  await press(screen.getByText('Long walk'));
  await press(habit('Mind'));
  await press(screen.getByText('Save'));
  await press(screen.getByText('Cake at work'));
  await press(screen.getByText('Delete entry'));
  const writes = requests.filter(({ method }) => method !== 'GET');
  expect(writes).toMatchObject([
    { method: 'POST', body: { entry: 'Fine' } },
    { method: 'PATCH', path: '/journal/1/', body: { entry: 'Long walk' } },
    { method: 'DELETE', path: '/journal/2/' },
  ]);
  const common = {
    auralis_status: 'non-auralis',
    screen_name: 'journal_history',
    note_type: 'journal',
  };
  expect(trackedEvents()).toEqual(
    [
      { action: 'add', habit: '', entry_date: '2026-03-12T22:05:00.000Z' },
      { action: 'edit', habit: 'motion, mind', entry_date: '2026-03-09T09:00:00.000Z' },
      { action: 'delete', habit: 'eating, surroundings', entry_date: '2026-03-10T09:00:00.000Z' },
    ].map((event) => ['note_entry', { ...common, ...event }]),
  );
});

const shown = () =>
  ['Cake at work', 'Long walk'].filter((entry) => screen.queryByText(entry) !== null);

test('a history that did not load says so, and loads when asked again', async () => {
  const answers: Answers = { 'GET /journal/': { status: 503 } };
  openBlock(answers);
  await press(screen.getByText('All entries'));
  expect(screen.queryByText("This didn't load.")).not.toBeNull();

  answers['GET /journal/'] = { data: [walk] };
  await press(screen.getByText('Try again'));
  expect(shown()).toEqual(['Long walk']);
});

test('a history without notes says so once that is known', async () => {
  const list = pendingAnswer();
  openBlock({ 'GET /journal/': list.answer });
  await press(screen.getByText('All entries'));
  expect(screen.queryByText('You have no entries at this time')).toBeNull();
  list.give({ data: [] });
  await pass();
  expect(screen.queryByText('You have no entries at this time')).not.toBeNull();
});

/** Does what a meal tracker's journal block does, after a deep link has opened that tracker over the journal. */
const openFromMeals = async (name: 'New Journal Entry' | 'Journal Entries', params: object) => {
  act(() =>
    navigationService.navigate(name, { ...params, tags: [HabitsTagsEnum.Eating] } as never),
  );
  await pass();
};

test.each([
  { open: 'New entry', typed: 'Half a thought' },
  { open: 'Long walk', typed: 'Long walk with Ana' },
])(
  'from $open a link leads to a new note, and back to the half-written one',
  async ({ open, typed }) => {
    const { sent } = await openHistory({});
    if (open === 'New entry') await press(button('Back'));
    await press(screen.getByText(open));
    write(typed);

    const handleEditPress = jest.fn();
    await openFromMeals('New Journal Entry', { isNewEntry: true, handleEditPress });
    expect([text().value, canSave()]).toEqual(['', false]);
    write('Soup');
    await press(saveButton());
    expect(handleEditPress).toHaveBeenCalledWith(expect.objectContaining({ notes: 'Soup' }));
    expect(text().value).toBe(typed);
    expect(sent()).toEqual([]);
  },
);

test('the open history follows the habit of the tracker that leads to it', async () => {
  await openHistory({}, { tags: [HabitsTagsEnum.Motion] });
  await openFromMeals('Journal Entries', {});
  expect(shown()).toEqual(['Cake at work']);
});

test('filters count only once they are applied', async () => {
  await openHistory({}, { tags: [HabitsTagsEnum.Motion] });
  expect(shown()).toEqual(['Long walk']);

  await press(screen.getByText('Habits (1)'));
  await press(screen.getByText('Clear'));
  expect([screen.getByText(/^Filters/).textContent, habits()]).toEqual(['Filters (0)', []]);
  await press(button('Back'));
  expect(shown()).toEqual(['Long walk']);

  await press(screen.getByText('Habits (1)'));
  expect(habits()).toEqual(['Motion']);
  // A busy phone may handle all these taps before the next render.
  act(() => {
    for (const name of ['Motion', 'Eating']) fireEvent.click(habit(name));
    fireEvent.click(screen.getByText('View results'));
  });
  await pass();
  expect(shown()).toEqual(['Cake at work']);

  await press(screen.getByLabelText('Clear Eating'));
  expect(shown()).toEqual(['Cake at work', 'Long walk']);
});

test('a filter that matches no note says that there are no entries', async () => {
  await openHistory({}, { tags: [HabitsTagsEnum.Sleep] });
  expect(shown()).toEqual([]);
  expect(screen.queryByText('You have no entries at this time')).not.toBeNull();
});

test('a second quick press changes nothing', async () => {
  const pressTwice = async (element: HTMLElement) => {
    fireEvent.click(element);
    await pass(200);
    await press(element);
  };
  const { sent } = openBlock({});
  await pressTwice(screen.getByText('New entry'));
  write('Slept well');
  await pressTwice(screen.getByText('Save'));
  expect(sent()).toHaveLength(1);

  await press(screen.getByText('All entries'));
  await press(screen.getByText('Sort'));
  await pressTwice(screen.getByText('View results'));
  expect(screen.getByText('My journal history')).toBeTruthy();
});
