import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { AutoShipStatus } from '@/app/member/profile/membershipStatus';
import { screens } from '@/ui/navigation/screens';
import type { RouteName } from '@/ui/navigation/structuredScreens';
import { getAutoshipStatus } from './selectors';

/**
 * Once the membership has this status, its screen takes the place of all that lie on the list of orders.
 * A member who has gone to another tab meanwhile stays there.
 */
export function useFollowStatus(status: AutoShipStatus, name: RouteName, parentScreen?: RouteName) {
  const navigation = useNavigation();
  const isReached = useSelector(getAutoshipStatus) === status;

  useEffect(() => {
    if (!isReached) return;
    // Under its own key the list stays as it is, with the pages that it has loaded.
    const list = { name: screens.OrdersScreen, key: navigation.getState()?.routes[0]?.key };
    const routes = [list, { name, params: { parentScreen } }];
    navigation.dispatch(CommonActions.reset({ index: 1, routes }));
  }, [isReached, navigation, name, parentScreen]);
}
