import type { ColorValue, TextInputProps } from 'react-native';
import { isIos } from '@/core/configuration/operatingSystem';

/** Sets a field's cursor colour. On Android, `selectionColor` would be an opaque background behind selected text. */
export function withCursorColor(color: ColorValue): TextInputProps {
  return isIos() ? { selectionColor: color } : { cursorColor: color, selectionHandleColor: color };
}
