/*
 * Draws a square icon for a navigation bar and, given an `onPress`, puts it inside a round touch
 * area. `BackNavBarButton` is the same button with a back arrow and margins of its own, and passes
 * everything else through.
 */
import { memo } from 'react';
import {
  Animated,
  type ColorValue,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { isIos } from '@/core/configuration/operatingSystem';
import { i18nService } from '@/core/i18n/i18nService';
import { Icon } from '@/ui/icons/Icon';
import { backButtonMarginAndroid } from '@/ui/navigation/stackOptions';
import { testIDs } from '@/ui/testIDs/testIDs';
import { colors } from '@/ui/theme/colors';
import { paddings } from '@/ui/theme/spacing';
import { HitSlop } from '@/ui/touch/HitSlop';
import { Touchable, type TouchableProps } from '@/ui/touch/Touchable';

/**
 * Hit slop makes up the difference to `FINGERTIP`: (44 - 32) / 2 = 6 on each side, or (44 - 36) /
 * 2 = 4 for the large one.
 */
export const AURA_SIZE = 32;
export const LARGE_AURA_SIZE = 36;
/** Size of a touch area that a finger hits reliably. */
const FINGERTIP = 44;

interface NavBarButtonProps extends Omit<TouchableProps, 'style' | 'size' | 'children'> {
  icon: string;
  color?: ColorValue;
  size?: number | string;
  large?: boolean;
  /**
   * Applied after the frame's own size and margin, so it can override both.
   */
  style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
}

/** Without `onPress`, renders only the icon: React Navigation's own back button then handles the press. */
export const NavBarButton = memo(function NavBarButton({
  icon,
  color = colors.blackDark,
  size = 24,
  large = false,
  onPress,
  testID = 'header-back',
  style,
  ...rest
}: NavBarButtonProps) {
  const { t } = i18nService.useTranslation();
  // `parseInt` reads the leading digits, so "32px" gives 32. A text without a number falls back to
  // 24, and so does 0.
  const width = Number.parseInt(String(size), 10) || 24;
  const glyph = <Icon name={icon} color={color} size={width} testID={testIDs.navBarBackButton} />;
  return (
    <Animated.View style={[styles.frame, { width, height: width }, style]}>
      {onPress === undefined ? (
        glyph
      ) : (
        <Touchable
          testID={testID}
          type="link"
          onPress={onPress}
          style={large ? styles.largeTouchable : styles.touchable}
          role="button"
          accessibilityLabel={t('common.accessibility.back')}
          {...rest}
        >
          <HitSlop by={(FINGERTIP - (large ? LARGE_AURA_SIZE : AURA_SIZE)) / 2} />
          {glyph}
        </Touchable>
      )}
    </Animated.View>
  );
});

export const backButtonStyle: ViewStyle = {
  marginHorizontal: paddings.screen - (isIos() ? 0 : backButtonMarginAndroid),
};

/**
 * `style` has to follow the spread: it merges the caller's style after the back margins instead of
 * losing them.
 */
export function BackNavBarButton(props: Partial<NavBarButtonProps>) {
  return <NavBarButton icon="Arrow-Back" {...props} style={[backButtonStyle, props.style]} />;
}

/**
 * Positioned absolutely, so a circle of 32 around an icon of 24 doesn't widen the frame or move
 * its neighbours.
 */
function aura(size: number): ViewStyle {
  return {
    position: 'absolute',
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
  };
}

const styles = StyleSheet.create({
  frame: {
    overflow: 'visible',
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: paddings.screen,
  },
  touchable: aura(AURA_SIZE),
  largeTouchable: aura(LARGE_AURA_SIZE),
});
