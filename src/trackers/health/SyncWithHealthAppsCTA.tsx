import { i18nService } from '@/core/i18n/i18nService';
import { HABIT_MOTION_NAME } from '@/trackers/entry/vocabulary';
import { CallToAction } from '@/trackers/trackerScreen/CallToAction';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { syncOfferFlag, useSyncWithHealthAppsCTAIsShown } from './syncOffer';

/** Analytics reports know the card as motion's, even on the weight log. */
const event = { habit: HABIT_MOTION_NAME, cta_text: 'sync', target_location: 'apps_and_devices' };

/** The card of a tracker's screen that offers to connect the health app. */
export function SyncWithHealthAppsCTA() {
  const { t } = i18nService.useTranslation();
  const { isSyncWithHealthAppsCTAShown } = useSyncWithHealthAppsCTAIsShown();
  const { navigate } = useNavigation(true);
  return (
    <CallToAction
      title={t('profile.tiles.settings.appsAndDevices.syncWithHealthApps')}
      badge={t('common.new')}
      flag={syncOfferFlag}
      event={event}
      isOffered={isSyncWithHealthAppsCTAShown}
      onPress={() => navigate(screens.AppsAndDevices)}
    />
  );
}
