import { Keyboard, type TextInput } from 'react-native';

/**
 * Android's back button hides the soft keyboard, but the field keeps its focus. React Native ignores `focus()` on a
 * focused field, so blur it first.
 */
export function focusField(field: TextInput | null): void {
  if (field?.isFocused() && !Keyboard.isVisible()) field.blur();
  field?.focus();
}
