import { i18nService } from '@/core/i18n/i18nService';
import type { TranslationKey } from '@/core/i18n/TranslationKey';
import { dayOf } from '@/trackers/entry/days';
import { FormType, type TrackerDetailsData } from '@/trackers/entry/TrackerDetailsData';
import { NoteField } from '@/trackers/weight/entry/NoteField';
import type { WeightEntry } from './api';
import {
  getDeleteEntryLoading,
  getEditEntryLoading,
  getNewWeightEntryLoading,
  getWeightEntriesSortedData,
} from './selectors';

/** The back end takes no smaller weight, and no screen shows one. */
export const SMALLEST_WEIGHT = 4.6;

/** The smallest and the largest weight that may be entered, for entries and goals alike. */
export const imperialLimits = { minValue: 10.1, maximum: 1000 };
export const metricLimits = { minValue: SMALLEST_WEIGHT, maximum: 907 };

function createDetails(
  { minValue, maximum }: typeof imperialLimits,
  unit: TranslationKey,
  warning: TranslationKey,
): TrackerDetailsData<WeightEntry> {
  return {
    kind: FormType.Weight,
    get formType() {
      return i18nService.t('trackers.weight.newEntry.formType');
    },
    get unitOfMeasure() {
      return i18nService.t(unit);
    },
    get warningText() {
      return i18nService.t(warning);
    },
    /** At most two decimals. "180." is valid too, while the member types. */
    regexp: /^\d+(\.)?(\d{1,2})?$/,
    maxLength: 6,
    smallestShown: SMALLEST_WEIGHT,
    placeholder: '- - - - . - -',
    validation: (value) => value < minValue || value > maximum,
    isShowDateError(entries, date) {
      const day = dayOf(date);
      return entries.find(({ entryDateandTime }) => entryDateandTime.startsWith(day));
    },
    sortedData: getWeightEntriesSortedData,
    newEntryLoading: getNewWeightEntryLoading,
    editEntryLoading: getEditEntryLoading,
    deleteEntryLoading: getDeleteEntryLoading,
    dateFormat: 'MMM D YYYY',
    noteField: NoteField,
    dependsOnUnits: true,
    hasUnitsLink: true,
    isValueFirst: true,
  };
}

export const weightDetailsData = createDetails(
  imperialLimits,
  'trackers.weight.lbs',
  'trackers.weight.lbsValidation',
);
export const weightMetricDetailsData = createDetails(
  metricLimits,
  'trackers.weight.kg',
  'trackers.weight.kgValidation',
);
