import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebPageProps } from './types';

/** A browser's own viewer shows documents as well. */
export function canShow(_url: string): boolean {
  return true;
}

/** A browser doesn't let this page run scripts in the pages of other sites, so they show as they are. */
export function WebPage({ url, loading }: WebPageProps) {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View style={styles.page}>
      <iframe
        title={url}
        src={url}
        style={{ flex: 1, border: 0, background: 'white' }}
        onLoad={() => setIsLoading(false)}
      />
      {isLoading && <View style={StyleSheet.absoluteFill}>{loading}</View>}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
