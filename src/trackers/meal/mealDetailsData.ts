import { FormType, type TrackerDetailsData } from '@/trackers/entry/TrackerDetailsData';

/** Partial, because meals have their own form. A day can have several meals, so no dates count as taken. */
export const mealDetailsData = {
  kind: FormType.Meal,
  formType: FormType.Meal,
  dateFormat: 'MMM D YYYY',
} satisfies Partial<TrackerDetailsData>;
