/** True when the member has just switched reminders on, and is to say when the first one comes. */
export type MealSettingsParams = true | undefined;

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Meal Settings': MealSettingsParams;
  }
}
