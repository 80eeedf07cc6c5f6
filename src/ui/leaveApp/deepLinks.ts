import { settingText } from '@/core/configuration/environmentConfig';
import { Market } from '@/core/configuration/Market';
import { crashlytics } from '@/core/telemetry/crashlytics';
import { tealium } from '@/core/telemetry/tealium';
import { screens } from '@/ui/navigation/screens';
import { openPage } from './openPage';

export interface AppLeaveMessageParams {
  title: string;
  content: string;
  confirmText: string;
  cancelText: string;
  primaryButton: boolean;
  /** This and `onCancel` run once the card has faded out, just before its screen closes. */
  onConfirm: () => void;
  onCancel: () => void;
}

interface Navigation {
  navigate: (screen: typeof screens.AppLeaveMessage, params: AppLeaveMessageParams) => void;
}

/** Asks before a web page takes the member out of the app. */
export function deepLinkPopUp(navigation: Navigation, address: string): void {
  // The query string may contain data about the member, which must not get into logs and analytics.
  const reportedAddress = address.split('?', 1)[0] ?? '';
  const report = (choice: string, answer: 'yes' | 'no') => {
    crashlytics.log(`${choice} - ${reportedAddress}`);
    tealium.trackEvent('exit_popup', {
      event_name: 'exit_popup',
      destination_url: reportedAddress,
      answer,
      screen_name: screens.ClientHome,
    });
  };
  const cancelText = 'Stay Here';
  const confirmText = 'Leave App';

  navigation.navigate(screens.AppLeaveMessage, {
    title: 'View in Browser',
    content: 'For the best experience, this link will open in your web browser',
    cancelText,
    confirmText,
    primaryButton: true,
    onConfirm: () => {
      report(confirmText, 'yes');
      openPage(address);
    },
    onCancel: () => report(cancelText, 'no'),
  });
}

/** Like `deepLinkPopUp`, for a page of the web shop. Each market but the US has its own section of the shop. */
export function deepLink(
  navigation: Navigation,
  path: string,
  user?: { marketCode?: string | null },
  absolute = false,
): void {
  const market = user?.marketCode ?? Market.US;
  const shop = settingText('LINK_ENV');
  const marketShop = market === Market.US ? shop : `${shop}/${market}`;
  deepLinkPopUp(navigation, absolute ? path : marketShop + path);
}
