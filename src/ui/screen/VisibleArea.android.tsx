import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { colors } from '@/ui/theme/colors';
import type { VisibleAreaProps } from './visibleAreaProps';

/** Android draws a window on beneath its navigation bar and its keyboard: this keeps the content above both. */
export function VisibleArea({ backgroundColor, children }: VisibleAreaProps) {
  return (
    <View style={[styles.whole, { backgroundColor }]}>
      {/* White beneath the bar: there the screen behind an open sheet would show. */}
      <SafeAreaView edges={['bottom']} style={styles.foot} />
      <SafeAreaView edges={['bottom']} style={styles.whole}>
        <KeyboardAvoidingView behavior="padding" style={styles.content}>
          {children}
        </KeyboardAvoidingView>
      </SafeAreaView>
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  foot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    // The bar's height becomes its padding, but only where it has some height already.
    minHeight: 1,
    backgroundColor: colors.white,
  },
  // A sheet's shadow would lie on the foot.
  content: { flex: 1, overflow: 'hidden' },
});
