import { insideErrorBoundary } from '@/ui/failure/ErrorBoundary';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { createLastingTabs } from '@/ui/tabs/createLastingTabs';
import { TabBar } from '@/ui/tabs/TabBar';
import { HistoryTab } from './HistoryTab';
import { ReturnsTab } from './ReturnsTab';

const { Navigator, Screen } = createLastingTabs();
const { history, returns } = structuredScreens.main.reusable.orderHistory.tabs;

export function OrderHistoryTabs() {
  return (
    <Navigator tabBar={TabBar} screenLayout={insideErrorBoundary}>
      <Screen name={history} component={HistoryTab} />
      <Screen name={returns} component={ReturnsTab} />
    </Navigator>
  );
}
