/*
 * Puts the connection blocks that `useAppIntegrationsShown` allows above a feedback card. Each
 * block reads its own connection state from the store, so nothing is passed down to it.
 */
import { i18nService } from '@/core/i18n/i18nService';
import { APP_INTEGRATIONS_FEEDBACK_ID } from '@/core/telemetry/surveyIds';
import { useAppIntegrationsShown } from '@/trackers/health/useAppIntegrationsShown';
import { FeedbackCard } from '@/trackers/settings/FeedbackCard';
import { SettingsPage } from '@/trackers/settings/settingsParts';
import { AppleHealthBlock } from './AppleHealthBlock';
import { GoogleFitBlock } from './GoogleFitBlock';

/** Where the member connects the phone's health app, and disconnects it. */
export function AppsAndDevices() {
  const { t } = i18nService.useTranslation();
  // The two flags are tested separately, and with neither set the page still shows the feedback
  // card.
  const { showAppleHealth, showGoogleFit } = useAppIntegrationsShown();
  return (
    <SettingsPage>
      {showAppleHealth && <AppleHealthBlock />}
      {showGoogleFit && <GoogleFitBlock />}
      <FeedbackCard
        isAtFoot
        surveyId={APP_INTEGRATIONS_FEEDBACK_ID}
        question={t('profile.tiles.settings.appsAndDevices.wouldYouInterested')}
      />
    </SettingsPage>
  );
}
