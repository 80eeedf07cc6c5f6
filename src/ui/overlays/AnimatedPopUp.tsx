import { useEffect, useRef } from 'react';
import {
  Animated,
  type ColorValue,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { i18nService } from '@/core/i18n/i18nService';
import { announcements } from '@/platform/announcements/announcements';
import { appState } from '@/platform/appState/appState';
import { setAccessibilityFocus } from '@/ui/screen/useBaseViewSetup';
import { ConfirmationPopup } from './ConfirmationPopup';
import {
  type PopUpNotification,
  type ToasterTimes,
  useToasterAnimation,
} from './useToasterAnimation';

interface AnimatedPopUpProps extends ToasterTimes {
  notification: PopUpNotification;
  /** From the top of the parent. */
  top?: number;
  style?: StyleProp<ViewStyle>;
  activeColor?: ColorValue;
}

/** The strip that drops in at the top of a screen to confirm what was done. */
export function AnimatedPopUp({
  notification,
  durationTime,
  appearanceTime,
  top = 0,
  style,
  activeColor,
}: AnimatedPopUpProps) {
  const toaster = useToasterAnimation({ notification, durationTime, appearanceTime });
  const { isShow, title, isUndo = false, onUndoPress, onClosePress } = notification;

  const undo = useRef<View>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: announced once per showing, with the text that it began with
  useEffect(() => {
    if (!isShow) return;
    const offer = isUndo && i18nService.t('profile.tiles.paymentMethods.undo');
    announcements.announceAlert(offer ? `${title}, ${offer}` : title);
    // "Undo" shows only briefly, so take the screen reader there.
    if (offer) setAccessibilityFocus(undo);
  }, [isShow]);

  // Hide "Undo" when the app goes to the background: the change becomes final then.
  const { hidePopUp } = toaster;
  useEffect(() => (isUndo ? appState.onBackground(hidePopUp) : undefined), [isUndo, hidePopUp]);

  // Automation can't reach what floats over other elements.
  const isFloating = !isSwitchOn('QA_AUTOMATION_BUILD');
  if (isFloating && !toaster.isPresent) return null;
  const placement = isFloating ? [styles.floating, { top }] : { top: top + 100 };

  return (
    <Animated.View style={[styles.holder, placement, toaster.style]}>
      <ConfirmationPopup
        title={title}
        isUndo={isUndo}
        undoRef={undo}
        style={style}
        activeColor={activeColor}
        onPressUndo={() => {
          onUndoPress?.();
          hidePopUp();
        }}
        onPressClose={() => {
          onClosePress?.();
          hidePopUp();
        }}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  holder: { width: '100%', overflow: 'hidden', elevation: 1, zIndex: 1 },
  floating: { position: 'absolute', left: 0 },
});
