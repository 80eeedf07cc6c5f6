import { withMembership } from '@/app/member/profile/withMembership';
import { i18nService } from '@/core/i18n/i18nService';
import type { deviceFlag } from '@/core/storage/deviceFlag';
import { tealium } from '@/core/telemetry/tealium';
import { IconButton } from '@/ui/buttons/IconButton';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import {
  CloseIcon,
  CTAContentWrapper,
  CTANewText,
  CTANewWrapper,
  CTAText,
  CTAWrapper,
} from '@/ui/trackerForm/trackerDetailsParts';
import { useSettled } from './useSettled';

interface CallToActionProps {
  title: string;
  /** A word before the title. */
  badge?: string;
  /** True once the row was dealt with on this phone. */
  flag: ReturnType<typeof deviceFlag>;
  /** Properties of the row's "CTA_Click" event. */
  event: { habit: string; cta_text: string; target_location: string };
  /** True if the member has already done what the row suggests. If so on mount, the row is hidden for good. */
  isFulfilled?: boolean;
  /** False hides the row for now, without settling it. */
  isOffered?: boolean;
  onPress: () => void;
}

/** A row that suggests a setting until it is pressed or closed once. */
export function CallToAction({
  title,
  badge,
  flag,
  event,
  isFulfilled = false,
  isOffered = true,
  onPress,
}: CallToActionProps) {
  const { t } = i18nService.useTranslation();
  const { isSettled, settle } = useSettled(flag, isFulfilled);

  // A press removes the row, and the next one moves up: a second quick tap would land on that.
  const answer = (action: 'click' | 'dismiss') =>
    withSingleTap(() => {
      tealium.trackEvent('CTA_Click', withMembership({ ...event, cta_type: 'button', action }));
      if (action === 'click') onPress();
      settle();
    });

  if (isSettled || !isOffered) return null;
  return (
    <CTAWrapper>
      <CTAContentWrapper onPress={answer('click')}>
        {badge !== undefined && (
          <CTANewWrapper>
            <CTANewText>{badge}</CTANewText>
          </CTANewWrapper>
        )}
        <CTAText>{title}</CTAText>
      </CTAContentWrapper>
      <IconButton accessibilityLabel={`${t('common.close')}: ${title}`} onPress={answer('dismiss')}>
        <CloseIcon />
      </IconButton>
    </CTAWrapper>
  );
}
