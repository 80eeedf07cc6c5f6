import { within } from '@testing-library/react-native';
import { type AccessibilityActionInfo, Platform, StyleSheet } from 'react-native';
import type { Drawn } from './phoneViews';

const IDENTIFIER = /^[a-z]+(-[a-z]+)+$/;
/** Text that a screen reader can speak, unlike the glyph of an icon. */
const WORDS = /[\p{L}\d]/u;

/** What stands in the way of a member who uses a screen reader or a large system font. */
export function accessibilityFaults(element: Drawn): string[] {
  const { props } = element;
  const label: string | undefined = props['aria-label'] ?? props.accessibilityLabel;
  const faults: string[] = [];

  if (label && IDENTIFIER.test(label)) faults.push(`The identifier "${label}" is spoken.`);

  if (props.accessible && props.onClick && props.focusable) {
    // Screens that lie under others count too.
    const [text] = within(element).queryAllByText(WORDS, { includeHiddenElements: true });
    const name = label || text?.children.join('');
    const role = props.role ?? props.accessibilityRole;
    if (!name) faults.push(`A ${role} has no name (${props.testID}).`);
    if (!role) faults.push(`"${name}" can be pressed, but has no role.`);
  }

  const actions: AccessibilityActionInfo[] = props.accessibilityActions ?? [];
  const hasOwnPress = actions.some(({ name }) => name === 'activate');
  if (hasOwnPress && Platform.OS === 'ios' && !props.onAccessibilityTap) {
    faults.push(`VoiceOver's double tap on "${label}" does only what a finger does.`);
  }

  const isPicture = (element.type as unknown) === 'Image';
  if (isPicture && Platform.OS === 'ios' && !props.accessibilityIgnoresInvertColors) {
    faults.push(`With inverted colours a picture is a negative (${props.source?.uri}).`);
  }

  // A field that lies over a text has that text's size, and the app's texts don't grow with the system font.
  const { position, height } = StyleSheet.flatten(props.style) ?? {};
  const hasFixedSize = position === 'absolute' || typeof height === 'number';
  if (props.onChangeText && hasFixedSize && props.allowFontScaling !== false) {
    faults.push(`A large font is cut off in the field "${label}".`);
  }

  // For a text, Android only knows `accessibilityLiveRegion`, not `aria-live`.
  if (isText(element) && props['aria-live'] && !props.accessibilityLiveRegion) {
    faults.push(`TalkBack doesn't say what "${props.testID ?? props.children}" changes to.`);
  }

  if (isInText(element) && props.allowFontScaling !== false) {
    faults.push(`With a large font "${props.testID ?? props.children}" outgrows its sentence.`);
  }
  return faults;
}

/** True for a text within another, such as words in bold. */
function isInText({ type, parent }: Drawn): boolean {
  let around = parent;
  while (around && typeof around.type !== 'string') around = around.parent;
  return isText({ type }) && around !== null && isText(around);
}

const isText = ({ type }: Pick<Drawn, 'type'>) => (type as unknown) === 'Text';
