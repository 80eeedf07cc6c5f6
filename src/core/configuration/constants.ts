export const constants = {
  PAGE_SIZE: 20,
  /** The user of the recipe back end whose list holds every recipe. */
  CATALOGUE_USER_ID: 1,
  /** Rows of a list wait this long before a press counts, so that scrolling doesn't open them. */
  TOUCH_DELAY: 200,
} as const;
