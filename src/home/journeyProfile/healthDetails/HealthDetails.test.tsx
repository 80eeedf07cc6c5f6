/*
 * Opens the HealthDetails screen on a fake body profile and checks its height, age and sex rows:
 * what they show, which changes they send and what analytics is told. Each test sets up a profile
 * with open, works the sheets through rendered controls, then reads the sent changes from
 * changes() and the dispatched actions from count(). The clock is fixed, since the expected ages
 * depend on today's date.
 */
import { act, screen } from '@testing-library/react';
import type { CurrentUser } from '@/app/member/profile/accountRecords';
import { trackedData } from '@/core/telemetry/trackedEvents';
import { ENABLE_DISABLE_APPLE_HEALTH } from '@/trackers/motion/actions';
import {
  GET_WEIGHT_GRAPH_ENTRIES,
  UPDATE_LAST_APPLE_HEALTH_HEIGHT_ENTRY,
} from '@/trackers/weight/actions';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { button, leaveSheet, turn, type } from '@/ui/renderedControls';
import { testIDs } from '@/ui/testIDs/testIDs';
import { type Body, fakeBodyProfile } from './fakeBodyProfile';
import { HealthDetails } from './HealthDetails';

// All ages below are counted from this evening, 14 June 2026.
fakeClock('2026-06-14T21:00');

function open(body?: Body) {
  const app = fakeBodyProfile(body);
  renderScreens({ HealthDetails }, app.store);
  return app;
}

describe('the height', () => {
  // The wheels offer whole inches and at most 7 feet, and each is limited on its own. 97 inches is
  // 8 feet 1 inch, so the wheels open on 7 and 1, which saves 7 * 12 + 1 = 85. No height opens on
  // the lowest choice, 1 foot, and saves 12; 70.1 loses its fraction and saves 70.
  test.each([
    { inches: 0, shown: 'Add', wheels: ['1 foot', '0 inches'], saved: 12 },
    { inches: 70, shown: '5\'10" feet', wheels: ['5 feet', '10 inches'], saved: 70 },
    { inches: 70.1, shown: '5\'10.1" feet', wheels: ['5 feet', '10 inches'], saved: 70 },
    { inches: 95, shown: '7\'11" feet', wheels: ['7 feet', '11 inches'], saved: 95 },
    { inches: 97, shown: '8\'1" feet', wheels: ['7 feet', '1 inch'], saved: 85 },
  ])('of $inches inches reads $shown and opens on $wheels', async ({ inches, ...expected }) => {
    const { changes } = open({ inches });
    await press(button(`Height ${expected.shown}`));
    const wheels = screen.getAllByRole('slider').map((wheel) => wheel.getAttribute('aria-label'));
    expect(wheels).toEqual(expected.wheels);

    await leaveSheet('Save');
    expect(changes()).toEqual([{ height: expected.saved, is_imperial: true }]);
    expect(trackedData()).toEqual([
      {
        screen_name: 'journey_profile',
        data_type: 'height',
        action: inches ? 'edit' : 'add',
        original_value: inches ? `${inches}` : 'null',
        set_value: `${expected.saved}`,
        unit: 'in',
      },
    ]);
  });

  // Both limits, 31 and 241, are still accepted. 70.5 lies between them but is not sent, because
  // it is no whole number.
  test.each([
    { typed: '30', sent: [] },
    { typed: '31', sent: [{ height: 31, is_imperial: false }] },
    { typed: '241', sent: [{ height: 241, is_imperial: false }] },
    { typed: '242', sent: [] },
    { typed: '70.5', sent: [] },
  ])('of $typed cm sends $sent', async ({ typed, sent }) => {
    const { changes } = open({ isImperial: false, centimetres: 170 });
    await press(button('Height 170 cm'));
    type(typed);
    await press(button('Save'));
    expect(changes()).toEqual(sent);
  });

  // Only the action tells the two ways out apart. Both values are the current height, in the unit
  // that the member uses: 67 inches or 170 cm.
  test.each([
    { isImperial: true, way: 'backdrop', action: 'abandon', value: '67' },
    { isImperial: true, way: 'Close', action: 'dismiss', value: '67' },
    { isImperial: false, way: 'backdrop', action: 'abandon', value: '170' },
  ] as const)('left by $way is reported as $action', async ({ isImperial, way, action, value }) => {
    const { changes } = open({ isImperial, inches: 67, centimetres: 170 });
    await press(button(/^Height/));
    await leaveSheet(way);
    expect(trackedData()).toMatchObject([{ action, original_value: value, set_value: value }]);
    expect(changes()).toEqual([]);
  });

  // Each height is sent along with is_imperial, so a wrong guess would store the number in the
  // wrong unit. Save has to raise an alert instead.
  test('is not sent while the units are a guess', async () => {
    const { changes } = open({ areUnitsKnown: false });
    await press(button('Height Add'));
    await press(button('Save'));
    expect(screen.getByRole('alert').textContent).toContain("your units haven't loaded");
    expect(changes()).toEqual([]);
  });

  // A failed save falls back to the old 70 inches, and the chart is fetched again in both cases.
  test.each([
    { answer: { data: { data: { id: 1, height_imperial: 71 } } }, shown: '5\'11"' },
    { answer: { status: 503 }, shown: '5\'10"' },
  ])('reads $shown after its save, with a new chart', async ({ answer, shown }) => {
    // The GET fails on purpose: the new height can then come only from the answer to the PATCH.
    const answers = { 'PATCH weight-profile/': answer, 'GET weight-profile/': { status: 503 } };
    const { count } = open({ inches: 70, answers });
    await press(button(/^Height/));
    turn('10 in', 'ArrowDown');
    await leaveSheet('Save');
    expect(button(/^Height/).textContent).toContain(shown);
    expect(count(GET_WEIGHT_GRAPH_ENTRIES.TRIGGER)).toBe(1);
  });

  test('keeps its row, and the focus on it, while it is being saved', async () => {
    // An answer that never comes keeps the row in its saving state for the assertions.
    open({ inches: 70, answers: { 'PATCH weight-profile/': 'no answer' } });
    const row = button(/^Height/);
    act(() => row.focus());
    await press(row);
    await leaveSheet('Save');
    expect(screen.queryByTestId(testIDs.skeletonLoader)).not.toBeNull();
    // Compares the element itself, so a row that was removed and rendered anew would fail here
    // even if it looked the same.
    expect(document.activeElement).toBe(row);
  });

  test('is asked of Apple Health once that is connected, and can no longer be changed', async () => {
    const { store, count } = open();
    expect(count(UPDATE_LAST_APPLE_HEALTH_HEIGHT_ENTRY.TRIGGER)).toBe(0);
    // The connection is made while the screen is already open, so the screen has to react to the
    // change and not just look once on mount.
    act(() => void store.dispatch(ENABLE_DISABLE_APPLE_HEALTH(true)));
    await pass();
    expect(count(UPDATE_LAST_APPLE_HEALTH_HEIGHT_ENTRY.TRIGGER)).toBe(1);
    // DetailRow renders no button around a row without onPress, which is how a read-only height
    // shows.
    expect(screen.getByText('Height').closest('[role=button]')).toBeNull();
  });
});

describe('the age', () => {
  // The birthday on 13 June has just passed, the one on 16 June has not, hence 36 and 35. A date
  // in the future gives 0 and not a negative age.
  test.each([
    { birthDate: '1990-06-13', shown: '36 years' },
    { birthDate: '1990-06-16', shown: '35 years' },
    { birthDate: '2025-01-01', shown: '1 year' },
    // In a time zone ahead of UTC, today's date can still be in the future in UTC.
    { birthDate: '2026-06-16', shown: '0 years' },
  ])('of one born on $birthDate is $shown', ({ birthDate, shown }) => {
    open({ user: { birthDate } });
    expect(button(/^Age/).textContent).toBe(`Age${shown}`);
  });

  test('is stored as the day that the wheels show', async () => {
    const { changes } = open({ user: { birthDate: '1990-03-01' } });
    await press(button('Age 36 years'));
    // Cancelling first shows that it sends no change but does report a dismiss, with null as the
    // new value.
    await press(screen.getByText('Cancel'));
    await press(button('Age 36 years'));
    turn('1990', 'ArrowUp');
    await press(screen.getByText('Confirm'));

    // Only the year wheel was turned, so month and day must come back as they were. A shift
    // between time zones would show here as a different day.
    expect(changes()).toEqual([{ birthDate: '1989-03-01' }]);
    expect(screen.getByText('37 years')).toBeTruthy();
    expect(trackedData()).toMatchObject([
      { data_type: 'Age', action: 'dismiss', original_value: '36', set_value: 'null' },
      { data_type: 'Age', action: 'edit', original_value: '36', set_value: '37' },
    ]);
  });
});

// Every pick is sent at once, but a single event follows when the sheet closes, comparing the
// first value with the last. Going from Male to Female and back therefore sends two changes and
// still counts as a dismiss with null as the new value.
test.each<{ gender: CurrentUser['gender']; picks: string[]; sent: string[]; event: string[] }>([
  { gender: undefined, picks: [], sent: [], event: ['dismiss', 'null', 'null'] },
  {
    gender: undefined,
    picks: ['Prefer not to say'],
    sent: ['PREFERNOTTOSAY'],
    event: ['add', 'null', 'prefer not to say'],
  },
  {
    gender: 'PREFERNOTTOSAY',
    picks: ['Female'],
    sent: ['FEMALE'],
    event: ['edit', 'prefer not to say', 'female'],
  },
  {
    gender: 'MALE',
    picks: ['Female', 'Male'],
    sent: ['FEMALE', 'MALE'],
    event: ['dismiss', 'male', 'null'],
  },
])('the sex $gender after picking $picks is reported as $event', async (given) => {
  const { changes } = open({ user: { gender: given.gender } });
  await press(button(/^Sex/));
  // The picks run one after the other, each waiting for the last, because their order is part of
  // what is checked.
  for (const name of given.picks) await press(screen.getByRole('radio', { name }));
  await leaveSheet('Close');

  const [action, original_value, set_value] = given.event;
  expect(changes()).toEqual(given.sent.map((gender) => ({ gender })));
  expect(trackedData()).toEqual([
    { screen_name: 'journey_profile', data_type: 'sex', action, original_value, set_value },
  ]);
  // The fallback to Add holds because the one case without picks also starts without a value.
  expect(button(/^Sex/).textContent).toBe(`Sex${given.picks.at(-1) ?? 'Add'}`);
});
