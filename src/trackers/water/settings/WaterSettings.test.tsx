/*
 * Renders the water settings against a fake app and works them as a member would, through buttons,
 * the goal's field and the switch. Each test then checks what was sent, shown, stored or tracked.
 * The goal's tests cover the limits, the rounding and units that aren't known yet.
 */
import { screen } from '@testing-library/react';
import { trackedEvents } from '@/core/telemetry/trackedEvents';
import { fakeWater, waterDashboard } from '@/trackers/water/fakeWater';
import { getWaterTrackerIsActive } from '@/trackers/water/selectors';
import { fakeClock, press } from '@/ui/fakeClock';
import { renderInFocus } from '@/ui/navigation/renderInFocus';
import { button, field, type } from '@/ui/renderedControls';
import { WaterSettings } from './WaterSettings';

fakeClock('2026-03-12T10:00');

/**
 * Null for isImperial stands for units that aren't known, and null for isActive for a switch that
 * was never touched.
 */
function open(options: { isImperial?: boolean | null; isActive?: boolean | null }) {
  const app = fakeWater({ ...options, dashboard: waterDashboard(0) });
  renderInFocus(<WaterSettings />, app.store);
  return app;
}

// Each value lies just outside its limit. The metric limits are the ones in ounces, converted and
// rounded: 999 × 29.5735 gives 29,544.
test.each([
  { isImperial: true, typed: '0', error: 'minimum 1 oz' },
  { isImperial: true, typed: '1000', error: 'maximum 999 oz' },
  { isImperial: false, typed: '29', error: 'minimum 30 mL' },
  { isImperial: false, typed: '29545', error: 'maximum 29,544 mL' },
])('a goal of $typed is refused: $error', async ({ isImperial, typed, error }) => {
  const { requests } = open({ isImperial });
  await press(button(/ounces|liters/));
  type(typed);
  await press(button('Save'));

  expect(screen.queryByText(`Invalid entry: ${error}`)).not.toBeNull();
  expect(requests).toEqual([]);
});

// The goal of 64 oz is 1892.7 mL. The field drops the fraction, and that alone must not bring up
// the warning.
test('a goal in millilitres opens without its fraction, and warns of any but the recommended one', async () => {
  const { requests } = open({ isImperial: false });
  await press(button(/1.89 liters$/));
  expect(field().value).toBe('1892');
  expect(screen.queryByText(/1.89 liters of/)).toBeNull();

  type('2000');
  expect(screen.queryByText(/1.89 liters of/)).not.toBeNull();
  await press(button('Save'));
  expect(requests[0]?.body).toEqual({ goal: 2000, is_imperial: false });
  expect(trackedEvents()).toMatchObject([
    ['habit_goal', { original_value: 1892.7, set_value: 2000, unit: 'ml' }],
  ]);
});

// The row still shows a goal in ounces, but saving must raise an alert instead of sending 80 in a
// unit that may be wrong.
test('no goal is sent in units that are only guessed', async () => {
  const { requests } = open({ isImperial: null });
  await press(button(/64 ounces$/));
  type('80');
  await press(button('Save'));

  expect(requests).toEqual([]);
  expect(screen.queryByRole('alert')).not.toBeNull();
});

// Null counts as on, so the first press turns tracking off.
test.each([
  { isActive: null, name: 'Disable water tracking', enabled: false },
  { isActive: false, name: 'Enable water tracking', enabled: true },
])('with $isActive stored, the switch offers "$name"', async ({ isActive, name, enabled }) => {
  const { store } = open({ isActive });
  await press(screen.getByRole('switch', { name }));

  expect(getWaterTrackerIsActive(store.getState())).toBe(enabled);
  expect(trackedEvents()).toMatchObject([['habit_toggle', { habit: 'water', enabled }]]);
});
