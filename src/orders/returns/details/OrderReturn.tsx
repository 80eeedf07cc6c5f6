import { useCallback, useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { FETCH_RETURN_DETAILS } from '@/app/member/profile/actions';
import type { ReturnRecord } from '@/app/member/profile/orderRecords';
import { FinanceBlock } from '@/orders/returns/blocks/FinanceBlock';
import { InformationBlock } from '@/orders/returns/blocks/InformationBlock';
import { Note } from '@/orders/returns/blocks/Note';
import { OrderList } from '@/orders/returns/blocks/OrderList';
import { recordedRefund } from '@/orders/returns/blocks/refund/refunds';
import { returnReasonPrint } from '@/orders/returns/blocks/returnReasonPrint';
import { DO_NOT_REFUND } from '@/orders/returns/refundTypes';
import { useSinceOpening } from '@/orders/returns/useSinceOpening';
import { RefreshControl } from '@/platform/refreshControl/RefreshControl';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { LoadingPage } from '@/ui/loading/LoadingPage';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';
import { colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeaderTile } from './HeaderTile';
import { NotRefunded } from './NotRefunded';
import { getReturnDetailsIsLoading, getReturnDetailsState } from './selectors';
import { statusMapper } from './statusMapper';

interface OrderReturnRouteParams {
  returnAuthorizationNumber?: string;
  /** Passed on by the list of returns: the return's own record doesn't contain it. */
  refundType?: string;
}

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    [screens.OrderReturn]: OrderReturnRouteParams | undefined;
  }
}

const Page = styled.View`
  flex: 1;
  background-color: ${colors.white};
`;

const Content = styled.View<{ $bottom: number }>`
  padding: ${Spacing.Two}px ${Spacing.Four}px ${({ $bottom }) => $bottom}px;
`;

interface ReturnDetailsProps {
  returnNumber: string;
  refundType?: string;
}

const isKnown = (record: ReturnRecord) => Object.keys(record).length > 0;

function ReturnDetails({ returnNumber, refundType }: ReturnDetailsProps) {
  const dispatch = useDispatch();
  const { bottom } = useSafeAreaInsets();
  const isLoading = useSelector(getReturnDetailsIsLoading);
  const held = useSinceOpening(useSelector(getReturnDetailsState).returnDetails);
  const [record, setRecord] = useState<ReturnRecord>();
  // A failed pull-to-refresh empties the store. Keep the last record: the member may be standing at the counter, and
  // needs the QR code.
  if (held && held !== record && (!record || isKnown(held))) setRecord(held);

  const load = useCallback(() => {
    dispatch(FETCH_RETURN_DETAILS.TRIGGERED(returnNumber));
  }, [dispatch, returnNumber]);
  useEffect(load, [load]);

  if (!record) return <LoadingPage loading />;

  const { returnPrepaidLabel: label } = record;
  const status = statusMapper(record.returnOrderStatus);
  // Without a description, `OrderList` shows a line's name. The longer descriptions are for choosing the items.
  const namedLines = record.returnEntries?.map((line) => ({ ...line, description: undefined }));
  return (
    <ScrollView refreshControl={<RefreshControl refreshing={isLoading} onRefresh={load} />}>
      <Content $bottom={bottom}>
        <HeaderTile
          returnNumber={returnNumber}
          status={status}
          lastUpdate={record.returnModifiedTimestamp}
          orderNumber={record.originalOrderNumber}
          returnTracking={label?.trackingNumber}
        />
        {isKnown(record) && (
          <>
            <InformationBlock
              status={status}
              qr
              label
              record={{ ...record, returnAuthorizationNumber: returnNumber }}
            />
            <Note status={status} />
            <OrderList
              items={namedLines}
              currencyIso={record.currencyIso}
              returnReason={returnReasonPrint(record.refundReason, record.refundReasonDisplay)}
              returnMethod={label?.labelType}
              status={status}
              refundType={refundType}
            />
            {refundType === DO_NOT_REFUND ? (
              <NotRefunded />
            ) : (
              <FinanceBlock refund={recordedRefund(record)} />
            )}
          </>
        )}
        {!isKnown(record) && !isLoading && <NotLoaded onRetry={load} />}
      </Content>
    </ScrollView>
  );
}

export function OrderReturn({ route }: ScreenProps<typeof screens.OrderReturn>) {
  const { returnAuthorizationNumber: returnNumber, refundType } = route.params ?? {};
  return (
    <Page>
      {returnNumber ? (
        <ReturnDetails key={returnNumber} returnNumber={returnNumber} refundType={refundType} />
      ) : null}
    </Page>
  );
}
