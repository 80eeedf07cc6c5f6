import { Platform, StyleSheet } from 'react-native';
import type { Drawn } from './phoneViews';

/** The typeface's line height above and below the baseline, as fractions of the font size. */
const UP = 1.069;
const DOWN = 0.293;
/** In points. */
const HARDLY_SEEN = 0.6;

const knownStyles: { default: object } = jest.requireActual(
  'react-native/Libraries/Components/View/ReactNativeStyleAttributes',
);

/** With these, React Navigation hides the screens beneath the open one in a browser. Phones get and ignore them. */
const browserStyles = ['visibility', 'transitionProperty', 'transitionDuration'];

/** Returns what a phone paints differently from a browser, which also shows what lies outside of its box. */
export function paintFaults(element: Drawn): string[] {
  const { type, props, children } = element;
  const name: string = type as never;
  const faults: string[] = [];

  const text = children.filter((child) => typeof child === 'string').join('');
  if (name === 'Text' && isCutOff(text, styleOf(element))) {
    faults.push(`The letters of "${text}" are cut off.`);
  }

  if (name.endsWith('ExpoLinearGradient')) {
    const hangsOut = element.findAll((inner) => styleOf(inner).marginTop < 0).length > 0;
    if (hangsOut) faults.push('An iPhone cuts off what hangs out of a gradient.');
  }

  if (Platform.OS === 'android' && props.selectionColor) {
    faults.push(`"${props.accessibilityLabel}" hides the words that are marked in it.`);
  }

  for (const style of Object.keys(styleOf(element))) {
    if (style in knownStyles.default || browserStyles.includes(style)) continue;
    faults.push(`Phones don't know the style "${style}" of a ${name}.`);
  }
  return faults;
}

function styleOf({ type, props }: Drawn) {
  return (typeof type === 'string' && StyleSheet.flatten(props.style)) || {};
}

function isCutOff(text: string, style: ReturnType<typeof styleOf>): boolean {
  const { fontSize, lineHeight, paddingTop = 0, paddingBottom = 0 } = style;
  const missing = (UP + DOWN) * fontSize - lineHeight;
  // If the line height is less than the typeface needs, an iPhone takes all of the missing room from above the letters.
  // Android takes half of it from below.
  if (Platform.OS === 'ios') {
    const room = UP * fontSize - missing + paddingTop;
    return /[bdfhkl]/.test(text) && 0.76 * fontSize - room > HARDLY_SEEN;
  }
  const room = DOWN * fontSize - missing / 2 + paddingBottom;
  return /[gjpqy]/.test(text) && 0.24 * fontSize - room > HARDLY_SEEN;
}
