import { FormType, type TrackerDetailsData } from '@/trackers/entry/TrackerDetailsData';

/** Several meals stand on one day, so no date counts as taken. */
export const mealDetailsData = {
  kind: FormType.Meal,
  formType: FormType.Meal,
  dateFormat: 'MMM D YYYY',
} satisfies Partial<TrackerDetailsData>;
