import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

const styles = StyleSheet.create({
  window: { flex: 1, overflowY: 'auto' } as ViewStyle,
  page: { flex: 1, minHeight: 440 },
});

/**
 * For a list below fixed parts. In the browser of a phone in landscape, these leave no room for the list, so the whole
 * page scrolls as well.
 */
export function LowWindow({ children }: PropsWithChildren) {
  return (
    <View style={styles.window}>
      <View style={styles.page}>{children}</View>
    </View>
  );
}
