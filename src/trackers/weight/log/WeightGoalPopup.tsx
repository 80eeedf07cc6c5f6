import { i18nService } from '@/core/i18n/i18nService';
import { AnimatedPopUp } from '@/ui/overlays/AnimatedPopUp';
import { colors } from '@/ui/theme/colors';

const style = { borderWidth: 1, borderColor: colors.lightGray, backgroundColor: colors.white };

/** Tells a member who closed the invitation to set a goal where to find it later. */
export function WeightGoalPopup({ isShow }: { isShow: boolean }) {
  const { t } = i18nService.useTranslation();
  return (
    <AnimatedPopUp
      notification={{ isShow, title: t('trackers.weight.trackBMIPopUp') }}
      durationTime={2000}
      appearanceTime={500}
      style={style}
      activeColor={colors.blueDenim}
    />
  );
}
