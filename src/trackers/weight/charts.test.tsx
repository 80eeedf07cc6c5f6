import { act, fireEvent, render, screen } from '@testing-library/react';
import { type ReactElement, useState } from 'react';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { GET_UNITS_SETTINGS } from '@/app/member/units/actions';
import type { TrackerUser } from '@/app/member/units/api';
import { Range } from '@/core/dates/timeProcessing';
import { forgetCalls, recordedCalls } from '@/platform/callLog/callLog';
import type { NewEntryParams } from '@/trackers/entry/entryParams';
import { useTooltips } from '@/ui/charts/useTooltips';
import { styledTheme } from '@/ui/theme/styledTheme';
import {
  GET_WEIGHT_ENTRIES,
  GET_WEIGHT_GOAL,
  GET_WEIGHT_GRAPH_ENTRIES,
  GET_WEIGHT_PROFILE,
} from './actions';
import { pretendWeights, weightEntry } from './pretendWeights';
import { WeightChart } from './WeightChart';
import { WeightTrackerTile } from './WeightTrackerTile';

const mockNavigate = jest.fn();
jest.mock('@/ui/navigation/useNavigation', () => ({
  useNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: jest.requireActual('react').useEffect,
}));
jest.mock('@/ui/theme/screenMetrics', () => ({ screenWidth: 390, tabHeight: 48 }));

const themed = (element: ReactElement) => (
  <ThemeProvider theme={styledTheme}>{element}</ThemeProvider>
);

// Four weeks over 300 pixels. With the goal the weights go from 135 to 175.
const dates = ['2026-02-07', '2026-02-14', '2026-02-21', '2026-02-28', '2026-03-07'].map(
  (day) => new Date(day),
);
const point = (day: string, pounds: number) => weightEntry(day, pounds, { entryDateandTime: day });
const line = [point('2026-02-07', 170), point('2026-02-14', 170), point('2026-02-28', 150.5)];
const dots = line.slice(1);
const healthyRange: [number, number] = [120, 160];

function Log() {
  const { externalMutations, showTooltip, clearTooltips } = useTooltips();
  const [goal, setGoal] = useState(145);
  return (
    <>
      <button type="button" onClick={() => setGoal(140)}>
        change goal
      </button>
      <button type="button" onClick={showTooltip}>
        show newest
      </button>
      <WeightChart
        range={Range.month}
        goal={goal}
        weightGoalIsActive
        dates={dates}
        weightEntriesLineData={line}
        weightEntriesDotData={dots}
        healthyRange={healthyRange}
        isImperial
        weightUnit="lbs"
        externalMutations={externalMutations}
        clearTooltips={clearTooltips}
      />
    </>
  );
}

test('one flyout at a time: the newest when asked for, the pressed one, none after a press beside', () => {
  jest.useFakeTimers();
  render(themed(<Log />));
  const chart = screen.getByRole('img');
  const press = (clientX: number, clientY: number) => {
    fireEvent.mouseDown(chart, { clientX, clientY, buttons: 1 });
    act(() => jest.advanceTimersByTime(100));
    fireEvent.mouseUp(chart, { clientX, clientY });
    act(() => jest.advanceTimersByTime(100));
    fireEvent.click(chart, { clientX, clientY });
  };
  const flyouts = () => screen.queryAllByText(/^avg/).map(({ textContent }) => textContent);

  expect(flyouts()).toEqual([]);
  fireEvent.click(screen.getByText('show newest'));
  expect(flyouts()).toEqual(['avg 150.5 lbs']);
  fireEvent.click(screen.getByText('change goal'));
  expect(flyouts()).toEqual(['avg 150.5 lbs']);
  press(95, 75);
  expect(flyouts()).toEqual(['avg 170 lbs']);
  expect(screen.getByText('2/8 - 2/14')).toBeTruthy();
  press(300, 300);
  expect(flyouts()).toEqual([]);

  expect(chart.getAttribute('aria-label')).toBe(
    'Weight, Goal weight: 140 lbs, 2/8 - 2/14: avg 170 lbs, 2/22 - 2/28: avg 150.5 lbs',
  );
  jest.useRealTimers();
});

test('the tile opens the weight log and the entry screen, and tells analytics in the units of the moment', async () => {
  forgetCalls();
  const { store, requests } = pretendWeights({
    answers: { 'POST weight-logs/': 'no connection' },
  });
  render(
    themed(
      <Provider store={store}>
        <WeightTrackerTile />
      </Provider>,
    ),
  );
  expect(screen.queryByRole('button')).toBeNull();
  const weightLog = store.getState().weightLog;
  await act(async () => {
    const entries = [weightEntry('2026-03-01', 200), weightEntry('2026-03-10', 195.4)];
    store.dispatch(GET_WEIGHT_ENTRIES.COMPLETED({ data: entries }));
    store.dispatch(GET_WEIGHT_PROFILE.COMPLETED({ data: weightLog.weightProfile.data }));
    store.dispatch(GET_WEIGHT_GRAPH_ENTRIES.COMPLETED({ data: weightLog.weightGraphEntries.data }));
    const goal = { ...weightLog.weightGoal.data, value_imperial: 2880, value_metric: 81_600 };
    store.dispatch(GET_WEIGHT_GOAL.COMPLETED(goal));
  });

  fireEvent.click(screen.getByText('- 4.6 lbs'));
  fireEvent.click(screen.getByText('Log weight'));
  expect(mockNavigate.mock.calls).toEqual([
    ['Weight Log', { isClickedByTile: true }],
    ['New Weight Entry', expect.anything()],
  ]);
  const { handleNewEntry, handleNewEntryCancel }: NewEntryParams = mockNavigate.mock.lastCall[1];

  act(() => {
    store.dispatch(GET_UNITS_SETTINGS.COMPLETED({ is_imperial: false } as TrackerUser));
  });
  const date = 'Thu Mar 12 2026 15:05:00 GMT+0000';
  handleNewEntryCancel({ date });
  await act(async () => handleNewEntry({ date, value: 88, notes: '' }));

  const events = recordedCalls('tagManagement').map(({ values }) => values[0]);
  expect(events).toMatchObject([
    {
      eventName: 'habit_tracker_card',
      dataLayer: { progress: -4.6, unit: 'lbs', habit_goal: 180 },
    },
    { eventName: 'abandon_new_entry', dataLayer: { unit: 'kg', habit_goal: 81.6 } },
    { eventName: 'save_new_entry', dataLayer: { unit: 'kilos', weight_value: 88 } },
  ]);
  expect(requests).toContainEqual(
    expect.objectContaining({
      method: 'POST',
      body: expect.objectContaining({ weight: { weightInKilos: 88 } }),
    }),
  );
});
