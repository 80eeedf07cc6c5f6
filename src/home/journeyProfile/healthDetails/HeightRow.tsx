import { useSelector } from 'react-redux';
import { getIsImperial } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { getAppleHealthIsActive } from '@/trackers/motion/selectors';
import { heightText } from '@/trackers/weight/height/height';
import { getWeightProfileIsLoading } from '@/trackers/weight/selectors';
import { DetailRow, DetailSkeleton } from './DetailRow';

interface HeightRowProps {
  /** In the member's unit; 0 is no height. */
  height: number;
  onPress: () => void;
}

/** A height that comes from Apple Health is changed there. */
export function HeightRow({ height, onPress }: HeightRowProps) {
  const { t } = i18nService.useTranslation();
  const isImperial = useSelector(getIsImperial);
  const isSynced = useSelector(getAppleHealthIsActive);
  const isLoading = useSelector(getWeightProfileIsLoading);

  if (isLoading) return <DetailSkeleton />;
  return (
    <DetailRow
      label={t('trackers.weight.settings.height')}
      value={heightText(height, isImperial)}
      onPress={isSynced ? undefined : onPress}
    />
  );
}
