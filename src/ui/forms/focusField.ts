import type { TextInput } from 'react-native';

/** Focuses a field, which brings up the soft keyboard. */
export function focusField(field: TextInput | null): void {
  field?.focus();
}
