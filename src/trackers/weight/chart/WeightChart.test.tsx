/*
 * Tests the chart's flyouts and its spoken label through a small host component that owns the goal
 * and the tooltip state. Buttons in the host change the goal or ask for the newest flyout, and
 * simulated mouse events press on the chart itself.
 */
import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { Range } from '@/core/dates/timeProcessing';
import { weightEntry } from '@/trackers/weight/fakeWeights';
import { useTooltips } from '@/ui/charts/useTooltips';
import { fakeClock, pass } from '@/ui/fakeClock';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { WeightChart } from './WeightChart';

jest.mock('@/ui/theme/screenMetrics', () => ({
  screenWidth: 390,
  // A fixed width keeps the layout, and so the pixel positions pressed below, the same on each
  // run.
  useScreenWidth: () => 390,
  tabHeight: 48,
}));

// The chart shows four weeks over 300 pixels. Once the goal is 140, its value axis goes from 135 to 175.
const dates = ['2026-02-07', '2026-02-14', '2026-02-21', '2026-02-28', '2026-03-07'].map(
  (day) => new Date(day),
);
const point = (day: string, pounds: number) => weightEntry(day, pounds, { entryDateandTime: day });
const line = [point('2026-02-07', 170), point('2026-02-14', 170), point('2026-02-28', 150.5)];
/**
 * The first point only starts the line. It has no dot, and the label checked at the end leaves it
 * out.
 */
const dots = line.slice(1);
const healthyRange: [number, number] = [120, 160];

function Log() {
  // The button and the chart must share one useTooltips call, since `showTooltip` reaches the
  // chart through `externalMutations`.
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

fakeClock();

test('one flyout at a time: the newest when asked for, the pressed one, none after a press beside', async () => {
  renderWithProviders(<Log />);
  const chart = screen.getByRole('img');
  // Sends the whole sequence of a real press, moving the faked clock on between its events.
  const press = async (clientX: number, clientY: number) => {
    fireEvent.mouseDown(chart, { clientX, clientY, buttons: 1 });
    await pass(100);
    fireEvent.mouseUp(chart, { clientX, clientY });
    await pass(100);
    fireEvent.click(chart, { clientX, clientY });
  };
  // Finds rendered text only, so the averages in the chart's aria-label don't count as flyouts.
  const flyouts = () => screen.queryAllByText(/^avg/).map(({ textContent }) => textContent);

  expect(flyouts()).toEqual([]);
  fireEvent.click(screen.getByText('show newest'));
  expect(flyouts()).toEqual(['avg 150.5 lbs']);
  // The new goal moves the value axis, and the open flyout has to survive that.
  fireEvent.click(screen.getByText('change goal'));
  expect(flyouts()).toEqual(['avg 150.5 lbs']);
  // Aims at February 14: one week of four is 300 / 4 = 75 pixels along the line, and 170 lies near
  // the top of an axis from 135 to 175.
  await press(95, 75);
  expect(flyouts()).toEqual(['avg 170 lbs']);
  // A point's date is the last day of its week, so February 14 reads as 2/8 - 2/14.
  expect(screen.getByText('2/8 - 2/14')).toBeTruthy();
  await press(300, 300);
  expect(flyouts()).toEqual([]);

  // The label names the changed goal, 140, and both dots, though no flyout is open.
  expect(chart.getAttribute('aria-label')).toBe(
    'Weight, Goal weight: 140 lbs, 2/8 - 2/14: avg 170 lbs, 2/22 - 2/28: avg 150.5 lbs',
  );
});
