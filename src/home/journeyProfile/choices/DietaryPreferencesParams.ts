export interface DietaryPreferencesParams {
  /** The name of the screen that opened it, for the reports. */
  fromScreen?: string;
}

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    DietaryPreferences: DietaryPreferencesParams | undefined;
  }
}
