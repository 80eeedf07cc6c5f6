import { StackActions, useNavigation } from '@react-navigation/native';
import { navigationService } from '@/ui/navigation/navigationService';
import { tabHolding } from '@/ui/navigation/openRoute';
import type { RouteName } from '@/ui/navigation/structuredScreens';

/** Resets the Orders tab to its list, and returns to the tab from which the member came. */
export function useBackToOrders(parentScreen?: RouteName): () => void {
  const navigation = useNavigation();
  return () => {
    navigation.dispatch(StackActions.popToTop());
    // Open the tab, not the screen itself: a screen that also exists above the tabs would open there.
    const tab = tabHolding(parentScreen);
    if (tab) navigationService.open(tab);
  };
}
