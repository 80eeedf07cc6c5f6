import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

/** Returns a function that removes only the calling screen from its stack, or nothing if that has already gone. */
export function useCloseScreen(): () => void {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    const stack = navigation.getState();
    if (!stack?.routes.some((route) => route.key === key)) return;
    navigation.dispatch({ ...StackActions.pop(), source: key, target: stack.key });
  };
}
