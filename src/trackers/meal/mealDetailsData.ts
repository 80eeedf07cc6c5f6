import { FormType, type TrackerDetailsData } from '@/trackers/entry/TrackerDetailsData';

/** The editor is a form of its own: several meals stand on one day, so it asks for no taken dates. */
export const mealDetailsData = {
  kind: FormType.Meal,
  formType: FormType.Meal,
  dateFormat: 'MMM D YYYY',
} satisfies Partial<TrackerDetailsData>;
