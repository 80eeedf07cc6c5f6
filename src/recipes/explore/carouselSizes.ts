/** Of the picture on a page, which is as wide as the screen. */
export const HEIGHT = 220;
export const DOT_ROW_HEIGHT = 36;
