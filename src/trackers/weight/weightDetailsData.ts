import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { FormType, type TrackerDetailsData } from '@/trackers/entry/TrackerDetailsData';
import type { WeightEntry } from './api';
import {
  getDeleteEntryLoading,
  getEditEntryError,
  getEditEntryLoading,
  getNewWeightEntryError,
  getNewWeightEntryLoading,
  getWeightEntriesSortedData,
} from './selectors';

/** The smallest and the largest weight that may be entered, for entries and goals alike. */
export const imperialLimits = { minValue: 10.1, maximum: 1000 };
export const metricLimits = { minValue: 4.6, maximum: 907 };

function isOutside({ minValue, maximum }: typeof imperialLimits, value: number): boolean {
  return value < minValue || value > maximum;
}

const shared = {
  kind: FormType.Weight,
  /** At most two decimals; the point may stand alone while the member types. */
  regexp: /^\d+(\.)?(\d{1,2})?$/,
  placeholder: '- - - - . - -',
  isShowDateError(entries: readonly WeightEntry[], date: string) {
    const day = timeProcessing.format(date, 'YYYY-MM-DD');
    return entries.find(({ entryDateandTime }) => entryDateandTime.startsWith(day));
  },
  sortedData: getWeightEntriesSortedData,
  newEntryLoading: getNewWeightEntryLoading,
  editEntryLoading: getEditEntryLoading,
  deleteEntryLoading: getDeleteEntryLoading,
  newEntryError: getNewWeightEntryError,
  editEntryError: getEditEntryError,
  dateFormat: 'MMM D YYYY',
};

// Getters, because a text is translated when it is drawn and not while the app loads.

export const weightDetailsData: TrackerDetailsData<WeightEntry> = {
  ...shared,
  get formType() {
    return i18nService.t('trackers.weight.newEntry.formType');
  },
  get unitOfMeasure() {
    return i18nService.t('trackers.weight.lbs');
  },
  get warningText() {
    return i18nService.t('trackers.weight.lbsValidation');
  },
  validation: (value) => isOutside(imperialLimits, value),
};

export const weightMetricDetailsData: TrackerDetailsData<WeightEntry> = {
  ...shared,
  get formType() {
    return i18nService.t('trackers.weight.newEntry.formType');
  },
  get unitOfMeasure() {
    return i18nService.t('trackers.weight.kg');
  },
  get warningText() {
    return i18nService.t('trackers.weight.kgValidation');
  },
  validation: (value) => isOutside(metricLimits, value),
};
