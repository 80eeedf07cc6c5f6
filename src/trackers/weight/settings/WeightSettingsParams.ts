export interface WeightSettingsParams {
  /** Opens the goal's sheet at once. */
  edit: boolean;
  /** A goal saved here also switches the goal on. */
  addGoalWithoutToggle?: boolean;
  /** Opened from Today, where the weight entries may not be loaded. */
  fromCta?: boolean;
}
