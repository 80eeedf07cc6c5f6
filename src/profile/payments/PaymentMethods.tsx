import { useCallback, useEffect, useState } from 'react';
import { FlatList } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { PaymentId } from '@/app/member/profile/accountRecords';
import {
  DELETE_PAYMENT_METHOD,
  FETCH_PAYMENT_METHODS,
  SET_AS_DEFAULT_PAYMENT_METHOD,
  UNDO_DELETE_PAYMENT_METHOD,
} from '@/app/member/profile/actions';
import {
  getIsShowSetDefaultPaymentMethodConfirmation,
  getMarketCode,
} from '@/app/member/profile/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { RefreshControl } from '@/platform/refreshControl/RefreshControl';
import { SuccessNotice, UndoNotice } from '@/profile/undo/notices';
import { PageNotLoaded } from '@/ui/failure/NotLoaded';
import { Page } from '@/ui/screen/pages';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { PaymentMethod } from './PaymentMethod';
import { getIsDeletionPending, getPaymentMethodsStatus, getShownPaymentMethods } from './selectors';

const SUCCESS_NOTICE_MS = 2500;

const listInsets = { flexGrow: 1, padding: 16, rowGap: 8 };

export function PaymentMethods() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const market = useSelector(getMarketCode) ?? '';
  const methods = useSelector(getShownPaymentMethods);
  const status = useSelector(getPaymentMethodsStatus);
  const isRefreshing = status === 'loading' || status === 'changing';
  const isDeletionPending = useSelector(getIsDeletionPending);
  const isConfirmed = useSelector(getIsShowSetDefaultPaymentMethodConfirmation);
  // Kept out of the store: the notice would be shown again on a second visit, and outlast the time to undo.
  const [isUndoShown, setIsUndoShown] = useState(false);

  const load = useCallback(() => {
    dispatch(FETCH_PAYMENT_METHODS.TRIGGERED());
  }, [dispatch]);
  useEffect(load, [load]);

  const setAsDefault = (paymentId: PaymentId) => {
    if (status === 'changing') return;
    dispatch(SET_AS_DEFAULT_PAYMENT_METHOD.TRIGGERED({ paymentId, market }));
  };

  const deletePaymentMethod = (paymentId: PaymentId) => {
    if (isDeletionPending) return;
    setIsUndoShown(true);
    const end = () => setIsUndoShown(false);
    dispatch(
      DELETE_PAYMENT_METHOD.TRIGGERED({ paymentId, onUndoCallback: end, onSuccessCallback: end }),
    );
  };

  return (
    <Page>
      <SuccessNotice
        isShow={isConfirmed}
        title={t('profile.tiles.paymentMethods.defaultPaymentMethodUpdated')}
        durationMs={SUCCESS_NOTICE_MS}
        isUndoShown={isUndoShown}
      />
      <UndoNotice
        isShow={isUndoShown}
        title={t('profile.tiles.paymentMethods.cardDeleted')}
        onUndo={() => dispatch(UNDO_DELETE_PAYMENT_METHOD.TRIGGERED())}
      />
      <FlatList
        {...unspokenTestProps(testIDs.paymentMethodList)}
        data={methods}
        keyExtractor={({ paymentId }) => paymentId}
        renderItem={({ item }) => (
          <PaymentMethod
            method={item}
            ignoreDefault={methods.length < 2}
            setAsDefault={setAsDefault}
            deletePaymentMethod={deletePaymentMethod}
          />
        )}
        contentContainerStyle={listInsets}
        ListEmptyComponent={status === 'failed' ? <PageNotLoaded onRetry={load} /> : null}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={load} />}
      />
    </Page>
  );
}
