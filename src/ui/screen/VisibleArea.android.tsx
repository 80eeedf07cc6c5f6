import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { colors } from '@/ui/theme/colors';
import type { VisibleAreaProps } from './visibleAreaProps';

/** Keeps the content above Android's navigation bar and soft keyboard: the edge-to-edge window extends behind both. */
export function VisibleArea({ backgroundColor, children }: VisibleAreaProps) {
  return (
    <View style={[styles.whole, { backgroundColor }]}>
      {/* White behind the navigation bar. Otherwise the screen behind an open sheet would show there. */}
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
    // Needed: a `SafeAreaView` without any height gets no padding for the navigation bar.
    minHeight: 1,
    backgroundColor: colors.white,
  },
  // Clips a sheet's shadow, which would otherwise fall on `foot`.
  content: { flex: 1, overflow: 'hidden' },
});
