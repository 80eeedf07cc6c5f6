import { addDays, dayIn } from './days';
import { type Member, madeUpDays } from './members';
import type { State } from './state';
import { fluidOuncesToMillilitres, millilitresToFluidOunces, round } from './units';

/** Fluid ounces and millilitres: one as it was given, the other worked out from it. */
export interface Volume {
  imperial: number;
  metric: number;
}

export interface WaterLog {
  id: number;
  day: string;
  total: Volume;
  notes: string;
  /** The goal that held on that day. */
  goal: Volume;
}

interface WaterRecords {
  nextId: number;
  /** Absent until the member has a profile. */
  goal?: Volume;
  logs: WaterLog[];
}

export function volume(amount: number, isImperial: boolean): Volume {
  return isImperial
    ? { imperial: round(amount, 1), metric: round(fluidOuncesToMillilitres(amount), 1) }
    : { imperial: round(millilitresToFluidOunces(amount), 1), metric: round(amount, 1) };
}

export function defaultGoal({ account }: Member): Volume {
  return volume(account.marketCode === 'US' ? 64 : 68, true);
}

const HISTORY_DAYS = 60;

/** A week of days, yesterday first. A glass holds 8 oz, or 250 mL. */
const glasses = [8, 5, 9, 3, 7, 10, 6];

const notes: Record<number, string> = {
  2: 'Forgot my bottle at home',
  6: 'Hot day, long walk',
  23: 'Tea counts too',
};

/** Ends yesterday, so that today begins empty. Each tenth day has no log. */
export function startingRecords(state: State, member: Member): WaterRecords {
  const { historyDays, timeZone, trackerUser } = member;
  if (historyDays === 0) return { nextId: 1, logs: [] };

  const today = dayIn(timeZone, state.now());
  const goal = defaultGoal(member);
  const glass = trackerUser.is_imperial ? 8 : 250;
  const count = madeUpDays(member, HISTORY_DAYS);
  const logs = Array.from({ length: count }, (_, index) => count - index)
    .filter((daysAgo) => daysAgo % 10 !== 0)
    .map((daysAgo, index) => ({
      id: index + 1,
      day: addDays(today, -daysAgo),
      total: volume(glass * (glasses[(daysAgo - 1) % 7] ?? 0), trackerUser.is_imperial),
      notes: notes[daysAgo] ?? '',
      goal,
    }));
  return { nextId: logs.length + 1, goal, logs };
}
