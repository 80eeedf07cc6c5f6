import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { OrderListEntry } from '@/app/member/profile/orderRecords';
import type { Dispatch, Thunk } from '@/core/store/storeAccess';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';
import { useLoadAtEachVisit } from '@/ui/navigation/useLoadAtEachVisit';

/** Loads a list that comes in one answer. The command gives null for a failure. */
export function useWholeList(fetchList: () => Thunk<Promise<OrderListEntry[] | null>>) {
  const dispatch = useDispatch<Dispatch>();
  const navigation = useNavigation();
  const [stage, setStage] = useState<'loading' | 'failed' | 'loaded'>('loading');

  const refresh = useCallback(async () => {
    const list = await dispatch(fetchList());
    setStage(list ? 'loaded' : 'failed');
  }, [dispatch, fetchList]);

  // Orders and returns move on while the list is covered, or left open overnight.
  useLoadAtEachVisit(refresh);
  useResetAtMidnight(refresh);
  // A tab is built before its first visit, and is to be full by then.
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
