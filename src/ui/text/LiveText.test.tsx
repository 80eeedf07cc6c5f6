/*
 * Checks that `LiveText` announces a changed text on iOS while its screen is open, and leaves
 * Android to its live region. `Total` hands its setter out through `drink`, so the test can change
 * the number from outside, as a press elsewhere would.
 */
import { act, screen } from '@testing-library/react';
import { useEffect, useState } from 'react';
import { announcements } from '@/platform/announcements/announcements';
import { fakeClock } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { LiveText } from './LiveText';

fakeClock();

let drink: (ounces: number) => void;

function Total() {
  const [total, setTotal] = useState(8);
  // Runs after every render, so `drink` adds to the latest total. Set only once, it would keep
  // adding to 8.
  useEffect(() => {
    drink = (ounces) => act(() => setTotal(total + ounces));
  });
  return <LiveText>{total}</LiveText>;
}

test.each([
  { phone: 'ios', told: [['16']] },
  // TalkBack speaks a live region by itself.
  { phone: 'android', told: [] },
])('$phone is told what a press has changed, on the open screen only', ({ phone, told }) => {
  sessionStorage.setItem('operatingSystem', phone);
  const announce = jest.spyOn(announcements, 'announceAlert');
  const navigation = renderScreens({ Total, Other: () => null });

  drink(8);
  expect(screen.getByText('16').getAttribute('aria-live')).toBe('polite');
  act(() => navigation.navigate('Other'));
  // This press comes while `Other` is open, so 24 must not be announced; 16 remains the only call
  // on iOS.
  drink(8);
  expect(announce.mock.calls).toEqual(told);
});
