export const fontSizes = {
  xxSmall: 11,
  xSmall: 12,
  preSmall: 13,
  small: 14,
  regular: 16,
  preLarge: 18,
  large: 20,
  xLarge: 24,
} as const;

export const lineHeights = {
  xSmall: 16,
  xlSmall: 18,
  small: 20,
  medium: 21,
  regular: 24,
  large: 28,
  xLarge: 32,
} as const;

/** For plain styles. The `weight` of a text component uses the same words with other meanings. */
export const fontWeight = { normal: '400', medium: '600', bold: '700' } as const;

export const letterSpacing = { none: 0 } as const;

export const fontFamily = { openSans: { regular: 'OpenSans-Regular' } } as const;
