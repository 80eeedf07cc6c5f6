/*
 * Opens the sheet above another screen and clicks beside it twice: 200 ms after opening, the click
 * must leave it open; after a further wait, it must lead back to Membership.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { fakeMember } from '@/app/member/fakeMember';
import { fakeClock, pass } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { ChangeDateConfirmation } from './ChangeDateConfirmation';

fakeClock();

test("only a tap of its own beside the sheet cancels, not the second one on the calendar's Confirm", async () => {
  const { store } = fakeMember();
  const navigation = renderScreens({ Membership: () => null, ChangeDateConfirmation }, store);
  const params = { currentDate: '2026-03-30', warning: false };
  act(() => navigation.navigate('ChangeDateConfirmation', params));
  const sheet = screen.getByTestId('deeplink-window');
  expect(document.activeElement).toBe(sheet);
  // The backdrop is found by its place, directly before the sheet.
  const backdrop = sheet.previousElementSibling as Element;

  await pass(200);
  fireEvent.click(backdrop);
  expect(navigation.getCurrentRoute()?.name).toBe('ChangeDateConfirmation');

  await pass();
  fireEvent.click(backdrop);
  expect(navigation.getCurrentRoute()?.name).toBe('Membership');
});
