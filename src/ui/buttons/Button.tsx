/*
 * Draws buttons by putting variants around one `BaseButton`, which passes its props to a
 * `Touchable` and can show a spinner in place of its children. `titledButton` makes a variant from
 * a `Look`, while the underlined link, the round icon and the gradient have components of their
 * own. Props run from the caller through the variant to `BaseButton`, and their order decides who
 * wins: what stands before `{...rest}` is a default that the caller can replace, and what stands
 * after it is not. `Button` is `BaseButton` itself with the variants attached as properties.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo, type ReactNode } from 'react';
import {
  ActivityIndicator,
  type ColorValue,
  type Role,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { mediumFont, Text } from '@/ui/text/Text';
import { TextH4 } from '@/ui/text/textVariants';
import { type ColorName, colors } from '@/ui/theme/colors';
import { gradients } from '@/ui/theme/gradients';
import { borderRadius } from '@/ui/theme/shape';
import { paddings } from '@/ui/theme/spacing';
import { Touchable, type TouchableProps } from '@/ui/touch/Touchable';

/**
 * These heights serve as corner radii too. A radius of at least half the height gives fully round
 * ends, so a changed height keeps the shape.
 */
export const HEIGHT = 37;
export const LARGE_HEIGHT = 53;
export const ICON_HEIGHT = 56;

interface ButtonProps
  extends Pick<
    TouchableProps,
    'type' | 'fromCenter' | 'delayPress' | 'triggerAfterAnimation' | 'disabled'
  > {
  onPress: () => void;
  /** Shows a spinner in place of the content; presses still count unless `disabled` is set too. */
  loading?: boolean;
  activityIndicatorColor?: ColorValue;
  large?: boolean;
  fullWidth?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * The variant's own look. It comes first in the style list, so `large`, `fullWidth` and `style`
   * can each override it.
   */
  buttonStyle?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityRole?: Role;
  accessibilityLabel?: string;
  children?: ReactNode;
}

export interface TitledButtonProps extends Omit<ButtonProps, 'children'> {
  title: ReactNode;
  textStyle?: StyleProp<TextStyle>;
}

const BaseButton = memo(function BaseButton({
  onPress,
  disabled,
  loading,
  activityIndicatorColor = colors.white,
  large,
  fullWidth,
  style,
  buttonStyle,
  type,
  fromCenter,
  delayPress,
  triggerAfterAnimation,
  testID,
  accessibilityRole = type === 'link' ? 'link' : 'button',
  accessibilityLabel,
  children,
}: ButtonProps) {
  // Later styles win. For a `large` button with the look `Ordinary`, the height becomes 53 and the
  // radius 53 too, until `look.last` at the end of `style` brings back the normal corners. Without
  // `fullWidth` the button shrinks to its content, and `style` can still change that.
  return (
    <Touchable
      type={type}
      fromCenter={fromCenter}
      style={[
        buttonStyle,
        large && styles.largeButton,
        { alignSelf: fullWidth ? 'stretch' : 'flex-start' },
        style,
      ]}
      onPress={onPress}
      disabled={disabled}
      triggerAfterAnimation={triggerAfterAnimation}
      delayPress={delayPress}
      role={accessibilityRole}
      accessibilityLabel={accessibilityLabel}
      aria-busy={loading}
      {...(testID === undefined ? undefined : unspokenTestProps(testID))}
    >
      {loading ? <ActivityIndicator color={activityIndicatorColor} /> : children}
    </Touchable>
  );
});

/** While a spinner replaces the title, a string title becomes the accessibility label. */
function nameWhileLoading(title: ReactNode, loading?: boolean): string | undefined {
  // Outside loading the visible title names the button, so no label is set. A title that isn't a
  // string gives no label, and the caller has to pass one.
  return loading && typeof title === 'string' ? title : undefined;
}

interface Look {
  type: TouchableProps['type'];
  container: ViewStyle[];
  disabledContainer?: ViewStyle;
  title: ColorName;
  /**
   * Falls back to `blackDisabled`, so a look with a dark fill needs to set it when that would be
   * hard to read.
   */
  disabledTitle?: ColorName;
  spinner?: ColorName;
  /**
   * Counts only while the button is disabled. Without it the spinner keeps the colour from
   * `spinner`, or white.
   */
  disabledSpinner?: ColorName;
  /** Applied after the caller's `style`, so that the caller can't change the corners. */
  last?: ViewStyle;
}

/**
 * Runs once for each variant while the module loads. Calling it during a render would create a new
 * component type each time, and React would then mount the button anew.
 */
function titledButton(name: string, look: Look) {
  const { title: color, disabledTitle = 'blackDisabled', spinner = 'white' } = look;
  // `style` is taken out of `rest` so that it can be joined with `look.last`; left in, the later
  // spread would replace the joined list and lose the fixed corners.
  const variant = ({ title, textStyle, style, ...rest }: TitledButtonProps) => {
    // `disabled` is read but stays in `rest`, because `BaseButton` needs it as well to block
    // presses.
    const { disabled } = rest;
    return (
      <BaseButton
        type={look.type}
        accessibilityLabel={nameWhileLoading(title, rest.loading)}
        buttonStyle={[look.container, disabled && look.disabledContainer]}
        activityIndicatorColor={colors[(disabled && look.disabledSpinner) || spinner]}
        style={[style, look.last]}
        {...rest}
      >
        <Text.Button color={disabled ? disabledTitle : color} style={[styles.text, textStyle]}>
          {title}
        </Text.Button>
      </BaseButton>
    );
  };
  // Without this, each variant would appear in React's tools and warnings under the same name,
  // `variant`.
  variant.displayName = `Button.${name}`;
  return variant;
}

function OrdinaryLink({
  title,
  textStyle,
  color = 'blackDark',
  ...rest
}: TitledButtonProps & { color?: ColorName }) {
  // Being disabled takes precedence over the caller's `color`. `style` stays in `rest` here, since
  // this link has no final style to protect.
  const { disabled } = rest;
  return (
    <BaseButton
      type="link"
      accessibilityLabel={nameWhileLoading(title, rest.loading)}
      buttonStyle={link}
      {...rest}
    >
      <TextH4
        color={disabled ? 'blackDisabled' : color}
        style={[styles.text, styles.link, mediumFont, textStyle]}
      >
        {title}
      </TextH4>
    </BaseButton>
  );
}

interface RoundButtonProps extends Omit<ButtonProps, 'children'> {
  icon: string;
  /**
   * Required here though optional in `ButtonProps`: an icon has no text that could name the
   * button.
   */
  accessibilityLabel: string;
}

function RoundButton({ icon, ...rest }: RoundButtonProps) {
  return (
    <BaseButton
      type="primary"
      buttonStyle={[styles.iconButton, rest.disabled && styles.disabledBGButton]}
      {...rest}
    >
      <Icon name={icon} color="white" />
    </BaseButton>
  );
}

/**
 * `loading` is kept from `BaseButton`, which would otherwise replace all the children, the
 * gradient included, with its own spinner. This component draws the spinner inside, on top of the
 * gradient. `style` follows the spread, and its last entry keeps the corners equal to those of the
 * gradient.
 */
function Gradientful({ title, textStyle, style, loading, ...rest }: TitledButtonProps) {
  // A disabled button leaves the gradient out, so that the plain disabled background shows.
  const { disabled } = rest;
  return (
    <BaseButton
      type="white"
      accessibilityLabel={nameWhileLoading(title, loading)}
      buttonStyle={[
        styles.textButton,
        styles.textGradientfulButton,
        disabled && styles.disabledBGButton,
      ]}
      {...rest}
      style={[style, styles.gradientful]}
    >
      {!disabled && (
        <LinearGradient
          colors={loading ? gradients.purpleToBlue : gradients.pinkMask}
          start={{ x: 0, y: 1 }}
          end={{ x: 1, y: 1 }}
          style={styles.gradient}
        />
      )}
      <View style={styles.textGradientful}>
        {loading ? (
          <ActivityIndicator color={colors.white} />
        ) : (
          <Text.Button color="white" style={[styles.text, textStyle]}>
            {title}
          </Text.Button>
        )}
      </View>
    </BaseButton>
  );
}

/**
 * The gradient is positioned absolutely to fill the button and is rendered before the title, so
 * the title lies on top. The button's own padding is 0 and the inner view carries it instead, at
 * full height, to centre the title.
 */
export const styles = StyleSheet.create({
  textButton: {
    height: HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: paddings.screen,
    borderRadius: HEIGHT,
  },
  largeButton: { height: LARGE_HEIGHT, borderRadius: LARGE_HEIGHT },
  iconButton: {
    width: ICON_HEIGHT,
    height: ICON_HEIGHT,
    borderRadius: ICON_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  linkButton: { borderRadius: borderRadius.normal },
  disabledBGButton: { backgroundColor: colors.disabled },
  outlineButton: { borderWidth: 1, borderColor: colors.secondary },
  disabledOutlineButton: { borderColor: colors.blackDisabled },
  text: { textAlign: 'center' },
  ordinary: { borderRadius: borderRadius.normal },
  ordinaryButton: {
    borderWidth: 1,
    borderColor: colors.blackDark,
    borderRadius: borderRadius.normal,
    backgroundColor: colors.white,
  },
  disabledOrdinaryButton: {
    borderColor: colors.blackDisabled,
    backgroundColor: 'rgba(33, 43, 54, 0.2)',
  },
  blackOrdinaryButton: {
    borderWidth: 1,
    borderColor: colors.blackDark,
    borderRadius: borderRadius.normal,
    backgroundColor: colors.blackDark,
  },
  disabledOrdinaryBlackButton: { opacity: 0.75 },
  link: { textDecorationLine: 'underline' },
  gradientful: { borderRadius: borderRadius.normal },
  textGradientfulButton: {
    paddingHorizontal: 0,
    borderRadius: borderRadius.normal,
    justifyContent: 'flex-start',
  },
  gradient: { position: 'absolute', inset: 0, borderRadius: borderRadius.normal },
  textGradientful: {
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: paddings.screen,
  },
});

/**
 * These shared looks must stand after `styles` and before `Button`, which reads them as the module
 * loads. `OrdinaryLink` may stand above them because it reads `link` only on rendering.
 */
const filled = { container: [styles.textButton], disabledContainer: styles.disabledBGButton };
const link = [styles.textButton, styles.linkButton];

/**
 * `Object.assign` changes `BaseButton` and returns it, so `<Button>` and `<Button.Primary>` both
 * work from one import.
 */
export const Button = Object.assign(BaseButton, {
  Primary: titledButton('Primary', { ...filled, type: 'primary', title: 'white' }),
  Primary2: titledButton('Primary2', {
    ...filled,
    type: 'primary2',
    title: 'white',
    disabledTitle: 'white',
  }),
  Secondary: titledButton('Secondary', {
    type: 'secondary',
    container: [styles.textButton, styles.outlineButton],
    disabledContainer: styles.disabledOutlineButton,
    title: 'secondary',
    spinner: 'secondary',
    disabledSpinner: 'blackMedium',
  }),
  Link: titledButton('Link', { container: link, type: 'link', title: 'blackDark' }),
  HighlightLink: titledButton('HighlightLink', {
    container: link,
    type: 'highlightLink',
    title: 'highlight',
  }),
  SecondaryLink: titledButton('SecondaryLink', {
    container: link,
    type: 'secondary',
    title: 'blueDenim',
  }),
  Icon: RoundButton,
  Ordinary: titledButton('Ordinary', {
    type: 'white',
    container: [styles.textButton, styles.ordinaryButton],
    disabledContainer: styles.disabledOrdinaryButton,
    title: 'blackDark',
    spinner: 'blackDark',
    last: styles.ordinary,
  }),
  OrdinaryBlack: titledButton('OrdinaryBlack', {
    type: 'black',
    container: [styles.textButton, styles.blackOrdinaryButton],
    disabledContainer: styles.disabledOrdinaryBlackButton,
    title: 'white',
    last: styles.ordinary,
  }),
  OrdinaryLink,
  Gradientful,
});
