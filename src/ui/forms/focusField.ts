import type { TextInput } from 'react-native';

/** Brings the keyboard up for a field. */
export function focusField(field: TextInput | null): void {
  field?.focus();
}
