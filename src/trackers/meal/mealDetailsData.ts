import { FormType, type TrackerDetailsData } from '@/trackers/entry/TrackerDetailsData';

/** The editor is a form of its own, and needs no more of a descriptor. */
export const mealDetailsData = {
  kind: FormType.Meal,
  dateFormat: 'MMM D YYYY',
} satisfies Partial<TrackerDetailsData>;
