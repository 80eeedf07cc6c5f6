/*
 * Checks how MonthPage turns its page by swipe, arrow and Today button, and which dates its cells
 * hand to onChoose. A small host component keeps the month in state, as a real caller would, so
 * that several turns can follow each other under a fixed clock.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { fakeClock } from '@/ui/fakeClock';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { MonthPage } from './MonthPage';

// On the 31st, a step to February also has to shorten the day: addMonths gives 28 February, not a
// day in March.
fakeClock('2026-03-31T10:00');

/**
 * With today as the maximum and no minimum, the page turns back freely but never past March 2026.
 */
function History({ onChoose = () => {} }: { onChoose?: (date: Date) => void }) {
  const [month, setMonth] = useState(() => new Date());
  return (
    <MonthPage
      month={month}
      onMonthChange={setMonth}
      onChoose={onChoose}
      maximumDate={new Date()}
      withTodayButton
      renderDay={({ date, isToday, onPress }) => (
        <Text onPress={onPress}>{isToday ? 'now' : date.getDate()}</Text>
      )}
    />
  );
}

const shownMonth = () => screen.getByRole('heading').textContent;

/**
 * A positive dx moves the finger to the right. The touch starts on the 15th because every month
 * has one, and because today, the 31st, shows "now" instead of its number.
 */
function swipe(dx: number, dy = 0, end: 'touchEnd' | 'touchCancel' = 'touchEnd') {
  const day = screen.getByText('15');
  const start = [{ identifier: 0, pageX: 200, pageY: 200 }];
  const finger = [{ identifier: 0, pageX: 200 + dx, pageY: 200 + dy }];
  fireEvent.touchStart(day, { touches: start, changedTouches: start });
  act(() => jest.advanceTimersByTime(50));
  fireEvent.touchMove(day, { touches: finger, changedTouches: finger });
  fireEvent[end](day, { touches: [], changedTouches: finger });
}

// The second case goes March, February, January, February. In the third, the target is 30 April,
// which the maximum pulls back to 31 March, another month, so the page stays.
test.each([
  { way: 'to the right', swipes: [[80]], month: 'February 2026' },
  { way: 'twice right, once left', swipes: [[80], [80], [-80]], month: 'February 2026' },
  { way: 'beyond the last day', swipes: [[-80]], month: 'March 2026' },
  { way: 'that is too short', swipes: [[20]], month: 'March 2026' },
  { way: 'that scrolls the list', swipes: [[60, 120]], month: 'March 2026' },
] as { way: string; swipes: [number, number?][]; month: string }[])(
  'a swipe $way leaves $month',
  ({ swipes, month }) => {
    renderWithProviders(<History />);
    for (const [dx, dy] of swipes) swipe(dx, dy);
    expect(shownMonth()).toBe(month);
  },
);

test('a swipe counts although the list has taken the touch over, and a scroll does not', () => {
  renderWithProviders(<History />);
  // Mostly vertical, so it counts as a scroll. The swipe after it runs on the same page and must
  // still work.
  swipe(10, 60, 'touchCancel');
  expect(shownMonth()).toBe('March 2026');
  swipe(36, 8, 'touchCancel');
  expect(shownMonth()).toBe('February 2026');
});

test('own cells choose their day and know today, to which a button leads back', () => {
  const chosen: string[] = [];
  renderWithProviders(
    <History onChoose={(date) => chosen.push(timeProcessing.format(date, 'YYYY-MM-DD'))} />,
  );
  // An arrow is labelled with the month it leads to.
  fireEvent.click(screen.getByLabelText('February 2026'));
  expect(screen.queryByText('now')).toBeNull();
  fireEvent.click(screen.getByText('28'));
  // Only turns the page: the expected list has no entry for this press.
  fireEvent.click(screen.getByText('Today'));
  fireEvent.click(screen.getByText('now'));
  expect(chosen).toEqual(['2026-02-28', '2026-03-31']);
});
