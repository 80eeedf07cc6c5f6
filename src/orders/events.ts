/*
 * Sends the analytics events for presses on membership tiles and buttons; both functions only
 * report, and leave the navigation to their caller.
 */
import { withMembership } from '@/app/member/profile/withMembership';
import { tealium } from '@/core/telemetry/tealium';
import { type RouteName, structuredScreens } from '@/ui/navigation/structuredScreens';

export function trackTilePress(
  state: 'active' | 'canceled' | 'non-auralis',
  parentScreen?: RouteName,
): void {
  // A canceled membership still counts as 'auralis' in `auralis_status`; only `auralis_state`
  // tells it from an active one. Without a `parentScreen` the press is reported from 'Orders'.
  tealium.trackEvent('my_auralis_click', {
    auralis_status: state === 'non-auralis' ? state : 'auralis',
    screen_name: parentScreen === structuredScreens.main.tabs.clientHome.main ? 'Home' : 'Orders',
    auralis_state: state,
  });
}

export function trackMembershipPress(
  text: string,
  target: string,
  type: 'button' | 'button_deep_link' = 'button',
): void {
  const press = { screen_name: 'auralis', cta_text: text, cta_type: type, target_location: target };
  tealium.trackEvent('CTA_Click', withMembership(press, { asBoolean: true }));
}
