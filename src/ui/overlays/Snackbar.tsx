import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { isIos } from '@/core/configuration/operatingSystem';
import { Button, LARGE_HEIGHT } from '@/ui/buttons/Button';
import { tabBarHeight } from '@/ui/navigation/stackOptions';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { standardEase } from '@/ui/theme/easing';
import { bottomInset } from '@/ui/theme/screenMetrics';
import { borderRadius } from '@/ui/theme/shape';
import { paddings } from '@/ui/theme/spacing';
import { BottomSpacer } from './BottomSpacer';
import {
  displayTypes,
  SNACKBAR_ANIMATION_DURATION,
  type SnackbarContextValue,
  useSnackbar,
} from './snackbarContext';
import { usePresence } from './usePresence';

/** Renders the message in the snackbar's context, over whichever screen is open. */
export function Snackbar() {
  const { text, actionText, action, hideSnackbar, displayType, open } = useSnackbar();
  const { progress, isPresent } = usePresence(open, {
    durationMs: SNACKBAR_ANIMATION_DURATION,
    easing: standardEase,
  });
  const scale = open ? progress.interpolate({ inputRange: [0, 1], outputRange: [0.9, 1] }) : 1;
  // Only the card takes presses: the tab bar lies in the room below it.
  const touches = open ? styles.touchable : styles.untouchable;

  return (
    <View style={[styles.layer, touches]}>
      {isPresent && (
        <>
          <Animated.View
            role="alert"
            style={[touches, { opacity: progress, transform: [{ scale }] }]}
          >
            <Pressable
              accessible={false}
              tabIndex={-1}
              onPress={hideSnackbar}
              style={[styles.card, { marginBottom: marginBelow(displayType) }]}
            >
              <SmallBodyText color="white" numberOfLines={2} style={styles.text}>
                {text}
              </SmallBodyText>
              {action && actionText ? (
                <Button.HighlightLink
                  testID="S0"
                  title={actionText}
                  style={styles.link}
                  onPress={() => {
                    hideSnackbar();
                    action();
                  }}
                />
              ) : null}
            </Pressable>
          </Animated.View>
          <BottomSpacer style={styles.spacer} />
        </>
      )}
    </View>
  );
}

function marginBelow(displayType: SnackbarContextValue['displayType']): number {
  if (displayType === displayTypes.modal) return LARGE_HEIGHT + paddings.screen;
  return displayType === displayTypes.noMargin ? 0 : tabBarHeight;
}

const CARD_HEIGHT = 48;

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    right: paddings.screen,
    // An iPhone's window extends beneath the home indicator, and the tab bar is above the indicator.
    bottom: isIos() ? bottomInset : 0,
    left: paddings.screen,
  },
  touchable: { pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
  card: {
    height: CARD_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: paddings.screen,
    borderRadius: borderRadius.normal,
    backgroundColor: colors.blackDark,
  },
  text: { flexShrink: 1 },
  /** Extends to the card's edge, so that the whole end of the card can be pressed. */
  link: {
    height: CARD_HEIGHT,
    alignSelf: 'center',
    marginRight: -paddings.screen,
    paddingHorizontal: paddings.screen,
  },
  spacer: { backgroundColor: colors.transparent, pointerEvents: 'none' },
});
