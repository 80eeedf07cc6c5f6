/** Code points of the few glyphs that we draw from the Material Icons font. */
export const materialGlyphs = {
  close: 0xe5cd,
  'expand-less': 0xe5ce,
  'expand-more': 0xe5cf,
  history: 0xe889,
} as const;
