import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { OrderListEntry } from '@/app/member/profile/orderRecords';
import type { Dispatch, Thunk } from '@/core/store/storeAccess';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';
import { useLoadAtEachVisit } from '@/ui/navigation/useLoadAtEachVisit';

/** Loads a list that comes in one response, not in pages. The thunk resolves to null after a failure. */
export function useWholeList(fetchList: () => Thunk<Promise<OrderListEntry[] | null>>) {
  const dispatch = useDispatch<Dispatch>();
  const navigation = useNavigation();
  const [stage, setStage] = useState<'loading' | 'failed' | 'loaded'>('loading');

  const refresh = useCallback(async () => {
    const list = await dispatch(fetchList());
    setStage(list ? 'loaded' : 'failed');
  }, [dispatch, fetchList]);

  // Orders and returns change while the list is covered, or left open overnight.
  useLoadAtEachVisit(refresh);
  useResetAtMidnight(refresh);
  // A tab is mounted before the member first opens it. Load its list now, so that it is there by then.
  useEffect(() => {
    if (!navigation.isFocused()) refresh();
  }, [navigation, refresh]);

  return {
    isLoading: stage === 'loading',
    hasFailed: stage === 'failed',
    onRefresh: refresh,
    onRetry: () => {
      setStage('loading');
      refresh();
    },
  };
}
