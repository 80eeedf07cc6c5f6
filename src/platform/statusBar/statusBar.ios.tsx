import { useSyncExternalStore } from 'react';
import { type StatusBarStyle, StyleSheet } from 'react-native';
import { Screen, ScreenContainer } from 'react-native-screens';
import type { SetStatusBarStyle, StatusBarRootProps } from './types';

let current: StatusBarStyle = 'dark-content';
let redraw = () => {};

export const setStatusBarStyle: SetStatusBarStyle = (style) => {
  current = style;
  redraw();
};

function follow(onChange: () => void) {
  redraw = onChange;
  return () => {
    redraw = () => {};
  };
}

/**
 * iOS 27 no longer listens to React Native's own `StatusBar` in apps that Xcode 27 builds. It asks the screens, beginning
 * with the outermost, and those of the navigators have no wish of their own.
 */
export function StatusBarRoot({ children }: StatusBarRootProps) {
  const style = useSyncExternalStore(follow, () => current);
  return (
    <ScreenContainer style={styles.container}>
      <Screen
        activityState={2}
        statusBarStyle={style === 'light-content' ? 'light' : 'dark'}
        style={StyleSheet.absoluteFill}
      >
        {children}
      </Screen>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ container: { flex: 1 } });
