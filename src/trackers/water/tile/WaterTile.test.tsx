import { act, fireEvent, screen } from '@testing-library/react';
import { late } from '@/core/http/fakeServer';
import { trackedData } from '@/core/telemetry/trackedEvents';
import { announcements } from '@/platform/announcements/announcements';
import { GET_WATER_PROFILE } from '@/trackers/water/actions';
import { fakeWater, waterDashboard } from '@/trackers/water/fakeWater';
import { getWaterDailyTotal } from '@/trackers/water/selectors';
import { EnableWaterTracker } from '@/trackers/water/tracker/EnableWaterTracker';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { screens } from '@/ui/navigation/screens';
import { button, field, type } from '@/ui/renderedControls';
import { useOpenWaterTracker } from './useOpenWaterTracker';
import { WaterTile } from './WaterTile';

// Mocked, because animations end at once in these tests, and the banner would disappear with them.
const mockPlayBanner = jest.fn();
jest.mock('@/trackers/tile/useGoalBanner', () => ({
  useGoalBanner: () => ({ play: mockPlayBanner }),
}));

fakeClock('2026-03-12T10:00');
beforeEach(() => {
  mockPlayBanner.mockClear();
});

const Today = () => <WaterTile onPress={useOpenWaterTracker('today')} />;

/** Renders Today. Unless `options` say otherwise, the back end doesn't respond to writes. */
async function renderTile(options: Parameters<typeof fakeWater>[0]) {
  const answers = {
    'POST water-log//': 'no answer',
    'PATCH water-log/w77/': 'no answer',
    'DELETE water-log/w77/': 'no answer',
  } as const;
  const { store, passed } = fakeWater({ answers, ...options });
  renderScreens({ Today, [screens.WaterTracker]: EnableWaterTracker }, store);
  await pass();
  const triggers = () => passed.filter((type) => /Water Log\] Trigger/.test(type));
  return { store, triggers };
}

async function fillSheet(opener: string, title: string, text: string, action: string) {
  await press(button(opener));
  fireEvent.change(screen.getByLabelText(title, { selector: 'input, textarea' }), {
    target: { value: text },
  });
  fireEvent.click(screen.getByText(action));
  await pass(0);
}
const setTotal = (text: string) =>
  fillSheet('Edit total water:', 'Edit total water:', text, 'Save');

test.each([
  { isActive: null, shown: 'Hydration tracking' },
  { isActive: false, shown: 'Drink 64 oz of water a day for better hydration.' },
])('with the switch $isActive Today shows "$shown"', async ({ isActive, shown }) => {
  await renderTile({ isActive, dashboard: waterDashboard(0) });
  expect(screen.queryByText(shown)).not.toBeNull();
});

test.each([null, false])(
  'with the switch %s a failed load can be tried again',
  async (isActive) => {
    const { store } = await renderTile({
      isActive,
      answers: { 'GET water-profile/dashboard/': { status: 503 } },
    });
    act(() => void store.dispatch(GET_WATER_PROFILE.TRIGGER()));
    await pass();
    expect(screen.queryByText('Try again')).not.toBeNull();
  },
);

test.each([null, false])(
  "with the switch %s yesterday's drinks do not count as today's",
  async (isActive) => {
    const { store } = await renderTile({ isActive, dashboard: waterDashboard(40) });
    await pass(14 * 3_600_000);
    expect(getWaterDailyTotal(store.getState())).toBe(0);
  },
);

test.each([
  { isImperial: false, total: 50, remaining: '392.7 mL remaining', percent: '79%' },
  { isImperial: true, total: 42.27, remaining: '21.73 oz remaining', percent: '66%' },
  // 57.5 percent before rounding.
  { isImperial: true, total: 36.8, remaining: '27.2 oz remaining', percent: '58%' },
])('$remaining, $percent of the goal', async ({ isImperial, total, remaining, percent }) => {
  await renderTile({ isImperial, dashboard: waterDashboard(total) });
  expect(screen.queryByText(remaining)).not.toBeNull();
  expect(screen.queryByText(percent)).not.toBeNull();
});

test.each([
  { total: 40, sent: 1, hasBanner: false },
  { total: 56, sent: 1, hasBanner: true },
  { total: 64, sent: 1, hasBanner: false },
  { total: 991, sent: 1, hasBanner: false },
  { total: 992, sent: 0, hasBanner: false },
])('8 oz on top of $total', async ({ total, sent, hasBanner }) => {
  const { triggers } = await renderTile({ dashboard: waterDashboard(total) });
  await press(button('8 oz'));
  expect(triggers()).toHaveLength(sent);
  expect(mockPlayBanner).toHaveBeenCalledTimes(hasBanner ? 1 : 0);
  expect(screen.queryByText('Invalid entry: maximum 999 oz') !== null).toBe(sent === 0);
  expect(trackedData('habit_log')).toMatchObject([
    { hydration_value: total + 8, hydration_amt: 8, hydration_type: 'preset', unit: 'oz' },
  ]);
  await pass(10_000);
  expect(screen.queryByText(/^Invalid entry/)).toBeNull();
});

test('a press counts from the total that is still on its way', async () => {
  await renderTile({ dashboard: waterDashboard(48) });
  await press(button('8 oz'));
  await press(button('8 oz'));
  expect(trackedData('habit_log')).toMatchObject([
    { hydration_value: 56 },
    { hydration_value: 64 },
  ]);
  expect(mockPlayBanner).toHaveBeenCalledTimes(1);
});

test('the second press on an empty day is dropped, and reaches no goal', async () => {
  const { triggers } = await renderTile({ dashboard: { ...waterDashboard(0), goal_imperial: 30 } });
  await press(button('8 oz'));
  await press(button('24 oz'));
  expect(triggers()).toEqual(['[Add Water Log] Trigger']);
  expect(trackedData('habit_log')).toHaveLength(2);
  expect(mockPlayBanner).not.toHaveBeenCalled();
});

test('a total of 0 removes the log, and for a moment no drink is taken', async () => {
  const { triggers } = await renderTile({ dashboard: waterDashboard(40) });
  await setTotal('0');
  await press(button('8 oz'));
  expect(triggers()).toEqual(['[Delete Water Log] Trigger']);
  expect(trackedData('habit_log')[0]).toMatchObject({
    hydration_type: 'total',
    hydration_amt: -40,
  });

  await pass(1500);
  await press(button('8 oz'));
  expect(triggers()).toHaveLength(2);
});

test('a total that is being typed stays while the drink before it fails, and goes at midnight', async () => {
  const answers = { 'PATCH water-log/w77/': () => late(3000, { status: 503 }) };
  const { triggers } = await renderTile({ dashboard: waterDashboard(40), answers });
  await press(button('8 oz'));
  await press(button('Edit total water:'));
  expect(field().value).toBe('48');
  type('64');
  await pass(2000);
  expect(field().value).toBe('64');

  await pass(14 * 3_600_000);
  fireEvent.click(button('Save'));
  expect(triggers()).toEqual(['[Edit Water Log] Trigger']);
});

test('a total that is typed right after the one of 0 is taken', async () => {
  const { triggers } = await renderTile({ dashboard: waterDashboard(40) });
  await setTotal('0');
  await setTotal('24');
  expect(triggers()).toHaveLength(2);
});

test('nothing makes a log of 0 on an empty day', async () => {
  const { triggers } = await renderTile({ dashboard: waterDashboard(0) });
  await fillSheet('Other', 'Add custom amount:', '0', 'Add');
  await setTotal('00');
  expect(trackedData('habit_log')).toMatchObject([
    { hydration_type: 'custom' },
    { hydration_type: 'total' },
  ]);
  expect(triggers()).toEqual([]);
});

test("no drink is sent while the member's units are a guess, and she is told", async () => {
  const spoken = jest.spyOn(announcements, 'announceAlert');
  const { triggers } = await renderTile({ isImperial: null, dashboard: waterDashboard(40) });
  await press(button('8 oz'));
  expect(triggers()).toEqual([]);
  const warning = screen.getByRole('alert').textContent;
  expect(warning).toMatch(/units/i);
  expect(spoken).toHaveBeenCalledWith(warning);
});

test("the tracker's screen reports its opening, its note and its call to action", async () => {
  await renderTile({ dashboard: waterDashboard(40, { notes: 'Tea' }) });
  await press(button('Hydration tracking'));
  expect(trackedData('habit_tracker_card')).toMatchObject([
    { habit: 'water', enabled: false, progress: 40, habit_goal: 64, screen_name: 'today' },
  ]);
  expect(trackedData('habit_tracker_view')).toMatchObject([
    { enabled: false, screen_name: 'today' },
  ]);

  await press(button(/^Close/));
  expect(trackedData('CTA_Click')).toMatchObject([{ cta_text: 'water_goal', action: 'dismiss' }]);
  expect(screen.queryByText('Set water goal')).toBeNull();

  await fillSheet('Edit', 'Note', 'Green tea', 'Save');
  expect(trackedData('note_entry')).toMatchObject([
    { habit: 'hydration', action: 'edit', entry_date: '2026-03-12' },
  ]);
});
