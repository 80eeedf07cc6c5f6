import { getFamily, type TextWeight } from './Text';

/** Returns the typeface as CSS for a style template. For text inputs, which can't use `Text`. */
export function fontFace(weight: TextWeight): string {
  const { fontFamily, fontWeight } = getFamily(weight);
  return `font-family: "${fontFamily}"; font-weight: ${fontWeight};`;
}
