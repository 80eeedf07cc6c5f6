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
 * In apps built with Xcode 27, iOS 27 ignores React Native's own `StatusBar`. It asks the native screens for their
 * style, beginning with the outermost, and those of the navigators set none.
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
