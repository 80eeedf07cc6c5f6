/*
 * Stacks a membership tile on top of the order history's tabs, on a white page that fills the
 * height it is given. The tile is told which screen it stands on.
 */
import styled from 'styled-components/native';
import { HeaderTile } from '@/orders/membership/tiles/HeaderTile';
import { LowWindow } from '@/platform/lowWindow/LowWindow';
import { screens } from '@/ui/navigation/screens';
import { OrderHistoryTabs } from './OrderHistoryTabs';

const Page = styled.View`
  flex: 1;
  padding-top: 12px;
  background-color: ${({ theme }) => theme.colors.white};
`;

/** The order history as the Account tab shows it. */
export function ProfileOrderHistory() {
  return (
    <Page>
      <LowWindow>
        <HeaderTile parentScreen={screens.OrderHistory} />
        <OrderHistoryTabs />
      </LowWindow>
    </Page>
  );
}
