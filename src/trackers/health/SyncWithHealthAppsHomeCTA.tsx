/*
 * Shows a dismissible row that leads to the screen for connecting a health app. The row needs both
 * an offer from `useSyncWithHealthAppsCTAIsShown` and a `syncOfferFlag` that isn't settled yet.
 * Tapping the row and closing it both settle that flag, which the card on the trackers' screens is
 * given too.
 */
import { withMembership } from '@/app/member/profile/withMembership';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { useSettled } from '@/trackers/trackerScreen/useSettled';
import { HomeCTA } from '@/ui/controls/HomeCTA';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { syncOfferFlag, useSyncWithHealthAppsCTAIsShown } from './syncOffer';

/** The row of Today's to-do list that offers to connect the health app. */
export function SyncWithHealthAppsHomeCTA({ closeCallback }: { closeCallback: () => void }) {
  const { t } = i18nService.useTranslation();
  const { isSyncWithHealthAppsCTAShown } = useSyncWithHealthAppsCTAIsShown();
  const { isSettled, settle } = useSettled(syncOfferFlag);
  const { navigate } = useNavigation(true);

  const accept = () => {
    tealium.trackEvent(
      'today_action_item',
      withMembership({
        screen_name: 'today',
        action: 'click',
        action_item: 'sync_with_health_apps',
      }),
    );
    navigate(screens.AppsAndDevices);
    // Accepting settles the offer at once, whether or not the member then connects anything on the
    // next screen.
    settle();
  };

  // Closing sends no analytics event from here; it tells the parent through `closeCallback`
  // instead.
  const close = () => {
    closeCallback();
    settle();
  };

  if (isSettled || !isSyncWithHealthAppsCTAShown) return null;
  return (
    <HomeCTA
      title={t('profile.tiles.settings.appsAndDevices.syncWithHealthApps')}
      testId={testIDs.todayBlock.syncWithHealthApps}
      onPress={accept}
      onClose={close}
    />
  );
}
