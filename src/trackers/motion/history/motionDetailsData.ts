import { i18nService } from '@/core/i18n/i18nService';
import { findEntryOfDay } from '@/trackers/entry/days';
import { EntryNotesField } from '@/trackers/entry/fields/EntryNotesField';
import { FormType, type TrackerDetailsData } from '@/trackers/entry/TrackerDetailsData';
import type { MotionLogEntry } from '@/trackers/motion/api';
import { FormField } from '@/trackers/motion/FormField';
import {
  getMotionDeleteEntryLoading,
  getMotionEditEntryLoading,
  getMotionEntriesSortedData,
  getNewMotionEntryLoading,
} from '@/trackers/motion/selectors';
import { MOST_STEPS } from '@/trackers/motion/tile/StepsModal';

export const motionDetailsData: TrackerDetailsData<MotionLogEntry> = {
  kind: FormType.Motion,
  formType: FormType.Motion,
  unitOfMeasure: '',
  get warningText() {
    return i18nService.t('trackers.motion.validation');
  },
  regexp: /^\d{1,5}$/,
  // Five digits and the comma.
  maxLength: 6,
  placeholder: ' 0',
  validation: (value) => value < 0 || value > MOST_STEPS,
  isShowDateError: findEntryOfDay,
  sortedData: getMotionEntriesSortedData,
  newEntryLoading: getNewMotionEntryLoading,
  editEntryLoading: getMotionEditEntryLoading,
  deleteEntryLoading: getMotionDeleteEntryLoading,
  dateFormat: 'MMM D YYYY',
  formComponent: FormField,
  noteField: EntryNotesField,
};
