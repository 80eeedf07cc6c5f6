/**
 * For texts in a low line: phones draw nothing outside of a text's box, and Android would cut off the tails of "g" and
 * "y". Firefox does so where the number of lines is limited. What follows keeps its place.
 */
export const descenderPadding = { paddingBottom: 2, marginBottom: -2 } as const;
