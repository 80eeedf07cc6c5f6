import { getClinovelaLink } from '@/app/member/links';
import { withMembership } from '@/app/member/profile/withMembership';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { openPage } from '@/ui/leaveApp/openPage';
import { ClinovelaButton, ClinovelaButtonText, LinearGradientButton } from './journeyParts';

interface EligibilityButtonProps {
  /** The screen that shows the button, for analytics. */
  screenName: 'today' | 'journey_profile';
}

/** Leads to the page on which the member sees whether the partner's programme is open to them. */
export function EligibilityButton({ screenName }: EligibilityButtonProps) {
  const { t } = i18nService.useTranslation();

  const open = () => {
    const address = getClinovelaLink();
    tealium.trackEvent(
      'CTA_Click',
      withMembership({
        cta_text: 'check_your_eligibility_with_Clinovela',
        cta_type: 'button',
        target_location: address,
        screen_name: screenName,
      }),
    );
    openPage(address);
  };

  return (
    <ClinovelaButton role="link" onPress={open}>
      <LinearGradientButton>
        <ClinovelaButtonText>{t('today.check')}</ClinovelaButtonText>
      </LinearGradientButton>
    </ClinovelaButton>
  );
}
