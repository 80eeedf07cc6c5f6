import { KeyboardAvoidingView, type ViewProps } from 'react-native';
import { isIos } from '@/core/configuration/operatingSystem';

/** Keeps its content above an iPhone's keyboard. On Android `VisibleArea` does that for the whole window. */
export function AboveKeyboard(props: ViewProps) {
  return <KeyboardAvoidingView {...props} behavior={isIos() ? 'padding' : undefined} />;
}
