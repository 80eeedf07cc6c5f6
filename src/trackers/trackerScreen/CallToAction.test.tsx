/*
 * Checks when a `CallToAction` is shown and what its flag holds after mounting, then that two
 * quick taps on neighbouring rows answer just the first.
 */
import { fireEvent, screen } from '@testing-library/react';
import { fakeMember } from '@/app/member/fakeMember';
import { deviceFlag } from '@/core/storage/deviceFlag';
import { trackedNames } from '@/core/telemetry/trackedEvents';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { CallToAction } from './CallToAction';

const event = { habit: 'meal', cta_text: 'first_meal', target_location: 'meal_settings' };

fakeClock();

test.each([
  { flag: 'was never written', stored: null, isFulfilled: false, shown: true },
  { flag: 'is set', stored: true, isFulfilled: false, shown: false },
  { flag: 'is overdue', stored: null, isFulfilled: true, shown: false },
])('a row whose flag $flag shows from the first moment: $shown', ({ stored, ...row }) => {
  const flag = deviceFlag('firstMeal');
  // Must come before the render: the row reads its flag while it mounts.
  if (stored) flag.write(stored);
  const props = { flag, event, isFulfilled: row.isFulfilled, onPress: () => {} };
  renderWithProviders(<CallToAction title="Set First Meal" {...props} />, fakeMember().store);
  // Looked up without waiting, so a row that flashed up before hiding would fail.
  expect(screen.queryByText('Set First Meal') !== null).toBe(row.shown);
  // Mounting a fulfilled row writes true. For the first case, `null || false || null` gives null:
  // merely showing a row must not settle it.
  expect(flag.read()).toBe(stored || row.isFulfilled || null);
});

test.each([
  { part: 'title', find: (title: string) => screen.getByText(title) },
  { part: 'cross', find: (title: string) => screen.getByLabelText(`Close: ${title}`) },
])('a second quick tap on the $part leaves alone the row that has moved up', async ({ find }) => {
  const titles = ['Set First Meal', 'Set time between meals'] as const;
  // Each row has a flag of its own, named after its title, so settling the first can't hide the
  // second.
  const rows = titles.map((title) => (
    <CallToAction
      key={title}
      title={title}
      flag={deviceFlag(title)}
      event={event}
      onPress={() => {}}
    />
  ));
  renderWithProviders(rows, fakeMember().store);
  await pass();
  fireEvent.click(find(titles[0]));
  // The first row is gone by now, so this tap hits a different button. It must be ignored all the
  // same, which a lock kept per button wouldn't achieve.
  await press(find(titles[1]));

  expect(trackedNames()).toEqual(['CTA_Click']);
  expect(titles.map((title) => screen.queryByText(title) !== null)).toEqual([false, true]);
});
