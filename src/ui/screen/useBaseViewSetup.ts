import { type RefObject, startTransition, useEffect, useState } from 'react';
import { type HostInstance, StatusBar } from 'react-native';
import { isAndroid } from '@/core/configuration/operatingSystem';
import { moveAccessibilityFocus } from '@/platform/accessibilityFocus/accessibilityFocus';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { getOperatingSystem } from '@/platform/operatingSystem/operatingSystem';
import type { OperatingSystem } from '@/platform/operatingSystem/types';
import { setStatusBarStyle } from '@/platform/statusBar/statusBar';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { colors } from '@/ui/theme/colors';
import { afterPaint } from '@/ui/touch/afterPaint';

interface StatusBarOptions {
  /** True if the screen is dark at the top: the status bar's text and icons are then light. */
  darkHeader?: boolean;
  ignoreStatusBar?: boolean;
}

export function setStatusBar({
  ignoreStatusBar = false,
  darkHeader = false,
  platform,
}: StatusBarOptions & { platform?: OperatingSystem } = {}): void {
  if (ignoreStatusBar) return;
  setStatusBarStyle(darkHeader ? 'light-content' : 'dark-content');
  if (platform !== 'android') return;
  StatusBar.setTranslucent(true);
  StatusBar.setBackgroundColor(darkHeader ? colors.transparent : colors.white);
}

/** Sets a screen's status bar style, also when the member comes back from a screen with another style. */
export function useBaseViewSetup({ statusBar }: { statusBar?: StatusBarOptions } = {}) {
  const navigation = useNavigation(true);
  // Re-renders the screen at each return to it, after the tap's visible effect has been painted.
  const [, setFocusedAt] = useState<number>();

  const apply = useLatestHandler(() =>
    setStatusBar({ ...statusBar, platform: getOperatingSystem() }),
  );

  useEffect(() => {
    apply();
    let wasLeft = false;
    const subscriptions = [
      navigation.addListener('blur', () => {
        wasLeft = true;
      }),
      navigation.addListener('focus', () => {
        apply();
        if (wasLeft) afterPaint(() => startTransition(() => setFocusedAt(Date.now())));
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [navigation]);

  return { setAccessibilityFocus };
}

/** After this time, a screen has finished sliding in, and the screen reader has focused an element by itself. */
const SETTLED_MS = 300;

export function setAccessibilityFocus(element: RefObject<HostInstance | null>): void {
  setTimeout(() => {
    if (element.current === null) return;
    moveAccessibilityFocus(element.current);
    // The first call doesn't move TalkBack's focus.
    if (isAndroid()) moveAccessibilityFocus(element.current);
  }, SETTLED_MS);
}
