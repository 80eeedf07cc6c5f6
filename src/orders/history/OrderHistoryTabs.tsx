/*
 * Shows the paged orders and the returns as two tabs, each screen inside an error boundary of its
 * own.
 */
import { insideErrorBoundary } from '@/ui/failure/ErrorBoundary';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { createPersistentTabs } from '@/ui/tabs/createPersistentTabs';
import { TabBar } from '@/ui/tabs/TabBar';
import { HistoryTab } from './HistoryTab';
import { ReturnsTab } from './ReturnsTab';

/**
 * Created once, outside the component: a navigator made during a render would be a new component
 * type each time, and its tabs would lose their state.
 */
const { Navigator, Screen } = createPersistentTabs();
const { history, returns } = structuredScreens.main.reusable.orderHistory.tabs;

export function OrderHistoryTabs() {
  return (
    <Navigator tabBar={TabBar} screenLayout={insideErrorBoundary}>
      <Screen name={history} component={HistoryTab} />
      <Screen name={returns} component={ReturnsTab} />
    </Navigator>
  );
}
