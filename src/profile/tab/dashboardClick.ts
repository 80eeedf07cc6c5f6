import { tealium } from '@/core/telemetry/tealium';

/** Reports a press in the Account tab's menu, which analytics know as the dashboard. */
export function dashboardClick(item: string): void {
  const name = `${item}_dashboard_click`;
  tealium.trackEvent(name, { event_name: name, menu_type: 'dashboard', screen_name: 'Home' });
}
