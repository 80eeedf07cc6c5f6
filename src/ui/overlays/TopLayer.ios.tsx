import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { TopLayerProps } from './topLayerProps';

/** iOS refuses a second modal window beside an open one, so a message about a failed form would never show. */
export function TopLayer({ testID, children }: TopLayerProps) {
  return (
    <FullWindowOverlay>
      <View testID={testID} style={StyleSheet.absoluteFill}>
        {children}
      </View>
    </FullWindowOverlay>
  );
}
