import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

/** Returns a function that removes the calling screen from its stack. Does nothing if it has already gone. */
export function useCloseScreen(): () => void {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    const stack = navigation.getState();
    if (!stack?.routes.some((route) => route.key === key)) return;
    navigation.dispatch({ ...StackActions.pop(), source: key, target: stack.key });
  };
}
