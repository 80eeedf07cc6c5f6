/*
 * Runs the weight tile against a fake store with fake server answers, and replaces navigation with
 * a mock. The first test follows a press into the entry screen's handlers and checks navigation,
 * analytics and the request. The others check what the tile shows while data reloads or fails to
 * load. Store changes are wrapped in `act`, so that the tile has rendered again before the next
 * check.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { GET_UNITS_SETTINGS } from '@/app/member/units/actions';
import type { TrackerUser } from '@/app/member/units/api';
import type { Answers } from '@/core/store/fakeStore';
import { trackedEvents } from '@/core/telemetry/trackedEvents';
import type { NewEntryParams } from '@/trackers/entry/entryParams';
import {
  GET_WEIGHT_ENTRIES,
  GET_WEIGHT_GOAL,
  GET_WEIGHT_GRAPH_ENTRIES,
  GET_WEIGHT_PROFILE,
} from '@/trackers/weight/actions';
import { fakeWeights, weightEntry, weightGoal } from '@/trackers/weight/fakeWeights';
import { renderInFocus } from '@/ui/navigation/renderInFocus';
import { testIDs } from '@/ui/testIDs/testIDs';
import { WeightTrackerTile } from './WeightTrackerTile';

/**
 * Jest moves `jest.mock` above the imports, and lets its factory use outer variables only if their
 * names start with "mock". The variable is read when the hook is called, by which time it has its
 * value.
 */
const mockNavigate = jest.fn();
jest.mock('@/ui/navigation/useNavigation', () => ({
  useNavigation: () => ({ navigate: mockNavigate }),
}));

/** Fills the store with a weight, a later and lighter one, and a goal of 180 lbs. */
const fill = ({ dispatch, getState }: ReturnType<typeof fakeWeights>['store']) =>
  act(async () => {
    // Completing the profile and the graph with the data already in the store is enough for the
    // tile to count them as known.
    const { weightProfile, weightGraphEntries } = getState().weightLog;
    const entries = [weightEntry('2026-03-01', 200.25), weightEntry('2026-03-10', 195.4)];
    dispatch(GET_WEIGHT_ENTRIES.COMPLETED({ data: entries }));
    dispatch(GET_WEIGHT_PROFILE.COMPLETED({ data: weightProfile.data }));
    dispatch(GET_WEIGHT_GRAPH_ENTRIES.COMPLETED({ data: weightGraphEntries.data }));
    dispatch(GET_WEIGHT_GOAL.COMPLETED(weightGoal(180)));
  });

test('the tile opens the weight log and the entry screen, and tells analytics in the units of the moment', async () => {
  const { store, requests } = fakeWeights({
    answers: { 'POST weight-logs/': 'no connection' },
  });
  renderInFocus(<WeightTrackerTile />, store);
  // Nothing is known yet, so a placeholder without the button stands in for the tile.
  expect(screen.queryByRole('button')).toBeNull();
  await fill(store);

  // 200.25 - 195.4 is rounded to 4.85 and then to 4.9.
  fireEvent.click(screen.getByText('- 4.9 lbs'));
  fireEvent.click(screen.getByText('Log weight'));
  // `withSingleTap` ignores a quick second press, which would navigate to the form again.
  fireEvent.click(screen.getByText('Log weight'));
  expect(mockNavigate.mock.calls).toEqual([
    ['Weight Log', { isClickedByTile: true }],
    ['New Weight Entry', expect.anything()],
  ]);
  const { handleNewEntry, handleNewEntryCancel }: NewEntryParams = mockNavigate.mock.lastCall[1];

  // The handlers were handed over while the units were imperial. They must still report in
  // kilograms from here on, which turns the goal of 180 lbs into 81.6.
  act(() => {
    store.dispatch(GET_UNITS_SETTINGS.COMPLETED({ is_imperial: false } as TrackerUser));
  });
  const date = 'Thu Mar 12 2026 15:05:00 GMT+0000';
  handleNewEntryCancel({ date });
  await act(async () => handleNewEntry({ date, value: 88, notes: '' }));

  // The array must match in length and order, so a second event for the same press would fail
  // here. Each event needs to contain only the listed properties.
  expect(trackedEvents()).toMatchObject([
    ['habit_tracker_card', { progress: -4.9, unit: 'lbs', habit_goal: 180 }],
    ['abandon_new_entry', { unit: 'kg', habit_goal: 81.6 }],
    ['save_new_entry', { unit: 'kilos', weight_value: 88 }],
  ]);
  expect(requests).toContainEqual(
    expect.objectContaining({
      method: 'POST',
      body: expect.objectContaining({ weight: { weightInKilos: 88 } }),
    }),
  );
});

test('the tile keeps the focus while a placeholder covers it for a reload', async () => {
  const { store } = fakeWeights();
  renderInFocus(<WeightTrackerTile />, store);
  await fill(store);
  const cover = () => screen.queryByTestId(testIDs.skeletonLoader);
  const link = screen.getByRole('link');
  act(() => link.focus());
  expect(cover()).toBeNull();

  // The entries stay known during a reload, so the tile is covered, not replaced. Replacing it
  // would remove the link from the page and lose the focus.
  act(() => void store.dispatch(GET_WEIGHT_ENTRIES.STARTED()));
  expect(cover()).not.toBeNull();
  expect(document.activeElement).toBe(link);
});

const loads = {
  'GET weight-logs/': { data: { data: [weightEntry('2026-03-10', 195.4)] } },
  'GET v2/weight-logs/graph/': {
    data: { data: { healthy_weight_range: [114, 154], weight_goal: 0, weight_logs: [] } },
  },
  'GET weight-profile/': { data: { data: { id: 1 } } },
};

// Each of the three requests fails in turn while the other two succeed.
test.each(Object.keys(loads))(
  'the tile says that %s has failed only while it has nothing to show',
  async (failing) => {
    let isDown = true;
    const answers: Answers = { 'POST weight-profile/': { status: 400 } };
    // The answers are functions that read `isDown` at each request, so one store can go through
    // failure, recovery and failure again.
    for (const [request, answer] of Object.entries(loads))
      answers[request] = () => (isDown && request === failing ? { status: 503 } : answer);
    const { store } = fakeWeights({ answers });
    renderInFocus(<WeightTrackerTile />, store);
    const load = () =>
      act(async () => {
        store.dispatch(GET_WEIGHT_ENTRIES.TRIGGER());
        store.dispatch(GET_WEIGHT_GRAPH_ENTRIES.TRIGGER());
        store.dispatch(GET_WEIGHT_PROFILE.TRIGGER());
        // `loads` has no answer for the goal, so it is completed by hand. The tile reports no
        // failure as long as the goal counts as loading.
        store.dispatch(GET_WEIGHT_GOAL.COMPLETED(store.getState().weightLog.weightGoal.data));
      });

    await load();
    const retry = await screen.findByText('Try again');
    expect(screen.queryByText(/lbs/)).toBeNull();

    isDown = false;
    fireEvent.click(retry);
    await screen.findByText('114 - 154 lbs');

    // The same request fails again, but the earlier data is still known, so the weight stays in
    // place of the error.
    isDown = true;
    await load();
    await screen.findByText('195.4 lbs');
  },
);
