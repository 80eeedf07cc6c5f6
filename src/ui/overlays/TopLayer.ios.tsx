import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { TopLayerProps } from './topLayerProps';

/** No `Modal`: iOS refuses a second one while another is open, so a message about a failed form would never show. */
export function TopLayer({ testID, children }: TopLayerProps) {
  return (
    <FullWindowOverlay>
      <View testID={testID} style={StyleSheet.absoluteFill}>
        {children}
      </View>
    </FullWindowOverlay>
  );
}
