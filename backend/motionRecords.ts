import { addDays, dayIn } from './days';
import type { Member } from './members';
import type { State } from './state';

export interface DailyGoal {
  id: number;
  challenge: string;
}

/** A log has its own copies of the profile's goals, so that past days keep theirs when the profile changes. */
export interface GoalCopy extends DailyGoal {
  originalId: number;
  isCompleted: boolean;
}

export interface MotionLog {
  id: number;
  day: string;
  steps: number;
  /** The goal that held on that day. */
  stepGoal: number;
  notes: string;
  source?: string;
  goals: GoalCopy[];
}

export interface MotionRecords {
  nextId: number;
  /** 0 until the member has a profile. */
  stepGoal: number;
  goals: DailyGoal[];
  logs: MotionLog[];
}

export function copyGoal(records: MotionRecords, { id, challenge }: DailyGoal): GoalCopy {
  return { id: records.nextId++, originalId: id, challenge, isCompleted: false };
}

/** Adds an empty log for the day, with copies of the profile's goals in the same order. */
export function addLog(records: MotionRecords, day: string): MotionLog {
  const id = records.nextId++;
  const goals = records.goals.map((goal) => copyGoal(records, goal));
  const log = { id, day, steps: 0, stepGoal: records.stepGoal, notes: '', goals };
  records.logs.push(log);
  return log;
}

const STEP_GOAL = 6000;

/** A week of days, yesterday first. */
const steps = [7200, 4300, 9100, 2800, 6000, 11400, 5200];

const notes: Record<number, string> = {
  2: 'Rain all day',
  6: 'Hike by the lake',
};

/** Ends yesterday, so that today begins empty. Each tenth day has no log. */
export function startingRecords(state: State, { historyDays, timeZone }: Member): MotionRecords {
  const records: MotionRecords = { nextId: 1, stepGoal: 0, goals: [], logs: [] };
  if (historyDays === 0) return records;

  // With a year of history or more, make up at least 400 days: the chart can then go back to the previous year.
  const isOfLongStanding = historyDays >= 365;
  const goals = isOfLongStanding ? ['Take the stairs', 'Walk after dinner'] : [];
  records.goals = goals.map((challenge) => ({ id: records.nextId++, challenge }));
  records.stepGoal = STEP_GOAL;

  const today = dayIn(timeZone, state.now());
  const count = isOfLongStanding ? Math.max(historyDays, 400) : Math.min(historyDays, 42);
  for (let daysAgo = count; daysAgo > 0; daysAgo -= 1) {
    if (daysAgo % 10 === 0) continue;
    const log = addLog(records, addDays(today, -daysAgo));
    // 100 fewer for each 30 days back, so that the last two years show progress.
    log.steps = (steps[(daysAgo - 1) % 7] ?? 0) - 100 * Math.min(Math.floor(daysAgo / 30), 24);
    log.notes = notes[daysAgo] ?? '';
    log.source = 'manual';
    for (const [index, goal] of log.goals.entries()) goal.isCompleted = (daysAgo + index) % 2 === 1;
  }
  return records;
}
