import { StackActions, useNavigation } from '@react-navigation/native';

/** Goes back to the order, and closes all screens of the return. */
export function useLeaveFlow() {
  const navigation = useNavigation();
  return () => {
    // A second press while the screen slides away would reach the parent navigator, and close the order too.
    if (navigation.getState()?.index) navigation.dispatch(StackActions.popToTop());
  };
}
