import type { ViewProps } from 'react-native';

interface KeyDownEvent {
  nativeEvent: { key: string };
  preventDefault: () => void;
}

/** Makes a view focusable by the Tab key and handles its keys. React Native has `onKeyDown`, but its types lack it. */
export function keyHandlerProps(actions: Record<string, () => void>): ViewProps {
  const onKeyDown = (event: KeyDownEvent) => {
    const action = actions[event.nativeEvent.key];
    if (!action) return;
    event.preventDefault();
    action();
  };
  const props = { tabIndex: 0 as const, onKeyDown };
  return props;
}
