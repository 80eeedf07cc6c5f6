import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { constants } from '@/core/configuration/constants';
import { colors } from '@/ui/theme/colors';
import { paddings } from '@/ui/theme/spacing';
import { Touchable, type TouchableProps } from '@/ui/touch/Touchable';

const indents = { none: 0, small: 16, large: 32 };

interface ListRowProps extends TouchableProps {
  before?: ReactNode;
  /** Between `before` and the content. */
  spacing?: keyof typeof indents;
  noUnderline?: boolean;
  alignStart?: boolean;
  alignToScreen?: boolean;
  white?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function ListRow({
  onPress,
  before,
  children,
  spacing = 'none',
  noUnderline = false,
  alignStart = false,
  alignToScreen = false,
  white = false,
  delayPress = constants.TOUCH_DELAY,
  disabled = false,
  style,
  ...rest
}: ListRowProps) {
  return (
    <Touchable
      type="link"
      role={onPress && 'button'}
      delayPress={delayPress}
      disabled={disabled || onPress === undefined}
      onPress={onPress}
      style={[styles.touchable, style]}
      {...rest}
    >
      <View
        style={[
          styles.row,
          alignStart && styles.top,
          alignToScreen && styles.flush,
          white && styles.white,
        ]}
      >
        {before}
        <View
          style={[
            styles.content,
            { marginLeft: indents[spacing] },
            noUnderline && styles.noUnderline,
          ]}
        >
          {children}
        </View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // Without this, browsers would give all rows of a scroll view the same height, whatever their content.
  touchable: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: paddings.screen,
    pointerEvents: 'box-none',
  },
  top: { alignItems: 'flex-start' },
  flush: { paddingLeft: 0 },
  white: { backgroundColor: colors.white },
  content: {
    flex: 1,
    borderBottomWidth: 1,
    borderBottomColor: colors.underline,
    pointerEvents: 'box-none',
  },
  noUnderline: { borderBottomWidth: 0 },
});
