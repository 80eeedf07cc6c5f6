import { StackActions, useNavigation } from '@react-navigation/native';
import { navigationService } from '@/ui/navigation/navigationService';
import { tabHolding } from '@/ui/navigation/openRoute';
import type { RouteName } from '@/ui/navigation/structuredScreens';

/** Leaves the Orders tab on its list, and returns to the tab from which the member came. */
export function useBackToOrders(parentScreen?: RouteName): () => void {
  const navigation = useNavigation();
  return () => {
    navigation.dispatch(StackActions.popToTop());
    // By its own name, a screen that also opens above the tabs would be opened there.
    const tab = tabHolding(parentScreen);
    if (tab) navigationService.open(tab);
  };
}
