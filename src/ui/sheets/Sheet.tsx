import { StyleSheet, View, type ViewProps } from 'react-native';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';

export function Sheet({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[styles.sheet, style]} />;
}

const styles = StyleSheet.create({
  sheet: {
    borderTopLeftRadius: Radius.xl,
    borderTopRightRadius: Radius.xl,
    backgroundColor: colors.white,
    // The wide, faint shadow sets the sheet off from a white screen behind it.
    boxShadow: '4px 4px 4px #00000040, 0 0 20px #0000002e',
  },
});
