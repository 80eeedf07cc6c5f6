import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { FETCH_MY_COACH } from '@/app/member/profile/actions';
import { getHasMyCoachFailed, getMyCoach } from '@/app/member/profile/selectors';

/** Refetches the coach when the calling component mounts, and returns the stored record meanwhile. */
export function useCoach() {
  const dispatch = useDispatch();
  const reload = useCallback(() => {
    dispatch(FETCH_MY_COACH.TRIGGER());
  }, [dispatch]);
  useEffect(reload, [reload]);
  return { coach: useSelector(getMyCoach), hasFailed: useSelector(getHasMyCoachFailed), reload };
}
