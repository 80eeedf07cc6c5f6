import { screen } from '@testing-library/react';
import { ana, fakeMember } from '@/app/member/fakeMember';
import { links } from '@/platform/links/links';
import { fakeClock, press } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { Paywall } from './Paywall';

fakeClock();

test("a kit is ordered in the shop of the member's market", async () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  renderScreens({ Paywall }, fakeMember({ user: { ...ana, marketCode: 'HK' } }).store);
  await press(screen.getByText('Order now'));
  expect(open.mock.calls).toEqual([[expect.stringMatching(/\/hk\/en\/shop$/)]]);
});
