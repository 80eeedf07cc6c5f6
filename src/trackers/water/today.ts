import { timeProcessing } from '@/core/dates/timeProcessing';
import type { Stages } from '@/core/store/request';
import type { DatedDashboard } from './actions';
import type { WaterDashboard } from './api';

/** "2026-03-12", on the phone. */
export const getToday = () => timeProcessing.format(new Date(), 'YYYY-MM-DD');

/** For a request that is answered with the dashboard: of the day on which it leaves, even if midnight passes meanwhile. */
export function ofToday(family: Stages<DatedDashboard>): Stages<{ data: WaterDashboard }> {
  const day = getToday();
  return {
    ...family,
    COMPLETED: ({ data }: { data: WaterDashboard }) => family.COMPLETED({ data, day }),
  };
}
