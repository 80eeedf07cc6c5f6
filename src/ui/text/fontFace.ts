import { getFamily, type TextWeight } from './Text';

/** The typeface in a style template, for fields, which are no `Text`. */
export function fontFace(weight: TextWeight): string {
  const { fontFamily, fontWeight } = getFamily(weight);
  return `font-family: "${fontFamily}"; font-weight: ${fontWeight};`;
}
