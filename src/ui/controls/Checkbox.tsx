import { memo, type Ref, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type ColorValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { hasNativeDriver } from '@/platform/nativeDriver/nativeDriver';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/theme/colors';
import { HitSlop } from '@/ui/touch/HitSlop';
import { Touchable, type TouchableProps } from '@/ui/touch/Touchable';

export const SIZE = 18;
const FADE_MS = 200;
const REACH = 24;
/** How far the finger may slip beyond the hit slop. Phones measure it from the box, so the hit slop is added below. */
const SLIP = 20;

interface CheckboxProps extends Omit<TouchableProps, 'children' | 'size' | 'setRef'> {
  checked: boolean;
  onChange?: (checked: boolean) => void;
  backgroundColor?: ColorValue;
  checkboxStyleProp?: StyleProp<ViewStyle>;
  /** Size of the check mark. */
  size?: number;
  /** How far beside the box a press still counts. */
  hitSlopSize?: number;
  getTouchableRef?: Ref<View>;
}

/** A controlled component: its caller has to update `checked` in `onChange`. */
export const Checkbox = memo(function Checkbox({
  checked,
  onChange,
  disabled = false,
  backgroundColor = colors.darkGray,
  checkboxStyleProp,
  size = SIZE,
  hitSlopSize = REACH,
  style,
  getTouchableRef,
  ...rest
}: CheckboxProps) {
  const [opacity] = useState(() => new Animated.Value(checked ? 1 : 0));
  const shown = useRef(checked);

  useEffect(() => {
    // Don't animate on mount: on phones even an animation that changes nothing causes a re-render, and a list has many
    // checkboxes.
    if (shown.current === checked) return;
    shown.current = checked;
    Animated.timing(opacity, {
      toValue: checked ? 1 : 0,
      duration: FADE_MS,
      useNativeDriver: hasNativeDriver,
    }).start();
  }, [checked, opacity]);

  return (
    <Touchable
      type="selectionControl"
      role="checkbox"
      aria-checked={checked}
      style={[styles.touchable, style]}
      fromCenter
      initialSize={12}
      size={40}
      disabled={disabled}
      setRef={getTouchableRef}
      pressRetentionOffset={hitSlopSize + SLIP}
      onPress={() => onChange?.(!checked)}
      {...rest}
    >
      <HitSlop by={hitSlopSize} />
      <View style={[styles.checkbox, checkboxStyleProp, disabled && styles.disabledCheckbox]}>
        <Animated.View
          style={[
            styles.checkWrapper,
            { backgroundColor, opacity },
            disabled && styles.disabledCheckWrapper,
          ]}
        >
          <Icon name="Check" color={colors.white} size={size} />
        </Animated.View>
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  touchable: { width: SIZE, height: SIZE, overflow: 'visible' },
  checkbox: {
    width: SIZE,
    height: SIZE,
    borderWidth: 2,
    borderRadius: 2,
    borderColor: colors.iconGray,
    backgroundColor: colors.white,
  },
  // Covers the border, which would otherwise frame the check mark.
  checkWrapper: {
    position: 'absolute',
    inset: -2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
  },
  disabledCheckbox: { borderColor: colors.smoke },
  disabledCheckWrapper: { backgroundColor: colors.smoke },
});
