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
  /** The screen begins with a dark area, which light signs stand on. */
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

/** Gives a screen its status bar, also when the member comes back to it from a screen with another one. */
export function useBaseViewSetup({ statusBar }: { statusBar?: StatusBarOptions } = {}) {
  const navigation = useNavigation(true);
  // Each return to the screen draws it again, once the tap has shown its effect.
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

/** By then a screen has finished sliding in, and the screen reader has chosen an element by itself. */
const SETTLED_MS = 300;

export function setAccessibilityFocus(element: RefObject<HostInstance | null>): void {
  setTimeout(() => {
    if (element.current === null) return;
    moveAccessibilityFocus(element.current);
    // TalkBack takes the first call for its own and stays where it was.
    if (isAndroid()) moveAccessibilityFocus(element.current);
  }, SETTLED_MS);
}
