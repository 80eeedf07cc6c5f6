export const borderRadius = { normal: 4, large: 8, card: 12 } as const;

export const borderWidth = { small: 1 } as const;

export const Radius = {
  none: 0,
  xs: 4,
  s: 8,
  m: 12,
  l: 16,
  xl: 24,
  xxl: 32,
  /** Larger than any control, so that its corners become half circles. */
  full: 1000,
} as const;
