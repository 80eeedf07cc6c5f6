import { fireEvent, screen } from '@testing-library/react';
import { pretendMember } from '@/app/member/pretendMember';
import { appStorage } from '@/core/storage/appStorage';
import { deviceFlag } from '@/core/storage/deviceFlag';
import { trackedNames } from '@/core/telemetry/trackedEvents';
import { draw } from '@/ui/draw';
import { pass, press, pretendClock } from '@/ui/pretendClock';
import { CallToAction } from './CallToAction';

const event = { habit: 'meal', cta_text: 'first_meal', target_location: 'meal_settings' };

pretendClock();

function drawRow(
  read: () => Promise<string | null>,
  isFulfilled = false,
  flag = deviceFlag('firstMeal'),
) {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(appStorage, 'getItem').mockImplementation(read);
  const write = jest.spyOn(appStorage, 'setItem').mockRejectedValue(new Error('It is full'));
  const props = { flag, event, isFulfilled, onPress: () => {} };
  const { unmount } = draw(
    <CallToAction title="Set First Meal" {...props} />,
    pretendMember().store,
  );
  return { write, unmount };
}
const isShown = () => screen.queryByText('Set First Meal') !== null;

test.each([
  { flag: 'was never written', read: async () => null, isFulfilled: false, shown: true },
  { flag: 'is set', read: async () => 'true', isFulfilled: false, shown: false },
  { flag: "can't be read", read: () => Promise.reject(), isFulfilled: false, shown: true },
  { flag: 'is overdue', read: async () => null, isFulfilled: true, shown: false },
])('a row whose flag $flag', async ({ read, isFulfilled, shown }) => {
  const { write } = drawRow(read, isFulfilled);
  await pass();
  expect(isShown()).toBe(shown);
  expect(write.mock.calls).toEqual(isFulfilled ? [['firstMeal', 'true']] : []);
});

test('a row waits until its flag is first read, and shows at once at the next visit if it is still due', async () => {
  const slowRead = () => new Promise<null>((resolve) => setTimeout(() => resolve(null), 5000));
  const flag = deviceFlag('mealInterval');
  const { unmount } = drawRow(slowRead, false, flag);
  await pass(4000);
  expect(isShown()).toBe(false);
  await pass(1000);
  expect(isShown()).toBe(true);

  unmount();
  const next = drawRow(slowRead, false, flag);
  expect(isShown()).toBe(true);

  next.unmount();
  drawRow(slowRead, true, flag);
  expect(isShown()).toBe(false);
});

test.each([
  { part: 'title', find: (title: string) => screen.getByText(title) },
  { part: 'cross', find: (title: string) => screen.getByLabelText(`Close: ${title}`) },
])('a second quick tap on the $part leaves alone the row that has moved up', async ({ find }) => {
  const titles = ['Set First Meal', 'Set time between meals'] as const;
  const rows = titles.map((title) => (
    <CallToAction
      key={title}
      title={title}
      flag={deviceFlag(title)}
      event={event}
      onPress={() => {}}
    />
  ));
  draw(rows, pretendMember().store);
  await pass();
  fireEvent.click(find(titles[0]));
  await press(find(titles[1]));

  expect(trackedNames()).toEqual(['CTA_Click']);
  expect(titles.map((title) => screen.queryByText(title) !== null)).toEqual([false, true]);
});
