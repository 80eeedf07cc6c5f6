import { Keyboard, type TextInput } from 'react-native';

/**
 * Android's back button puts the keyboard away and leaves the field its focus, and React Native gives no field the focus
 * that has it already.
 */
export function focusField(field: TextInput | null): void {
  if (field?.isFocused() && !Keyboard.isVisible()) field.blur();
  field?.focus();
}
