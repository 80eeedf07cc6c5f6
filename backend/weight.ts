/*
 * Answers the requests for a member's weights, weight goal and weight profile. A handler looks up
 * the signed-in member's records, reads the body into checked values in both units, and then
 * changes those records in place, so there is no separate step to save. Reading and refusing come
 * before the change, which keeps a refused request from leaving a half-changed entry. Saving a
 * weight by hand or from a phone also checks whether it reaches the goal. BMI and the healthy
 * range are not stored: they are worked out for each answer from the height in the profile.
 */
import { isDay } from './days';
import type { Member } from './members';
import {
  bodyFields,
  type Fields,
  isFields,
  type Operation,
  operations,
  Refusal,
  readBoolean,
  readItems,
  readNumber,
  readText,
  signedInMember,
  withPathId,
} from './operations';
import { byMonthEnd, listAnswer, readRange } from './ranges';
import { perMember, type State } from './state';
import {
  centimetresToInches,
  gramsToOunces,
  inchesToCentimetres,
  kilosToPounds,
  ouncesToGrams,
  poundsToKilos,
  round,
} from './units';
import {
  noGoal,
  startingWeightRecords,
  type Weight,
  type WeightEntry,
  type WeightGoal,
  type WeightProfile,
  type WeightRecords,
  weightFromKilos,
  weightFromPounds,
} from './weightRecords';

/**
 * Lower bound first: `healthyRange` keeps this order in its answer.
 */
const HEALTHY_BMI = [18.5, 25] as const;

/**
 * Relies on times stored as "2025-03-14T08:05:00", whose first ten characters are the day. No time
 * zone is applied.
 */
const dayOf = (entry: WeightEntry) => entry.entryDateandTime.slice(0, 10);

/**
 * Sorts a copy, since `entries` itself stays in the order of saving, where a late entry for an old
 * day comes last. Comparing text gives the order in time because the parts have fixed widths and
 * run from year to second.
 */
function newestFirst(entries: WeightEntry[]): WeightEntry[] {
  return entries.toSorted((a, b) => b.entryDateandTime.localeCompare(a.entryDateandTime));
}

/**
 * `fields` is the object that holds the unit's key: `body.weight` for a typed entry, but the whole
 * item for a phone's sample. Pounds win if both units are present. Pass `held` when changing an
 * entry, so that an unchanged weight can be recognised.
 */
function readWeight(fields: unknown, held?: Weight): Weight {
  if (!isFields(fields)) throw new Refusal(400, '"weight" is missing');
  const unit = 'weightInPounds' in fields ? 'weightInPounds' : 'weightInKilos';
  const value = readNumber(fields, unit);
  // Keep a weight that is sent back unchanged, as with a new note. Converting it again would add a rounding error.
  if (value === held?.[unit]) return held;
  return unit === 'weightInPounds' ? weightFromPounds(value) : weightFromKilos(value);
}

/** "2025-03-14 08:05:00" comes in and goes out again as "2025-03-14T08:05:00". */
function readTime(fields: Fields): string {
  const [day = '', time = ''] = readText(fields, 'entryDateandTime').split(' ');
  // Text without a space leaves `time` empty, and the pattern refuses it.
  if (!isDay(day) || !/^\d\d:\d\d:\d\d$/.test(time)) {
    throw new Refusal(400, '"entryDateandTime" must look like 2025-03-14 08:05:00');
  }
  return `${day}T${time}`;
}

function monthlyAverages(entries: WeightEntry[]) {
  return byMonthEnd(entries, dayOf).map(({ monthEnd, logged }) => {
    // Averages the stored figures of each unit rather than converting one average. Weights of 200
    // and 197 lb, stored with 90.72 and 89.36 kg, give 198.5 lb and 90 kg.
    const average = (unit: keyof Weight) =>
      round(logged.reduce((sum, { weight }) => sum + weight[unit], 0) / logged.length, 1);
    return {
      weight: {
        weightInPounds: average('weightInPounds'),
        weightInKilos: average('weightInKilos'),
      },
      entryDateandTime: `${monthEnd}T00:00:00`,
    };
  });
}

/**
 * Kilograms divided by the square of the height in metres: 72.9 / 1.78² = 23.0. A missing profile
 * or a height of 0 gives 0 instead of a division by zero. A new height changes the BMI of old
 * entries too, in the next answer.
 */
function withBmi<Entry extends { weight: Weight }>(entry: Entry, profile?: WeightProfile) {
  const metres = (profile?.height_metric ?? 0) / 100;
  return { ...entry, bmi: metres > 0 ? round(entry.weight.weightInKilos / metres ** 2, 1) : 0 };
}

/** Returns pounds for a member who uses them, else grams. Empty if the height is unknown. */
function healthyRange({ trackerUser }: Member, profile?: WeightProfile): number[] {
  const metres = (profile?.height_metric ?? 0) / 100;
  if (metres === 0) return [];
  // Turns the BMI formula round to get a weight. At 178 cm the lower bound is 18.5 × 1.78² =
  // 58.615 kg, given as 129.2 lb or 58615 g.
  return HEALTHY_BMI.map((bmi) => bmi * metres ** 2).map((kilos) =>
    trackerUser.is_imperial ? round(kilosToPounds(kilos), 1) : Math.round(kilos * 1000),
  );
}

/**
 * Call it before storing anything. `except` is compared by identity, so it must be the very object
 * in `entries`, not a copy; otherwise an entry would block a change to itself.
 */
function refuseSecondOfDay({ entries }: WeightRecords, time: string, except?: WeightEntry) {
  const taken = entries.some((entry) => entry !== except && dayOf(entry) === time.slice(0, 10));
  if (taken) throw new Refusal(400, 'There is an entry for this date already');
}

/** Only the newest weight can reach a goal: one filled in for last year says nothing about today. */
function noteReachedGoal(records: WeightRecords, now: Date) {
  const { goal, entries } = records;
  const latest = newestFirst(entries)[0];
  // A value of 0 stands for no goal, as in `noGoal`. A goal that was reached keeps its first date,
  // even if a later weight moves away from it.
  if (!latest || goal.value_metric === 0 || goal.achieved_date) return;
  const { weightInPounds, weightInKilos } = latest.weight;
  // One of the two is converted and rounded, and may miss a goal that was reached exactly.
  const differences = [
    Math.round(weightInPounds * 16) - goal.value_imperial,
    Math.round(weightInKilos * 1000) - goal.value_metric,
  ];
  // One unit is enough. For a loss goal of 2408 oz (68266 g), 150.5 lb is stored with 68.27 kg:
  // the grams are 4 over, but the ounces differ by 0, so the goal is reached.
  const isReached = differences.some((left) => (goal.type === 'gain' ? left >= 0 : left <= 0));
  if (isReached) records.goal = { ...goal, achieved_date: now.toISOString() };
}

/** The value comes without its unit: whole ounces or whole grams, as the member's settings say. */
function readGoal(body: Fields, { trackerUser }: Member, now: Date) {
  // Leaves out `id` and `achieved_date`: a new goal gets fresh ones, and a changed goal keeps
  // those it has.
  const value = readNumber(body, 'value');
  return {
    type: readText(body, 'type'),
    value_imperial: trackerUser.is_imperial ? value : Math.round(gramsToOunces(value)),
    value_metric: trackerUser.is_imperial ? Math.round(ouncesToGrams(value)) : value,
    adjusted_timestamp: now.toISOString(),
  } satisfies Partial<WeightGoal>;
}

function readProfileChanges(body: Fields, { trackerUser }: Member): Partial<WeightProfile> {
  // Holds just the fields that were sent, so that assigning it leaves the rest of the profile
  // alone.
  const changes: Partial<WeightProfile> = {};
  const isImperial = 'is_imperial' in body ? readBoolean(body, 'is_imperial') : undefined;
  if (isImperial !== undefined) changes.is_imperial = isImperial;
  // A unit sent in the same request decides how its height and weight are read. Without one, the
  // member's settings decide, not the unit stored in the profile.
  const inImperial = isImperial ?? trackerUser.is_imperial;
  if ('height' in body) {
    const height = readNumber(body, 'height');
    changes.height_imperial = inImperial ? height : Math.round(centimetresToInches(height));
    changes.height_metric = inImperial ? Math.round(inchesToCentimetres(height)) : height;
  }
  if ('starting_weight' in body) {
    const weight = readNumber(body, 'starting_weight');
    changes.starting_weight_imperial = inImperial ? weight : round(kilosToPounds(weight), 1);
    changes.starting_weight_metric = inImperial ? round(poundsToKilos(weight), 1) : weight;
  }
  return changes;
}

export function weightOperations(state: State) {
  const recordsOf = perMember((member) => startingWeightRecords(state, member));
  // Searches the signed-in member's own entries, so an id from another member's records doesn't
  // lead to that entry.
  const findEntry = (context: Operation) => {
    const records = recordsOf(signedInMember(context));
    return { records, entry: withPathId(context, 'entry', records.entries) };
  };

  /** A day that the member has filled in by hand keeps that entry. */
  const sync = (source: string) => (context: Operation) => {
    const records = recordsOf(signedInMember(context));
    // Reads the whole batch before storing any of it, so one bad sample refuses the request with
    // nothing changed.
    const samples = readItems(context.var.body).map((item) => ({
      weight: readWeight(item),
      entryDateandTime: readTime(item),
    }));
    // Looks the day up again for each sample, so a second sample for the same day replaces the
    // first instead of adding an entry.
    for (const sample of samples) {
      const held = records.entries.find(
        (entry) => dayOf(entry) === sample.entryDateandTime.slice(0, 10),
      );
      if (!held) records.entries.push({ id: records.nextId++, notes: '', source, ...sample });
      else if (held.source === source) Object.assign(held, sample);
    }
    noteReachedGoal(records, state.now());
    // Counts the samples that were sent, including those that gave way to an existing entry.
    return context.json({ data: { received: samples.length } });
  };

  return operations()
    .get('/weight-logs', (context) => {
      const { entries, profile } = recordsOf(signedInMember(context));
      const all = newestFirst(entries).map((entry) => withBmi(entry, profile));
      return context.json(listAnswer(context, all, dayOf));
    })
    .get('/v2/weight-logs/graph', (context) => {
      const member = signedInMember(context);
      const { entries, goal, profile } = recordsOf(member);
      const { holds, isYear } = readRange(context);
      const logged = newestFirst(entries).filter((entry) => holds(dayOf(entry)));
      // The range is applied before averaging, so a month that is cut by its edge is averaged over
      // the days inside it. BMI follows from the averaged weight.
      const points = (isYear ? monthlyAverages(logged) : logged)
        .map((entry) => withBmi(entry, profile))
        .map(({ entryDateandTime, weight, bmi }) => ({ entryDateandTime, weight, bmi }));
      return context.json({
        data: {
          healthy_weight_range: healthyRange(member, profile),
          weight_goal: member.trackerUser.is_imperial ? goal.value_imperial : goal.value_metric,
          weight_logs: points,
        },
      });
    })
    .post('/weight-logs', (context) => {
      const records = recordsOf(signedInMember(context));
      const body = bodyFields(context);
      const entryDateandTime = readTime(body);
      const weight = readWeight(body.weight);
      refuseSecondOfDay(records, entryDateandTime);
      const entry: WeightEntry = {
        id: records.nextId++,
        weight,
        entryDateandTime,
        notes: 'notes' in body ? readText(body, 'notes') : '',
        source: readText(body, 'source'),
      };
      records.entries.push(entry);
      noteReachedGoal(records, state.now());
      return context.json({ data: withBmi(entry, records.profile) }, 201);
    })
    .patch('/weight-logs/:entry', (context) => {
      const { records, entry } = findEntry(context);
      const body = bodyFields(context);
      // Weight, time and notes must be sent again with a change; `source` may be left out.
      const changes = {
        weight: readWeight(body.weight, entry.weight),
        entryDateandTime: readTime(body),
        notes: readText(body, 'notes'),
        source: 'source' in body ? readText(body, 'source') : entry.source,
      };
      refuseSecondOfDay(records, changes.entryDateandTime, entry);
      Object.assign(entry, changes);
      noteReachedGoal(records, state.now());
      return context.json({ data: withBmi(entry, records.profile) });
    })
    .delete('/weight-logs/:entry', (context) => {
      const { records, entry } = findEntry(context);
      // Puts a new array in place, so read `records.entries` afresh rather than holding on to the
      // old one. The goal's `achieved_date` stays.
      records.entries = records.entries.filter((held) => held !== entry);
      return context.json({});
    })
    .post('/weight-log/sync/apple', sync('apple_health'))
    .post('/weight-log/sync/google_fit', sync('google_fit'))

    .get('/weight-goal', (context) =>
      context.json({ data: recordsOf(signedInMember(context)).goal }),
    )
    .post('/weight-goal', (context) => {
      const member = signedInMember(context);
      const records = recordsOf(member);
      const goal = readGoal(bodyFields(context), member, state.now());
      // Goals take their ids from the same counter as entries and profiles.
      records.goal = { ...goal, id: records.nextId++, achieved_date: null };
      return context.json({ data: records.goal }, 201);
    })
    .patch('/weight-goal', (context) => {
      const member = signedInMember(context);
      const records = recordsOf(member);
      records.goal = {
        ...records.goal,
        ...readGoal(bodyFields(context), member, state.now()),
      };
      return context.json({ data: records.goal });
    })
    .delete('/weight-goal', (context) => {
      // `noGoal` is one object shared between members. Goals are therefore replaced and not edited
      // in place.
      recordsOf(signedInMember(context)).goal = noGoal;
      return context.json({});
    })

    .get('/weight-profile', (context) => {
      const { profile } = recordsOf(signedInMember(context));
      if (!profile) return context.json({ data: 'Weight profile not found' }, 404);
      return context.json({ data: profile });
    })
    .post('/weight-profile', (context) => {
      const records = recordsOf(signedInMember(context));
      if (records.profile) return context.json({ data: 'Weight Profile already exists' }, 400);
      // A height of 0 means unknown: BMI is 0 and the healthy range is empty until a height is
      // sent.
      records.profile = {
        id: records.nextId++,
        is_imperial: readBoolean(bodyFields(context), 'is_imperial'),
        height_imperial: 0,
        height_metric: 0,
        starting_weight_imperial: null,
        starting_weight_metric: null,
      };
      return context.json({ data: records.profile }, 201);
    })
    .patch('/weight-profile', (context) => {
      const member = signedInMember(context);
      const { profile } = recordsOf(member);
      if (!profile) return context.json({ data: 'Weight profile not found' }, 404);
      Object.assign(profile, readProfileChanges(bodyFields(context), member));
      return context.json({ data: profile });
    });
}
