import { useNavigation } from '@react-navigation/native';

/**
 * For the buttons of a screen that closes at a press. While it slides or fades away it still takes presses, and a second
 * one would close the screen beneath it.
 */
export function useWhileOpen() {
  const navigation = useNavigation();
  return <Arguments extends unknown[]>(press?: (...values: Arguments) => unknown) =>
    (...values: Arguments) => {
      if (navigation.isFocused()) press?.(...values);
    };
}
