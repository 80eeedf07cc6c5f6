import { useCallback, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { OrderRecord } from '@/app/member/profile/orderRecords';
import { profileActions } from '@/app/member/profile/profileActions';
import type { ProfileSlice } from '@/app/member/profile/reducer';
import { getCurrentUser, getOrderDetails } from '@/app/member/profile/selectors';
import type { Dispatch } from '@/core/store/storeAccess';
import { OrderDetailsComponent } from '@/orders/body/OrderDetailsComponent';
import { PageNotLoaded } from '@/ui/failure/NotLoaded';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';
import { ScrollViewWithRefresh } from '@/ui/lists/ScrollViewWithRefresh';
import { LoadingPage } from '@/ui/loading/LoadingPage';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { useBaseViewSetup } from '@/ui/screen/useBaseViewSetup';
import { Spacing } from '@/ui/theme/spacing';
import { HeaderComponent } from './HeaderComponent';
import { Packages } from './Packages';

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Order Details': { orderId?: OrderRecord['orderNumber'] } | undefined;
  }
}

const column = { flexGrow: 1, gap: Spacing.Six, padding: 14, paddingBottom: Spacing.Ten };

type Asked = ScreenProps<'Order Details'>['route']['params'];

function OrderPage({ asked }: { asked: Asked }) {
  const dispatch = useDispatch<Dispatch>();
  const order = useSelector(getOrderDetails);
  const currentUser = useSelector(getCurrentUser);
  const isReloading = useSelector(({ profile }: ProfileSlice) => profile.isOrderDetailsLoading);
  // Until this order's response arrives, the store may contain another order.
  const [isLoading, setIsLoading] = useState(true);

  const fetchCurrentOrderDetails = useCallback(
    () => dispatch(profileActions.fetchOrderDetails(asked?.orderId)),
    [dispatch, asked],
  );
  const load = useCallback(() => {
    setIsLoading(true);
    fetchCurrentOrderDetails().then(() => setIsLoading(false));
  }, [fetchCurrentOrderDetails]);
  // Also reloads when a deep link opens the same order again: the link may have closed a flow that has changed the
  // order.
  useEffect(load, [load]);
  useResetAtMidnight(fetchCurrentOrderDetails);

  if (isLoading || isReloading) return <LoadingPage loading />;
  return (
    <ScrollViewWithRefresh
      testID="content"
      contentContainerStyle={column}
      onRefresh={fetchCurrentOrderDetails}
    >
      {order ? (
        <>
          <HeaderComponent order={order} />
          <Packages order={order} />
          <OrderDetailsComponent orderDetails={order} currentUser={currentUser} />
        </>
      ) : (
        <PageNotLoaded onRetry={load} />
      )}
    </ScrollViewWithRefresh>
  );
}

export function OrderDetails({ route }: ScreenProps<'Order Details'>) {
  useBaseViewSetup();
  const held = useSelector(getOrderDetails)?.orderNumber;
  // Keep the order when a flow returns here, which it does without parameters. A deep link can open another order.
  const [asked, setAsked] = useState<Asked>({ orderId: held });
  if (route.params?.orderId && route.params !== asked) setAsked(route.params);

  return <OrderPage key={asked?.orderId} asked={asked} />;
}
