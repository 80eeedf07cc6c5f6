/*
 * Describes the water field to the shared entry forms: its texts, its limits, and the selectors
 * that tell whether a request is running. There is one set for ounces and one for millilitres,
 * both made once when the module loads, and `waterDetailsOf` picks between them.
 */
import { i18nService } from '@/core/i18n/i18nService';
import type { TranslationKey } from '@/core/i18n/TranslationKey';
import { findEntryOfDay } from '@/trackers/entry/days';
import { EntryNotesField } from '@/trackers/entry/fields/EntryNotesField';
import { FormType, type TrackerDetailsData } from '@/trackers/entry/TrackerDetailsData';
import type { WaterEntry } from '@/trackers/water/api';
import {
  getListedWaterEntries,
  getNewWaterEntryLoading,
  getWaterDeleteEntryLoading,
  getWaterEditEntryLoading,
} from '@/trackers/water/selectors';
import { waterMaximum } from '@/trackers/water/waterObject';

function createDetails(
  maximum: number,
  unit: TranslationKey,
  warning: TranslationKey,
): TrackerDetailsData<WaterEntry> {
  return {
    kind: FormType.Water,
    // The texts are getters because these objects outlive a change of language: a plain property
    // would keep the translation from the time of loading.
    get formType() {
      return i18nService.t('trackers.hydration.water');
    },
    get unitOfMeasure() {
      return i18nService.t(unit);
    },
    get warningText() {
      return i18nService.t(warning);
    },
    regexp: /^\d{1,5}$/,
    maxLength: 8,
    placeholder: '- - - - -',
    // True means refused. Both ends are allowed: with a maximum of 29544, 0 and 29544 pass and
    // 29545 doesn't.
    validation: (value) => value < 0 || value > maximum,
    isShowDateError: findEntryOfDay,
    sortedData: getListedWaterEntries,
    newEntryLoading: getNewWaterEntryLoading,
    editEntryLoading: getWaterEditEntryLoading,
    deleteEntryLoading: getWaterDeleteEntryLoading,
    noteField: EntryNotesField,
    dependsOnUnits: true,
  };
}

const waterDetailsData = createDetails(
  waterMaximum.imperial,
  'trackers.hydration.oz',
  'trackers.hydration.validation1',
);
const waterMetricDetailsData = createDetails(
  waterMaximum.metric,
  'trackers.hydration.ml',
  'trackers.hydration.validation2',
);

/**
 * Returns the same object for the same unit, so it can be passed as a prop without causing
 * renders.
 */
export function waterDetailsOf(isImperial: boolean): TrackerDetailsData<WaterEntry> {
  return isImperial ? waterDetailsData : waterMetricDetailsData;
}
