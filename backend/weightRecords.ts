/*
 * Makes up the weight records that a member starts with, and defines their shapes. The weights run
 * from the oldest day to yesterday along a falling or rising curve, and the goal and the profile's
 * starting weight are derived from them and from the member's body. Nothing is random, so the same
 * member and clock give the same records.
 */
import { addDays, dayIn } from './days';
import type { Member } from './members';
import type { State } from './state';
import { centimetresToInches, kilosToPounds, poundsToKilos, round } from './units';

/**
 * The unit that was given is kept as it is; the other is converted from it and rounded to two
 * decimals.
 */
export interface Weight {
  weightInPounds: number;
  weightInKilos: number;
}

export interface WeightEntry {
  id: number;
  weight: Weight;
  entryDateandTime: string;
  notes: string;
  source: string;
}

export interface WeightGoal {
  id: number;
  type: string;
  /**
   * Whole ounces here and whole grams below, unlike the pounds and kilograms of `Weight`.
   */
  value_imperial: number;
  value_metric: number;
  achieved_date: string | null;
  adjusted_timestamp: string;
}

export interface WeightProfile {
  id: number;
  is_imperial: boolean;
  height_imperial: number;
  height_metric: number;
  starting_weight_imperial: number | null;
  starting_weight_metric: number | null;
}

export interface WeightRecords {
  /**
   * The next id for a new entry, goal or profile alike.
   */
  nextId: number;
  entries: WeightEntry[];
  goal: WeightGoal;
  profile?: WeightProfile;
}

export const noGoal: WeightGoal = {
  id: 0,
  type: 'loss',
  value_imperial: 0,
  value_metric: 0,
  achieved_date: null,
  adjusted_timestamp: '',
};

export function weightFromPounds(pounds: number): Weight {
  return { weightInPounds: pounds, weightInKilos: round(poundsToKilos(pounds), 2) };
}

export function weightFromKilos(kilos: number): Weight {
  return { weightInPounds: round(kilosToPounds(kilos), 2), weightInKilos: kilos };
}

/**
 * Keyed by how many days ago the entry was made.
 */
const notes: Record<number, string> = {
  3: 'After breakfast',
  17: 'Long walk yesterday',
  40: 'Travelling',
};

/** Ends yesterday, so that today is free for a new entry. */
function startingEntries(state: State, member: Member): WeightEntry[] {
  const { body, historyDays, timeZone, trackerUser } = member;
  if (!body) return [];
  const today = dayIn(timeZone, state.now());
  const entries: WeightEntry[] = [];
  // Counts down so that ids rise with the date and the oldest entry comes first, which the
  // starting weight relies on.
  for (let daysAgo = historyDays; daysAgo > 0; daysAgo -= 1) {
    // The last 92 days all have an entry, so that at least one month is full. Before that, every third day has one.
    if (daysAgo > 92 && daysAgo % 3 !== 0) continue;
    // The share still to lose goes from 1 on the oldest day towards 0, faster at first. From 90 to
    // 80 kg, halfway leaves 10 × 0.5^1.4 = 3.8 kg, so 83.8.
    const toLose = (body.startingKilos - body.kilos) * (daysAgo / historyDays) ** 1.4;
    // The sine adds a daily swing of at most 0.4 kg that is the same on each run.
    const kilos = body.kilos + toLose + Math.sin(daysAgo * 1.7) * 0.4;
    const minutes = String((daysAgo * 7) % 60).padStart(2, '0');
    entries.push({
      id: entries.length + 1,
      weight: trackerUser.is_imperial
        ? weightFromPounds(round(kilosToPounds(kilos), 1))
        : weightFromKilos(round(kilos, 1)),
      entryDateandTime: `${addDays(today, -daysAgo)}T07:${minutes}:00`,
      notes: notes[daysAgo] ?? '',
      source: daysAgo % 10 === 0 ? 'apple_health' : 'manual',
    });
  }
  return entries;
}

export function startingWeightRecords(state: State, member: Member): WeightRecords {
  const entries = startingEntries(state, member);
  const { body, trackerUser } = member;
  const first = entries[0];
  // Without a body or a history there is no profile either, so the member can still create one.
  if (!body || !first) return { nextId: 1, entries, goal: noGoal };
  // Rounded to whole pounds before converting: 80 kg gives 73 kg, then 161 lb, stored as 2576 oz
  // and 73028 g.
  const goalPounds = Math.round(kilosToPounds(body.kilos - 7));
  return {
    nextId: entries.length + 1,
    entries,
    goal: {
      ...noGoal,
      id: 1,
      value_imperial: goalPounds * 16,
      value_metric: Math.round(poundsToKilos(goalPounds) * 1000),
      adjusted_timestamp: first.entryDateandTime,
    },
    profile: {
      id: 1,
      is_imperial: trackerUser.is_imperial,
      height_imperial: Math.round(centimetresToInches(body.heightCentimetres)),
      height_metric: body.heightCentimetres,
      starting_weight_imperial: round(first.weight.weightInPounds, 1),
      starting_weight_metric: round(first.weight.weightInKilos, 1),
    },
  };
}
