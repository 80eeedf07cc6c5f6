import { screen } from '@testing-library/react';
import { ana, pretendMember } from '@/app/member/pretendMember';
import { links } from '@/platform/links/links';
import { drawScreens } from '@/ui/navigation/drawScreens';
import { press, pretendClock } from '@/ui/pretendClock';
import { Paywall } from './Paywall';

pretendClock();

test("a kit is ordered in the shop of the member's market", async () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  drawScreens({ Paywall }, pretendMember({ user: { ...ana, marketCode: 'HK' } }).store);
  await press(screen.getByText('Order now'));
  expect(open.mock.calls).toEqual([[expect.stringMatching(/\/hk\/en\/shop$/)]]);
});
