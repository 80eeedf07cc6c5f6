import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { OrderListEntry } from '@/app/member/profile/orderRecords';
import type { Command, Dispatch } from '@/core/store/storeAccess';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';
import { useLoadAtEachVisit } from '@/ui/navigation/useLoadAtEachVisit';

/** Loads a list that comes in one answer. The command gives null for a failure. */
export function useWholeList(fetchList: () => Command<Promise<OrderListEntry[] | null>>) {
  const dispatch = useDispatch<Dispatch>();
  const [stage, setStage] = useState<'loading' | 'failed' | 'loaded'>('loading');

  const refresh = useCallback(async () => {
    const list = await dispatch(fetchList());
    setStage(list ? 'loaded' : 'failed');
  }, [dispatch, fetchList]);

  // A tab is built, and so full, before its first visit.
  useEffect(() => {
    refresh();
  }, [refresh]);

  // Orders and returns move on while the list is covered, or left open overnight.
  const wasVisited = useRef(false);
  useLoadAtEachVisit(
    useCallback(() => {
      if (wasVisited.current) refresh();
      wasVisited.current = true;
    }, [refresh]),
  );
  useResetAtMidnight(refresh);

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
