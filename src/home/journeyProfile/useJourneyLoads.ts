import { useCallback, useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { GET_MY_PLAN, GET_MY_PLAN_START_DATE } from '@/app/member/journeyProfile/actions';
import { getLanguage } from '@/app/member/links';
import { askForUnits, useUnitsAtEachVisit } from '@/app/member/units/knownUnits';
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { useLanguageChange } from '@/core/i18n/useLanguageChange';
import type { Dispatch } from '@/core/store/storeAccess';
import {
  GET_WEIGHT_ENTRIES,
  GET_WEIGHT_GOAL,
  GET_WEIGHT_GRAPH_ENTRIES,
} from '@/trackers/weight/actions';
import { useLoadAtEachVisit } from '@/ui/navigation/useLoadAtEachVisit';

/** Loads what My Journey shows, and again at each visit. */
export function useJourneyLoads() {
  const dispatch = useDispatch<Dispatch>();
  const skipsReload = useRef(false);

  useEffect(() => {
    // Don't wait until the member opens this tab: Today's suggestions depend on these values.
    dispatch(GET_MY_PLAN_START_DATE.TRIGGER());
    dispatch(GET_MY_PLAN.TRIGGER(getLanguage()));
    dispatch(askForUnits());
  }, [dispatch]);

  useLanguageChange(() => dispatch(GET_MY_PLAN.TRIGGER(getLanguage())));
  useUnitsAtEachVisit();
  useLoadAtEachVisit(
    useCallback(() => {
      if (skipsReload.current) {
        skipsReload.current = false;
        return;
      }
      dispatch(GET_WEIGHT_ENTRIES.TRIGGER());
      dispatch(GET_WEIGHT_GRAPH_ENTRIES.TRIGGER());
      dispatch(GET_MY_PLAN_START_DATE.TRIGGER());
      dispatch(GET_MY_PLAN.TRIGGER(getLanguage()));
      dispatch(GET_WEIGHT_GOAL.TRIGGER());
    }, [dispatch]),
  );

  /** Call it before opening a sheet that leaves the page visible: closing that sheet is no new visit. */
  const skipNextReload = () => {
    skipsReload.current = !isSwitchOn('QA_AUTOMATION_BUILD');
  };

  return { skipNextReload };
}
