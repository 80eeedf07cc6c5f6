import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { AutoShipStatus } from '@/app/member/profile/membershipStatus';
import { screens } from '@/ui/navigation/screens';
import type { RouteName } from '@/ui/navigation/structuredScreens';
import { getAutoshipStatus } from './selectors';

/**
 * Once the membership has this status, the screen `name` replaces all screens above the list of orders. A member who
 * has switched to another tab meanwhile stays there.
 */
export function useFollowStatus(status: AutoShipStatus, name: RouteName, parentScreen?: RouteName) {
  const navigation = useNavigation();
  const isReached = useSelector(getAutoshipStatus) === status;

  useEffect(() => {
    if (!isReached) return;
    navigation.dispatch((state) => {
      // The list stays as it is, with its open tab and the pages that it has loaded.
      const list = { ...state.routes[0], name: screens.OrdersScreen };
      const routes = [list, { name, params: { parentScreen } }];
      return CommonActions.reset({ ...state, index: 1, routes });
    });
  }, [isReached, navigation, name, parentScreen]);
}
