import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

/** Takes the calling screen, and never another one, out of its stack; once it is gone, does nothing. */
export function useCloseScreen(): () => void {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    const stack = navigation.getState();
    if (!stack?.routes.some((route) => route.key === key)) return;
    navigation.dispatch({ ...StackActions.pop(), source: key, target: stack.key });
  };
}
