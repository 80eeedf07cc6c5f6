import { Keyboard, type TextInput } from 'react-native';

/**
 * Brings the keyboard up for a field. Android's back button puts it away and leaves the field its focus, and React
 * Native gives no field the focus that has it already.
 */
export function focusField(field: TextInput | null): void {
  if (field?.isFocused() && !Keyboard.isVisible()) field.blur();
  field?.focus();
}
