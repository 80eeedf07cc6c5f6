import { useCallback, useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { OrderListEntry } from '@/app/member/profile/orderRecords';
import type { Command, Dispatch } from '@/core/store/storeAccess';

/** Loads a list that comes in one answer, when its screen is built. The command gives null for a failure. */
export function useWholeList(fetchList: () => Command<Promise<OrderListEntry[] | null>>) {
  const dispatch = useDispatch<Dispatch>();
  const [stage, setStage] = useState<'loading' | 'failed' | 'loaded'>('loading');

  const refresh = useCallback(async () => {
    const list = await dispatch(fetchList());
    setStage(list ? 'loaded' : 'failed');
  }, [dispatch, fetchList]);

  useEffect(() => {
    refresh();
  }, [refresh]);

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
