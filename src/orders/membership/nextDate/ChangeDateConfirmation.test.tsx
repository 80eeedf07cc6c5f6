import { act, fireEvent, screen } from '@testing-library/react';
import { pretendMember } from '@/app/member/pretendMember';
import { drawScreens } from '@/ui/navigation/drawScreens';
import { pass, pretendClock } from '@/ui/pretendClock';
import { ChangeDateConfirmation } from './ChangeDateConfirmation';

pretendClock();

test("only a tap of its own beside the sheet cancels, not the second one on the calendar's Confirm", async () => {
  const { store } = pretendMember();
  const navigation = drawScreens({ Membership: () => null, ChangeDateConfirmation }, store);
  const params = { currentDate: '2026-03-30', warning: false };
  act(() => navigation.navigate('ChangeDateConfirmation', params));
  const sheet = screen.getByTestId('deeplink-window');
  expect(document.activeElement).toBe(sheet);
  const backdrop = sheet.previousElementSibling as Element;

  await pass(200);
  fireEvent.click(backdrop);
  expect(navigation.getCurrentRoute()?.name).toBe('ChangeDateConfirmation');

  await pass();
  fireEvent.click(backdrop);
  expect(navigation.getCurrentRoute()?.name).toBe('Membership');
});
