/*
 * Opens the units sheet over an empty settings screen, leaves it in various ways, and checks what
 * was tracked, requested and stored. The steps of a case run in order, with time passing after
 * each one.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { fakeMember } from '@/app/member/fakeMember';
import { listenForUnitsSettings } from '@/app/member/units/sagas';
import { trackedEvents } from '@/core/telemetry/trackedEvents';
import { fakeClock, pass } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { UnitsSettings } from './UnitsSettings';

const choose = (system: string) => fireEvent.click(screen.getByText(system));
const close = () => fireEvent.click(screen.getByTestId('close-button'));
const pressOutside = () => fireEvent.click(screen.getByTestId('BSC0'));
/**
 * Leaves room for the `pass()` that follows each step. A press outside straight after opening is
 * ignored, as the case with two quick taps shows.
 */
const wait = () => {};
/**
 * Escape stands in for the back button here.
 */
const pressBack = () => fireEvent.keyUp(document, { key: 'Escape' });

fakeClock();

// `events` holds pairs of action and new value, `asked` the bodies of the requests. In the last
// case the first press lands on the selected row, which is disabled, so only the press on metric
// leaves a trace.
test.each([
  { way: 'closes it', steps: [close], events: [['dismiss', null]], asked: [] },
  { way: 'presses beside it', steps: [wait, pressOutside], events: [['abandon', null]], asked: [] },
  {
    way: 'opens it by two quick taps, and closes it',
    steps: [pressOutside, close],
    events: [['dismiss', null]],
    asked: [],
  },
  { way: 'leaves by the back button', steps: [pressBack], events: [], asked: [] },
  {
    way: 'presses the system in use, then the other one, and closes it',
    steps: [() => choose('Imperial'), () => choose('Metric'), close],
    events: [['edit', 'metric']],
    asked: [{ is_imperial: false }],
  },
])('a member who $way', async ({ steps, events, asked }) => {
  const { store, requests } = fakeMember({
    sagas: [listenForUnitsSettings],
    answers: { 'PATCH user/': { data: { data: { is_imperial: false } } } },
  });
  const navigation = renderScreens({ Settings: () => null, Units: UnitsSettings }, store);
  act(() => navigation.navigate('Units', { screenName: 'weight_settings' }));
  for (const step of steps) {
    step();
    await pass();
  }

  // Whatever the way out, the sheet must be gone.
  expect(navigation.getCurrentRoute()?.name).toBe('Settings');
  expect(trackedEvents()).toEqual(
    events.map(([action, newUnits]) => [
      'user_preference',
      {
        auralis_status: 'non-auralis',
        action,
        preference_type: 'unit_of_measurement',
        screen_name: 'weight_settings',
        original_value: 'imperial',
        set_value: newUnits,
      },
    ]),
  );
  expect(requests.map(({ body }) => body)).toEqual(asked);
  // The member starts with imperial units, so they stay unless a request was sent.
  expect(store.getState().unitsSettings.is_imperial).toBe(asked.length === 0);
});
