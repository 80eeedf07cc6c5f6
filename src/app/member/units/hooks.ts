import { useSelector } from 'react-redux';
import { i18nService } from '@/core/i18n/i18nService';
import { getIsImperial } from './selectors';

/** The value of the settings' row of units: "lbs / oz / ft". */
export function useSettingsMeasurementsList() {
  const { t } = i18nService.useTranslation();
  const measurementsList = useSelector(getIsImperial)
    ? t('profile.tiles.settings.units.imperialList')
    : t('profile.tiles.settings.units.metricList');
  return { measurementsList };
}

export function useTrackerMeasurements() {
  const { t } = i18nService.useTranslation();
  return useSelector(getIsImperial)
    ? { weightUnit: t('trackers.weight.lbs'), heightUnit: t('trackers.weight.ft'), waterUnit: 'oz' }
    : { weightUnit: t('trackers.weight.kg'), heightUnit: t('trackers.weight.cm'), waterUnit: 'mL' };
}
