export const constants = {
  PAGE_SIZE: 20,
  /** Rows of a list wait this long before a press counts, so that scrolling doesn't open them. */
  TOUCH_DELAY: 200,
} as const;
