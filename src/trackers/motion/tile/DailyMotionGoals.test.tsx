/*
 * Checks the list of goals in both of its modes. With `onCheck` the boxes go on showing the stored
 * state, while with `history` they change on tap and the differences are collected in the parent,
 * whose part `Form` plays. The clock starts one minute before midnight, so that a wait of 61
 * seconds ends on the next day.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { fakeClock, pass } from '@/ui/fakeClock';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { DailyMotionGoals } from './DailyMotionGoals';
import type { ChangedGoals } from './MotionGoalItem';

fakeClock('2026-03-12T23:59');

/**
 * Out of order on purpose: by ID they are Walk (3), Swim (7), Stairs (12). The array is frozen, so
 * sorting it in place would throw.
 */
const items = Object.freeze([
  { id: 12, challenge: 'Stairs' },
  { id: 3, challenge: 'Walk', is_completed: true },
  { id: 7, challenge: 'Swim', is_completed: false },
]);

function Form({ onDraw }: { onDraw: (changedGoals: ChangedGoals) => void }) {
  const [changedGoals, setChangedGoals] = useState<ChangedGoals>({});
  // Runs at each render, so the last call holds the latest collected ticks.
  onDraw(changedGoals);
  return <DailyMotionGoals history items={items} setChangedGoals={setChangedGoals} />;
}

const tick = (name: string) => fireEvent.click(screen.getByRole('checkbox', { name }));
/**
 * Without `checked` the query returns the boxes in either state.
 */
const boxes = (checked?: boolean) =>
  screen.queryAllByRole('checkbox', { checked }).map((box) => box.getAttribute('aria-label'));

test('a tap on a goal of today reports its place by id, and waits for the stored state', () => {
  const onCheck = jest.fn();
  renderWithProviders(<DailyMotionGoals items={items} onCheck={onCheck} />);
  tick('Walk');
  tick('Stairs');

  expect(boxes()).toEqual(['Walk', 'Swim', 'Stairs']);
  expect(boxes(true)).toEqual(['Walk']);
  // Walk is stored as completed, so its tap reports false, at place 0. Stairs comes last by ID, at
  // place 2.
  expect(onCheck.mock.calls).toEqual([
    [false, 3, 0],
    [true, 12, 2],
  ]);
});

test("the day's first tick keeps the focus, although today's log brings copies of the goals", () => {
  const { rerender } = renderWithProviders(<DailyMotionGoals items={items} />);
  const walk = screen.getByRole('checkbox', { name: 'Walk' });
  act(() => walk.focus());
  // The IDs become 23, 27 and 32, which leaves the order as it was.
  rerender(<DailyMotionGoals items={items.map((goal) => ({ ...goal, id: goal.id + 20 }))} />);
  expect(document.activeElement).toBe(walk);
});

test("an entry's form collects only the ticks that differ from the stored ones", async () => {
  const onDraw = jest.fn();
  renderWithProviders(<Form onDraw={onDraw} />);
  // A busy phone doesn't re-render between these taps.
  act(() => ['Swim', 'Stairs', 'Walk'].forEach(tick));
  // The second tap brings Swim back to its stored state, so its entry is dropped again.
  tick('Swim');

  expect(onDraw).toHaveBeenLastCalledWith({ 12: true, 3: false });
  expect(boxes(true)).toEqual(['Stairs']);

  await pass(61_000);
  expect(boxes(true)).toEqual([]);
});
