import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { VisibleAreaProps } from './visibleAreaProps';

/** Android draws a window on beneath its navigation bar and its keyboard: this keeps the content above both. */
export function VisibleArea({ backgroundColor, children }: VisibleAreaProps) {
  return (
    <SafeAreaView edges={['bottom']} style={[styles.whole, { backgroundColor }]}>
      <KeyboardAvoidingView behavior="padding" style={styles.whole}>
        {children}
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
