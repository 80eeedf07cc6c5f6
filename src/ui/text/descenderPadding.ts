/**
 * For texts with a small line height. Phones clip a text to its box, and Android would cut off the tails of "g" and
 * "y". Firefox does so where `numberOfLines` is set. The negative margin keeps what follows in its place.
 */
export const descenderPadding = { paddingBottom: 2, marginBottom: -2 } as const;
