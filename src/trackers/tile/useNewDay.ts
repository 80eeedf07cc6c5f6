import type { UnknownAction } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';

/** Loads the new day at midnight. For a tile of Today: it stays mounted beneath all other screens that show the day. */
export function useNewDay(reset: () => UnknownAction, load: () => UnknownAction): void {
  const dispatch = useDispatch();
  useResetAtMidnight(() => {
    dispatch(reset());
    dispatch(load());
  });
}
