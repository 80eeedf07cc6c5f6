import { useDispatch, useSelector } from 'react-redux';
import { getIsImperial } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { getAppleHealthIsActive } from '@/trackers/motion/selectors';
import { MissingBlock } from '@/trackers/tile/MissingBlock';
import { CREATE_WEIGHT_PROFILE } from '@/trackers/weight/actions';
import { heightText } from '@/trackers/weight/height/height';
import { getIsWeightProfileKnown, getWeightProfileIsLoading } from '@/trackers/weight/selectors';
import { DetailRow, ROW_HEIGHT } from './DetailRow';

interface HeightRowProps {
  /** In the member's unit; 0 is no height. */
  height: number;
  onPress: () => void;
}

/** Read-only while Apple Health is connected: the member then changes the height there. */
export function HeightRow({ height, onPress }: HeightRowProps) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const isImperial = useSelector(getIsImperial);
  const isSynced = useSelector(getAppleHealthIsActive);
  const isLoading = useSelector(getWeightProfileIsLoading);
  const isKnown = useSelector(getIsWeightProfileKnown);
  const label = t('trackers.weight.settings.height');

  if (!isKnown) {
    // Creating the profile may have failed too. If it already exists, this action loads it.
    const retry = () => dispatch(CREATE_WEIGHT_PROFILE());
    return (
      <MissingBlock title={label} height={ROW_HEIGHT} hasFailed={!isLoading} onRetry={retry} />
    );
  }
  return (
    <DetailRow
      label={label}
      value={heightText(height, isImperial)}
      isLoading={isLoading}
      onPress={isSynced ? undefined : onPress}
    />
  );
}
