export interface WeightSettingsParams {
  /** Opens the goal's sheet at once. */
  edit: boolean;
  /** True if saving a goal here also switches the goal on. */
  addGoalWithoutToggle?: boolean;
  /** True if opened from Today, where the weight entries may not be loaded. */
  fromCta?: boolean;
}
