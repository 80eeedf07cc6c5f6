import type { UnitsSettingsSlice } from '@/app/member/units/reducer';
import { getWeightUnit } from '@/app/member/units/selectors';
import { Range } from '@/core/dates/timeProcessing';
import { HABIT_WEIGHT_NAME } from '@/trackers/entry/vocabulary';
import type { TrackerPeriods } from '@/trackers/periods/TrackerPeriods';
import {
  GET_WEIGHT_GRAPH_ENTRIES,
  GET_WEIGHT_RANGE_ENTRIES,
  UPDATE_WEIGHT_GRAPH_PERIOD,
  UPDATE_WEIGHT_GRAPH_RANGE,
} from '@/trackers/weight/actions';
import { weightPeriodSelectors } from '@/trackers/weight/graphSelectors';
import type { WeightLogSlice } from '@/trackers/weight/reducer';
import { getWeightGoal } from '@/trackers/weight/selectors';

export const weightPeriods: TrackerPeriods<WeightLogSlice & UnitsSettingsSlice> = {
  tabs: [
    { range: Range.month, title: 'trackers.weight.month' },
    { range: Range.year, title: 'trackers.weight.year' },
  ],
  selectors: weightPeriodSelectors,
  updateRange: UPDATE_WEIGHT_GRAPH_RANGE,
  updatePeriod: UPDATE_WEIGHT_GRAPH_PERIOD,
  loadList: GET_WEIGHT_RANGE_ENTRIES.TRIGGER,
  loadGraph: GET_WEIGHT_GRAPH_ENTRIES.TRIGGER,
  getEventProperties: (state) => ({
    habit: HABIT_WEIGHT_NAME,
    goal_value: getWeightGoal(state) || '',
    unit: getWeightUnit(state),
  }),
};
