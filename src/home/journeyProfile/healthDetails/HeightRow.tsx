import { useSelector } from 'react-redux';
import { getIsImperial } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { getAppleHealthIsActive } from '@/trackers/motion/selectors';
import { getWeightProfileIsLoading } from '@/trackers/weight/selectors';
import { DetailRow, DetailSkeleton } from './DetailRow';
import { transformHeight } from './height';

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
  const centimetres = height ? `${height} ${t('trackers.weight.cm')}` : null;
  return (
    <DetailRow
      label={t('trackers.weight.settings.height')}
      value={isImperial ? transformHeight(height) : centimetres}
      onPress={isSynced ? undefined : onPress}
    />
  );
}
