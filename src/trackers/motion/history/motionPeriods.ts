import { Range } from '@/core/dates/timeProcessing';
import { HABIT_MOTION_NAME } from '@/trackers/entry/vocabulary';
import {
  GET_MOTION_GRAPH_ENTRIES,
  GET_MOTION_RANGE_ENTRIES,
  UPDATE_MOTION_GRAPH_PERIOD,
  UPDATE_MOTION_GRAPH_RANGE,
} from '@/trackers/motion/actions';
import { motionPeriodSelectors } from '@/trackers/motion/graphSelectors';
import type { MotionSlices } from '@/trackers/motion/reducer';
import { getMotionTrackerGoal } from '@/trackers/motion/selectors';
import type { TrackerPeriods } from '@/trackers/periods/TrackerPeriods';

export const motionPeriods: TrackerPeriods<MotionSlices> = {
  tabs: [
    { range: Range.week, title: 'trackers.motion.week' },
    { range: Range.month, title: 'trackers.motion.month' },
    { range: Range.year, title: 'trackers.motion.year' },
  ],
  selectors: motionPeriodSelectors,
  updateRange: UPDATE_MOTION_GRAPH_RANGE,
  updatePeriod: UPDATE_MOTION_GRAPH_PERIOD,
  loadList: GET_MOTION_RANGE_ENTRIES.TRIGGER,
  loadGraph: GET_MOTION_GRAPH_ENTRIES.TRIGGER,
  getEventProperties: (state) => ({
    habit: HABIT_MOTION_NAME,
    goal_value: getMotionTrackerGoal(state),
  }),
};
