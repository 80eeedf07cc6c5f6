import { StackActions, useNavigation } from '@react-navigation/native';

/** Back to the order, with all screens of the return gone. */
export function useLeaveFlow() {
  const navigation = useNavigation();
  return () => {
    // A second press while the screen slides away would reach the stack around ours, and close the order too.
    if (navigation.getState()?.index) navigation.dispatch(StackActions.popToTop());
  };
}
