import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

const styles = StyleSheet.create({
  window: { flex: 1, overflowY: 'auto' } as ViewStyle,
  page: { flex: 1, minHeight: 440 },
});

/**
 * For a list beneath parts that stay. On a phone held sideways they leave it no room in the browser's window: there the
 * page scrolls as well.
 */
export function LowWindow({ children }: PropsWithChildren) {
  return (
    <View style={styles.window}>
      <View style={styles.page}>{children}</View>
    </View>
  );
}
