import { FormType, type TrackerDetailsData } from './TrackerDetailsData';

/** What the forms of meals and notes share. Several of them may stand on one day, so nothing is tested. */
export const mealDetailsData = {
  kind: FormType.Meal,
  formType: FormType.Meal,
  dateFormat: 'MMM D YYYY',
} satisfies Partial<TrackerDetailsData>;
